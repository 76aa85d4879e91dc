import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../sandbox/server';
import type { App } from './App';
import { EMPTY_PAGE } from './backend';

/** Runs in the page: makes the device key and seals the token with it, as an earlier login would have. */
async function writeLogin({ token, texts }: { token: string; texts: Record<string, string> }) {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await new Promise((resolve, reject) => {
    const opening = indexedDB.open('kelvo', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
    opening.onerror = reject;
    opening.onsuccess = () => {
      const writing = opening.result.transaction('keys', 'readwrite');
      writing.objectStore('keys').put(key, 'deviceKey');
      writing.oncomplete = resolve;
    };
  });

  const iv = crypto.getRandomValues(new Uint8Array(12));
  const plain = new TextEncoder().encode(JSON.stringify({ value: token, stamp: texts.profile }));
  const sealed = new Uint8Array(await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, plain));
  const bearerToken = [...iv, ...sealed].map(byte => byte.toString(16).padStart(2, '0')).join('');
  for (const [name, text] of Object.entries({ ...texts, bearerToken })) localStorage.setItem(name, text);
}

/** Works on an empty page of the app's origin, so that the app's first start is the one under test. */
export async function storeSession(page: Page, backend: Backend, phone: string) {
  const account = backend.accounts.get(phone);
  const token = backend.accounts.issueToken(account);
  await page.goto(backend.origin + EMPTY_PAGE);
  await page.evaluate(writeLogin, {
    token,
    texts: {
      profile: String(account.id),
      language: account.language_setting,
      accountStatus: account.account_status,
      isOnboardingDisabled: JSON.stringify({ isOnboardingDisabled: true }),
    },
  });
  return { account, token };
}

/** Neither the store nor the phone's storage holds anything of that session. */
export async function expectNoUser(app: App, { account, token }: Awaited<ReturnType<typeof storeSession>>) {
  const state = await app.state();
  for (const trace of [token, account.name, account.phone]) expect(JSON.stringify(state)).not.toContain(trace);
  expect(state.loyalty.profile?.kcoin).toBeFalsy();

  const ofThePhone = ['language', 'isOnboardingDisabled', 'isNotFirstOpen', 'version'];
  const keys = await app.call<string[]>('storage.getAllKeysFromLocalStorage');
  expect(keys.filter(key => !ofThePhone.includes(key))).toEqual([]);
}
