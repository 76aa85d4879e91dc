import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { expect, test, type App } from './support';
import { payWith } from './support/methods';
import { createOrder } from './support/orders';
import { demoProducts } from './support/catalogue';
import { tryAgain } from './support/loads';
import { payAway } from './support/paying';
import { watchRequests } from './support/places';
import { pullToRefresh, scrollToEnd } from './support/scrolling';

const weekCard = ({ page }: App) => page.getByTestId('VodazoRecommendationPackageBtn142').filter({ visible: true });

async function openPlan(app: App) {
  await app.page.getByTestId('ZavezId').click();
  await app.expectPage('USAGEPLAN');
}

test('one tap buys a recommendation alone, and the new dashboard shows it', async ({ app, page, backend }) => {
  await app.signIn();
  await createOrder(app, [demoProducts.topping]);
  await openPlan(app);
  await expect(page.getByTestId('TotalQuota-data')).toContainText('21.6 GB');

  await weekCard(app).click();
  await app.expectPage('PAYMENTVODAZO');
  expect(backend.requests('createOrder').at(-1)?.body).toMatchObject({ item: [{ plan_id: '142' }] });
  await payWith(app, 'vabca');
  await app.expectStack('PAYMENTCONFIRMATION');
  await payAway(backend);

  await app.call('navigation.AppRouteReplace', 'DASHBOARD', { screen: 'USAGEPLAN' });
  await expect(page.getByTestId('TotalQuota-data')).toContainText('26.6 GB');
  await expect(weekCard(app)).toBeVisible();
});

test('the back key leaves an order that hangs for another tab, which has no cover', async ({ app, page, backend }) => {
  await app.signIn();
  await openPlan(app);
  const answer = backend.hold('createOrder');
  await weekCard(app).click();
  await expect(page.getByTestId('Loading')).toBeVisible();
  await app.pressBack();
  await app.expectPage('THELATEST');
  await expect(page.getByTestId('Loading')).toBeHidden();
  answer();
  await expect.poll(() => app.call('store.getState')).toHaveProperty('payment.placed.length', 1);
  await app.expectPage('THELATEST');
});

test('the tab loads at its first visit and on a pull, not at every return', async ({ app, page, backend }) => {
  const loads = () => [backend.requests('getRecommendationPackages'), backend.requests('lastThreeTransaction')];
  await app.signIn();
  await expect(page.getByTestId('RemainingCredit')).toContainText('250.000');
  expect(loads()).toMatchObject([{ length: 0 }, { length: 0 }]);

  await openPlan(app);
  await expect(page.getByTestId('LastTransactions')).toBeVisible();
  await expect(weekCard(app)).toBeVisible();
  await page.getByTestId('TotalQuota-addon').click();
  await app.expectPage('DETAILTOPPING');
  await expect(page.getByTestId('QuotaPlan-205')).toContainText('620 MB / 8 GB');
  await app.pressBack();
  await app.expectPage('USAGEPLAN');
  await expect(page.getByTestId('QuotaPlan-205')).toHaveCount(0);
  expect(loads()).toMatchObject([{ length: 1 }, { length: 1 }]);

  lineOf(backend.accounts.get(demoNumbers.active)).credit = 7_500;
  backend.failOnce('getRecommendationPackages', { body: { status: 0 } });
  const answerQuota = backend.hold('getPlanRemaining');
  await pullToRefresh(page);
  await expect.poll(loads).toMatchObject([{ length: 2 }, { length: 2 }]);
  answerQuota();
  await expect(page.getByTestId('RemainingCredit')).toContainText('7.500');
  await expect(weekCard(app)).toBeVisible();
  await expect(page.getByTestId('toast')).toBeHidden();

  backend.failOnce('getPlanRemaining', { cutOff: 'before' });
  await pullToRefresh(page);
  await expect(page.getByTestId('toast')).toContainText('Belum bisa diperbarui');
  await expect(page.getByTestId('RemainingCredit')).toContainText('7.500');
});

test('a quota that has not come is no 0, and each tab offers another try', async ({ app, page, backend }) => {
  const lift = backend.fail('getPlanRemaining', { body: { status: 0 } });
  await app.signIn();
  const updates = page.getByTestId('UpdatesQuota').or(page.getByTestId('UpdatesCredit'));
  await expect(updates.getByTestId('LoadLost')).toHaveCount(2);
  await expect(updates.filter({ hasText: '0' })).toHaveCount(0);

  await openPlan(app);
  lift();
  await tryAgain(page.getByTestId('RemainingCredit'));
  await expect(page.getByTestId('RemainingCredit')).toContainText('250.000');
  await expect(page.getByTestId('TotalQuota-data')).toContainText('21.6 GB');
  await page.getByTestId('UpdatesId').click();
  await expect(updates).toHaveText([/21\.6 GB/, /250\.000/]);
});

