import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { holdOrder } from '../sandbox/features/orders/held';
import { chargesOf } from '../sandbox/features/payments/bank';
import { demoOutletCodes } from '../sandbox/features/vouchers/redeeming';
import { demoRewardVouchers as held, grantVoucher, rewardVouchersOf } from '../sandbox/features/vouchers/rewards';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { selectVoucher } from './support/heldVouchers';
import { tryAgain } from './support/loads';
import { payWith } from './support/methods';
import { createOrder } from './support/orders';
import { inWalletApp, payAway, switchToKelvo } from './support/paying';
import { answerPopup } from './support/presses';

/** Opens the wallet for a reward, and steps back to the reward before the app knows what came of it. */
async function leaveWallet(app: App) {
  await payWith(app, 'gopay');
  await switchToKelvo(app.page);
  for (const route of ['PAYMENTREDEEM', 'REDEEMREWARDMONTHVERSARY']) {
    await app.pressBack();
    await app.expectPage(route);
  }
}

test.beforeEach(({ backend }) => void (appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false));

test('a free bonus on the second page is redeemed once, and the back key waits for it', async ({
  app,
  page,
  backend,
}) => {
  const account = backend.accounts.get(demoNumbers.active);
  const [gift] = rewardVouchersOf(account);
  for (let at = 0; at < 9; at++) grantVoucher(account, { ...gift, code: `MV${at}` });
  await app.signIn();
  await app.go('REWARD');
  await page.getByTestId('MoreVouchers').waitFor();
  const cards = page.getByTestId(/^HeldVoucher/);
  const shown = await cards.count();
  backend.failOnce('voucherList', { cutOff: 'before' });
  await page.getByTestId('MoreVouchers').click();
  await answerPopup(page, texts['popup.title.default'].id, texts['button.ok'].id);
  const bring = backend.hold('voucherList');
  await page.getByTestId('MoreVouchers').click();
  await expect(page.getByTestId('MoreVouchers')).toBeHidden();
  await expect(cards).toHaveCount(shown);
  bring();
  await page.getByTestId(`HeldVoucher${held.referral}`).click();
  await page.getByTestId('RedeemNowBtn').click();
  const release = backend.hold('referralRedeem');
  await answerPopup(page, 'Kuota 7 GB selama 7 hari', 'Oke');
  await app.pressBack();
  await app.expectPage('REDEEMREWARD');
  release();

  await app.expectStack('PAYMENTCONFIRMATION');
  await expect(page.getByTestId('PaymentSuccessRedeemReward')).toContainText('Bonus Ajak Teman 7 GB');
  expect(backend.requests('referralRedeem')).toHaveLength(1);
});

test("a friend's bonus says that it was redeemed, also without the server's words", async ({ app, page, backend }) => {
  backend.fail('getReferralContent', { cutOff: 'before' });
  await app.signIn();
  await selectVoucher(app, held.referral);
  await app.go('REDEEMREWARD');
  await page.getByTestId('RedeemNowBtn').click();
  await answerPopup(page, 'Tukar Bonus Ajak Teman 7 GB', 'Oke');
  await app.expectStack('PAYMENTCONFIRMATION');
  await expect(page.getByTestId('SuccessRedeemVoucherCode')).toContainText('Bonus Ajak Teman 7 GB berhasil ditukar');
});

test('a linked reward that is lost can be asked for again, and no other takes its place', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await selectVoucher(app, held.monthversary);
  backend.failOnce('voucherDetail', { cutOff: 'before' });
  await app.go('REDEEMREWARDMONTHVERSARY', { plan: held.pricedMonthversary });
  await tryAgain(page);
  await expect(page.getByTestId('RedeemPrice')).toContainText('Rp 15.000');
});

test('a priced monthversary reward is paid in place of an earlier order, and then counts as used', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await createOrder(app, ['101']);
  await app.go('REWARD');
  // The list has told all that the page shows, and the payment page needs no list.
  backend.failOnce('voucherDetail', { cutOff: 'before' });
  await page.getByTestId(`HeldVoucher${held.pricedMonthversary}`).click();
  await expect(page.getByTestId('RedeemPrice')).toContainText('Rp 15.000');
  const release = backend.hold('voucherList');
  await page.getByTestId('RedeemBtn').click();
  await app.expectPage('PAYMENTREDEEM');
  release();
  await payWith(app, 'gopay');
  await inWalletApp(page, 'pay');

  await page.getByTestId('CheckMyRewardId').click();
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 15_000 }]);
  await page.getByRole('tab', { name: 'Udah Dipakai' }).click();
  await page.getByTestId(`HeldVoucher${held.pricedMonthversary}`).filter({ hasText: 'Ditukar pada' }).click();
  await expect(page.getByText('Redeemed', { exact: true })).toBeVisible();
  await expect(page.getByTestId('RedeemBtn')).toBeDisabled();
});

