import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { resetStore, type StatePatch } from '@test/resetStore';
import { API } from '@/api/API';
import { lastingMark, markDeed } from '@/components';
import { getProfile } from '@/features/account/actions';
import { getCiamLogin } from '@/features/auth/identityActions';
import { leaveAccount } from '@/features/auth/signOut';
import { getFeatureStatus, getStatus } from '@/features/settings/actions';
import { getConnection } from '@/libraries/connection';
import { getDeviceLanguage } from '@/libraries/device';
import { asyncStore } from '@/libraries/keyValue';
import { doNothing } from '@/store/shapes';
import { setDeedMark } from '@/store/slices/api';
import { store } from '@/store/store';
import { getBearerTokenFromLocalStorage, getOpenDeeds } from '@/utils/storage';
import { appSettingsOf } from '../../../sandbox/features/appSettings';
import { networkOf } from '../../../sandbox/features/enrichment';
import { ok, refuse } from '../../../sandbox/kit';
import { startUp } from './startUp';
import { clearLegacyAccount, restoreStoredState } from './storedState';

jest.mock('@/libraries/connection');
jest.mock('@/libraries/device', () => ({ ...jest.requireActual('@/libraries/device'), getDeviceLanguage: jest.fn() }));

const connect = (type: string, ipAddress?: string) =>
  jest
    .mocked(getConnection)
    .mockResolvedValue({ type, isConnected: true, isInternetReachable: true, details: { ipAddress } });

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  connect('wifi');
});

/** The storage of an earlier run beside a fresh store. */
async function restart(phone?: string, state?: StatePatch) {
  if (phone) await backend.signIn(phone);
  resetStore(state);
}

const start = () => store.dispatch(startUp(() => false));
const asked = () => backend.requests().map(({ operation }) => operation);

const { active, registered, paid, pendingPayment } = demoNumbers;

describe('the landing', () => {
  const noCode = {};
  const invited = { code: 'SARI851' };

  it.each([
    ['nobody', undefined, noCode, ['ONBOARDING']],
    ['a subscriber', active, noCode, ['DASHBOARD']],
    ['a new account', registered, noCode, ['DASHBOARDIJOIN']],
    ['nobody, with content but no code', undefined, { cmsContent: { is_expired: '0' } }, ['ONBOARDING']],
    ['nobody, invited', undefined, invited, ['ONBOARDING', 'REFERRALLANDINGPAGE']],
    ['a new account, invited', registered, invited, ['DASHBOARDIJOIN', 'REFERRALLANDINGPAGE']],
    ['a subscriber, invited', active, invited, ['DASHBOARD']],
    ['a paid account, invited', paid, invited, ['DASHBOARDIJOIN']],
    ['an account about to pay, invited', pendingPayment, invited, ['DASHBOARDIJOIN']],
  ])('of %s', async (_, phone, referral, landing) => {
    await restart(phone, { referral });
    expect(await start()).toEqual(landing);
  });

  it.each([
    ['nobody', 'refused', undefined, refuse('no'), ['ONBOARDING']],
    ['a new account', 'refused', registered, refuse('no'), ['DASHBOARDIJOIN']],
    ['a new account', 'empty', registered, ok({}), ['DASHBOARDIJOIN']],
  ])('of %s whose invitation’s content is %s', async (_who, _how, phone, body, landing) => {
    await restart(phone, { referral: { ...invited, benefitType: '1' } });
    backend.fail('getReferralContent', { body });
    expect(await start()).toEqual(landing);
    expect(backend.requests('getReferralContent')[0].query).toEqual({ benefit_type: '1' });
  });

  it('is reached without the status and the switches', async () => {
    await restart(active);
    backend.fail('getStatus', { cutOff: 'before' });
    backend.fail('getFeatureStatus', { notJson: true });
    expect(await start()).toEqual(['DASHBOARD']);
  });
});

describe('one answer that does not come', () => {
  it('is asked for again when it is the profile', async () => {
    await restart(active);
    backend.failOnce('getProfile', { cutOff: 'before' });
    expect(await start()).toEqual(['DASHBOARD']);
  });

  it('does not take the user away from a run that knows them', async () => {
    await backend.signIn(registered);
    backend.fail('getProfile', { cutOff: 'before' });
    expect(await start()).toEqual(['DASHBOARDIJOIN']);
    // By these the home page would take the profile for new.
    expect(store.getState().setting.startAnswers.status).toBeUndefined();
  });

  it('holds the start up for a few seconds only, and still counts when it comes', async () => {
    await restart(registered, { referral: { code: 'SARI851' } });
    appSettingsOf(backend.world).maintenanceCode = '10102';
    backend.hold('getReferralContent');
    const answerStatus = backend.hold('getStatus');
    const answerSwitches = backend.hold('getFeatureStatus');
    const startedAt = Date.now();
    expect(await start()).toEqual(['DASHBOARDIJOIN']);
    // A request gives up by itself after half a minute.
    expect(Date.now() - startedAt).toBeLessThan(25_000);

    answerStatus();
    answerSwitches();
    await waitFor(() => expect(store.getState().setting.partialMaintenance).toBe(true));
    await waitFor(() => expect(store.getState().setting.featureStatus).not.toEqual({}));
    expect(store.getState().setting.startAnswers).toEqual({ status: undefined, hasSwitches: false });
  });
});

