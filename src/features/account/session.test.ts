import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { reportAs, reportLines } from '@test/reports';
import { resetStore } from '@test/resetStore';
import { API } from '@/api/API';
import { lastingMark, markDeed } from '@/components';
import { getPaymentLast } from '@/features/payment/methods/actions';
import { getGlobalConfigsGuest } from '@/features/settings/actions';
import { leaveAccount, signOut } from '@/features/auth/signOut';
import { saveCiamAccessToken } from '@/features/auth/tokens';
import { clearCookies } from '@/libraries/cookies';
import { asyncStore } from '@/libraries/keyValue';
import { AppRouteReset } from '@/navigation/reference';
import { setAccessToken } from '@/store/slices/auth';
import { setAuthToken, setLanguage } from '@/store/slices/profile';
import type { LastUsageRecord } from '@/store/slices/lastusage';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import {
  getBearerTokenFromLocalStorage,
  getCiamAccessTokenFromStorage,
  getOnboardingStatusFromLocalStorage,
  getOpenDeeds,
  getUserPabblRegisterStatus,
  setUserPabblRegisterStatus,
  setVersionToStorage,
} from '@/utils/storage';
import { getProfile } from './actions';
import { forgetUser } from './session';

jest.mock('@/navigation/reference');

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  jest.mocked(AppRouteReset).mockClear();
});

const arrival = () => waitFor(() => expect(backend.requests('getProfile')).toHaveLength(1));

// First, since two of the services keep the configuration that they were loaded in.
it("takes the user's name off every reporting service", async () => {
  reportAs('prod');
  await store.dispatch(forgetUser());

  expect(reportLines()).toEqual([
    'firebase clearUser',
    'appsFlyer user',
    'insider logout',
    'dynatrace user Unregistered User',
  ]);
  reportAs('dev');
});

it('signs out once when several answers end the session together', async () => {
  resetStore({ lbo: { currentLocation: { city: 'Bandung', latitude: '-6.9', longitude: '107.6' } } });
  const { token } = await backend.signIn();
  await setVersionToStorage('1.51.0');
  await asyncStore.set('movieStatus', 'opened');
  backend.accounts.revokeToken(token);

  const outcomes = await Promise.allSettled([API.getProfile(), API.getProfile(), API.getProfile()]);

  const told = outcomes.map(outcome => (outcome.status === 'fulfilled' ? outcome.value.status : outcome.reason));
  expect(told.sort()).toEqual([1003, 'error', 'error']);
  const start = { name: 'SPLASHSCREEN', params: { isCutOff: true } };
  expect(jest.mocked(AppRouteReset).mock.calls).toEqual([[{ index: 0, routes: [start] }]]);
  expect(store.getState()).toMatchObject({
    profile: { bearerToken: null, name: '' },
    lbo: { currentLocation: { city: '' } },
    setting: { isOnboardingEnabled: false },
  });
  expect(await asyncStore.getAllKeys()).toEqual(['version', 'language', 'endedSessionOf', 'isOnboardingDisabled']);
});

it('leaves a guest where they are', async () => {
  backend.becomeGuest();
  backend.fail('getProfile', { body: { status: '10003' } });

  await expect(API.getProfile()).resolves.toMatchObject({ status: '10003' });
  expect(AppRouteReset).not.toHaveBeenCalled();
  expect(store.getState().profile.accountStatus).toBe('guest');
  expect(await getOnboardingStatusFromLocalStorage()).toEqual({ isOnboardingDisabled: true });
});

it('signs out a user whose token was never stored', async () => {
  store.dispatch(setAuthToken('dead'));
  await API.getProfile();
  expect(store.getState().profile.bearerToken).toBeNull();
});

it.each([{}, { body: { status: 1003 } }, { httpStatus: 500 }])(
  "keeps the last user's late answer (%j) from the next user",
  async failure => {
    await backend.signIn();
    await asyncStore.setMultiple([
      ['Podcast_7', '1'],
      ['modalPerkora', 'welcome'],
    ]);
    const release = backend.hold('getProfile', failure);
    const late = API.getProfile();
    await arrival();

    await asyncStore.setMultiple(['Podcast_7', 'customNumber', 'insiderOrderId'].map(key => [key, '1']));
    await store.dispatch(forgetUser());
    expect(await asyncStore.getAllKeys()).toEqual([]);
    const { token } = await backend.signIn(demoNumbers.friend);
    release();

    await expect(late).rejects.toBe('error');
    expect(store.getState()).toMatchObject({ profile: { bearerToken: token }, popup: { isShow: false } });
  },
);

