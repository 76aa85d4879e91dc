import { demoNumbers } from '../sandbox/kit';
import { expect, test, type App } from './support';
import { lastCode, skipSeconds, WRONG_CODE } from './support/codes';
import { answerPopup, button } from './support/presses';
import { expectNoUser } from './support/session';
import { acceptConditions, codeField, submitUnbinding } from './support/unbinding';

async function openList(app: App, phone?: string) {
  const session = await app.signIn(phone);
  await app.page.getByTestId('AvatarProfile').click();
  await app.page.getByTestId('Editprofileid').click();
  await app.page.getByTestId('UnlinkEmail').click();
  return session;
}

test('a subscriber removes the e-mail with a code and is signed out', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).source = 'Apple-Facebook';
  // The editor has no way there for an Apple account on Android, but a link has.
  const session = await app.signIn();
  await app.go('UNBINDLIST');
  await expect(page.getByText('Apple ID')).toBeVisible();
  await acceptConditions(page);
  await expect(page.getByText('0851 0000 0001').last()).toBeVisible();

  await submitUnbinding(page, WRONG_CODE);
  await answerPopup(page, 'Kode OTP salah', 'Ketik Ulang');
  await expect(codeField(page)).toHaveValue('');

  await codeField(page).fill('123');
  await skipSeconds(page, backend, 181);
  await expect(codeField(page)).toHaveValue('');
  await button(page, 'Kirim ulang kode OTP').click();
  await expect(page.getByRole('timer')).toHaveText(/^(03:00|02:5\d)$/);
  await app.call('smsRetriever.receive', `Kode ${lastCode(backend)}`);
  await button(page, 'Hapus Email').click();
  await answerPopup(page, 'Udah yakin', 'Yakin');

  await app.expectStack('UNBINDSUCCESS');
  expect(backend.requests('getUnbindOTP')).toHaveLength(2);
  expect(backend.requests('postUnbindOTPSubmit').at(-1)?.headers.provider).toBe('facebook');
  expect(session.account.email).toBe('');

  await button(page, 'Oke').click();
  await app.expectStack('ONBOARDING');
  await expectNoUser(app, session);
});

test('the consent bar leaves the buttons of the code page free', async ({ app, page, backend }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  backend.accounts.get(demoNumbers.active).user_consent = false;
  await openList(app);
  await acceptConditions(page);
  await app.expectPage('UNBINDOTP');
  await expect(page.getByTestId('user-consent')).toBeInViewport({ ratio: 0.99 });
  await page.getByRole('button', { name: /^Batal/ }).click({ trial: true, timeout: 5000 });
});

test('an account that is not activated needs no code', async ({ app, page, backend }) => {
  const { account } = await openList(app, demoNumbers.registered);
  const recover = backend.fail('getUnbindDelete', { body: { status: 0 } });
  await acceptConditions(page);
  await expect(page.getByTestId('popup')).toBeVisible();
  await app.pressBack();
  recover();

  backend.failOnce('getUnbindDelete', { acts: true, httpStatus: 502 });
  await acceptConditions(page);
  await app.expectStack('UNBINDSUCCESS');
  await expect(page.getByTestId('popup')).toBeHidden();
  expect(account.email).toBe('');
  expect(backend.requests('getUnbindOTP')).toEqual([]);
});

test('cancelling keeps the e-mail, and whoever has left the page goes on with the code in hand', async ({
  app,
  page,
  backend,
}) => {
  const { account } = await openList(app);
  await acceptConditions(page);
  await button(page, 'Batalkan').click();
  await app.expectStack('DASHBOARD', 'PROFILE', 'EDITPROFILE');
  expect(account.email).not.toBe('');

  await page.getByTestId('UnlinkEmail').click();
  await acceptConditions(page);
  await app.expectPage('UNBINDOTP');
  await button(page, 'Kirim ulang kode OTP').click();
  await answerPopup(page, 'tiap 3 menit', 'Oke');
  await submitUnbinding(page, lastCode(backend));
  await app.expectStack('UNBINDSUCCESS');
});
