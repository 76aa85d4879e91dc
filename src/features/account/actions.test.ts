import { asyncStore } from '@/libraries/keyValue';
import { getBackgroundProfile } from '@/spare/profile/actions';
import { store } from '@/store/store';
import * as sealHelper from '@/utils/sealHelper';
import { getBearerTokenFromLocalStorage, getLanguageFromLocalStorage } from '@/utils/storage';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import type { Failure } from '../../../sandbox/core/failures';
import { networkOf } from '../../../sandbox/features/enrichment';
import { ok, sealLogin } from '../../../sandbox/kit';
import {
  changeLanguageAPI,
  getProfile,
  getProfileGuest,
  isExpired,
  postOtpSetting,
  postProfileEnrichment,
  updateProfile,
} from './actions';
import { forgetUser } from './session';

const { dispatch } = store;
const profile = () => store.getState().profile;
const nextTurn = () => new Promise(resolve => setTimeout(resolve, 5));

let backend: TestBackend;

beforeEach(async () => {
  backend = await startTestBackend();
});
afterEach(() => jest.restoreAllMocks());

function logIn() {
  const token = backend.accounts.issueToken(backend.accounts.get(demoNumbers.active));
  return { token, done: dispatch(getProfile({ headers: { Authorization: `Bearer ${token}` } })) };
}

async function expectNobody() {
  expect(profile()).toMatchObject({ id: 0, bearerToken: null });
  expect(await asyncStore.get('bearerToken')).toBe(false);
}

describe('the login storage', () => {
  test('is written first, then come the onboarding flag, the token, the record and the membership', async () => {
    const order = new Set<string>();
    const write = asyncStore.setMultiple;
    jest.spyOn(asyncStore, 'setMultiple').mockImplementation(pairs => write(pairs).finally(() => order.add('storage')));
    const stop = store.subscribe(() => {
      const { setting, loyalty } = store.getState();
      const steps = {
        loyalty: loyalty.profile,
        record: profile().name,
        token: profile().bearerToken,
        flag: !setting.isOnboardingEnabled,
      };
      for (const [step, isDone] of Object.entries(steps)) if (isDone) order.add(step);
    });
    const { token, done } = logIn();
    await done;
    stop();

    expect([...order]).toEqual(['storage', 'flag', 'token', 'record', 'loyalty']);
    expect(await getBearerTokenFromLocalStorage()).toBe(token);
    expect(await asyncStore.get('bearerToken')).not.toContain(token);
    expect(store.getState().loyalty.profile).toMatchObject({ level: 4, kcoin: 480, startCoin: 661 });
  });

  test('is left alone by a plain refresh', async () => {
    await backend.signIn();
    await asyncStore.clearAll();
    expect(await dispatch(getProfile())).toMatchObject({ referralCode: 'SARI851' });
    expect(await asyncStore.getAllKeys()).toEqual([]);
  });

  test.each<Failure>([{ body: { status: 0, data: { id: 7 } } }, { without: ['data'] }, { notJson: true }])(
    'stays empty after %j',
    async failure => {
      backend.failOnce('getProfile', failure);
      expect(await Promise.allSettled([logIn().done])).toMatchObject([{ status: 'rejected' }]);
      await expectNobody();
    },
  );
});

describe('a logout is final', () => {
  test('while the answer is on its way', async () => {
    await backend.signIn();
    const release = backend.hold('getProfile');
    const refresh = dispatch(getProfile());
    await dispatch(forgetUser());
    release();
    await expect(refresh).rejects.toBe('error');
    await expectNobody();
  });

  test('while the token is being sealed', async () => {
    const seal = sealHelper.calculateLocal;
    jest
      .spyOn(sealHelper, 'calculateLocal')
      .mockImplementation(given => dispatch(forgetUser()).then(() => seal(given)));
    await expect(logIn().done).rejects.toBe('error');
    await expectNobody();
  });

  test('while the session is being written', async () => {
    const write = asyncStore.setMultiple;
    jest
      .spyOn(asyncStore, 'setMultiple')
      .mockImplementation(pairs => write(pairs).finally(() => dispatch(forgetUser())));
    await expect(logIn().done).rejects.toBe('error');
    await expectNobody();
  });
});