test('the last purchases say so when a gateway answers for them, and stay away when the server refuses', async ({
  app,
  page,
  backend,
}) => {
  const section = page.getByTestId('LastTransactions');
  await app.signIn();
  const lift = backend.fail('lastThreeTransaction', { httpStatus: 502, notJson: true });
  await app.go('DASHBOARD', { screen: 'USAGEPLAN' });
  await expect(section.getByTestId('LoadLost')).toBeVisible();
  lift();
  backend.failOnce('lastThreeTransaction', { body: { status: 0 } });
  await tryAgain(section);
  await expect(section).toBeHidden();
});

test("a physical voucher has its page, the details switch tabs, and the minutes' button leads to the toppings", async ({
  app,
  page,
}) => {
  await app.signIn();
  await openPlan(app);
  await page.getByTestId('PVDasbrdId').click();
  await expect(page.frameLocator('iframe[title="In-app browser"]').getByRole('heading')).toHaveText('Voucher Fisik');
  await app.call('inAppBrowser.close');

  await page.getByTestId('ZavezDetailId').click();
  await app.expectPage('DETAILDATA');
  await page.getByTestId('DetailTab-voice').click();
  await expect(page.getByTestId('QuotaDetail-voice').getByTestId('QuotaHeader')).toContainText('80 Menit');
  await page.getByTestId('BuyMoreQuota-voice').click();
  await app.expectPage('VODAZOTOPPING');
});

test('the usage log pages to its end, and asks again for a page that failed', async ({ app, page, backend }) => {
  const rows = page.getByTestId('UsageRow');
  const pages = () => backend.requests('getLastUsage').map(request => request.query.page);
  await page.setViewportSize({ width: 390, height: 560 });
  await app.signIn();
  await app.go('LASTACTIVITY');
  await page.getByTestId('UsageLastActBtn').click();
  await expect(rows).toHaveCount(10);
  await expect(rows.first()).toContainText('12 menit 34 detik');

  backend.failOnce('getLastUsage', { body: { status: 0 } });
  const log = page.getByTestId('UsageLog');
  const close = page.getByTestId('popup').getByRole('button').first();
  // The rows are drawn a moment before their load has ended, and an end that is reached in between asks for nothing.
  await expect(async () => {
    await log.evaluate(node => void (node.scrollTop = 0));
    await scrollToEnd(log);
    await expect(close).toBeVisible({ timeout: 3000 });
  }).toPass();
  await close.click();
  await page.getByTestId('UsageFooter').click();
  await expect(async () => {
    await scrollToEnd(log);
    await expect(rows).toHaveCount(24, { timeout: 300 });
  }).toPass();
  await expect(page.getByTestId('UsageFooter')).toHaveText('Udah semua, nih');
  expect(pages()).toEqual(['1', '2', '2', '3']);
});

test('a guest is shown around once, and is then asked to join', async ({ app, page, backend }) => {
  await page.addInitScript(() => localStorage.setItem('coachmark_guest_updates', 'true'));
  await app.start({ isFirstVisit: true });
  await page.getByRole('button', { name: 'Lihat-Lihat Dulu', exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('DASHBOARDGUEST', { screen: 'USAGEPLANGUEST' });

  await page.getByRole('button', { name: 'Lanjut' }).click();
  await page.getByRole('button', { name: 'Selesai' }).click();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('coachmark_guest_zavez'))).toBe('true');

  await page.getByTestId('UpdatesId').click();
  await app.expectPage('THELATESTGUEST');
  await app.go('DASHBOARDGUEST', { screen: 'USAGEPLANGUEST' });
  await page.getByTestId('Recommendations').getByRole('link').first().click();
  await expect(page.getByTestId('popup')).toBeVisible();
  expect(backend.requests('createOrder')).toEqual([]);
});

test('a log that is only not renewed raises no popup, and leads on', async ({ app, page, backend }) => {
  const openLog = () => app.go('LASTACTIVITY', { screen: 'LASTUSAGEACTIVITY' });
  await app.signIn();
  await openLog();
  await page.getByTestId('UsageRow').first().waitFor();
  await app.pressBack();
  await expect(page.getByTestId('UsageRow')).toHaveCount(0);

  const quiet = watchRequests(page);
  const restoreLine = backend.fail('getLastUsage', { cutOff: 'before' });
  await openLog();
  await quiet();
  await expect(page.getByTestId('UsageRow').first()).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  restoreLine();
  const asked = backend.requests('getLastUsage').length;
  await page.getByTestId('UsageFooter').click();
  await expect.poll(() => backend.requests('getLastUsage')[asked]?.query.page).toBe('1');
});
