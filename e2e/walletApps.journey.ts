import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { demoVouchers, findVoucher } from '../sandbox/features/orders/vouchers';
import { bankOf, cancel, chargesOf, pay, waitingPayments } from '../sandbox/features/payments/bank';
import type { ChannelCode } from '../sandbox/features/payments/channels';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import type { Setup } from './support/App';
import { demoProducts } from './support/catalogue';
import { openPayment, payWith } from './support/methods';
import { createOrder, type Extras } from './support/orders';
import { inGateway, inWalletApp, payAway, showsSoon, switchToKelvo } from './support/paying';
import { answerPopup, button } from './support/presses';

const NO_APPS = { links: { installedApps: [] } };
const CHANGE_METHOD = 'Ganti Metode Pembayaran';
const LEAVE = 'Tinggalkan halaman ini?';
const UNCHECKED = 'Pembayaranmu belum bisa kami cek';

const failedView = (page: Page) => page.getByTestId('PaymentFailed');

async function openMethods(app: App, setup?: Setup, extras?: Extras) {
  await app.page.clock.install();
  await app.signIn(undefined, setup);
  return openPayment(app, undefined, extras);
}

async function renewWith(app: App, channel: ChannelCode, setup?: Setup) {
  const orderId = await openMethods(app, setup);
  await payWith(app, channel);
  return orderId;
}

/** A subscriber is asked to link DANA first, so only a newcomer pays with it unlinked. */
async function joinWithDana(app: App, setup?: Setup) {
  await app.signIn(demoNumbers.registered, setup);
  const orderId = await createOrder(app, [demoProducts.monthly], { join: 'courier' });
  await app.go('PAYMENTIJOIN');
  await button(app.page, 'DANA').click();
  await app.page.getByTestId('CheckOutBtn').click();
  return orderId;
}

/** Each wait begins with an answer, so the clock cannot jump them all at once. */
const hurryUntil = (page: Page, isThere: () => Promise<boolean>) =>
  expect.poll(() => page.clock.fastForward(2500).then(isThere), { intervals: [200], timeout: 15_000 }).toBe(true);

const letFail = (page: Page) => hurryUntil(page, () => failedView(page).isVisible());
const letDoubt = (page: Page) => hurryUntil(page, () => page.getByText(UNCHECKED).isVisible());

async function expectPaidOnce(app: App, backend: Backend, orderId: string, channel: ChannelCode) {
  await expect.poll(app.stack).toEqual(['PAYMENTCONFIRMATION']);
  expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel }]);
  expect((await app.state()).order.orderIdSelected).toBe(orderId);
}

const roads: { channel: ChannelCode; route: string; isLinked?: boolean; setup?: Setup }[] = [
  { channel: 'gopay', route: 'PAYMENTGOPAY' },
  { channel: 'linkaja', route: 'PAYMENTLINKAJA' },
  { channel: 'shopeepay', route: 'PAYMENTSHOPEEPAY' },
  { channel: 'dana', route: 'PAYMENTDANA' },
  { channel: 'dana', route: 'PAYMENTDANA', isLinked: true },
  { channel: 'dana', route: 'PAYMENTDETAIL', setup: NO_APPS },
  { channel: 'dana', route: 'PAYMENTDETAIL', setup: NO_APPS, isLinked: true },
  { channel: 'cc', route: 'PAYMENTDETAIL' },
];

for (const { channel, route, setup, isLinked = false } of roads) {
  test(`${isLinked ? 'linked ' : ''}${channel} is paid through ${route}`, async ({ app, page, backend }) => {
    danaOf(backend.accounts.get(demoNumbers.active)).isLinked = isLinked;
    const orderId = await (channel === 'dana' && !isLinked ? joinWithDana(app, setup) : renewWith(app, channel, setup));
    await app.expectPage(route);
    await (route === 'PAYMENTDETAIL' ? inGateway : inWalletApp)(page, 'pay');

    await expectPaidOnce(app, backend, orderId, channel);
    await expect(page.getByTestId(/^PaymentSuccess(Renew|Join)$/)).toBeVisible();
    expect(backend.requests('leaPaymentPay')).toHaveLength(isLinked ? 1 : 0);
  });
}

test('the link of a wallet that has outlived the app starts it with the result, which waits for the money', async ({
  app,
  page,
  backend,
}) => {
  const orderId = await renewWith(app, 'gopay');
  await expect.poll(() => app.call('links.opened')).toHaveLength(1);
  await page.goto(`${app.origin}/app?link=kelvo://payment/gopay`);
  await showsSoon(page, 'PaymentProcessing');
  await payAway(backend);
  await showsSoon(page, 'PaymentSuccessRenew');
  expect((await app.state()).order.orderIdSelected).toBe(orderId);

  await page.clock.runFor(2000);
  await page.goto(`${app.origin}/app?link=kelvo://payment/gopay`);
  await app.expectStack('DASHBOARD');
  await page.clock.runFor(5000);
  await app.expectStack('DASHBOARD');
});

