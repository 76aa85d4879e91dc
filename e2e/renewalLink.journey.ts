import { holdOrder } from '../sandbox/features/orders/held';
import { chargesOf, waitingPayments } from '../sandbox/features/payments/bank';
import { checkoutAddress } from '../sandbox/features/payments/checkoutPages';
import { Status } from '../sandbox/features/simRequest/state';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { openPayment, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';
import { inGateway, inWalletApp, payAway, switchToKelvo } from './support/paying';
import { requestOf } from './support/simRequest';

const link = (orderId: string, checkout: string) =>
  `kelvo://deeplink?type=autorenewal_ewallet&payment_type=dana&order_id=${orderId}&checkout_url=${checkout}`;

function dueRenewal(backend: Backend) {
  const { orderId } = holdOrder(backend.world, { state: 'pending', method: 'dana' });
  return { orderId, checkout: checkoutAddress(backend, waitingPayments(backend.world)[0]) };
}

for (const hasApp of [true, false]) {
  test(`a renewal pushed over a gift is paid ${hasApp ? 'in' : 'without'} the DANA app`, async ({
    app,
    page,
    backend,
  }) => {
    await app.signIn(undefined, hasApp ? {} : { links: { installedApps: [] } });
    const { orderId, checkout } = dueRenewal(backend);
    await selectHeldOrder(app, backend, { kind: 'gift' });
    // The renewal's order is not the new card's, which is on its way.
    requestOf(backend).status = Status.withCourier;
    await app.dispatch('getStatusReqSimCard');
    await app.call('links.receive', `${link(orderId, checkout)}&title=Renewal failed&desc=Pay now`);

    await app.expectStack('DASHBOARD', hasApp ? 'PAYMENTDANA' : 'PAYMENTDETAIL');
    await (hasApp ? inWalletApp : inGateway)(page, 'pay');
    await app.expectStack('PAYMENTCONFIRMATION');
    expect((await app.state()).order.orderIdSelected).toBe(orderId);
    expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel: 'dana' }]);
  });
}

test('a renewal that was paid after the way back is told of before something else is paid', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  const { orderId, checkout } = dueRenewal(backend);
  await app.call('links.receive', link(orderId, checkout));
  await app.expectStack('DASHBOARD', 'PAYMENTDANA');
  await switchToKelvo(page);
  await app.call('navigation.AppRouteReset', { routes: [{ name: 'DASHBOARD' }] });
  await payAway(backend);
  await openPayment(app);
  await payWith(app, 'gopay');
  await expect(page.getByTestId('popup')).toContainText(texts['popup.title.earlierPayment'].id);
  expect(chargesOf(backend.world)).toHaveLength(1);
});

test('a renewal that is paid already shows its result, and no checkout', async ({ app, page, backend }) => {
  await app.signIn();
  await selectHeldOrder(app, backend, { kind: 'gift' });
  const { orderId, checkout } = dueRenewal(backend);
  await payAway(backend);
  await app.call('links.receive', link(orderId, checkout));

  await app.expectPage('PAYMENTCONFIRMATION');
  await page.getByTestId('PaymentSuccessRenew').waitFor();
  expect((await app.state()).order.orderIdSelected).toBe(orderId);
  expect(await app.call('links.opened')).toEqual([]);
});

test("a stranger's checkout opens nothing", async ({ app, page, backend }) => {
  await app.signIn();
  await app.call('links.receive', link(dueRenewal(backend).orderId, 'https://evil.example/pay'));
  await expect.poll(async () => (await app.state()).deeplink.url).toBe('');
  await page.waitForTimeout(500);

  expect(await app.stack()).toEqual(['DASHBOARD']);
  expect(await app.call('links.opened')).toEqual([]);
});
