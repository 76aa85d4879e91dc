import AsyncStorage from '@react-native-async-storage/async-storage';
import { setItemAsync } from 'expo-secure-store';
import { asyncStore } from '@/libraries/keyValue';
import { sealLogin } from '../../sandbox/kit';
import { calculateLocal, decalculateLocal, extractLogin } from './sealHelper';
import * as storage from './storage';

beforeEach(() => asyncStore.clearAll());

const storeToken = async (value: string) =>
  storage.setMultipleDataToLocalStorage([['bearerToken', await calculateLocal({ value, stamp: '7' })]]);

// First in the file: the key is made once.
it('stores nothing while the key store fails, and makes one key when it works again', async () => {
  await asyncStore.set('bearerToken', 'of the session before');
  jest.mocked(setItemAsync).mockRejectedValueOnce(new Error('locked'));
  await storeToken('secret');
  expect(await asyncStore.getAllKeys()).toEqual([]);

  const sealed = await Promise.all(['a', 'b'].map(value => calculateLocal({ value, stamp: '7' })));
  expect(await Promise.all(sealed.map(decalculateLocal))).toEqual(['a', 'b']);
  expect(setItemAsync).toHaveBeenCalledTimes(2);
});

it('reads a sealed token back, but not one that was tampered with', async () => {
  const [[, sealed]] = await storeToken('secret');
  expect(await storage.getBearerTokenFromLocalStorage()).toBe('secret');

  await asyncStore.set('bearerToken', (sealed[0] === '0' ? '1' : '0') + sealed.slice(1));
  expect(await storage.getBearerTokenFromLocalStorage()).toBe(false);
});

it("opens the server's login record with its own stamp only", async () => {
  const { token: value, stamp } = sealLogin({ bearer_token: 'secret' });
  expect(await extractLogin({ value, stamp })).toBe('{"bearer_token":"secret"}');
  expect(await extractLogin({ value, stamp: '1' })).toBe('');
});

it.each([
  ['getBearerTokenFromLocalStorage', false],
  ['getNextLBOPopupShowTime', false],
  ['getAnalyticFromLocalStorage', false],
  ['getCiamAccessTokenFromStorage', null],
  ['getPaymentConfirmationGift', null],
  ['getCountRefreshNumberToLocalStorage', 0],
] as const)('%s answers %s for what is absent or cannot be read', async (name, expected) => {
  expect(await storage[name]()).toBe(expected);
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('disk'));
  expect(await storage[name]()).toBe(expected);
});

it('tells each reader in its own way that a text is not JSON', async () => {
  await asyncStore.setMultiple(['isOnboardingDisabled', 'analytic', 'playId'].map(key => [key, '{broken']));
  expect(await storage.getOnboardingStatusFromLocalStorage()).toBe('{broken');
  expect(await storage.getAnalyticFromLocalStorage()).toBe('Error getAnalyticFromLocalStorage');
  await expect(storage.getTNXPlayIdFromLocalStorage()).rejects.toThrow('Error getTNXPlayIdFromLocalStorage');
});
