import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { ordersOf } from '../sandbox/features/orders/state';
import { demoVouchers, findVoucher } from '../sandbox/features/orders/vouchers';
import { bankOf, chargesOf, pay, waitingPayments } from '../sandbox/features/payments/bank';
import type { ChannelCode } from '../sandbox/features/payments/channels';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { lastCode, skipSeconds, WRONG_CODE } from './support/codes';
import { openPayment, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';
import { payAway } from './support/paying';
import { answerPopup, button } from './support/presses';

const FAILED = 'Pembayaran gagal';
const UNCHECKED = 'Pembayaranmu belum bisa kami cek';
const VOUCHER_GONE = 'vouchernya udah gak tersedia';
const voucher = demoVouchers.fixed;

const accountOf = (backend: Backend) => backend.accounts.get(demoNumbers.active);
const expectResult = (app: App) => expect.poll(app.stack).toEqual(['PAYMENTCONFIRMATION']);
const cover = (app: App) => app.page.getByTestId('Loading').filter({ visible: true });
const vouchersSent = (backend: Backend, operation: 'getPaymentUrl' | 'postPaymentUrl') =>
  backend.requests(operation).map(({ headers }) => headers.voucher_code);

async function choose(app: App, method: ChannelCode, extras?: { voucher: string }) {
  await app.signIn();
  const orderId = await openPayment(app, [demoProducts.weekly], extras);
  await payWith(app, method);
  return orderId;
}

test.describe('OVO', () => {
  async function send({ page }: App, phone = '081234567890') {
    await page.getByTestId('OvoNumber').fill(phone);
    await button(page, 'Kirim').dblclick();
    await expect(page.getByTestId('OvoWaiting')).toBeVisible();
  }

  test('holds the user while the request is open, and takes the money once', async ({ app, page, backend }) => {
    const orderId = await choose(app, 'ovo');
    await page.getByTestId('OvoNumber').fill('0812345');
    await expect(button(page, 'Kirim')).toBeDisabled();
    await send(app);
    await app.pressBack();
    await expect(page.getByTestId('OvoWaiting')).toContainText(/00:[23]\d/);

    await skipSeconds(page, backend, 31);
    await expect(cover(app)).toBeVisible();
    await app.pressBack();
    await app.expectPage('PAYMENTOVO');

    await payAway(backend);
    await expectResult(app);
    await expect(cover(app)).toHaveCount(0);
    expect(backend.requests('getPaymentUrl').map(({ headers }) => headers.msisdn)).toEqual(['081234567890']);
    expect(backend.requests('createOrder')).toHaveLength(1);
    expect(chargesOf(backend.world)).toEqual([{ orderId, channel: 'ovo', amount: 25_000 }]);
  });

  test('a declined payment is tried again for a new order, past the preferred wallet', async ({ app, backend }) => {
    Object.assign(danaOf(accountOf(backend)), { isLinked: true, isPreferred: true });
    const first = await choose(app, 'ovo');
    await send(app);
    await payAway(backend, 'cancel');
    await expect(app.page.getByTestId('popup')).toContainText('ditolak di aplikasi OVO');
    await answerPopup(app.page, FAILED, 'Coba Lagi');

    await send(app);
    await payAway(backend);
    await expectResult(app);
    const { orderIdSelected: orderId } = (await app.state()).order;
    expect(orderId).not.toBe(first);
    expect(chargesOf(backend.world)).toEqual([{ orderId, channel: 'ovo', amount: 25_000 }]);
  });

  test('a lost answer and a silent check neither say "failed" nor pay again', async ({ app, page, backend }) => {
    await choose(app, 'ovo');
    backend.failOnce('getPaymentUrl', { cutOff: 'after' });
    await send(app);
    const lift = backend.fail('getOrderDetail', { httpStatus: 503 });
    await payAway(backend);
    await skipSeconds(page, backend, 31);
    await expect(page.getByTestId('popup')).toBeVisible();
    await answerPopup(page, UNCHECKED, 'Oke');

    lift();
    await button(page, 'Kirim').click();
    await expectResult(app);
    expect(backend.requests('getPaymentUrl')).toHaveLength(1);
    expect(backend.requests('createOrder')).toHaveLength(1);
    expect(chargesOf(backend.world)).toHaveLength(1);
  });

  test('goes on waiting for the approval when the line breaks meanwhile', async ({ app, page, backend }) => {
    await choose(app, 'ovo');
    const isPayment = (address: string) => new URL(address).pathname.endsWith('/ovo');
    await page.route(
      ({ href }) => isPayment(href),
      async route => {
        route.fetch().catch(() => {});
        await expect.poll(() => waitingPayments(backend.world)).toHaveLength(1);
        await route.abort();
      },
    );
    await send(app);
    // Two looks at the order that find it unpaid.
    const looks = () => backend.requests('getOrderDetail').length;
    const before = looks();
    await expect.poll(looks, { timeout: 15_000 }).toBeGreaterThan(before + 1);
    await expect(page.getByTestId('OvoWaiting')).toBeVisible();
    await payAway(backend);
    await expectResult(app);
    expect(backend.requests('createOrder')).toHaveLength(1);
  });

  test('an approval that comes after the order was made anew is found', async ({ app, page, backend }) => {
    const orderId = await choose(app, 'ovo');
    bankOf(backend.world).ovoSeconds = 0.2;
    await send(app);
    await expect(page.getByTestId('popup')).toBeVisible();
    await answerPopup(page, FAILED, 'Coba Lagi');

    pay(backend.world, Object.assign(bankOf(backend.world).payments[0], { state: 'waiting' }));
    await button(page, 'Kirim').click();
    await expectResult(app);
    expect((await app.state()).order.orderIdSelected).toBe(orderId);
    expect(backend.requests('getPaymentUrl')).toHaveLength(1);
  });

  test('a voucher that ran out is dropped, and the order kept', async ({ app, page, backend }) => {
    const orderId = await choose(app, 'ovo', { voucher });
    await page.getByTestId('OvoNumber').fill('081234567890');
    findVoucher(backend.world, voucher)!.left = 0;
    await button(page, 'Kirim').click();
    await answerPopup(page, VOUCHER_GONE, 'Lanjut Tanpa Voucher');
    await payAway(backend);
    await expectResult(app);
    expect(vouchersSent(backend, 'getPaymentUrl')).toEqual([voucher, undefined]);
    expect(chargesOf(backend.world)).toEqual([{ orderId, channel: 'ovo', amount: 25_000 }]);
  });

  test('a voucher that ran out while OVO waited is not dropped unasked', async ({ app, page, backend }) => {
    const orderId = await choose(app, 'ovo', { voucher });
    await send(app);
    findVoucher(backend.world, voucher)!.left = 0;
    await payAway(backend, 'cancel');
    await expect(page.getByTestId('popup')).toContainText('25.000');
    await answerPopup(page, VOUCHER_GONE, 'Lanjut Tanpa Voucher');
    await payAway(backend);
    await expectResult(app);
    expect(chargesOf(backend.world)).toEqual([{ orderId, channel: 'ovo', amount: 25_000 }]);
  });
});

test.describe('Jenius', () => {
  async function send({ page }: App, cashtag: string) {
    await page.getByTestId('JeniusCashtag').fill(cashtag);
    await button(page, 'Kirim').dblclick();
  }

  test('a request that ends beneath another page leads to its result on the way back', async ({ app, backend }) => {
    await choose(app, 'jenius');
    const release = backend.hold('postPaymentUrl');
    await send(app, '$sari');
    await expect.poll(() => backend.requests('postPaymentUrl')).toHaveLength(1);
    await app.go('TICKETLIST');
    release();
    await expect.poll(async () => (await app.state()).payment.requestErrand).toBeNull();
    await app.pressBack();
    await expectResult(app);
  });

  test('an unknown cashtag is corrected, and the page waits for its answer', async ({ app, page, backend }) => {
    await choose(app, 'jenius', { voucher });
    await send(app, '$nobody');
    await page.getByTestId('JeniusInvalidCashtag').getByRole('button').click();
    await expect(page.getByTestId('JeniusCashtag')).toHaveValue('$nobody');

    const release = backend.hold('postPaymentUrl');
    await send(app, '$shop_42');
    await expect.poll(() => waitingPayments(backend.world)).toMatchObject([{ channel: 'jenius', amount: 20_000 }]);
    await app.pressBack();
    await app.expectPage('PAYMENTJENIUS');
    release();
    await expectResult(app);
    expect(backend.requests('postPaymentUrl').map(({ body }) => body)).toEqual([
      { cashtag: 'nobody' },
      { cashtag: 'shop42' },
    ]);
  });

  test('waits for the payment also when the answer to its request was lost', async ({ app, page, backend }) => {
    await choose(app, 'jenius');
    backend.failOnce('postPaymentUrl', { cutOff: 'after' });
    await send(app, '$sari');
    await expect(page.getByTestId('PaymentPendingJenius')).toBeVisible();
    await payAway(backend);
    await expect(page.getByTestId('PaymentSuccessRenew')).toBeVisible({ timeout: 20_000 });
  });
});

test.describe('credit with a code', () => {
  test.beforeEach(({ backend }) => void (accountOf(backend).otp_setting = 1));

  async function enter({ page }: App, code: () => string) {
    await page.getByTestId('CodeInput').waitFor();
    await page.getByTestId('CodeInput').fill(code());
    await button(page, 'Lanjut').dblclick();
  }

  test('only an accepted code pays, with the voucher and once though the answer is lost', async ({ app, backend }) => {
    await choose(app, 'pulsa', { voucher });
    await enter(app, () => WRONG_CODE);
    await answerPopup(app.page, 'Kode OTP salah', 'Ketik Ulang');
    await expect(app.page.getByTestId('CodeInput')).toHaveValue('');

    backend.failOnce('reqValidateOtpPulsa', { body: { status: 2, error_code: '3004' } });
    await enter(app, () => WRONG_CODE);
    await answerPopup(app.page, 'Kode OTP salah', 'Ketik Ulang');

    backend.failOnce('getPaymentUrl', { cutOff: 'after' });
    await enter(app, () => lastCode(backend));
    await expectResult(app);
    await expect(app.page.getByTestId('popup')).toBeHidden();
    expect(vouchersSent(backend, 'getPaymentUrl')).toEqual([voucher]);
    expect(lineOf(accountOf(backend)).credit).toBe(230_000);
  });

  test('a code that is read while the phone ends the app pays its order after the new start', async ({
    app,
    page,
    backend,
  }) => {
    const orderId = await choose(app, 'pulsa', { voucher });
    await app.expectPage('OTPPULSA');
    await page.goto(`${app.origin}/app`);
    await answerPopup(page, 'Pesananmu Rp 20.000 belum dibayar', 'Ketik Kode');
    await enter(app, () => lastCode(backend));
    await expectResult(app);
    expect(vouchersSent(backend, 'getPaymentUrl')).toEqual([voucher]);
    expect(chargesOf(backend.world)).toEqual([{ orderId, channel: 'pulsa', amount: 20_000 }]);
  });

  test('a code is offered also once a lost account is there, and one that has run out meanwhile can be replaced at once', async ({
    app,
    page,
    backend,
  }) => {
    await choose(app, 'pulsa');
    await app.expectPage('OTPPULSA');
    // The start asks twice.
    backend.failOnce('getProfile', { cutOff: 'before' });
    backend.failOnce('getProfile', { cutOff: 'before' });
    await page.goto(`${app.origin}/app`);
    await button(page, 'Coba Lagi').click();
    await page.getByTestId('popup').waitFor();
    await skipSeconds(page, backend, 301);
    await answerPopup(page, 'Pesananmu Rp 25.000 belum dibayar', 'Ketik Kode');
    await expect(button(page, 'Kirim lagi')).toBeEnabled();
    await button(page, 'Kirim lagi').click();
    await expect(page.getByRole('timer')).toHaveText(/05:00|04:5\d/);
    await enter(app, () => lastCode(backend));
    await expectResult(app);
  });

  test('a code that was accepted still pays after a payment that got no answer', async ({ app, backend }) => {
    await choose(app, 'pulsa');
    backend.failOnce('getPaymentUrl', { cutOff: 'before' });
    await enter(app, () => lastCode(backend));
    await answerPopup(app.page, 'belum bisa diproses', 'Oke');
    await button(app.page, 'Lanjut').click();
    await expectResult(app);
    expect(chargesOf(backend.world)).toMatchObject([{ channel: 'pulsa' }]);
  });

  test('an expired code is replaced, and the new one read from its message', async ({ app, page, backend }) => {
    await choose(app, 'pulsa');
    const resend = button(page, 'Kirim lagi');
    await expect(resend).toBeDisabled();
    await skipSeconds(page, backend, 61);
    await expect(resend).toBeEnabled();
    await skipSeconds(page, backend, 240);
    await answerPopup(page, 'udah kedaluwarsa', 'Kirim Ulang');
    await expect(page.getByRole('timer')).toHaveText(/05:00|04:5\d/);

    await app.call('smsRetriever.receive', `Kode Kelvo kamu ${lastCode(backend)}`);
    const release = backend.hold('getPaymentUrl');
    await button(page, 'Lanjut').click();
    await expect.poll(() => chargesOf(backend.world)).toHaveLength(1);
    await app.pressBack();
    await skipSeconds(page, backend, 301);
    await expect(page.getByText('00:00', { exact: true })).toBeVisible();
    release();
    await expectResult(app);
    await expect(page.getByTestId('popup')).toBeHidden();
  });

  test('whoever asks for another code once the order has run out reads that it has', async ({ app, page, backend }) => {
    await choose(app, 'pulsa');
    await app.expectPage('OTPPULSA');
    ordersOf(accountOf(backend))[0].expiresAt = 0;
    await skipSeconds(page, backend, 301);
    await answerPopup(page, 'Kode OTP udah kedaluwarsa', 'Kirim Ulang');
    await answerPopup(page, 'Pesanan kamu udah kedaluwarsa', 'Oke');
    await app.expectStack('DASHBOARD');
  });

  test('a payment that goes through beneath another page is told of on the way back', async ({ app, backend }) => {
    await choose(app, 'pulsa');
    const release = backend.hold('getPaymentUrl');
    await enter(app, () => lastCode(backend));
    await expect.poll(() => chargesOf(backend.world)).toHaveLength(1);
    await app.go('TICKETLIST');
    release();
    await expect.poll(async () => (await app.state()).payment.requestErrand).toBeNull();
    await app.pressBack();
    await expectResult(app);
  });

  test('a voucher that ran out is dropped without a second code', async ({ app, page, backend }) => {
    await choose(app, 'pulsa', { voucher });
    await app.expectPage('OTPPULSA');
    findVoucher(backend.world, voucher)!.left = 0;
    await enter(app, () => lastCode(backend));
    await answerPopup(page, VOUCHER_GONE, 'Lanjut Tanpa Voucher');
    await expectResult(app);
    expect(chargesOf(backend.world)).toMatchObject([{ channel: 'pulsa', amount: 25_000 }]);
  });
});

for (const { refusal, isBTTP, gift, words, answer, stack } of [
  {
    refusal: { error_code: 'GFERR004' },
    words: 'jumlah pulsa maksimal',
    answer: 'Pilih Nominal Lain',
    stack: ['DASHBOARD', 'PACKAGEGIFT'],
  },
  {
    refusal: { error_code: 'GFERR004' },
    isBTTP: true,
    words: 'jumlah pulsa maksimal',
    answer: 'Kirim ke Nomor Lain',
    stack: ['DASHBOARD', 'FORMGIFT'],
  },
  {
    refusal: { error_code: 'GFERR003' },
    gift: { b_party_msisdn: demoNumbers.friend, denomination: 10_000, admin_fee: 1_000 },
    words: 'Rp 16.000',
    answer: 'Isi Pulsa',
    stack: ['DASHBOARD', 'TOPUPPAGE'],
  },
  { refusal: { status: 3, is_expired: 1 }, words: 'kedaluwarsa', answer: 'Oke', stack: ['DASHBOARD'] },
]) {
  test(`a refused gift leads on by "${answer}"`, async ({ app, page, backend }) => {
    await app.signIn();
    await selectHeldOrder(app, backend, { kind: 'gift', ...(gift && { gift }) });
    await app.dispatch('getOrderDetail', { headers: { order_type: 'gift' } });
    await app.dispatch('getOtpForPulsa');
    await app.go('PACKAGEGIFT', { screen: 'LISTCREDITSGIFT' });
    await app.go('OTPPULSA', { paymentUrl: `${app.origin}/api/pay/pulsa`, isBTTP });
    backend.failOnce('getPaymentUrl', { body: { status: 0, ...refusal } });
    await page.getByTestId('CodeInput').fill(lastCode(backend));
    await button(page, 'Lanjut').click();
    await answerPopup(page, words, answer);
    await app.expectStack(...stack);
  });
}