it('keeps the stored session when a request that did not carry it is refused', async () => {
  await restart(active);
  backend.fail('getStatus', { body: { status: 1003 } });
  expect(await start()).toEqual(['DASHBOARD']);
});

it('lands nobody on a home page whose session ends with the answer for the switches', async () => {
  await restart(active);
  backend.fail('getFeatureStatus', { body: { status: 1003 }, delay: 50 });
  expect(await start()).toBeUndefined();
  expect(store.getState().popup.title).toBe('title.relink');
});

it('does not speak for a user whose profile it could not load', async () => {
  await restart(active);
  backend.fail('getProfile', { cutOff: 'before' });
  await start();

  backend.fail('getFeatureStatus', { body: { status: 1003 } });
  await store.dispatch(getFeatureStatus());
  expect(backend.requests().at(-1)?.headers).not.toHaveProperty('authorization');
  expect(await getBearerTokenFromLocalStorage()).toBeTruthy();
});

describe('under maintenance', () => {
  it('asks for nothing after the status', async () => {
    await restart(active, { referral: { code: 'SARI851' } });
    appSettingsOf(backend.world).maintenanceCode = '10099';
    expect(await start()).toBeUndefined();
    expect(asked()).toEqual(['getStatus']);
  });

  it('does not take a subscriber for nobody when only the profile tells of it', async () => {
    await restart(active);
    connect('cellular');
    backend.fail('getProfile', { body: { status: 10099 } });
    expect(await start()).toBeUndefined();
    expect(asked()).not.toContain('postEnrichment');

    await store.dispatch(getStatus({ skipVersion: '1.51.0' }));
    expect(backend.requests('getStatus')).toHaveLength(2);
  });
});

describe('the network login', () => {
  const TOLD = '203.0.113.7';

  it.each([
    ['10.20.30.40', TOLD],
    ['127.0.0.1', TOLD],
    ['172.16.0.9', TOLD],
    ['172.31.255.1', TOLD],
    ['192.168.1.5', TOLD],
    [undefined, TOLD],
    ['172.15.0.1', '172.15.0.1'],
    ['172.32.0.1', '172.32.0.1'],
    ['100.64.0.1', '100.64.0.1'],
    ['10.0.0.1', '10.0.0.1', { body: {} }],
    ['10.0.0.1', '', { cutOff: 'before' as const }],
  ])('of a phone at %s sends "%s"', async (...[own, sent, failure]) => {
    connect('cellular', own);
    networkOf(backend.world).phone = active;
    if (failure) backend.fail('getEnrichment', failure);
    expect(await start()).toEqual(['DASHBOARD']);
    expect(backend.requests('postEnrichment')[0].headers['x-macip'] ?? '').toBe(sent);
  });

  it('takes its cover off when it fails', async () => {
    connect('cellular');
    expect(await start()).toEqual(['ONBOARDING']);
    expect(asked()).toContain('postEnrichment');
    expect(store.getState().modal.isShow).toBe(false);
  });

  it.each([
    ['lost', { cutOff: 'before' as const }],
    ['a gateway’s page', { httpStatus: 502, notJson: true }],
  ])('does not take the place of a stored session whose profile is %s', async (_, failure) => {
    await restart(active);
    connect('cellular');
    networkOf(backend.world).phone = registered;
    backend.fail('getProfile', failure);
    expect(await start()).toEqual(['ONBOARDING']);
    expect(asked()).not.toContain('postEnrichment');
    expect(await getBearerTokenFromLocalStorage()).toBeTruthy();
  });
});

