/*
 * Offers AES-GCM under a key kept in the phone's secure store. The first use reads the key or
 * makes one, and later calls share it through `loadedOnce`.
 */
import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, hexToBytes } from '@noble/ciphers/utils.js';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store';
import { randomBytes } from '../random';
import { loadedOnce } from './DeviceKey';

const ENTRY = 'deviceKey';

async function readOrMakeKey() {
  // A push message can wake the app while the phone is locked.
  const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const stored = await getItemAsync(ENTRY, options);
  if (stored) return hexToBytes(stored);

  const key = randomBytes(32);
  // Stored before it is used: if the write fails, nothing has been encrypted under a key that
  // would be lost.
  await setItemAsync(ENTRY, bytesToHex(key), options);
  return key;
}

export const deviceKey = loadedOnce(async () => {
  const key = await readOrMakeKey();
  return {
    encrypt: async (nonce, plain) => gcm(key, nonce).encrypt(plain),
    decrypt: async (nonce, sealed) => gcm(key, nonce).decrypt(sealed),
  };
});
