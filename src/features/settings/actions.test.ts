import { startTestBackend, type TestBackend } from '@test/backend';
import { CONST } from '@/config/CONST';
import { setLanguage } from '@/store/slices/profile';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import type { Failure } from '../../../sandbox/core/failures';
import { appSettingsOf } from '../../../sandbox/features/appSettings';
import { holdOrder } from '../../../sandbox/features/orders/held';
import * as actions from './actions';
import { isSwitchOn } from './switches';

const { dispatch } = store;
const setting = () => store.getState().setting;

let backend: TestBackend;

beforeEach(async () => {
  backend = await startTestBackend();
});

test('a switch is read for this platform and journey; an absent one is off, except for the login buttons', async () => {
  const data = [
    { title: 'GIFTING', android: false, ios: true },
    { title: 'PODCAST', android: true },
    { title: 'LOGIN_GOOGLE', android: false },
    { title: 'LOGIN_FACEBOOK', ios: false },
    { title: 'FLASHSALE', android: { roduz: true } },
    { title: 'VOUCHER', android: null },
  ];
  backend.failOnce('getFeatureStatus', { body: { status: '1', data } });
  const switches = await dispatch(actions.getFeatureStatus());

  const flags = ['GIFTING', 'PODCAST', 'MIXTAPE', 'LOGIN_GOOGLE', 'LOGIN_FACEBOOK', 'LOGIN_APPLE'] as const;
  expect(flags.filter(name => isSwitchOn(switches, name))).toEqual(['PODCAST', 'LOGIN_FACEBOOK', 'LOGIN_APPLE']);
  expect(isSwitchOn(switches, 'FLASHSALE', 'roduz')).toBe(true);
  expect(isSwitchOn(switches, 'FLASHSALE', 'vodazo')).toBe(false);
  expect(isSwitchOn(switches, 'VOUCHER', 'vodazo')).toBe(false);
});

test('a build that debugs its features takes the built-in switches and asks nobody', async () => {
  const flag = jest.replaceProperty(CONST as { isDisableDebugAllFeature: boolean }, 'isDisableDebugAllFeature', false);
  await dispatch(actions.getFeatureStatus());
  flag.restore();

  const flags = ['ZOZE_MISSION', 'NONTELCO_PURCHASE', 'LOGIN_APPLE', 'UNBIND_GOOGLE'] as const;
  expect(flags.filter(name => isSwitchOn(setting().featureStatus, name))).toEqual(['ZOZE_MISSION', 'LOGIN_APPLE']);
  expect(backend.requests()).toEqual([]);
});

test.each<[keyof typeof actions & `get${'FeatureStatus' | 'GlobalConfigs' | 'BadWords' | 'PackageSetting'}`, Failure]>([
  ['getFeatureStatus', { body: { status: 0, data: [] } }],
  ['getGlobalConfigs', { without: ['data.autorenewal_usp_list'] }],
  ['getBadWords', { cutOff: 'before' }],
  ['getPackageSetting', { notJson: true }],
])('%s keeps what it had after %j', async (name, failure) => {
  const load: Thunk<unknown> = actions[name]();
  expect(await dispatch(load)).toBeDefined();
  const loaded = setting();

  backend.failOnce(name, failure);
  expect(await dispatch(load)).toBeUndefined();
  expect(setting()).toBe(loaded);
});

test('entry points in a language that has been left fill a gap, and replace nothing', async () => {
  const answers = async () => {
    const load = dispatch(actions.getGlobalConfigs());
    const { languagePreference } = store.getState().profile;
    dispatch(setLanguage(languagePreference === 'id' ? 'en' : 'id'));
    await load;
    return setting().globalConfigs;
  };
  const first = await answers();
  expect(first.autorenewalUspList).toHaveLength(3);
  expect(await answers()).toBe(first);
});

test("a guest's entry points need no request", async () => {
  await dispatch(actions.getGlobalConfigsGuest());
  const { autorenewalEntryPoints: places, autorenewalUspList: benefits = [] } = setting().globalConfigs;
  expect(places).toMatchObject({ zAvez: true, selectPackage: true, profile: true, updates: false });
  expect(backend.requests()).toEqual([]);
  expect(benefits).toHaveLength(3);
});

test('the terms are accepted in the version that was shown', async () => {
  const { account } = await backend.signIn();
  account.user_consent = false;
  const terms = await actions.getUserConsentData();
  const body = { terms_id: terms?.termsId, terms_version_id: terms?.termsVersionId };
  expect(await actions.submitUserConsent({ body })).toEqual({ userConsentStatus: true });

  appSettingsOf(backend.world).terms.terms_version_id = '4';
  expect(await actions.submitUserConsent({ body })).toBeUndefined();
});

test('a survey is read and answered, and the loading overlay goes whatever happens', async () => {
  await backend.signIn();
  const { id } = holdOrder(backend.world, { state: 'paid' });
  const survey = await dispatch(actions.postNetPromotorScore({ body: { order_id: id } }));
  expect(survey?.questions[2]).toMatchObject({ index: 2, answers: [], maxText: { id: '', en: '' } });

  const answers = [{ id: 1, value: '9' }];
  const submit = actions.postNetPromotorScoreSubmit({ body: { order_id: survey?.trxId, answers } });
  expect(await dispatch(submit)).toBe(true);
  backend.failOnce('postNetPromotorScoreSubmit', { cutOff: 'before' });
  expect(await dispatch(submit)).toBe(false);
  expect(store.getState().modal.isShow).toBe(false);
});

const refusal = { status: 0 };

test.each<[string, Thunk<unknown>, Failure, object]>([
  ['user agents', actions.getUserAgent(), {}, { value: { android: expect.any(String), ios: expect.any(String) } }],
  ['user agents', actions.getUserAgent(), { body: { status: '01', data: [] } }, { reason: 'get_user_agent_failed' }],
  ['user agents', actions.getUserAgent(), { without: ['data'] }, { reason: 'get_user_agent_err' }],
  ['least credit', actions.getConfigGiftMinBalance(), {}, { value: [{ value_config: 5000 }] }],
  ['least credit', actions.getConfigGiftMinBalance(), { body: refusal }, { reason: refusal }],
  ['least score', actions.getConfigNetPromotorScore(), {}, { value: 9 }],
  ['least score', actions.getConfigNetPromotorScore(), { body: [{}] }, { value: 0 }],
  ['least score', actions.getConfigNetPromotorScore(), { body: [] }, { value: [] }],
  ['video page', actions.getConfigYoutubePremium(), {}, { value: expect.stringMatching(/^http/) }],
  ['video page', actions.getConfigYoutubePremium(), { body: [{ youtube_premium: [null] }] }, { value: '' }],
  ['video page', actions.getConfigYoutubePremium(), { cutOff: 'before' }, { value: '' }],
  ['video page, which may be missing,', actions.findYoutubePremium(), { body: [] }, { value: '' }],
  ['video page, which may be missing,', actions.findYoutubePremium(), { body: refusal }, { reason: refusal }],
])('%s, case %#', async (_, operation, failure, outcome) => {
  backend.fail('getUserAgent', failure);
  backend.fail('getConfig', failure);
  expect(await Promise.allSettled([dispatch(operation)])).toMatchObject([outcome]);
});