test("a wallet's link waits for the account that the start could not load", async ({ app, page, backend }) => {
  await renewWith(app, 'gopay');
  await payAway(backend);
  const asked = () => backend.requests('getProfile').length;
  const before = asked();
  const lift = backend.fail('getProfile', { cutOff: 'before' });
  await page.goto(`${app.origin}/app?link=kelvo://payment/gopay`);
  // Twice by the start, and once more for the link.
  await expect.poll(asked).toBe(before + 3);
  lift();
  await button(page, 'Coba Lagi').click();
  await showsSoon(page, 'PaymentSuccessRenew');
});

for (const { later, isPaid, isCancelled } of [
  { later: 'vabca' },
  { later: 'linkaja', isPaid: true },
  { later: 'linkaja', isCancelled: true },
] as { later: ChannelCode; isPaid?: true; isCancelled?: true }[]) {
  const end = isCancelled ? ' and cancelled' : '';
  test(`GoPay's link leads to its own payment when one by ${later} was begun${end} after it`, async ({
    app,
    page,
    backend,
  }) => {
    const orderId = await renewWith(app, 'gopay');
    await expect.poll(() => app.call('links.opened')).toHaveLength(1);
    const [payment] = waitingPayments(backend.world);
    await page.goto(`${app.origin}/app`);
    await app.expectStack('DASHBOARD');
    await openPayment(app, [demoProducts.monthly]);
    await payWith(app, later);
    await expect.poll(() => waitingPayments(backend.world).length).toBe(2);
    if (isPaid) pay(backend.world, payment);
    if (isCancelled) cancel(backend.world);

    await page.goto(`${app.origin}/app?link=kelvo://payment/gopay`);
    await showsSoon(page, isPaid ? 'PaymentSuccessRenew' : 'PaymentProcessing');
    expect((await app.state()).order.orderIdSelected).toBe(orderId);
  });
}

test("DANA's word comes before the money: the order is shown as waiting until it is paid", async ({
  app,
  page,
  backend,
}) => {
  await page.clock.install();
  await joinWithDana(app, NO_APPS);
  await page.getByTestId('webView').contentFrame().locator('button[value="pay"]').waitFor();
  await app.call('webView.navigate', `${app.origin}/apps/success`);
  await showsSoon(page, 'PaymentPendingDana');
  await payAway(backend);
  await showsSoon(page, 'PaymentSuccessJoin');
});

for (const channel of ['gopay', 'shopeepay'] as const) {
  test.describe(channel, () => {
    test('cancelled, it leads back to a new order, which alone is paid', async ({ app, page, backend }) => {
      const first = await renewWith(app, channel);
      await inWalletApp(page, 'cancel');
      await letFail(page);
      expect(backend.requests('createOrder')).toHaveLength(1);

      await button(page, CHANGE_METHOD).click();
      await app.expectPage('PAYMENTVODAZO');
      const second = (await app.state()).order.orderIdSelected as string;
      expect(second).not.toBe(first);
      await payWith(app, 'linkaja');
      await inWalletApp(page, 'pay');
      await expectPaidOnce(app, backend, second, 'linkaja');
    });

    test('paid late, its failed view leads to the result and makes no new order', async ({ app, page, backend }) => {
      const orderId = await renewWith(app, channel);
      await switchToKelvo(page);
      await letFail(page);
      // The page goes on checking behind the view, and would beat the button to it.
      await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 100);
      await payAway(backend);

      await button(page, CHANGE_METHOD).click();
      await page.clock.resume();
      await expectPaidOnce(app, backend, orderId, channel);
      expect(backend.requests('createOrder')).toHaveLength(1);
    });

    test('a voucher that has run out is dropped, and the full price paid', async ({ app, page, backend }) => {
      const orderId = await openMethods(app, {}, { voucher: demoVouchers.fixed });
      const release = backend.hold('getProfile');
      await payWith(app, channel);
      Object.assign(findVoucher(backend.world, demoVouchers.fixed) ?? {}, { left: 0 });
      release();
      await answerPopup(page, 'vouchernya udah gak tersedia', 'Lanjut Tanpa Voucher');
      await inWalletApp(page, 'pay');

      await expectPaidOnce(app, backend, orderId, channel);
      expect(chargesOf(backend.world)[0].amount).toBe(25_000);
    });
  });
}

for (const [channel, platform] of [
  ['linkaja', 'android'],
  ['linkaja', 'ios'],
  ['gopay', 'ios'],
] as const) {
  test(`going back from ${channel} after paying leads to the result, not to a second payment (${platform})`, async ({
    app,
    page,
    backend,
  }) => {
    const orderId = await renewWith(app, channel, { platform });
    await switchToKelvo(page);
    await payAway(backend);
    if (platform === 'android') await app.pressBack();
    else await page.getByTestId('ArrowBackBtn').filter({ visible: true }).click();

    await expectPaidOnce(app, backend, orderId, channel);
  });
}