it('keeps an answer that was waiting for its turn from the next user', async () => {
  await backend.signIn();
  let comeUp = () => {};
  const turn = new Promise<void>(resolve => (comeUp = resolve));
  const waiting = API.getProfile({ after: turn });
  await arrival();
  await API.getConfig();
  await store.dispatch(forgetUser());
  comeUp();

  await expect(waiting).rejects.toBe('error');
});

it('does not place an order that was still being signed when its user left', async () => {
  await backend.signIn();
  const order = API.createOrder({ body: { item: 1 } });
  await store.dispatch(forgetUser());

  await expect(order).rejects.toBe('error');
  expect(backend.requests('createOrder')).toEqual([]);
});

it('still tells the server of a logout that was not waited for', async () => {
  const { token } = await backend.signIn();
  const told = API.reqLogout();
  await store.dispatch(forgetUser());

  await expect(told).rejects.toBe('error');
  expect(backend.accounts.withToken(token)).toBeUndefined();
});

it('asks again as often as the refused token has been replaced meanwhile', async () => {
  const { account } = await backend.signIn();
  const refusals = [1, 2].map(() => backend.hold('getProfile', { body: { status: 1003 } }));
  const asked = API.getProfile();
  for (const [earlier, release] of refusals.entries()) {
    await waitFor(() => expect(backend.requests('getProfile')).toHaveLength(earlier + 1));
    store.dispatch(setAuthToken(backend.accounts.issueToken(account)));
    release();
  }

  await expect(asked).resolves.toMatchObject({ status: 1 });
  expect(store.getState().profile.bearerToken).not.toBeNull();
});

it.each(['goes out once more with the new token that is on its way', 'ends the session when none comes'])(
  'a refused token %s',
  async outcome => {
    const { account, token } = await backend.signIn();
    const access_token = outcome.startsWith('goes') ? backend.accounts.issueToken(account) : undefined;
    const release = backend.hold('getPaymentLast', { body: { status: 1, data: { access_token } } });
    const renewal = store.dispatch(getPaymentLast({ props: { profile_id: account.id, payment_amount: 1 } }));
    await waitFor(() => expect(backend.requests('getPaymentLast')).toHaveLength(1));
    backend.accounts.revokeToken(token);

    const profile = API.getProfile();
    await arrival();
    expect(store.getState().profile.bearerToken).toBe(token);
    release();
    await expect(renewal).rejects.toBeTruthy();
    await expect(profile).resolves.toMatchObject({ status: access_token ? 1 : 1003 });
    expect(store.getState().profile.bearerToken).toBe(access_token ?? null);
    expect(backend.requests('getProfile')).toHaveLength(access_token ? 2 : 1);
  },
);

it('ends the session when the call that might have renewed its token is refused itself', async () => {
  const { account, token } = await backend.signIn();
  backend.accounts.revokeToken(token);
  const renewal = store.dispatch(getPaymentLast({ props: { profile_id: account.id, payment_amount: 1 } }));
  await expect(renewal).rejects.toBeTruthy();
  await waitFor(() => expect(store.getState().profile.bearerToken).toBeNull());
});

const ownWaysOut: Record<string, (() => Thunk) | undefined> = {
  'its user signed out': signOut,
  'its user has to log in anew': leaveAccount,
};

