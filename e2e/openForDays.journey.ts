import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { loyaltyOf } from '../sandbox/features/loyalty/members';
import { holdOrder } from '../sandbox/features/orders/held';
import { checkoutAddress } from '../sandbox/features/payments/checkoutPages';
import { waitingPayments } from '../sandbox/features/payments/bank';
import { expect, test } from './support';
import { scheduleFlashSale } from './support/catalogue';
import { skipSeconds } from './support/codes';
import { inWalletApp } from './support/paying';

const HOUR = 3600;
const DAY = 24 * HOUR;

test('after a day in the pocket the home page, the shop and the stamps know what is new', async ({
  app,
  page,
  backend,
}) => {
  const account = backend.accounts.get(demoNumbers.active);
  const [credit, stamps] = [page.getByTestId('UpdatesCredit'), page.getByTestId('KstampTotal')];
  await app.signIn(undefined, { permissions: { location: 'granted' } });
  await expect(credit).toContainText('250.000');
  await page.getByTestId('LboSection').waitFor();

  lineOf(account).credit = 7000;
  scheduleFlashSale(backend.world, { opensIn: (DAY - HOUR) * 1000 });
  await skipSeconds(page, backend, DAY);
  const answers = (['getDataUpdate', 'getPlanRemaining', 'getLboCampaignVodazo'] as const).map(operation =>
    backend.hold(operation),
  );
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getPlanRemaining').length).toBe(2);
  await page.waitForTimeout(300);
  await expect(credit).toContainText('250.000');
  await expect(page.getByTestId('UpdatesInsights').or(page.getByTestId('LboSection'))).toHaveCount(2);
  await expect(page.getByTestId(/^(Skeleton|Loading|popup|toast)$/)).toHaveCount(0);
  answers.forEach(answer => answer());
  await expect(credit).toContainText('7.000');
  await page.getByTestId('screen-TheLatest').getByTestId('BannerFlash_id').click();
  await app.expectStack('DASHBOARD', 'TOPUPPAGE', 'VODAZOFLASHSALE');
  await app.pressBack();
  await app.pressBack();
  expect(backend.requests('getPlanRemaining')).toHaveLength(2);

  await app.go('KSTAMP');
  await expect(stamps).toHaveText('1.250');
  loyaltyOf(account).kstamp = 1300;
  await skipSeconds(page, backend, DAY);
  await app.leaveAndReturn();
  await expect(stamps).toHaveText('1.300');
});

test('a link that wakes the app after a day is paid, whatever the home page loads meanwhile', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  holdOrder(backend.world, { kind: 'gift', state: 'pending' });
  const { orderId } = holdOrder(backend.world, { state: 'pending', method: 'dana' });
  const checkout = checkoutAddress(backend, waitingPayments(backend.world).at(-1)!);
  await skipSeconds(page, backend, DAY);
  const switches = backend.hold('getFeatureStatus');
  const order = backend.hold('getOrderDetail');
  await app.leaveAndReturn();
  await app.call(
    'links.receive',
    `kelvo://deeplink?type=autorenewal_ewallet&payment_type=dana&order_id=${orderId}&checkout_url=${checkout}`,
  );
  await expect.poll(() => backend.requests('getFeatureStatus').length).toBeGreaterThan(1);
  await expect(page.getByTestId('Loading')).toBeVisible();
  switches();
  await page.waitForTimeout(500);
  await expect(page.getByTestId('Loading'), 'the cover is the link’s').toBeVisible();
  order();
  await app.expectStack('DASHBOARD', 'PAYMENTDANA');
  await inWalletApp(page, 'pay');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect((await app.state()).order.orderIdSelected).toBe(orderId);
});
