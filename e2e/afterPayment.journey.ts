import { expect, test, type App } from './support';
import { openPayment, payWith } from './support/methods';
import { payAway } from './support/paying';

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

test('the updates drop an order that has been paid, and show the new quota', async ({ app, page, backend }) => {
  await orderByTransfer(app);
  await page.getByTestId('UpdatesId').click();
  await expect(waiting(app)).toBeVisible();
  await payAway(backend);
  await app.leaveAndReturn();
  await expect(waiting(app)).toHaveCount(0);
  await expect(page.getByTestId('UpdatesQuota')).toContainText('28.6 GB');

  const asked = () => [backend.requests('getPlanRemaining').length, backend.requests('notifPendingTrx').length];
  const before = asked();
  await app.leaveAndReturn();
  await app.go('PROFILE');
  await app.pressBack();
  await app.expectPage('THELATEST');
  expect(asked()).toEqual(before);
});

test('a quota that is lost after a purchase is no old one', async ({ app, page, backend }) => {
  await orderByTransfer(app);
  await expect(page.getByTestId('TotalQuota-data')).toContainText('21.6 GB');
  await payAway(backend);
  const lift = backend.fail('getPlanRemaining', { cutOff: 'before' });
  await app.leaveAndReturn();
  await expect(page.getByTestId('RemainingCredit').getByTestId('LoadLost')).toBeVisible();
  lift();
  await page.getByTestId('RemainingCredit').getByTestId('LoadLost').click();
  await expect(page.getByTestId('TotalQuota-data')).toContainText('28.6 GB');
});
