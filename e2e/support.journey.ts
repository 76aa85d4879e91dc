import { demoNumbers } from '../sandbox/kit';
import { expect, test } from './support';
import { watchForFaults } from './support/faults';

test('a journey dispatches by name, and an operation is awaited', async ({ app, backend }) => {
  const { account } = await app.signIn(demoNumbers.friend);
  account.name = 'Bima Baru';
  backend.failOnce('getProfile', { delay: 300 });
  await app.dispatch('getProfile');
  await app.dispatch('setLanguage', 'en');
  expect((await app.state()).profile).toMatchObject({ name: 'Bima Baru', languagePreference: 'en' });
});

test('the watcher notices a broken text that is added or changed', async ({ page }) => {
  const faults = await watchForFaults(page);
  await page.goto('data:text/html,<p>Rp 1</p>');
  await page.evaluate(`document.querySelector('p').firstChild.data = 'Rp NaN'`);
  await page.evaluate(`document.body.insertAdjacentHTML('beforeend', '<div><b>Halo undefined</b></div>')`);
  await expect.poll(() => [...faults]).toEqual(['Shown: Rp NaN', 'Shown: Halo undefined']);
});