describe('on mobile data', () => {
  const { friend, legacy } = demoNumbers;
  const unknown = '6281234567890';

  const tokenOf = (phone: string) => backend.accounts.issueToken(backend.accounts.get(phone));
  const bearing = (token: string) => ({ headers: { Authorization: `Bearer ${token}` } });
  const logInByCode = (phone: string) => store.dispatch(getProfile(bearing(tokenOf(phone))));
  const logInByGoogle = () => store.dispatch(getCiamLogin(bearing(tokenOf(active))));
  const signOut = () => store.dispatch(leaveAccount());

  async function losePayingSession() {
    const { token } = await backend.signIn();
    await store.dispatch(markDeed('payment:A-1', lastingMark({ orderId: 'A-1' })));
    backend.accounts.revokeToken(token);
  }
  const endInUse = () => losePayingSession().then(() => API.getProfile());
  async function endAtStart() {
    await losePayingSession();
    resetStore();
    await start();
  }

  async function comeBack(logIn: () => Promise<unknown>) {
    await endInUse();
    await logIn();
    await signOut();
  }

  it.each<[way: string, sim: string, outcome: 'logged in' | 'asked', before: () => unknown]>([
    ['a first start', friend, 'logged in', doNothing],
    ['an own sign-out', friend, 'logged in', () => backend.signIn().then(signOut)],
    ['a session of a SIM from a counter', legacy, 'logged in', () => logInByCode(legacy)],
    ['a session that has ended in use', active, 'logged in', endInUse],
    ['a session that has ended in use', friend, 'asked', endInUse],
    ['a session that has ended in use', unknown, 'asked', endInUse],
    ['a session that has ended at a start', active, 'logged in', endAtStart],
    ['a session that has ended at a start', friend, 'asked', endAtStart],
    ['such an end and a start that has asked', friend, 'asked', () => endInUse().then(start)],
    ['such an end, a login by code and a sign-out', friend, 'logged in', () => comeBack(() => logInByCode(registered))],
    ['such an end, a social login and a sign-out', friend, 'logged in', () => comeBack(logInByGoogle)],
  ])('after %s the owner of the SIM %s is %s', async (_, sim, outcome, before) => {
    connect('cellular');
    networkOf(backend.world).phone = sim;
    await before();
    resetStore();
    await clearLegacyAccount();
    await start();

    const { profile, popup } = store.getState();
    const isAsked = outcome === 'asked';
    expect([profile.phone, popup.isShow && popup.title]).toEqual(isAsked ? ['', 'title.relink'] : [sim, false]);
    if (isAsked) expect(await getOpenDeeds()).toHaveProperty(['payment:A-1']);
  });
});

it.each([
  [false, 'en', 'en'],
  [false, 'ms', 'id'],
  [false, undefined, 'id'],
  ['id', 'en', 'id'],
  ['en', 'id', 'en'],
])('with %s stored, a phone set to %s starts in %s', async (stored, device, language) => {
  if (typeof stored === 'string') await asyncStore.set('language', stored);
  jest.mocked(getDeviceLanguage).mockReturnValue(device);
  await start();
  expect(store.getState().profile.languagePreference).toBe(language);
  expect(await asyncStore.get('language')).toBe(language);
});

it('restores what is stored, passing over what is damaged', async () => {
  await asyncStore.set('skipVersion', '9.0.0');
  await asyncStore.set('isOnboardingDisabled', '{"isOnboardingDisabled":true}');
  await asyncStore.set('analytic', '{"purch');
  const { analytic } = store.getState();
  await start();
  expect(store.getState().setting).toMatchObject({ skipVersion: '9.0.0', isOnboardingEnabled: false });
  expect(store.getState().analytic).toEqual(analytic);
});

it.each([
  ['legacy_paid', 'ONBOARDING'],
  ['legacy_registered', 'ONBOARDING'],
  ['activated', 'DASHBOARD'],
])('a session stored as %s starts on %s', async (status, route) => {
  await restart(active);
  await asyncStore.set('accountStatus', status);
  await clearLegacyAccount();
  expect(await start()).toEqual([route]);
});

it('remembers a deed whose answer never came for as long as it may keep the user from another', async () => {
  const mark = (timeLeft: number) => ({ seen: [], keptUntil: Date.now() + timeLeft });
  const stored = { 'payment:KV-0': null, 'payment:KV-1': mark(-1000), 'payment:KV-2': mark(60_000) };
  await asyncStore.set('openDeeds', JSON.stringify(stored));
  await restoreStoredState();
  expect(Object.keys(store.getState().api.deedMarks)).toEqual(['payment:KV-2']);
});

it('forgets no deed of its own when a broken page has the app start anew', async () => {
  const own = { seen: [], isDone: () => true };
  store.dispatch(setDeedMark({ key: 'redeem:42', value: own }));
  await asyncStore.set('openDeeds', JSON.stringify({ 'redeem:42': { seen: [], keptUntil: Date.now() + 60_000 } }));
  await restoreStoredState();
  expect(store.getState().api.deedMarks).toEqual({ 'redeem:42': own });
});
