/*
 * Does the encryption with the browser's own Web Crypto and keeps the key in IndexedDB, as a
 * `CryptoKey` whose bytes scripts cannot export.
 */
import { loadedOnce } from './DeviceKey';

const SHELF = 'keys';
const ENTRY = 'deviceKey';

const resultOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function readOrMakeKey() {
  // Made in advance, even if a stored key then wins: an IndexedDB transaction ends when it is left
  // idle, so it would not survive waiting for a new key.
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);

  const opening = indexedDB.open('kelvo', 1);
  // Runs only when this browser has no such database yet, and before `opening` succeeds.
  opening.onupgradeneeded = () => opening.result.createObjectStore(SHELF);
  const database = await resultOf(opening);
  try {
    // One transaction for both steps, so that two tabs cannot each keep a key of their own.
    const shelf = database.transaction(SHELF, 'readwrite').objectStore(SHELF);
    const stored = await resultOf<CryptoKey | undefined>(shelf.get(ENTRY));
    if (!stored) await resultOf(shelf.add(fresh, ENTRY));
    return stored ?? fresh;
  } finally {
    database.close();
  }
}

export const deviceKey = loadedOnce(async () => {
  const key = await readOrMakeKey();
  return {
    encrypt: async (iv, plain) => new Uint8Array(await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, plain)),
    decrypt: async (iv, sealed) => new Uint8Array(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, sealed)),
  };
});