test('a payment for a reward that was given up is gone on with, and paid once', async ({ app, page, backend }) => {
  const reward = page.getByTestId(`HeldVoucher${held.pricedMonthversary}`);
  const redeem = page.getByTestId('RedeemBtn');
  await app.signIn();
  await app.go('REWARD');
  await reward.click();
  await redeem.click();
  await leaveWallet(app);
  await createOrder(app, ['101']);
  await redeem.click();
  await app.expectPage('PAYMENTREDEEM');
  await payWith(app, 'vabca');
  await answerPopup(page, 'Udah sempat bayar?', 'Oke');
  await payWith(app, 'vabca');
  await app.expectStack('PAYMENTCONFIRMATION');
  await app.pressBack();

  await app.go('REWARD');
  await reward.click();
  await redeem.click();
  await expect(page.getByTestId('PaymentPendingVirtualAccount')).toContainText('Rp 15.000');
  expect(backend.requests('referralRedeem')).toHaveLength(1);
  await app.pressBack();

  await createOrder(app, ['101']);
  await app.go('REWARD');
  await reward.click();
  await redeem.click();
  await expect(page.getByTestId('PaymentPendingVirtualAccount')).toContainText('Rp 15.000');
});

test('a reward whose payment arrives behind its page says so, and is offered no more', async ({
  app,
  page,
  backend,
}) => {
  const redeem = page.getByTestId('RedeemBtn');
  await app.signIn();
  await app.go('REDEEMREWARDMONTHVERSARY', { plan: held.pricedMonthversary });
  await redeem.click();
  await leaveWallet(app);
  await payAway(backend);
  await redeem.click();
  await answerPopup(page, 'Voucher ini udah dipakai', 'Oke');
  await expect(redeem).toBeDisabled();
});

for (const [name, voucher, shows] of [
  ['a priced reward', held.pricedMonthversary, 'LoadLost'],
  ['a free reward', held.monthversary, 'SuccessRedeemVoucherCode'],
] as const) {
  test(`another order that comes in late is not shown as that of ${name}`, async ({ app, page, backend }) => {
    await app.signIn();
    await app.go('REDEEMREWARDMONTHVERSARY', { plan: voucher });
    const release = backend.hold('referralRedeem');
    await page.getByTestId('RedeemBtn').click();
    await expect.poll(() => backend.requests('referralRedeem')).toHaveLength(1);
    holdOrder(backend.world);
    release();
    await page.getByTestId(shows).waitFor();
    await expect(page.getByText('Rp 25.000')).toHaveCount(0);
  });
}

test("an outlet's code is typed anew after a wrong one, and the page then shows the use", async ({ app, page }) => {
  async function enter(code: string) {
    await page.getByTestId('EnterOutletCode').click();
    await expect(page.getByTestId('OutletCode')).toHaveValue('');
    await page.getByTestId('OutletCode').fill(code);
    await page.getByTestId('SubmitOutletCode').click();
  }
  await app.signIn();
  await selectVoucher(app, held.outlet);
  await app.go('DETAILREWARDADSORA');
  await enter('WRONG');
  await answerPopup(page, 'ada sedikit kendala', 'Coba Lagi');
  await enter(demoOutletCodes[0]);
  await answerPopup(page, 'voucher berhasil dipakai', 'Oke');
  await expect(page.getByTestId('CardRewardAdsora')).toContainText(/Dipakai pada \d+ \S+ \d{4}, \d\d:\d\d/);
  await expect(page.getByTestId('EnterOutletCode')).toHaveCount(0);
  const { data } = (await app.state()).voucher.usedRewardVoucherState;
  expect(data.map(voucher => voucher.package_id)).toContain(held.outlet);
});

test('a voucher that another phone has used is not granted again', async ({ app, page, backend }) => {
  await app.signIn();
  await selectVoucher(app, held.outlet);
  await app.go('DETAILREWARDADSORA');
  const voucher = rewardVouchersOf(backend.accounts.get(demoNumbers.active)).find(it => it.packageId === held.outlet)!;
  voucher.usedAt = Date.parse('2026-03-04T05:06:00+07:00');
  await page.getByTestId('EnterOutletCode').click();
  await page.getByTestId('OutletCode').fill(demoOutletCodes[0]);
  await page.getByTestId('SubmitOutletCode').click();
  await answerPopup(page, 'Dipakai pada 4 Maret 2026, 05:06', 'Oke');
  await expect(page.getByTestId('EnterOutletCode')).toHaveCount(0);
});

test("an outlet's code or its scan without a voucher leads to the vouchers", async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, { camera: { code: demoOutletCodes[0] } });
  await app.go('SCANQRMERCHANT');
  await answerPopup(page, 'Pilih vouchernya dulu', 'Lihat Reward Saya');
  await app.expectPage('REWARD');
  await app.go('DETAILREWARDADSORA');
  await page.getByTestId('EnterOutletCode').click();
  await answerPopup(page, 'Pilih vouchernya dulu', 'Lihat Reward Saya');
  await app.expectPage('REWARD');
  expect(backend.requests('redeemRewardAdsora')).toEqual([]);
});

test('a code that stays in view is sent once, and again only after "try again"', async ({ app, page, backend }) => {
  const sent = () => backend.requests('redeemRewardAdsora').map(({ body }) => body.outlet_code);
  await app.signIn(demoNumbers.active, { camera: { code: 'A MENU' } });
  await selectVoucher(app, held.outlet);
  await app.go('SCANQRMERCHANT');
  await page.getByTestId('popup').waitFor();
  await app.call('camera.set', { code: demoOutletCodes[1] });
  await page.waitForTimeout(500);
  expect(sent()).toEqual(['A MENU']);

  await answerPopup(page, 'Reward lagi bermasalah', 'Coba Lagi');
  await expect(page.getByText('sukses')).toBeVisible();
  await page.waitForTimeout(500);
  expect(sent()).toEqual(['A MENU', demoOutletCodes[1]]);
});