it.each([
  ['the same user', demoNumbers.active, 'the server ended the session while the app ran'],
  ['the same user', demoNumbers.active, 'the server ended the session before a start'],
  ['the same user', demoNumbers.active, 'its user signed out'],
  ['the same user', demoNumbers.active, 'its user has to log in anew'],
  ['nobody else', demoNumbers.friend, 'the server ended the session while the app ran'],
  ['nobody else', demoNumbers.friend, 'the server ended the session before a start'],
  ['nobody else', demoNumbers.friend, 'its user signed out'],
])('keeps what was under way for %s (%s) when %s', async (_, phone, end) => {
  const { token } = await backend.signIn();
  if (end.endsWith('before a start')) resetStore({ profile: { bearerToken: token } });
  await store.dispatch(markDeed('payment:A-1', lastingMark({ orderId: 'A-1' })));
  await store.dispatch(markDeed('redeem:42', lastingMark(['the history of the coins'])));
  const leave = ownWaysOut[end];
  if (leave) await store.dispatch(leave());
  else {
    backend.accounts.revokeToken(token);
    await API.getProfile();
  }

  const login = backend.accounts.issueToken(backend.accounts.get(phone));
  await store.dispatch(getProfile({ headers: { Authorization: `Bearer ${login}` } }));
  const kept = leave ? ['payment:A-1'] : ['payment:A-1', 'redeem:42'];
  const expected = phone === demoNumbers.active ? kept : [];
  expect(Object.keys(store.getState().api.deedMarks)).toEqual(expected);
  expect(Object.keys((await getOpenDeeds()) ?? {})).toEqual(expected);
});

describe('a login over a session', () => {
  const belongings = {
    order: { orderIdSelected: 'A-1' },
    lastusage: { listLastUsage: [{ destinationNumber: '0812' } as LastUsageRecord] },
    ewallet: { relink: { isRunning: true, isCompleted: false, origin: 'PAYMENT', ewallet: null, email: '' } },
    setting: { badWords: ['bad'] },
  };
  const tokenFor = (phone: string) => backend.accounts.issueToken(backend.accounts.get(phone));
  const logIn = (token: string) => store.dispatch(getProfile({ headers: { Authorization: `Bearer ${token}` } }));

  beforeEach(async () => {
    resetStore(belongings);
    await backend.signIn();
    await saveCiamAccessToken('of the first user');
    await setUserPabblRegisterStatus();
  });

  it('keeps everything for the same user', async () => {
    await logIn(tokenFor(demoNumbers.active));

    expect(store.getState()).toMatchObject(belongings);
    expect(await getCiamAccessTokenFromStorage()).toBe('of the first user');
  });

  it('leaves nothing to another user, not even a late answer', async () => {
    store.dispatch(setLanguage('en'));
    backend.accounts.get(demoNumbers.friend).language_setting = 'en';
    const release = backend.hold('getConfig');
    const late = API.getConfig();
    await asyncStore.set('typedIdentity', 'sealed');
    const token = tokenFor(demoNumbers.friend);
    await logIn(token);
    release();

    await expect(late).rejects.toBe('error');
    expect(store.getState()).toMatchObject({
      order: { orderIdSelected: null },
      lastusage: { listLastUsage: [] },
      ewallet: { relink: { isRunning: false } },
      setting: belongings.setting,
      profile: { bearerToken: token, languagePreference: 'en' },
    });
    expect(await getBearerTokenFromLocalStorage()).toBe(token);
    expect(await getCiamAccessTokenFromStorage()).toBeNull();
    expect(await getUserPabblRegisterStatus()).toBe(false);
    expect(await asyncStore.get('typedIdentity')).toBeFalsy();
  });

  it("keeps the provider's token and cookies that the new login brought, until its own sign-out", async () => {
    jest.mocked(clearCookies).mockClear();
    const token = tokenFor(demoNumbers.friend);
    store.dispatch(setAccessToken({ accessToken: 'of the second user', refreshToken: token }));
    await saveCiamAccessToken('of the second user');
    await logIn(token);

    expect(store.getState().auth.refreshToken).toBe(token);
    expect(await getCiamAccessTokenFromStorage()).toBe('of the second user');
    expect(clearCookies).not.toHaveBeenCalled();
    await store.dispatch(forgetUser());
    expect(clearCookies).toHaveBeenCalledTimes(1);
  });

  it("drops a session that was never restored, but not the guest's choice", async () => {
    const api = { deedMarks: { 'redeem:42': { seen: [] } } };
    resetStore({ ...belongings, api, profile: { accountStatus: 'guest' } });
    await store.dispatch(getGlobalConfigsGuest());
    await logIn(tokenFor(demoNumbers.friend));

    expect(store.getState()).toMatchObject(belongings);
    const { globalConfigs, lostSettings } = store.getState().setting;
    expect([globalConfigs, lostSettings]).toEqual([{}, ['entryPoints', 'pages']]);
    expect(store.getState().api.deedMarks).toEqual({});
    expect(await getCiamAccessTokenFromStorage()).toBeNull();
  });
});
