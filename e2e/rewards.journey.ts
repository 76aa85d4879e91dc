import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { demoOutletCodes } from '../sandbox/features/vouchers/redeeming';
import { demoRewardVouchers, grantVoucher, rewardVouchersOf } from '../sandbox/features/vouchers/rewards';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { skipSeconds } from './support/codes';
import { selectVoucher } from './support/heldVouchers';
import { tryAgain } from './support/loads';
import { answerPopup } from './support/presses';
import { confirmRedeem, openReward } from './support/rewards';
import { scrollToEnd } from './support/scrolling';

const inIndonesian = { device: { language: 'id' } };

test.beforeEach(({ backend }) => {
  backend.accounts.get(demoNumbers.active).language_setting = 'id';
});

test('a voucher is redeemed once, holds the page meanwhile, and shows its code', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, inIndonesian);
  await app.go('LOYALTYREWARDLIST');
  await page.getByTestId(`PromoReward${demoRewards.promo}`).click();
  await page.getByTestId('RedeemBtn').click();
  await expect(page.getByTestId('RedeemConfirmation')).toContainText('dengan tukar 90 kCoin');

  const release = backend.hold('redeemReward');
  await page.getByTestId('RedeemNowBtn').dblclick();
  await expect.poll(() => backend.requests('redeemReward').length).toBe(1);
  await app.pressBack();
  await app.expectPage('DETAILLOYALTYREWARD');
  // What is only loaded anew afterwards speaks over no code.
  backend.fail('getListReward', { httpStatus: 503 });
  release();

  await app.expectStack('REDEEMSUCCESS');
  const code = page.getByTestId('VoucherCode');
  await expect(code).toHaveText(/^BOBA\d{4}$/);
  await code.click();
  await expect(page.getByText(texts['loyalty.text.copyVoucherSuccess'].id)).toBeVisible();
  expect((await app.state()).loyalty.profile?.kcoin).toBe(390);

  const shown = await code.innerText();
  await page.getByTestId('RedeemMainBtn').click();
  await app.expectStack('DASHBOARD', 'PROFILE', 'REWARD', 'DETAILVOUCHERREWARD');
  await expect(page.getByTestId('RedeemSuccess')).toHaveCount(0);
  await expect(code).toHaveText(shown);
  expect(backend.requests('redeemReward')).toHaveLength(1);
});

test('the confirmation can be swiped away, and a special reward leads to the shop first', async ({
  app,
  page,
  backend,
}) => {
  lineOf(backend.accounts.get(demoNumbers.active)).plans = [];
  await app.signIn(demoNumbers.active, inIndonesian);
  await openReward(app, demoRewards.specialEvent);
  await page.getByTestId('RedeemBtn').click();
  const title = page.getByText(texts['loyalty.modal.confirmation.title'].id);
  await title.hover();
  const { x, y } = (await title.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + 100, y + 160, { steps: 10 });
  await page.mouse.up();
  await expect(title).toHaveCount(0);

  await confirmRedeem(page);
  await page.getByRole('button', { name: texts['loyalty.modal.redeemBuyPackagesFirst.button'].id }).click();
  await app.expectPage('VODAZOPACKAGE');
  expect(backend.requests('redeemReward')).toEqual([]);
});

test('the brands page on by scrolling, and a failed page is asked for again', async ({ app, page, backend }) => {
  const answerFirst = backend.hold('getListBrand');
  const lift = backend.fail('getListBrand', { body: { status: 0 } });
  await app.signIn(demoNumbers.active, inIndonesian);
  await app.go('REWARDLIST');
  answerFirst();
  const grid = page.getByTestId('BrandGrid');
  await expect(grid.getByTestId('Brandngacir')).toBeVisible();
  await scrollToEnd(grid);
  await expect.poll(() => backend.requests('getListBrand').length).toBe(2);
  await expect(grid.getByTestId('ShowMore')).toBeVisible();
  lift();
  await grid.getByTestId('ShowMore').click();
  await expect(grid.getByText(texts['kStamp.endText'].id)).toBeVisible();
  const asked = backend.requests('getListBrand').map(({ query }) => `${query.page} of ${query.per_page}`);
  expect(asked).toEqual(['1 of 18', '3 of 9', '3 of 9']);

  await grid.getByTestId('Brandgowes-bareng').click();
  await page.getByTestId('BrandPage').getByTestId('Brandngacir').click();
  await app.expectStack('DASHBOARD', 'REWARDLIST', 'DETAILBRAND', 'DETAILBRAND');
  await expect(page.getByTestId('BrandName').last()).toHaveText('Ngacir');
});

test('the rewards nearby can be tried again when they are lost', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, { ...inIndonesian, permissions: { location: 'unasked' } });
  const lift = backend.fail('getLboCampaignVodazo', { cutOff: 'before' });
  await app.go('LOYALTYREWARDLIST');
  const section = page.getByTestId('NearbySection');
  await section.getByTestId('ActivateLocationBtn').click();
  await section.getByTestId('LoadLost').waitFor();
  lift();
  await tryAgain(section);
  await expect(section).toContainText('Hanya di Jakarta');
});

