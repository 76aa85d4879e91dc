import { demoNumbers } from '../sandbox/demoAccounts';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { holdOrder, type HeldOrder } from '../sandbox/features/orders/held';
import { allOrders } from '../sandbox/features/orders/state';
import { chargesOf, waitingPayments } from '../sandbox/features/payments/bank';
import { Status } from '../sandbox/features/simRequest/state';
import { demoRewardVouchers } from '../sandbox/features/vouchers/rewards';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { skipSeconds } from './support/codes';
import { fillDelivery } from './support/joining';
import { openPayment, payButton, payWith } from './support/methods';
import { createOrder, selectHeldOrder } from './support/orders';
import { payAway, switchToKelvo } from './support/paying';
import { answerPopup } from './support/presses';
import { requestOf } from './support/simRequest';
import { voucherCard } from './support/vouchers';

async function openByLink(app: App, link: string, opened = 1) {
  const { length: pages } = await app.stack();
  await app.call('links.receive', `kelvo://deeplink?type=${link}`);
  await expect.poll(async () => (await app.stack()).length).toBe(pages + opened);
}

/** A link opens the shop over the page, and the user looks at an earlier order before going back. */
async function runOtherErrand(app: App, { world }: Backend) {
  const [{ order }] = allOrders(world);
  await openByLink(app, 'navigate&page=topuppage');
  await app.dispatch('setOrder', { orderId: order.orderId });
  await app.dispatch('setOrderIdSelected', order.orderId);
  await app.dispatch('getOrderDetail');
  // The result page keeps the back key, also under other pages.
  await app.call('navigation.AppGoBack');
}

const shownOrder = async (app: App) => (await app.state()).order.detail?.order_id;

test.beforeEach(async ({ app, backend }) => {
  await app.signIn();
  holdOrder(backend.world, { state: 'failed', products: [demoProducts.monthly] });
});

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

test('a voucher lowers the same order after an attempt to pay and a visit to each shop', async ({
  app,
  backend,
  page,
}) => {
  await openPayment(app, [demoProducts.weekly, demoProducts.topping]);
  await payWith(app, 'gopay');
  await switchToKelvo(page);
  await app.pressBack();
  for (const shop of ['navigate&page=topuppage', 'navigate&page=formgift']) {
    await page.getByTestId('category_payment pulsa').waitFor();
    await openByLink(app, shop);
    await app.pressBack();
  }
  await page.getByTestId('category_payment pulsa').waitFor();
  await openByLink(app, 'flashsale', 2);
  await app.pressBack();
  await app.expectPage('VODAZOPACKAGE');
  await app.pressBack();
  await page.getByTestId('BtnVoucher').click();
  await voucherCard(page, demoVouchers.fixed).waitFor();
  await openByLink(app, 'navigate&page=topuppage');
  await app.pressBack();
  await voucherCard(page, demoVouchers.fixed).click();
  await page.getByTestId('UseVoucher').click();
  await app.expectPage('PAYMENTVODAZO');
  await payWith(app, 'pulsa');
  await answerPopup(page, 'Udah sempat bayar?', 'Oke');
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 30_000 }]);
});

test('a change of method keeps to its order, however old, and ends with a new one', async ({ app, backend, page }) => {
  const { orderId } = holdOrder(backend.world, { state: 'pending' });
  holdOrder(backend.world, { products: [demoProducts.monthly] });
  await app.dispatch('setOrderIdSelected', orderId);
  await app.go('PAYMENTVODAZO', { isChangePaymentMethod: true });
  await page.getByTestId('category_payment pulsa').waitFor();
  await openByLink(app, 'navigate&page=topuppage');
  const loads = backend.requests('getOrderDetail').length;
  await app.pressBack();
  await expect.poll(() => backend.requests('getOrderDetail').length).toBeGreaterThan(loads);
  expect(backend.requests('getOrderDetail').at(-1)?.headers.order_id).toBe(orderId);

  await page.getByTestId('category_payment pulsa').waitFor();
  await openByLink(app, 'navigate&page=topuppage');
  await page.getByTestId('VodazoPackageBtn102').click();
  await page.getByTestId('CheckOutBtn').click();
  await expect(page.getByTestId('BtnVoucher')).toBeVisible();
});

test('a basket that was ordered over the page is paid in place of the one before', async ({ app, backend, page }) => {
  await app.signIn(undefined, { remoteConfig: { values: { vodazo_checkout: 'new_checkout' } } });
  await openPayment(app);
  await page.getByTestId('category_payment pulsa').waitFor();
  await openByLink(app, 'navigate&page=topuppage');
  await page.getByTestId('VodazoPackageBtn102').click();
  await page.getByTestId('CheckOutBtn').click();
  await page.getByTestId('BtnPayment').waitFor();
  const { orderId } = allOrders(backend.world).at(-1)!.order;
  for (const left of ['TOPUPPAGE', 'PAYMENTVODAZO']) {
    await app.pressBack();
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(left);
  }
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ orderId }]);
});

