import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { lineOf } from '../sandbox/features/line/state';
import { chargesOf } from '../sandbox/features/payments/bank';
import { loyaltyOf } from '../sandbox/features/loyalty/members';
import { surveyAnswersOf } from '../sandbox/features/survey';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { openPayment, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';
import { payAway, showsSoon } from './support/paying';
import { watchRequests } from './support/places';
import { answerPopup } from './support/presses';

const button = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true });

test.beforeEach(({ page }) => page.clock.install());

test('a transfer waits, explains itself, turns paid from the desk and is rated', async ({ app, page, backend }) => {
  await app.signIn();
  await openPayment(app);
  await app.dispatch('setBonusDetail', { desc_id: 'Bonus of an older order' });
  await payWith(app, 'vabca');
  await page.getByTestId('DetailPaymentId').click();
  await expect(page.getByTestId('PaymentDetail')).toContainText('25.000');
  await expect(page.getByTestId('PaymentDetail')).not.toContainText('Bonus');
  await page.getByRole('link', { name: 'Lihat Cara Bayar' }).click();
  await expect(page.getByTestId('GuideSteps')).toContainText('Masuk ke aplikasi');
  await page.getByText('ATM BCA').click();
  await expect(page.getByTestId('GuideSteps')).toContainText('Masukkan kartu ATM');
  await page.getByTestId('screen-PaymentInstruction').getByRole('button').first().click();
  await app.expectStack('PAYMENTCONFIRMATION');
  await expect(page.getByTestId('AccountNumber')).toBeVisible();

  const desk = await page.context().newPage();
  await desk.goto(`${app.origin}/desk`);
  await desk.getByRole('button', { name: 'Pay' }).click();
  await desk.getByText('Money taken').waitFor();
  await desk.close();
  await showsSoon(page, 'PaymentSuccessRenew');
  await expect.poll(async () => (await app.state()).order.cart.bundle).toBeNull();

  await expect(page.getByTestId('SendSurvey')).toBeDisabled();
  await page.getByRole('radio', { name: '7' }).click();
  await page.getByRole('radio', { name: 'Cara bayar' }).click();
  await page.getByTestId('SurveyText').fill('Mantap');
  backend.failOnce('postNetPromotorScoreSubmit', { cutOff: 'before' });
  await page.getByTestId('SendSurvey').click();
  await page.getByTestId('popup').getByRole('button').first().click();
  await page.getByTestId('SendSurvey').click();
  await page
    .getByTestId('popup')
    .getByRole('button', { name: /Dashboard|Beranda/ })
    .click();
  await app.expectStack('DASHBOARD');
  expect(Object.values(surveyAnswersOf(backend.accounts.get(demoNumbers.active)))).toEqual([
    [
      { id: 1, value: '7' },
      { id: '2_2', value: 'payment' },
      { id: 3, value: 'Mantap' },
    ],
  ]);
});

test('the first purchase by credit invites to the purchase code, then asks for a rating', async ({
  app,
  page,
  backend,
}) => {
  lineOf(backend.accounts.get(demoNumbers.active)).credit = 100_000;
  await app.signIn();
  await openPayment(app);
  await payWith(app, 'pulsa');
  await expect(page.getByTestId('ModalFirstTimeOTP')).toBeVisible();
  await app.pressBack();
  await page.getByTestId('CloseSurvey').click();
  await expect(page.getByTestId('SurveySheet')).toBeHidden();
  await app.expectStack('PAYMENTCONFIRMATION');
  await app.pressBack();
  await app.expectStack('DASHBOARD');
});

test('the countdown runs out into the dashboard', async ({ app, page, backend }) => {
  await app.signIn();
  const order = await selectHeldOrder(app, backend, { state: 'pending', method: 'alfamart' });
  order.expiresAt = Date.now() + 8000;
  await app.go('PAYMENTCONFIRMATION');
  await expect(page.getByTestId('PaymentPendingAlfamart')).toBeVisible();
  order.expiresAt = Date.now();
  await expect.poll(() => page.clock.runFor(3000).then(app.stack), { intervals: [100] }).toEqual(['DASHBOARD']);
});

test('a waiting order changes its method after a question', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.registered);
  await selectHeldOrder(app, backend, { kind: 'join', state: 'pending' });
  await app.go('PAYMENTCONFIRMATION');
  const sheet = page.getByTestId('ModalChangePaymentMethod');
  await button(app, 'Ganti Metode Pembayaran').click();
  await expect(sheet).toBeVisible();
  await app.pressBack();
  await expect(sheet).toBeHidden();
  await button(app, 'Ganti Metode Pembayaran').click();
  await sheet.getByRole('button').last().click();
  await page.getByTestId('PaymentMethods').getByText('Alfamart').first().click();
  await page.getByTestId('CheckOutBtn').click();
  await expect(page.getByTestId('PaymentPendingAlfamart')).toBeVisible();
  await app.expectStack('PAYMENTCONFIRMATION');
});

