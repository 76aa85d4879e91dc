import { demoNumbers, ok } from '../sandbox/kit';
import { expect, test } from './support';

test('a signed and sealed call is accepted from another origin, and its body does not travel in the clear', async ({
  app,
  backend,
  page,
}) => {
  await app.open({ build: { URL_API: `${backend.origin.replace('localhost', '127.0.0.1')}/api` } });
  backend.failOnce('registrationSim', { body: ok('registered') });
  const body = { nik: '3174091708990001', name: 'Sari ✓' };

  const sent = page.waitForRequest(/registration-sim/);
  expect(await app.call('api.registrationSim', { body })).toMatchObject({ status: 1, data: 'registered' });

  expect(backend.requests('registrationSim')[0].body).toEqual(body);
  expect((await sent).postDataJSON()).toEqual({ data: expect.not.stringContaining(body.nik) });
  expect(await app.call('api.registrationSim', { body, exam: 'other' })).toMatchObject({
    error_code: 'invalid_signature',
  });
});

test('the stored token is sealed with a key that outlives the page and cannot be read out', async ({
  app,
  backend,
  page,
}) => {
  const token = backend.accounts.issueToken(backend.accounts.get(demoNumbers.active));
  await app.open();
  const sealed = await app.call('storage.calculateLocal', { value: token, stamp: '1001' });
  await app.call('storage.setMultipleDataToLocalStorage', [['bearerToken', sealed]]);

  const stored = (await page.evaluate(() => localStorage.getItem('bearerToken'))) ?? '';
  expect(stored).toBe(sealed);
  for (const encoding of ['utf8', 'hex', 'base64'] as const) {
    expect(Buffer.from(stored, encoding).toString()).not.toContain(token);
  }

  await page.reload();
  expect(await app.call('storage.getBearerTokenFromLocalStorage')).toBe(token);

  const readOut = await page.evaluate(async () => {
    const resultOf = <T>(request: IDBRequest<T>) =>
      new Promise<T>(resolve => (request.onsuccess = () => resolve(request.result)));
    const database = await resultOf(indexedDB.open('kelvo'));
    const key = await resultOf<CryptoKey>(database.transaction('keys').objectStore('keys').get('deviceKey'));
    return crypto.subtle.exportKey('raw', key).catch((error: Error) => error.message);
  });
  expect(readOut).toMatch(/not extractable/);
});

test('a form carries its file, and a cut connection is a network error', async ({ app, backend }) => {
  await app.open();
  const content = Buffer.from([0xff, 0xd8, 0x0d, 0x0a, 0x2d, 0x2d, 0x00, 0x80]);
  const picture = { uri: `data:image/jpeg;base64,${content.toString('base64')}`, name: 'me.jpg', type: 'image/jpeg' };
  backend.failOnce('updateProfile', { body: ok() });
  await app.call('api.updateProfile', { type: 'form-data', body: { name: 'Sari', picture } });
  expect(backend.requests('updateProfile')).toMatchObject([
    { body: { name: 'Sari' }, files: { picture: { name: 'me.jpg', type: 'image/jpeg', content } } },
  ]);

  backend.failOnce('getBadWords', { cutOff: 'before' });
  await expect(app.call('api.getBadWords')).rejects.toThrow('Error: Network Error');
});

test('a page that a person opened offers no way to the token', async ({ app, page }) => {
  await page.goto(`${app.origin}/app`);
  await expect(page.getByTestId('app')).toBeVisible();
  const offered = await page.evaluate(() => Object.keys((globalThis as { kelvo?: object }).kelvo ?? {}));
  expect(offered.filter(name => ['api', 'store', 'storage'].includes(name))).toEqual([]);
});