test('a reward is paid from its page, whatever was ordered on top before that had loaded', async ({
  app,
  backend,
  page,
}) => {
  await app.go('REDEEMREWARDMONTHVERSARY', { plan: demoRewardVouchers.pricedMonthversary });
  // The press asks for the order too, and only the page's answer is lost.
  for (const failure of [{}, { cutOff: 'before' }] as const) backend.failOnce('getOrderDetail', failure);
  await page.getByTestId('RedeemBtn').click();
  await page.getByTestId('LoadLost').waitFor();
  await openByLink(app, 'navigate&page=topuppage');
  await page.getByTestId('VodazoPackageBtn102').click();
  await page.getByTestId('CheckOutBtn').click();
  for (const left of ['PAYMENTVODAZO', 'TOPUPPAGE']) {
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(left);
    await app.pressBack();
  }
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 15_000 }]);
});

test('a reward that is redeemed on top leaves the payment page its order', async ({ app, backend, page }) => {
  const orderId = await openPayment(app);
  await page.getByTestId('category_payment pulsa').waitFor();
  await app.go('REDEEMREWARDMONTHVERSARY', { plan: demoRewardVouchers.pricedMonthversary });
  await page.getByTestId('RedeemBtn').click();
  await leaveReward(app);
  await page.getByTestId('FooterCart').click();
  await page.getByTestId('BasketToggle').click();
  await page.getByTestId('BasketSheet').getByText('Tambah').click();
  await app.expectPage('VODAZOPACKAGE');
  await app.pressBack();
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ orderId }]);
});

test('something bought again on top leaves the checkout its goods', async ({ app, backend, page }) => {
  await createOrder(app, [demoProducts.tote]);
  await app.go('VODAZOCHECKOUT');
  await page.getByTestId('CheckoutMethod').waitFor();
  await app.go('LASTACTIVITY');
  await page.getByTestId('TransactionRepeat').first().click();
  await payButton(app).waitFor();
  await app.pressBack();
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT', 'LASTACTIVITY');
  await app.pressBack();
  await page.getByTestId('CheckoutMethod').waitFor();
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 68.000');
  await page.getByTestId('BtnPayment').click();
  await answerPopup(page, 'Kamu yakin', 'Iya');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 68_000 }]);
});

test('a new SIM card that is ordered and tracked on top leaves the checkout its order', async ({
  app,
  backend,
  page,
}) => {
  const orderId = await createOrder(app, [demoProducts.shirt]);
  await app.go('VODAZOCHECKOUT');
  await page.getByTestId('EditAddress').click();
  await app.expectPage('DELIVERYSIM');
  requestOf(backend).status = Status.approved;
  await openByLink(app, 'request_sim_active_user');
  await page.getByTestId('DeliveryId').click();
  await fillDelivery(app);
  await page.getByTestId('CheckOutBtn').click();
  for (const left of ['PAYMENTREQSIM', 'DELIVERYSIM', 'STATUSREQUEST', 'DELIVERYSIM']) {
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(left);
    await app.pressBack();
  }
  await page.getByTestId('CheckoutTotal').waitFor();
  const card = holdOrder(backend.world, { kind: 'simRequest', state: 'paid' });
  await openByLink(app, 'navigate&page=tracksimcard');
  await expect(page.getByTestId('screen-TrackSimCard')).toContainText(card.bssOrderId!);
  await app.pressBack();
  // Until the card has come the line buys nothing.
  requestOf(backend).status = Status.none;
  await app.dispatch('getStatusReqSimCard');
  await page.getByTestId('CheckoutMethod').waitFor();
  await page.getByTestId('BtnPayment').click();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(waitingPayments(backend.world)).toMatchObject([{ orderId }]);
});

test('a voucher lowers the gift on top, though the vouchers are open for another order beneath', async ({
  app,
  page,
}) => {
  await openPayment(app);
  await page.getByTestId('BtnVoucher').click();
  await voucherCard(page, demoVouchers.fixed).waitFor();
  await openByLink(app, 'navigate&page=formgift');
  await page.getByTestId('InputGiftRecipientNumber').fill(demoNumbers.friend);
  await page.getByTestId('ChooseGift').click();
  await page.getByTestId(`ChooseDataGift${demoProducts.monthly}`).click();
  await page.getByTestId('ProductDetailPrimary').click();
  const gift = page.getByTestId('FooterTotal').filter({ visible: true }).last();
  await expect(gift).toHaveText('Rp 55.000');
  await page.getByTestId('BtnVoucher').filter({ visible: true }).last().click();
  await voucherCard(page, demoVouchers.fixed).filter({ visible: true }).last().click();
  await page.getByTestId('UseVoucher').click();
  await app.expectPage('PAYMENTGIFT');
  await expect(gift).toHaveText('Rp 50.000');
});

