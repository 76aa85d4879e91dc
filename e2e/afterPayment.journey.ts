import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { loyaltyOf } from '../sandbox/features/loyalty/members';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { expect, test, type App } from './support';
import { openPayment, payWith } from './support/methods';
import { payAway, switchToKelvo } from './support/paying';
import { watchRequests } from './support/places';
import { answerPopup, button } from './support/presses';
import { confirmRedeem, openReward } from './support/rewards';
import { pullToRefresh } from './support/scrolling';

const waiting = ({ page }: App) => page.getByTestId('UpdatesPendingPayment');

async function orderByTransfer(app: App) {
  await app.signIn();
  await openPayment(app);
  await payWith(app, 'vabca');
  await app.expectStack('PAYMENTCONFIRMATION');
  await app.pressBack();
  await app.expectPage('USAGEPLAN');
}

test('a transfer that has arrived is told wherever the user comes back to', async ({ app, page, backend }) => {
  await orderByTransfer(app);
  const purchase = page.getByTestId('LastTransactions').getByText('Menunggu');
  await purchase.click();
  await app.expectPage('TRANSACTIONDETAIL');
  await payAway(backend);
  await app.leaveAndReturn();
  await expect(page.getByText('Menunggu').filter({ visible: true })).toHaveCount(0);

  await app.pressBack();
  await expect(page.getByTestId('TotalQuota-data')).toContainText('28.6 GB');
  await expect(purchase).toHaveCount(0);
  await page.getByTestId('UpdatesId').click();
  await expect(waiting(app)).toHaveCount(0);
});

test('a payment that is made in the wallet once the user is home brings its quota, also some minutes later', async ({
  app,
  page,
  backend,
}) => {
  const line = lineOf(backend.accounts.get(demoNumbers.active));
  const plans = [...line.plans];
  await app.signIn();
  await openPayment(app);
  await payWith(app, 'gopay');
  await switchToKelvo(page);
  while ((await app.stack()).length > 1) await app.pressBack();
  await expect(page.getByTestId('TotalQuota-data')).toContainText('21.6 GB');
  await payAway(backend);
  const carriedOut = line.plans;
  line.plans = plans;
  const asked = backend.requests('getPlanRemaining').length;
  await app.leaveAndReturn();
  await expect(page.getByTestId('LastTransactions').getByText('Menunggu')).toHaveCount(0);
  await expect.poll(() => backend.requests('getPlanRemaining').length).toBeGreaterThan(asked);
  await expect(page.getByTestId('TotalQuota-data')).toContainText('21.6 GB');
  line.plans = carriedOut;
  await app.leaveAndReturn();
  await expect(page.getByTestId('TotalQuota-data')).toContainText('28.6 GB');
});

test("a newcomer's home page stops asking for a payment that has arrived", async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.pendingPayment);
  const asksForPayment = page.getByText('Pesananmu menunggu pembayaran');
  const lift = backend.fail('getProfile', { cutOff: 'before' });
  await payAway(backend);
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getProfile').length).toBeGreaterThan(1);
  await expect(asksForPayment).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  lift();
  await app.go('PROFILE');
  await app.pressBack();
  await expect(page.getByTestId('ActivateSIMCard')).toBeVisible();
  await expect(asksForPayment).toBeHidden();
});

test('the updates drop an order that has been paid, and show the new quota', async ({ app, page, backend }) => {
  await orderByTransfer(app);
  await page.getByTestId('UpdatesId').click();
  await expect(waiting(app)).toBeVisible();
  await payAway(backend);
  await pullToRefresh(page.getByTestId('screen-TheLatest'));
  await expect(waiting(app)).toHaveCount(0);
  await expect(page.getByTestId('UpdatesQuota')).toContainText('28.6 GB');
});

test('a quota that is lost after a purchase is no old one', async ({ app, page, backend }) => {
  const quiet = watchRequests(page);
  await orderByTransfer(app);
  await expect(page.getByTestId('TotalQuota-data')).toContainText('21.6 GB');
  await payAway(backend);
  const lift = backend.fail('getPlanRemaining', { cutOff: 'before' });
  await app.leaveAndReturn();
  const lost = page.getByTestId('RemainingCredit').getByTestId('LoadLost');
  await expect(lost).toBeVisible();
  await quiet();
  lift();
  const release = backend.hold('getPlanRemaining');
  await lost.click();
  await expect(lost).toBeHidden();
  await expect(page.getByTestId('TotalQuota-data')).toHaveCount(0);
  release();
  await expect(page.getByTestId('TotalQuota-data')).toContainText('28.6 GB');
});

