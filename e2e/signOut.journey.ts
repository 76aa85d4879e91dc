import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/kit';
import { expect, test } from './support';
import { logInByCode } from './support/codes';
import { watchRequests } from './support/places';
import { button } from './support/presses';
import { expectNoUser } from './support/session';

async function signOut(page: Page) {
  await page.getByTestId('AvatarProfile').click();
  await page.getByTestId('SignoutId').dblclick();
}

test('signing out ends the session on the server, and the next user starts clean', async ({ app, page, backend }) => {
  const { token } = await app.storeSession();
  await app.open();
  await signOut(page);

  await app.expectStack('ONBOARDING');
  expect(backend.requests('getCiamLogout')).toHaveLength(1);
  expect(backend.accounts.withToken(token)).toBeUndefined();

  await button(page, 'Masuk').click();
  await logInByCode(page, backend, demoNumbers.registered);
  await app.expectStack('DASHBOARDIJOIN');
  expect(JSON.stringify(await app.state())).not.toContain('Sari');
});

test('the language outlasts a sign-out, and a session that the server ends', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).language_setting = 'en';
  await app.storeSession();
  await app.open();
  await signOut(page);
  await button(page, 'Log In').click();
  await page.getByTestId('btnlogingoogle').click();
  await page.frameLocator('iframe').getByRole('link', { name: 'Sari' }).click();
  await app.expectStack('DASHBOARD');

  backend.accounts.revokeToken((await app.state()).profile.bearerToken ?? '');
  // The dashboard's own requests may hear of it first, and then this one belongs to nobody.
  await app.call('api.getProfile').catch(() => {});
  await expect(page.getByTestId('popup')).toContainText('Sign in again');
});

for (const network of ['off', 'silent'] as const) {
  test(`signing out leaves nothing of the user while the network is ${network}`, async ({ app, page, backend }) => {
    const whenQuiet = watchRequests(page);
    const session = await app.signIn();
    await whenQuiet();
    await app.call('storage.setUserPabblRegisterStatus');
    if (network === 'off') await page.context().setOffline(true);
    else backend.hold('getCiamLogout');
    await signOut(page);
    if (network === 'silent') {
      await app.pressBack();
      await app.expectPage('PROFILE');
    }

    await app.expectStack('ONBOARDING');
    await expect(page.getByTestId('Loading')).toBeHidden();
    await expectNoUser(app, session);
  });
}
