import { demoNumbers } from '../sandbox/kit';
import { expect, test } from './support';
import { demoProducts } from './support/catalogue';
import { logInByCode } from './support/codes';
import { fillCart } from './support/orders';
import { answerPopup, button } from './support/presses';

const GUEST_POPUP = 'kamu belum bisa akses';

test.beforeEach(async ({ app, page }) => {
  await app.start();
  await button(page, 'Lihat-Lihat Dulu').click();
  await page.getByTestId('Notificationid').click();
});

test('a guest logs in from a locked item, and finds an empty basket', async ({ app, page, backend }) => {
  await fillCart(app, [demoProducts.tote], { noCourier: true });
  await answerPopup(page, GUEST_POPUP, 'Masuk');
  await logInByCode(page, backend, demoNumbers.active);

  await app.expectStack('DASHBOARD');
  const { profile, order } = await app.state();
  expect(profile).toMatchObject({ name: 'Sari Wulandari', accountStatus: 'activated' });
  expect(order.cart.nontelco).toBeNull();
});

test('a guest who logs in finds none of the sample figures', async ({ app, page, backend }) => {
  const lift = backend.fail('getPlanRemaining', { cutOff: 'before' });
  // The guest's pages, which lie beneath the login, change their language with it.
  backend.accounts.get(demoNumbers.active).language_setting = 'en';
  await answerPopup(page, GUEST_POPUP, 'Masuk');
  await page.getByTestId('btnlogingoogle').click();
  await page.frameLocator('iframe[title="In-app browser"]').getByRole('link', { name: 'Sari' }).click();
  await app.expectStack('DASHBOARD');
  await app.go('DASHBOARD', { screen: 'USAGEPLAN' });
  const credit = page.getByTestId('RemainingCredit');
  await expect(credit.getByTestId('LoadLost')).toBeVisible();
  lift();
  await credit.getByTestId('LoadLost').click();
  await expect(credit).toContainText('Rp 250.000');
});

test('a guest closes the popup and stays, or goes on to join', async ({ app, page }) => {
  const stack = await app.stack();
  await page.getByTestId('popup-close').click();
  await expect(page.getByTestId('popup')).toBeHidden();
  await app.expectStack(...stack);

  await page.getByTestId('Notificationid').click();
  await answerPopup(page, GUEST_POPUP, 'Pesan SIM Card & Daftar');
  await app.expectStack(...stack, 'CHOOSEPACKAGE');
});