describe('the login by the mobile network', () => {
  const networkLogin = () =>
    dispatch(postProfileEnrichment({ headers: { 'x-macip': '203.0.113.7' }, body: { option: 'autologin' } }));

  beforeEach(() => {
    networkOf(backend.world).phone = demoNumbers.friend;
  });

  test('stores the session of the SIM in the phone', async () => {
    expect(await networkLogin()).toMatchObject({ name: 'Bima Pratama' });
    expect(await getBearerTokenFromLocalStorage()).toBe(profile().bearerToken);
    expect(backend.requests('postEnrichment')[0].headers['x-macip']).toBe('203.0.113.7');
  });

  const withReason = { status: 0, result_code: '300002' };
  const unknownNumber = { status: 0, response_code: '422' };

  test.each<['postEnrichment' | 'getProfile', unknown, unknown]>([
    ['postEnrichment', withReason, expect.objectContaining(withReason)],
    ['postEnrichment', unknownNumber, expect.objectContaining(unknownNumber)],
    ['postEnrichment', { status: 2, result_code: '300002' }, 'error'],
    ['postEnrichment', ok({ token: 'abcd', stamp: '1' }), 'error'],
    ['postEnrichment', ok(sealLogin({ bearer_token: null })), 'error_bearer_token_null'],
    ['getProfile', { status: 0, data: { id: 7 } }, 'error'],
  ])('leaves no token when %s fails, case %#', async (operation, body, reason) => {
    backend.failOnce(operation, { body });
    await expect(networkLogin()).rejects.toEqual(reason);
    await expectNobody();
  });
});

test.each<['user' | 'guest', Failure, boolean]>([
  ['user', {}, true],
  ['user', { body: { status: 0 } }, false],
  ['user', { cutOff: 'before' }, false],
  ['user', { cutOff: 'after' }, true],
  ['guest', { httpStatus: 500 }, true],
  ['guest', { cutOff: 'before' }, true],
])('the language of a %s after %j: changed is %p', async (who, failure, isChanged) => {
  await (who === 'user' ? backend.signIn() : dispatch(getProfileGuest()));
  backend.failOnce('changeLanguage', failure);
  const [{ status }] = await Promise.allSettled([
    dispatch(changeLanguageAPI({ body: { id: profile().id, language_setting: 'en' } })),
  ]);
  await nextTurn();

  const { popup, modal } = store.getState();
  expect([status, profile().languagePreference, await getLanguageFromLocalStorage(), popup.type]).toEqual(
    isChanged ? ['fulfilled', 'en', 'en', 'successUpdate'] : ['rejected', 'id', false, 'default'],
  );
  expect([popup.isShow, modal.isShow]).toEqual([true, false]);
});

test('a profile that was asked for in the former language does not bring it back', async () => {
  await backend.signIn();
  const release = backend.hold('getProfile');
  const loading = dispatch(getProfile());
  await dispatch(changeLanguageAPI({ body: { id: profile().id, language_setting: 'en' } }));
  release();
  await loading;
  expect(profile().languagePreference).toBe('en');
});

test('the one-time-code setting changes on "succeed" only', async () => {
  await backend.signIn();
  const switchOn = postOtpSetting({ body: { otp_setting: 1 } });
  backend.failOnce('changeOtpSetting', { body: { status: 1 } });
  await expect(dispatch(switchOn)).rejects.toBeUndefined();
  expect(profile().otpSetting).toBe(false);

  await dispatch(switchOn);
  expect(profile().otpSetting).toBe(true);
});

test('a saved profile comes back changed', async () => {
  await backend.signIn();
  const save = (name: string) => dispatch(updateProfile({ body: { name, receiver_city: 'Bogor' } }));
  await save('Sari W.');
  expect(await dispatch(getProfile())).toMatchObject({
    name: 'Sari W.',
    addressInformation: { receiverCity: 'Bogor' },
  });

  await expect(save('')).rejects.toMatchObject({ status: 0 });
});

test('a load that a logout has cut off shows the next user no error', async () => {
  await backend.signIn();
  await Promise.allSettled([dispatch(getBackgroundProfile()), dispatch(forgetUser())]);
  expect(store.getState().popup.isShow).toBe(false);
});

test.each([
  ['expired_number', true],
  ['expired_order', true],
  ['expired_not_activated', false],
] as const)('an account that is %s has expired: %p', async (status, expected) => {
  const { account } = await backend.signIn();
  account.account_status = status;
  expect(await dispatch(isExpired())).toBe(expected);
  expect(store.getState().modal.isShow).toBe(false);
});
