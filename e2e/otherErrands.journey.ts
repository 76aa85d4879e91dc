import { demoVouchers } from '../sandbox/features/orders/vouchers';
import type { HeldOrder } from '../sandbox/features/orders/held';
import { chargesOf } from '../sandbox/features/payments/bank';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { openPayment, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';
import { payAway, switchToKelvo } from './support/paying';
import { voucherCard } from './support/vouchers';

async function openShopByLink(app: App) {
  const { length: pages } = await app.stack();
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=topuppage');
  await expect.poll(async () => (await app.stack()).length).toBe(pages + 1);
}

/** A link opens the shop over the page, and the user looks at another order before going back. */
async function runOtherErrand(app: App, backend: Backend) {
  await openShopByLink(app);
  await selectHeldOrder(app, backend, { kind: 'giftRequest', products: ['105'] });
  await app.dispatch('getOrderDetail');
  // The result page keeps the back key, also under other pages.
  await app.call('navigation.AppGoBack');
}

const shownOrder = async (app: App) => (await app.state()).order.detail?.order_id;

test.beforeEach(({ app }) => app.signIn());

for (const [route, held] of [
  ['PAYMENTVODAZO', {}],
  ['PAYMENTREQSIM', { kind: 'simRequest' }],
  ['PAYMENTREDEEM', { kind: 'redeem' }],
  ['PAYMENTAUTORENEWAL', { kind: 'autorenewal' }],
] as const satisfies [string, HeldOrder][]) {
  test(`${route} pays the order that it was opened for, whatever was opened on top`, async ({ app, backend }) => {
    const { orderId } = await selectHeldOrder(app, backend, held);
    await app.go(route);
    await app.page.getByTestId('category_payment pulsa').waitFor();
    await runOtherErrand(app, backend);
    await payWith(app, 'pulsa');
    await app.expectStack('PAYMENTCONFIRMATION');
    expect(chargesOf(backend.world)).toMatchObject([{ orderId }]);
  });
}

test('a voucher lowers the same order after a visit to the shop', async ({ app, backend, page }) => {
  await openPayment(app);
  await page.getByTestId('category_payment pulsa').waitFor();
  await openShopByLink(app);
  await app.pressBack();
  await page.getByTestId('BtnVoucher').click();
  await voucherCard(page, demoVouchers.fixed).click();
  await page.getByTestId('UseVoucher').click();
  await app.expectPage('PAYMENTVODAZO');
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 20_000 }]);
});

test('a wallet page goes on waiting for its own payment', async ({ app, backend, page }) => {
  const orderId = await openPayment(app);
  await payWith(app, 'gopay');
  await switchToKelvo(page);
  await runOtherErrand(app, backend);
  await payAway(backend);
  await page.getByTestId('PaymentSuccessRenew').waitFor();
  expect(await shownOrder(app)).toBe(orderId);
});

test('OVO is asked for the order whose page sends the number', async ({ app, backend, page }) => {
  const orderId = await openPayment(app);
  await payWith(app, 'ovo');
  await page.getByTestId('OvoNumber').fill('085100000001');
  await runOtherErrand(app, backend);
  await page.getByRole('button', { name: 'Kirim' }).click();
  await payAway(backend);
  expect(chargesOf(backend.world)).toMatchObject([{ orderId }]);
});

for (const [route, held, shows] of [
  ['VODAZOCHECKOUT', {}, 'BtnPayment'],
  ['PAYMENTCONFIRMATION', { state: 'pending' }, 'PaymentPendingVirtualAccount'],
] as const satisfies [string, HeldOrder, string][]) {
  test(`${route} comes back to its own order`, async ({ app, backend, page }) => {
    const { orderId } = await selectHeldOrder(app, backend, held);
    await app.go(route);
    await page.getByTestId(shows).waitFor();
    await runOtherErrand(app, backend);
    await expect.poll(() => shownOrder(app)).toBe(orderId);
    await page.getByTestId(shows).waitFor();
  });
}