test('a number that a change of method may have called off is shown no more', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.registered);
  await selectHeldOrder(app, backend, { kind: 'join', state: 'pending' });
  await app.go('PAYMENTCONFIRMATION');
  await page.getByTestId('AccountNumber').waitFor();
  await button(app, 'Ganti Metode Pembayaran').click();
  await page.getByTestId('ModalChangePaymentMethod').getByRole('button').last().click();
  backend.failOnce('changePaymentMethod', { cutOff: 'after' });
  await page.getByTestId('PaymentMethods').getByText('Alfamart').first().click();
  await page.getByTestId('CheckOutBtn').click();
  await page.getByTestId('popup').getByRole('button').first().click();
  await expect(page.getByTestId('popup')).toBeHidden();
  const lift = backend.fail('getOrderDetail', { cutOff: 'before' });
  await app.pressBack();
  await app.expectStack('DASHBOARDIJOIN', 'PAYMENTCONFIRMATION');
  await expect(button(app, 'Coba Lagi')).toBeVisible();
  await expect(page.getByTestId('AccountNumber')).toBeHidden();
  lift();
});

test('a failed payment is paid in another way, and the payment page beneath is not taken for its own', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await openPayment(app);
  await selectHeldOrder(app, backend, { state: 'failed', method: 'ovo' });
  await app.go('PAYMENTCONFIRMATION');
  await button(app, 'Ganti Metode Pembayaran').dblclick();
  await app.expectPage('PAYMENTVODAZO');
  await app.pressBack();
  await app.expectPage('PAYMENTCONFIRMATION');
  await button(app, 'Ganti Metode Pembayaran').click();
  await payWith(app, 'vabca');
  await expect(page.getByTestId('PaymentPendingVirtualAccount')).toBeVisible();
});

for (const [name, hinder] of Object.entries({
  'does not come': (backend: Backend) => backend.fail('getOrderDetail', { cutOff: 'before' }),
  'a gateway keeps back': (backend: Backend) => backend.fail('getOrderDetail', { httpStatus: 502 }),
  'is long in coming': (backend: Backend) => backend.hold('getOrderDetail'),
})) {
  test(`an order that ${name} leaves a way out`, async ({ app, page, backend }) => {
    await app.signIn();
    await selectHeldOrder(app, backend, { state: 'paid' });
    await app.dispatch('getOrderDetail');
    await selectHeldOrder(app, backend, { state: 'pending' });
    hinder(backend);
    await app.go('PAYMENTCONFIRMATION');
    await button(app, 'Kembali ke Beranda').click();
    await app.expectStack('DASHBOARD');
  });
}

async function declineJenius(app: App, backend: Backend) {
  const { page } = app;
  const orderId = await openPayment(app);
  await payWith(app, 'jenius');
  await page.getByTestId('JeniusCashtag').fill('$sari');
  await button(app, 'Kirim').click();
  await expect(page.getByTestId('PaymentPendingJenius')).toBeVisible();
  await payAway(backend, 'cancel');
  await showsSoon(page, 'PaymentFailed');
  return orderId;
}

async function untilReplaced(app: App, orderId: unknown) {
  const selected = async () => (await app.state()).order.orderIdSelected;
  await expect.poll(() => app.page.clock.runFor(3000).then(selected), { intervals: [200] }).not.toBe(orderId);
}

test('a declined Jenius order leads home once its time is over', async ({ app, page, backend }) => {
  const whenQuiet = watchRequests(page);
  await app.signIn();
  await untilReplaced(app, await declineJenius(app, backend));
  // A leap of the clock would time out the calls that load the new order.
  await whenQuiet(1000);
  await page.clock.runFor(311_000);
  await expect(page.getByTestId('PaymentFailed')).toContainText('Waktu buat bayar di Jenius udah habis');
  await button(app, 'Kembali ke Beranda').click();
  await app.expectStack('DASHBOARD');
});

