import { connectLayers } from '@/app/connectLayers';
import { asyncStore } from '@/libraries/keyValue';
import { setAuthToken, setProfile } from '@/store/slices/profile';
import { store } from '@/store/store';
import { calculateLocal } from '@/utils/sealHelper';
import { setMultipleDataToLocalStorage } from '@/utils/storage';
import { demoNumbers } from '../sandbox/demoAccounts';
import { startBackend, type Backend, type BackendOptions } from '../sandbox/server';
import { requestClassFor } from './nodeRequest';
import './patience';
import { resetStore } from './resetStore';

export { demoNumbers };

const running: Backend[] = [];

afterEach(async () => {
  for (const backend of running.splice(0)) {
    await backend.close();
    expect(backend.crashes).toEqual([]);
  }
});

/** A fresh backend behind the real pipeline, with an empty store and storage. It closes when the test ends. */
export async function startTestBackend(options?: BackendOptions) {
  const backend = await startBackend(options);
  running.push(backend);
  Object.assign(globalThis, { XMLHttpRequest: requestClassFor(new URL(backend.origin).port) });
  resetStore();
  await asyncStore.clearAll();
  connectLayers();

  return {
    ...backend,

    /** Puts a live session into the store and the storage, without the steps of a login. */
    async signIn(phone = demoNumbers.active) {
      const account = backend.accounts.get(phone);
      const token = backend.accounts.issueToken(account);
      const id = String(account.id);
      const { name, email, account_status: accountStatus } = account;
      store.dispatch(setAuthToken(token));
      store.dispatch(
        setProfile({
          id,
          name,
          email,
          phone: account.phone,
          accountStatus,
          isActivated: accountStatus === 'activated',
        }),
      );
      await setMultipleDataToLocalStorage([
        ['bearerToken', await calculateLocal({ value: token, stamp: id })],
        ['profile', id],
      ]);
      return { account, token };
    },

    becomeGuest() {
      store.dispatch(setProfile({ accountStatus: 'guest' }));
    },
  };
}

export type TestBackend = Awaited<ReturnType<typeof startTestBackend>>;