test('who has refused the location is not asked for it again at a return', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, { ...inIndonesian, permissions: { location: 'denied' } });
  const asked = async () => (await app.call<string[]>('permissions.asked')).filter(kind => kind === 'location').length;
  await app.go('LOYALTYREWARDLIST');
  await expect.poll(asked).toBeGreaterThan(0);
  const [before, loads] = [await asked(), backend.requests('getListReward').length];
  await skipSeconds(page, backend, 24 * 3600);
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getListReward').length).toBe(loads + 1);
  await page.waitForTimeout(300);
  expect(await asked()).toBe(before);
});

test('the rewards of the city open without a request, and are shared with their place', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(demoNumbers.active, { ...inIndonesian, permissions: { location: 'granted' } });
  await app.go('LOYALTYREWARDLIST');
  await page.getByTestId('NearbySection').getByTestId('SeeAllRewards').click();
  await page.getByTestId('RewardGrid').getByTestId(`Reward${demoRewards.inJakarta}`).click();
  await expect(page.getByTestId('RewardLocation')).toContainText('DKI Jakarta');
  await page.getByTestId('Notificationid').last().click();
  await expect
    .poll(async () => (await app.call<{ message: string }[]>('share.offered')).at(0)?.message)
    .toContain('/deeplink/rewards?detail=satay&location=DKI%20Jakarta atau');

  await confirmRedeem(page);
  await app.expectStack('REDEEMSUCCESS');
  expect(backend.requests('getDetailReward')).toEqual([]);
  await app.pressBack();
  await app.expectPage('THELATEST');
});

test('a reward is redeemed, and its voucher used, while the server refuses what is only looked up before', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(demoNumbers.active, inIndonesian);
  await selectVoucher(app, demoRewardVouchers.outlet);
  backend.fail('getLoyaltyHistory', { body: { status: 0 } });
  backend.fail('voucherDetail', { body: { status: 0 } });
  await app.go('DETAILREWARDADSORA');
  await page.getByTestId('EnterOutletCode').click();
  await page.getByTestId('OutletCode').fill(demoOutletCodes[0]);
  await page.getByTestId('SubmitOutletCode').click();
  await answerPopup(page, 'voucher berhasil dipakai', 'Oke');

  await openReward(app, demoRewards.data);
  await confirmRedeem(page);
  await app.expectStack('REDEEMSUCCESS');
});

test('a linked reward of the city is asked for again when the lookup was lost', async ({ app, page, backend }) => {
  const lift = backend.fail('getLboCampaignVodazo', { cutOff: 'before' });
  await app.signIn(demoNumbers.active, { ...inIndonesian, permissions: { location: 'granted' } });
  await app.go('DETAILLOYALTYREWARD', { isDeeplinkLBO: true, slug: 'satay', lboLocation: 'DKI%20Jakarta' });
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  lift();
  await tryAgain(page);
  await expect(page.getByTestId('RewardLocation')).toContainText('DKI Jakarta');
});

test('a linked reward of the city says why a mocked position finds none, and can be asked for again', async ({
  app,
  page,
}) => {
  const permissions = { location: 'granted' } as const;
  await app.signIn(demoNumbers.active, { ...inIndonesian, permissions, position: { mocked: true } });
  await answerPopup(page, 'Fake GPS', 'Oke');
  await app.go('DETAILLOYALTYREWARD', { isDeeplinkLBO: true, slug: 'satay', lboLocation: 'DKI%20Jakarta' });
  await answerPopup(page, 'Fake GPS', 'Oke');
  await app.call('position.set', { mocked: false });
  await tryAgain(page);
  await expect(page.getByTestId('RewardLocation')).toContainText('DKI Jakarta');
});

test('a reward that was redeemed on another phone says so', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, inIndonesian);
  await openReward(app, demoRewards.merchant);
  const account = backend.accounts.get(demoNumbers.active);
  grantVoucher(account, { ...rewardVouchersOf(account)[0], packageId: demoRewards.merchant });
  await confirmRedeem(page);
  await expect(page.getByText(texts['loyalty.button.isBought'].id)).toBeVisible();
  await expect(page.getByTestId('RedeemBtn')).toBeDisabled();
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('only the server can say that a reward is gone, which leads to the others', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, inIndonesian);
  const lift = backend.fail('getDetailReward', { cutOff: 'before' });
  await app.go('DETAILLOYALTYREWARD', { slug: 'gone' });
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  lift();
  await tryAgain(page);
  await page.getByRole('button', { name: texts['loyalty.modal.rewardNotFound.button'].id }).click();
  await app.expectStack('DASHBOARD', 'REWARDLIST');
  await expect(page.getByTestId(`Reward${demoRewards.data}`)).toBeInViewport();
});

test('a long link starts on one line, and unfolds', async ({ app, page }) => {
  await app.signIn(demoNumbers.active, inIndonesian);
  await app.go('DETAILVOUCHERREWARD', { packageid: demoRewardVouchers.outlet });
  await expect(page.getByTestId('VoucherCodeBtn')).toHaveText(texts['loyalty.text.useVoucher'].id);
  const height = async () => (await page.getByTestId('VoucherCode').boundingBox())!.height;
  await page.getByTestId('VoucherCodeToggle').waitFor();
  const folded = await height();
  await page.getByTestId('VoucherCodeToggle').click();
  await expect.poll(height).toBeGreaterThan(folded + 10);
});