test('a declined Jenius order is made anew behind its failed page, and that one alone is paid', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await untilReplaced(app, await declineJenius(app, backend));

  await button(app, 'Ganti Metode Pembayaran').click();
  await payWith(app, 'vabca');
  await expect(page.getByTestId('PaymentPendingVirtualAccount')).toBeVisible();
  await payAway(backend);
  await showsSoon(page, 'PaymentSuccessRenew');
  expect(backend.requests('createOrder')).toHaveLength(2);
  expect(chargesOf(backend.world)).toMatchObject([
    { orderId: (await app.state()).order.orderIdSelected, channel: 'vabca', amount: 25_000 },
  ]);
});

test('a paid purchase invites to a video, which earns kCoins', async ({ app, page, backend }) => {
  Object.assign(appSettingsOf(backend.world).switches, { ZOZE_REWARDED_VIDEO: true, NET_PROMOTOR_SCORE: false });
  const loyalty = loyaltyOf(backend.accounts.get(demoNumbers.active));
  await app.signIn();
  await selectHeldOrder(app, backend, { state: 'paid' });
  const before = loyalty.kcoin;
  await app.go('PAYMENTCONFIRMATION');
  await answerPopup(page, 'Nonton video', 'Lihat Video');
  await answerPopup(page, '5 kCoin', 'Kembali ke Beranda');
  await app.expectStack('DASHBOARD');
  expect(loyalty.kcoin).toBe(before + 5);
});

test('a pickup code that comes late is reloaded', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.registered);
  const { shipping } = await selectHeldOrder(app, backend, { kind: 'join', state: 'paid', by: 'indomaret' });
  Object.assign(shipping ?? {}, { pin: null });
  await app.go('PAYMENTCONFIRMATION');
  await page.getByTestId('SurveySheet').waitFor();
  await app.pressBack();
  await expect(page.getByTestId('SurveySheet')).toBeHidden();
  await expect(page.getByTestId('PickupCode')).toHaveText('-');
  Object.assign(shipping ?? {}, { pin: '4829' });
  backend.failOnce('getOrderDetail', { cutOff: 'before' });
  await page.getByTestId('ReloadPickupCode').click();
  await answerPopup(page, 'lagi ada kendala', 'Oke');

  const release = backend.hold('getOrderDetail');
  await page.getByTestId('ReloadPickupCode').click();
  await expect(page.getByTestId('Loading')).toBeVisible();
  release();
  await expect(page.getByTestId('PickupCode')).toHaveText('4 8 2 9');

  await app.pressBack();
  await app.expectStack('DASHBOARDIJOIN');
  const asked = backend.requests('postNetPromotorScore').length;
  await app.go('PAYMENTCONFIRMATION');
  await expect(page.getByTestId('PickupCode')).toHaveText('4 8 2 9');
  await page.waitForTimeout(1500);
  expect(backend.requests('postNetPromotorScore')).toHaveLength(asked);
});

for (const [location, distance] of [
  ['granted', expect.stringMatching(/ km$/)],
  ['blocked', null],
] as const) {
  test(`a booth's card opens the map on it, with the location ${location}`, async ({ app, page, backend }) => {
    await app.signIn(demoNumbers.registered, { permissions: { location } });
    await selectHeldOrder(app, backend, { kind: 'join', state: 'paid', by: 'booth' });
    await app.go('PAYMENTCONFIRMATION');
    await page.getByTestId('CloseSurvey').click();
    await page.getByTestId('PickupPlace').dblclick();
    await app.expectStack('DASHBOARDIJOIN', 'PAYMENTCONFIRMATION', 'PICKUP');
    expect(await app.call('navigation.params')).toMatchObject({
      selectedPickupBooth: { title: 'Booth Kelvo Casablanca', openAt: '10.00 - 21.00', distance },
    });
  });
}

for (const kind of ['renew', 'gift'] as const) {
  test(`a notified ${kind} order turns paid, though a later order is selected`, async ({ app, page, backend }) => {
    await app.signIn();
    const { orderId } = await selectHeldOrder(app, backend, { kind, state: 'pending', method: 'alfamart' });
    await app.dispatch('getOrderDetail', { headers: { order_type: kind === 'gift' ? 'gift' : '' } });
    const record = (await app.state()).order.detail;
    await selectHeldOrder(app, backend, { state: 'open' });
    await app.dispatch('setSelectedNotificationTransaction', record);
    await app.go('PAYMENTCONFIRMATION');
    await expect(page.getByTestId('PaymentPendingAlfamart')).toBeVisible();
    await payAway(backend);
    const detail = async () => (await app.state()).order.detail;
    await expect
      .poll(() => page.clock.runFor(3000).then(detail), { intervals: [100] })
      .toMatchObject({ order_id: orderId, payment_status: '00' });
    await expect(page.getByTestId('PaymentPendingAlfamart')).toBeHidden();
  });
}