test('an inbox entry that is left while it loads is not paid in place of the order', async ({ app, backend, page }) => {
  const entry = holdOrder(backend.world, { kind: 'redeem', state: 'pending' });
  const orderId = await openPayment(app);
  await page.getByTestId('category_payment pulsa').waitFor();
  await openByLink(app, 'pendingPayment');
  const release = backend.hold('notifPendingTrxDetail');
  await page.getByTestId(`InboxOrder-${entry.orderId}`).click();
  await expect.poll(() => backend.requests('notifPendingTrxDetail')).toHaveLength(1);
  await app.pressBack();
  await page.getByTestId('category_payment pulsa').waitFor();
  release();
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ orderId }]);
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

test('while OVO waits, another purchase says so and can be left', async ({ app, backend, page }) => {
  await openPayment(app);
  await payWith(app, 'ovo');
  await page.getByTestId('OvoNumber').fill('085100000001');
  await page.getByRole('button', { name: 'Kirim' }).click();
  await expect.poll(() => waitingPayments(backend.world)).toHaveLength(1);
  await openByLink(app, 'navigate&page=topuppage');
  await page.getByTestId('VodazoPackageBtn102').click();
  await page.getByTestId('CheckOutBtn').click();
  await payWith(app, 'pulsa');
  await answerPopup(page, 'Pembayaran lain masih berjalan', 'Oke');
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getPaymentUrl')).toHaveLength(1);
});

/** Orders a reward over the page, and answers that order's id. */
async function redeemOnTop(app: App, { world }: Backend) {
  await app.go('REDEEMREWARDMONTHVERSARY', { plan: demoRewardVouchers.pricedMonthversary });
  await app.page.getByTestId('RedeemBtn').click();
  await app.page.getByTestId('category_payment pulsa').filter({ visible: true }).waitFor();
  return allOrders(world).at(-1)!.order.orderId;
}

async function leaveReward(app: App) {
  for (const left of ['PAYMENTREDEEM', 'REDEEMREWARDMONTHVERSARY']) {
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(left);
    await app.pressBack();
  }
}

for (const outcome of ['pay', 'cancel'] as const) {
  test(`what OVO ends with under another purchase (${outcome}) is told on the way back`, async ({
    app,
    backend,
    page,
  }) => {
    await openPayment(app);
    await payWith(app, 'ovo');
    await page.getByTestId('OvoNumber').fill('085100000001');
    await page.getByRole('button', { name: 'Kirim' }).click();
    await expect.poll(() => waitingPayments(backend.world)).toHaveLength(1);
    const onTop = await redeemOnTop(app, backend);
    const orders = backend.requests('createOrder').length;
    await payAway(backend, outcome);
    await expect.poll(async () => (await app.state()).payment.requestErrand).toBeNull();
    await skipSeconds(page, backend, 31);
    expect(backend.requests('createOrder')).toHaveLength(orders);
    expect(await shownOrder(app)).toBe(onTop);

    await leaveReward(app);
    if (outcome === 'pay') return app.expectStack('PAYMENTCONFIRMATION');
    await answerPopup(page, 'ditolak di aplikasi OVO', 'Coba Lagi');
    await page.getByRole('button', { name: 'Kirim' }).click();
    await payAway(backend);
    await app.expectStack('PAYMENTCONFIRMATION');
    expect(chargesOf(backend.world)).toMatchObject([{ amount: 25_000 }]);
  });
}

for (const outcome of ['pay', 'cancel'] as const) {
  test(`what a card's page ends with under another purchase (${outcome}) waits for the way back`, async ({
    app,
    backend,
    page,
  }) => {
    const orderId = await openPayment(app);
    await payWith(app, 'cc');
    await expect.poll(async () => (await app.stack()).at(-1)).toBe('PAYMENTDETAIL');
    const onTop = await redeemOnTop(app, backend);
    await payAway(backend, outcome);
    await app.call('webView.navigate', `${app.origin}/apps/${outcome === 'pay' ? 'success' : 'cancel'}`);
    // More than a page waits with its result.
    await page.waitForTimeout(1500);
    expect(await shownOrder(app)).toBe(onTop);

    await leaveReward(app);
    await app.expectStack('PAYMENTCONFIRMATION');
    expect(await shownOrder(app)).toBe(orderId);
    await page.getByTestId(outcome === 'pay' ? 'PaymentSuccessRenew' : 'PaymentFailed').waitFor();
  });
}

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