test('LinkAja finds a payment that arrives behind its failed view', async ({ app, page, backend }) => {
  const orderId = await renewWith(app, 'linkaja');
  await switchToKelvo(page);
  await letFail(page);
  await payAway(backend);
  await hurryUntil(page, async () => (await app.stack())[0] === 'PAYMENTCONFIRMATION');
  await expectPaidOnce(app, backend, orderId, 'linkaja');
});

test('ShopeePay waits half a minute for a payment, whatever is lost, and finds one that arrives later still', async ({
  app,
  page,
  backend,
}) => {
  const orderId = await renewWith(app, 'shopeepay');
  await expect.poll(() => app.call('links.opened')).toHaveLength(1);
  backend.failOnce('getOrderDetail', { cutOff: 'before' });
  await switchToKelvo(page);
  const looks = () => backend.requests('getPaymentStatusShopeepay').length;
  for (let seconds = 0; seconds < 25; seconds += 5) {
    await expect(failedView(page)).toBeHidden();
    await page.clock.runFor(5000);
    await expect.poll(looks).toBeGreaterThanOrEqual(seconds / 5 + 1);
  }
  await expect(failedView(page)).toBeHidden();
  await letFail(page);

  const before = looks();
  await hurryUntil(page, async () => looks() > before + 10);
  await payAway(backend);
  await hurryUntil(page, async () => (await app.stack())[0] === 'PAYMENTCONFIRMATION');
  await expectPaidOnce(app, backend, orderId, 'shopeepay');
});

