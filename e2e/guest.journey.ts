import { demoNumbers } from '../sandbox/kit';
import { expect, test } from './support';
import { answerPopup, button, logInByCode } from './support/codes';

const GUEST_POPUP = 'kamu belum bisa akses';

test.beforeEach(async ({ app, page }) => {
  await app.start();
  await button(page, 'Lihat-Lihat Dulu').click();
  await page.getByTestId('Notificationid').click();
});

test('a guest logs in from a locked item', async ({ app, page, backend }) => {
  await answerPopup(page, GUEST_POPUP, 'Masuk');
  await logInByCode(page, backend, demoNumbers.active);

  await app.expectStack('DASHBOARD');
  expect((await app.state()).profile).toMatchObject({ name: 'Sari Wulandari', accountStatus: 'activated' });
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