test('the coins of a purchase buy a reward whose page is open', async ({ app, page, backend }) => {
  const member = loyaltyOf(backend.accounts.get(demoNumbers.active));
  member.kcoin = 80;
  await orderByTransfer(app);
  await app.go('DETAILLOYALTYREWARD', { packageId: demoRewards.promo });
  const redeem = page.getByTestId('RedeemBtn');
  await expect(page.getByText('kCoin gak cukup')).toBeVisible();
  await expect(redeem).toBeDisabled();
  await payAway(backend);
  await app.leaveAndReturn();
  await expect(redeem).toBeEnabled();

  member.kcoin = 220;
  await app.go('PROFILE');
  await expect(page.getByTestId('screen-Profile')).toContainText('220');
  member.kcoin = 230;
  await app.go('LOYALTYSTATUS');
  await expect(page.getByTestId('KcoinBalance')).toHaveText('230');
});

test('home leads back to the reward for which a package was bought by transfer', async ({ app, page, backend }) => {
  const line = lineOf(backend.accounts.get(demoNumbers.active));
  line.plans = [];
  await app.signIn();
  await openReward(app, demoRewards.specialEvent);
  await confirmRedeem(page);
  await button(page, 'Beli Paket').click();
  await app.expectPage('VODAZOPACKAGE');
  await openPayment(app);
  await payWith(app, 'vabca');
  await app.expectStack('PAYMENTCONFIRMATION');
  await app.pressBack();
  await app.expectPage('USAGEPLAN');
  await payAway(backend);
  await app.leaveAndReturn();
  await answerPopup(page, 'reward udah siap ditukar', 'Lanjut Tukar Reward');
  await app.expectPage('DETAILLOYALTYREWARD');
  await confirmRedeem(page);
  await app.expectStack('REDEEMSUCCESS');
});

test('coins that nobody has read are not called too few', async ({ app, page, backend }) => {
  backend.fail('getProfile', { without: ['data.loyalty'] });
  const lift = backend.fail('getLoyaltyProfile', { cutOff: 'before' });
  await app.signIn();
  await page.getByTestId('UpdatesId').click();
  await expect(page.getByTestId('UpdatesKcoin')).toContainText('-');
  await page.getByTestId('UpdatesKcoin').click();
  await expect(page.getByTestId('LoadLost').filter({ visible: true }).first()).toBeVisible();
  await page.getByTestId(`PromoReward${demoRewards.promo}`).click();
  await expect(page.getByTestId('RedeemBtn')).toBeEnabled();

  await app.go('KSTAMP', { screen: 'DAILYMISSION' });
  await page.getByTestId('KstampTerms-terms').click();
  const sheet = page.getByTestId('ShortfallSheet');
  await expect(sheet).toContainText('Total kCoin:  -');
  await expect(sheet).toContainText('100 kCoin');
  await expect(sheet).not.toContainText(/mencukupi|Rp/);

  await app.go('DASHBOARD', { screen: 'KTAINMENT' });
  const rewards = page.getByTestId('Hub-reward');
  await expect(rewards.getByTestId('LoadLost')).toBeVisible();
  lift();
  await pullToRefresh(page.getByTestId('screen-KTainment'));
  await expect(rewards.getByTestId(/^Reward/).first()).toBeVisible();
});

test('a purchase that has been paid meanwhile is no longer pending in the history, nor told of before the next', async ({
  app,
  page,
  backend,
}) => {
  await orderByTransfer(app);
  await app.go('LASTACTIVITY');
  const pending = page.getByTestId('TransactionMonths').getByText('Menunggu');
  await expect(pending).toBeVisible();
  await payAway(backend);
  await app.leaveAndReturn();
  await expect(pending).toHaveCount(0);

  await openPayment(app);
  await payWith(app, 'vabca');
  await app.expectStack('PAYMENTCONFIRMATION');
});