test('GoPay holds the page during its request, and finds a payment whose answer was lost', async ({
  app,
  page,
  backend,
}) => {
  const orderId = await openMethods(app);
  let release = () => {};
  backend.failOnce('getPaymentUrl', { cutOff: 'after', delay: new Promise<void>(resolve => (release = resolve)) });
  await payWith(app, 'gopay');
  await expect.poll(() => backend.requests('getPaymentUrl')).toHaveLength(1);
  await app.pressBack();
  await app.expectPage('PAYMENTGOPAY');
  await payAway(backend);
  release();

  await expectPaidOnce(app, backend, orderId, 'gopay');
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('ShopeePay asks by the transaction of its return link, and says nothing that it does not know', async ({
  app,
  page,
  backend,
}) => {
  const orderId = await renewWith(app, 'shopeepay');
  await expect.poll(() => app.call('links.opened')).toHaveLength(1);
  const lifts = [
    backend.fail('getPaymentStatusShopeepay', { httpStatus: 503 }),
    backend.fail('getOrderDetail', { httpStatus: 503 }),
  ];
  await inWalletApp(page, 'pay');
  await letDoubt(page);
  await expect(failedView(page)).toBeHidden();
  expect(backend.requests('getPaymentStatusShopeepay')).not.toEqual([]);

  lifts.forEach(lift => lift());
  await answerPopup(page, UNCHECKED, 'Coba Lagi');
  await expectPaidOnce(app, backend, orderId, 'shopeepay');
});

for (const isLate of [false, true]) {
  test(`a second wallet opens only to somebody who knows of the first${isLate ? ', and not once that is paid' : ''}`, async ({
    app,
    page,
    backend,
  }) => {
    const orderId = await renewWith(app, 'gopay');
    await switchToKelvo(page);
    await app.pressBack();
    await payWith(app, 'linkaja');
    await answerPopup(page, 'Udah sempat bayar?', 'Oke');
    expect(backend.requests('getPaymentUrl')).toHaveLength(1);

    const release = backend.hold('getPaymentUrl');
    await payWith(app, 'linkaja');
    await expect.poll(() => backend.requests('getPaymentUrl')).toHaveLength(2);
    if (isLate) pay(backend.world, bankOf(backend.world).payments[0]);
    release();
    if (!isLate) await inWalletApp(page, 'pay');
    await expectPaidOnce(app, backend, orderId, isLate ? 'gopay' : 'linkaja');
    expect(await app.call('links.opened')).toHaveLength(isLate ? 1 : 2);
  });
}

for (const channel of ['gopay', 'linkaja'] as const) {
  test(`${channel} calls nothing failed that it could not check, and shows the result once it can`, async ({
    app,
    page,
    backend,
  }) => {
    const orderId = await renewWith(app, channel);
    await expect.poll(() => app.call('links.opened')).toHaveLength(1);
    const lift = backend.fail('getOrderDetail', { cutOff: 'before' });
    await inWalletApp(page, 'pay');
    await letDoubt(page);
    await expect(failedView(page)).toBeHidden();
    lift();
    await hurryUntil(page, async () => (await app.stack())[0] === 'PAYMENTCONFIRMATION');
    await expectPaidOnce(app, backend, orderId, channel);
    await expect(page.getByText(UNCHECKED)).toBeHidden();
  });
}

for (const [channel, cancelIn, route] of [
  ['shopeepay', inWalletApp, 'PAYMENTVODAZO'],
  ['linkaja', inWalletApp, 'PAYMENTVODAZO'],
  ['cc', inGateway, 'DASHBOARD'],
] as const) {
  test(`without a back key or a connection, ${channel} can still be left`, async ({ app, page, backend }) => {
    await renewWith(app, channel, { platform: 'ios' });
    await expect.poll(() => backend.requests('getPaymentUrl')).toHaveLength(1);
    backend.fail('getOrderDetail', { httpStatus: 503 });
    await cancelIn(page, 'cancel');
    await letDoubt(page);
    await answerPopup(page, UNCHECKED, 'Kembali');
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(route);
  });
}

test.describe('the gateway', () => {
  test('a declined card leads to the other methods for the same purchase', async ({ app, page, backend }) => {
    await renewWith(app, 'cc');
    await inGateway(page, 'cancel');
    await app.expectStack('PAYMENTCONFIRMATION');
    await button(page, CHANGE_METHOD).click();
    await payWith(app, 'linkaja');
    await inWalletApp(page, 'pay');
    await expect.poll(() => chargesOf(backend.world)).toMatchObject([{ channel: 'linkaja', amount: 25_000 }]);
  });

  for (const platform of ['android', 'ios'])
    test(`a step back from the card leads to the other methods, and only one is charged (${platform})`, async ({
      app,
      page,
      backend,
    }) => {
      const orderId = await renewWith(app, 'cc', { platform });
      await app.expectPage('PAYMENTDETAIL');
      if (platform === 'ios') await page.getByTestId('screen-PaymentDetail').getByRole('button').first().click();
      else await app.pressBack();
      await app.expectStack('DASHBOARD', 'PAYMENTVODAZO');
      await payWith(app, 'gopay');
      await inWalletApp(page, 'pay');
      await expectPaidOnce(app, backend, orderId, 'gopay');
    });

  test('a card that was charged after all is not followed by another payment', async ({ app, backend }) => {
    const orderId = await renewWith(app, 'cc');
    await app.expectPage('PAYMENTDETAIL');
    await app.pressBack();
    await app.expectPage('PAYMENTVODAZO');
    await payAway(backend);
    await payWith(app, 'gopay');
    await expectPaidOnce(app, backend, orderId, 'cc');
    expect(backend.requests('getPaymentUrl')).toHaveLength(1);
  });

  test('a card that the server still waits for is called failed, and leads home', async ({ app, page }) => {
    await renewWith(app, 'cc');
    await app.expectPage('PAYMENTDETAIL');
    await app.call('webView.navigate', `${app.origin}/apps/process`);
    await app.call('webView.navigate', `${app.origin}/apps/failed`);
    await expect(failedView(page)).toBeVisible();
    await app.pressBack();
    await app.expectStack('DASHBOARD');
  });

  test('asks before it is left at work, and its time-out hides no payment', async ({ app, page, backend }) => {
    const orderId = await renewWith(app, 'cc');
    await app.expectPage('PAYMENTDETAIL');
    await app.call('webView.navigate', `${app.origin}/apps/process`);
    await app.pressBack();
    await expect(page.getByText(LEAVE)).toBeVisible();

    const looks = backend.requests('getOrderDetail').length;
    await app.call('webView.navigate', `${app.origin}/apps/timeout`);
    await expect(page.getByTestId('PaymentLoading')).toBeVisible();
    await expect(page.getByText(LEAVE)).toBeHidden();
    await expect.poll(() => backend.requests('getOrderDetail').length).toBeGreaterThan(looks);
    await payAway(backend);
    await hurryUntil(page, async () => (await app.stack())[0] === 'PAYMENTCONFIRMATION');
    await expectPaidOnce(app, backend, orderId, 'cc');
  });

  test('left at work, it leads to the result, which waits for the payment', async ({ app, page, backend }) => {
    const orderId = await renewWith(app, 'cc', { platform: 'ios' });
    await app.expectPage('PAYMENTDETAIL');
    await app.call('webView.navigate', `${app.origin}/apps/process`);
    await page.getByTestId('screen-PaymentDetail').getByRole('button').first().click();
    await answerPopup(page, LEAVE, 'Tinggalkan');
    await expect(page.getByTestId('PaymentProcessing')).toBeVisible();
    await payAway(backend);
    await showsSoon(page, 'PaymentSuccessRenew');
    await expectPaidOnce(app, backend, orderId, 'cc');
  });
});
