import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { API } from '@/api/API';
import { asyncStore } from '@/libraries/keyValue';
import { AppRouteReset } from '@/navigation/reference';
import { setAuthToken } from '@/store/slices/profile';
import { store } from '@/store/store';
import { getOnboardingStatusFromLocalStorage, setVersionToStorage } from '@/utils/storage';
import { forgetUser } from './session';

jest.mock('@/navigation/reference', () => ({ AppRouteReset: jest.fn() }));

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  jest.mocked(AppRouteReset).mockClear();
});

const arrival = () => waitFor(() => expect(backend.requests('getProfile')).toHaveLength(1));

it('signs out once when several answers end the session together', async () => {
  resetStore({ lbo: { currentLocation: { city: 'Bandung', latitude: '-6.9', longitude: '107.6' } } });
  const { token } = await backend.signIn();
  await setVersionToStorage('1.51.0');
  await asyncStore.set('movieStatus', 'opened');
  backend.accounts.revokeToken(token);

  const outcomes = await Promise.allSettled([API.getProfile(), API.getProfile(), API.getProfile()]);

  const told = outcomes.map(outcome => (outcome.status === 'fulfilled' ? outcome.value.status : outcome.reason));
  expect(told.sort()).toEqual([1003, 'error', 'error']);
  expect(jest.mocked(AppRouteReset).mock.calls).toEqual([[{ index: 0, routes: [{ name: 'SPLASHSCREEN' }] }]]);
  expect(store.getState()).toMatchObject({
    profile: { bearerToken: null, name: '' },
    lbo: { currentLocation: { city: '' } },
    setting: { isOnboardingEnabled: false },
  });
  expect(await asyncStore.getAllKeys()).toEqual(['version', 'isOnboardingDisabled']);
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
    const release = backend.hold('getProfile', failure);
    const late = API.getProfile();
    await arrival();

    await store.dispatch(forgetUser());
    expect(await asyncStore.getAllKeys()).toEqual([]);
    const { token } = await backend.signIn(demoNumbers.friend);
    release();

    await expect(late).rejects.toBe('error');
    expect(store.getState()).toMatchObject({ profile: { bearerToken: token }, popup: { isShow: false } });
  },
);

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

it('stays signed in when the refused token has been replaced meanwhile', async () => {
  const { account } = await backend.signIn();
  const release = backend.hold('getProfile', { body: { status: 1003 } });
  const refused = API.getProfile();
  await arrival();

  const fresh = backend.accounts.issueToken(account);
  store.dispatch(setAuthToken(fresh));
  release();

  await expect(refused).resolves.toMatchObject({ status: 1003 });
  expect(store.getState().profile.bearerToken).toBe(fresh);
});
