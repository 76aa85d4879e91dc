import { demoNumbers } from '../sandbox/demoAccounts';
import { programmeOf } from '../sandbox/features/referral/state';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { logInByCode } from './support/codes';
import { tryAgain } from './support/loads';
import { answerPopup } from './support/presses';
import { scan } from './support/scanner';
import { pullToRefresh, scrollToEnd } from './support/scrolling';

const launchLink = 'https://kelvo.example/deeplink?code=SARI851&action=referral&type=referral';

const shown = ({ page }: App, id: string) => page.getByTestId(id).filter({ visible: true }).last();

test('a new code is shared as a text and as a QR code that leads a stranger to the invitation', async ({
  app,
  page,
  backend,
}) => {
  const account = backend.accounts.get(demoNumbers.friend);
  account.referral_code = '';
  await app.signIn(demoNumbers.friend, { share: { outcome: 'shared' } });
  const release = backend.hold('referralGetCode');
  await app.go('REFERRALENTRY');
  await expect(page.getByTestId('ShareReferralBtn')).toBeDisabled();
  await expect(page.getByTestId('ReferralQrBtn')).toBeDisabled();
  release();

  await page.getByTestId('ReferralQrBtn').click();
  await shown(app, 'ShareReferralBtn').and(page.getByTestId('screen-MyQRCode').getByRole('button')).click();
  const link = await scan(page, 'QrCode');
  expect(link).toMatch(new RegExp(`code=${account.referral_code}&action=referral&type=referral$`));
  await expect.poll(() => app.call('share.offered')).toEqual([{ message: expect.stringContaining(`5 GB: ${link}`) }]);

  await page.evaluate('localStorage.clear()');
  await app.open({ links: { launchLink: link } });
  await app.expectStack('ONBOARDING', 'REFERRALLANDINGPAGE');
  await expect(page.getByTestId('ClaimBonusBtn')).toBeEnabled();
  expect((await app.state()).referral.code).toBe(account.referral_code);
});

test('a code that is lost on its way can be asked for again', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.friend).referral_code = '';
  await app.signIn(demoNumbers.friend);
  backend.failOnce('referralGetCode', { cutOff: 'before' });
  await app.go('REFERRALENTRY');
  await tryAgain(page);
  await expect(page.getByTestId('ReferralQrBtn')).toBeEnabled();
  await expect(page.getByTestId('popup')).toHaveCount(0);
});

test("a stranger's link leads to an order that carries the code, also after the app was closed", async ({
  app,
  page,
  backend,
}) => {
  const lift = backend.fail('referralCheckCode', { cutOff: 'before' });
  await app.open({ links: { launchLink } });
  await expect(page.getByTestId('popup')).toBeVisible();
  lift();
  await answerPopup(page, 'belum bisa diproses', 'Coba Lagi');
  await page.getByTestId('ClaimBonusBtn').click();
  await app.expectStack('ONBOARDING', 'CHOOSEPACKAGE');
  await expect(page.getByText('Bonus 5 GB udah nunggu')).toBeVisible();

  // The next day.
  await app.open();
  await app.expectStack('ONBOARDING');
  await app.go('CHOOSEPACKAGE');
  await expect(page.getByText('Bonus 5 GB udah nunggu')).toBeVisible();
  await page.getByText('Lanjut', { exact: true }).click();
  await shown(app, 'ListDataid').click();
  await shown(app, `RoduzPackageBtn${demoProducts.monthly}`).click();
  await app.expectPage('CHOOSEADDON');
  await shown(app, 'CheckOutBtn').click();
  await logInByCode(page, backend, '81234567890');
  await shown(app, 'ChoosePreNumber2').click();
  await shown(app, 'CheckOutBtn').click();
  await app.expectPage('DELIVERYOPTION');
  expect(backend.requests('createOrder').map(({ body }) => body)).toMatchObject([
    { referral_code: 'SARI851', voucher_code: null },
  ]);
});

test('a code that is refused after the newcomer has left is dropped in silence', async ({ app, page, backend }) => {
  const release = backend.hold('referralCheckCode');
  await app.open({ links: { launchLink: launchLink.replace('SARI851', 'NOBODY') } });
  await expect(page.getByTestId('ClaimBonusBtn')).toBeDisabled();
  await app.pressBack();
  await expect(page.getByTestId('screen-ReferralLandingPage')).toHaveCount(0);
  release();
  await expect.poll(async () => (await app.state()).referral.code).toBe('');
  expect((await app.state()).popup.isShow).toBe(false);
});

test('an ended programme names the bonus, and drops the code', async ({ app, page, backend }) => {
  programmeOf(backend.world).hasEnded = true;
  await app.open({ links: { launchLink } });
  await expect(page.getByText('Yah, Bonus 5 GB sudah berakhir')).toBeVisible();
  await expect(page.getByTestId('ClaimBonusBtn')).toHaveText('Pilih Paket');
  await page.getByTestId('ClaimBonusBtn').click();
  await app.expectStack('ONBOARDING', 'CHOOSEPACKAGE');
  expect((await app.state()).referral.code).toBe('');
});

test('the history asks again for a page that was refused, and a pull starts it anew', async ({
  app,
  page,
  backend,
}) => {
  const friends = page.getByTestId('ReferredFriend');
  const pages = () => backend.requests('getReferralHistory').map(({ query }) => query.page);
  await app.signIn();
  const lift = backend.fail('getReferralHistory', { body: { status: 0 } });
  await app.go('REFERRALHISTORY');
  await page.getByTestId('LoadLost').waitFor();
  lift();
  await tryAgain(page);
  await expect(page.getByTestId('ReferralsBonus')).toHaveText('60 GB');
  await scrollToEnd(page.getByTestId('ReferralHistory'));
  await expect(friends).toHaveCount(12);
  await expect(page.getByTestId('MoreReferrals')).toHaveText('Udah semua, nih');
  expect(pages()).toEqual(['1', '1', '2']);

  await page.getByTestId('ReferralHistory').evaluate(list => void (list.scrollTop = 0));
  await pullToRefresh(page.getByTestId('screen-ReferralHistory'));
  await expect.poll(() => pages()[3]).toBe('1');

  await app.pressBack();
  backend.fail('getReferralHistory', { cutOff: 'before' });
  await app.go('REFERRALHISTORY');
  await page.getByTestId('MoreReferrals').click();
  await expect(page.getByTestId('toast')).toContainText('Belum bisa diperbarui');
});
