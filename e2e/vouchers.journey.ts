import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { demoVouchers, findVoucher, vouchersOf } from '../sandbox/features/orders/vouchers';
import { chargesOf } from '../sandbox/features/payments/bank';
import { demoCodes } from '../sandbox/features/vouchers/codes';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { openPayment, payButton, payWith } from './support/methods';
import { createOrder } from './support/orders';
import { payAway } from './support/paying';
import { answerPopup, button } from './support/presses';
import { scrollToEnd } from './support/scrolling';
import { closeList, searchCode, voucherCard } from './support/vouchers';

const { fixed, percent, large, unlisted } = demoVouchers;
const { weekly, monthly } = demoProducts;
const VOUCHER_GONE = 'vouchernya udah gak tersedia';

const shown = ({ page }: App, testId: string) => page.getByTestId(testId).filter({ visible: true });
const total = (app: App) => shown(app, 'FooterTotal');
const closePopup = (app: App) => shown(app, 'popup').getByRole('button').first().click();
const charged = (backend: Backend) => chargesOf(backend.world).map(({ amount }) => amount);

async function openList(app: App) {
  await shown(app, 'BtnVoucher').click();
  await shown(app, 'VoucherList').waitFor();
}

async function useFromDetail(app: App, code: string) {
  await voucherCard(app.page, code).click();
  await shown(app, 'UseVoucher').dblclick();
}

async function chooseAnother(app: App) {
  await expect(shown(app, 'popup')).toContainText(VOUCHER_GONE);
  await shown(app, 'popup')
    .getByText(/Voucher Lain/)
    .click();
}

test('a voucher lowers a renewal once, and its page is held until the order is there', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await openPayment(app, [weekly]);
  await openList(app);
  const release = backend.hold('createOrder');
  const sendMethods = backend.hold('getPaymentList');
  await useFromDetail(app, fixed);
  await expect.poll(() => backend.requests('createOrder')).toHaveLength(2);
  await app.pressBack();
  await app.expectPage('VOUCHERPAYMENTDETAIL');
  release();
  await app.expectStack('DASHBOARD', 'PAYMENTVODAZO');
  sendMethods();
  await expect(total(app)).toHaveText('Rp 20.000');
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([20_000]);
  expect(backend.requests('createOrder')).toHaveLength(2);

  await app.call('navigation.AppRouteReset', { routes: [{ name: 'DASHBOARD' }] });
  await app.dispatch('clearOrderDraft');
  await openPayment(app, [weekly]);
  await expect(total(app)).toHaveText('Rp 25.000');
  await expect(shown(app, 'VoucherTerms')).toBeHidden();
  await openList(app);
  await expect(voucherCard(page, percent)).toBeVisible();
  await expect(voucherCard(page, fixed)).toBeHidden();
});

test('from the checkout: one voucher needs more, one is refused, a typed one is taken', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await createOrder(app, [monthly]);
  await app.go('VODAZOCHECKOUT');
  await openList(app);
  await useFromDetail(app, large);
  await expect(shown(app, 'popup')).toContainText('minimal Rp 100.000');
  await closePopup(app);
  await expect(shown(app, 'UseVoucher')).toBeEnabled();
  await app.pressBack();

  findVoucher(backend.world, fixed)!.left = 0;
  await useFromDetail(app, fixed);
  await expect(shown(app, 'popup')).toContainText('gak valid');
  await closePopup(app);
  await expect(shown(app, 'UseVoucher')).toBeEnabled();
  await app.pressBack();

  await searchCode(page, 'NGASAL');
  await expect(page.getByRole('alert')).toContainText('gak ditemukan');
  await searchCode(page, unlisted.toLowerCase());
  await shown(app, 'FoundVoucher').click();
  await shown(app, 'UseVoucher').click();
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT');
  await expect(shown(app, 'BtnVoucher')).toContainText('Promo Gajian');
  await expect(shown(app, 'CheckoutSummary')).toContainText(/-Rp\s7\.500.*Rp\s47\.500/);
});

test('a voucher that ran out at OVO is marked and replaced, and OVO takes the new amount', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await openPayment(app, [weekly], { voucher: fixed });
  await payWith(app, 'ovo');
  await page.getByTestId('OvoNumber').fill('081234567890');
  findVoucher(backend.world, fixed)!.left = 0;
  await button(page, 'Kirim').click();
  await chooseAnother(app);
  await expect(voucherCard(page, fixed).getByRole('button')).toBeDisabled();

  const other = findVoucher(backend.world, percent)!;
  const { left } = other;
  other.left = 0;
  await useFromDetail(app, percent);
  await closePopup(app);
  await app.pressBack();
  await app.pressBack();
  await button(page, 'Kirim').click();
  await chooseAnother(app);
  other.left = left;
  await useFromDetail(app, percent);
  await app.expectStack('DASHBOARD', 'PAYMENTVODAZO', 'PAYMENTOVO');
  await button(page, 'Kirim').click();
  await payAway(backend);
  expect(charged(backend)).toEqual([22_500]);
});

test('an order that did not load at first is never paid beyond the amount that its voucher leaves', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await openPayment(app, [weekly], { voucher: fixed });
  findVoucher(backend.world, fixed)!.left = 0;
  await payWith(app, 'gopay');
  await chooseAnother(app);
  await voucherCard(page, percent).click();
  const release = backend.hold('createOrder');
  await shown(app, 'VoucherDetailButton').click();
  await expect.poll(() => backend.requests('createOrder')).toHaveLength(2);
  backend.failOnce('getOrderDetail', { cutOff: 'before' });
  release();
  await closePopup(app);
  await searchCode(page, unlisted);
  await expect(shown(app, 'FoundVoucher')).toBeVisible();
  await closeList(page);
  await app.expectPage('PAYMENTVODAZO');

  await expect(total(app)).toHaveText('Rp 22.500');
  findVoucher(backend.world, percent)!.left = 0;
  await payWith(app, 'pulsa');
  await expect(shown(app, 'popup')).toContainText(VOUCHER_GONE);
  expect(charged(backend)).toEqual([]);
});

test('a list that is left without a choice never leads to more than the amount shown', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await openPayment(app, [weekly], { voucher: fixed });
  findVoucher(backend.world, fixed)!.left = 0;
  await payWith(app, 'pulsa');
  await chooseAnother(app);
  await voucherCard(page, percent).click();
  await app.expectPage('VOUCHERPAYMENTDETAIL');
  await app.pressBack();
  await app.expectPage('VOUCHERPAYMENTMENU');
  await app.pressBack();

  await app.expectStack('DASHBOARD', 'PAYMENTVODAZO');
  await expect(total(app)).toHaveText('Rp 20.000');
  await payButton(app).click();
  await expect(shown(app, 'popup')).toContainText(VOUCHER_GONE);
  expect(charged(backend)).toEqual([]);
});

test('a join order gives up its referral for a voucher of the second page', async ({ app, page, backend }) => {
  const offers = vouchersOf(backend.world);
  offers.unshift(...Array.from({ length: 10 }, (_, at) => ({ ...offers[0], code: `LAIN${at}` })));
  await app.signIn(demoNumbers.registered);
  await app.dispatch('setReferralCode', 'SARI851');
  await createOrder(app, [monthly], { join: 'booth' });
  await app.go('PAYMENTIJOIN');
  await openList(app);
  await voucherCard(page, 'LAIN0').waitFor();
  backend.failOnce('voucherPaymentList', { body: { status: 0 } });
  await scrollToEnd(shown(app, 'VoucherList'));
  await page.getByText('Gagal memuat').click();

  async function use(answer: string) {
    await voucherCard(page, fixed).click();
    await shown(app, 'VoucherDetailButton').click();
    await answerPopup(page, 'Yakin mau ganti', answer);
  }
  await use('Tidak');
  expect((await app.state()).voucher.selectedVoucherPaymentDraft).toBeNull();
  const sendMethods = backend.hold('getPaymentList');
  await use('Yakin');
  await app.expectStack('DASHBOARDIJOIN', 'PAYMENTIJOIN');
  sendMethods();
  await expect(total(app)).toHaveText('Rp 50.000');
  expect(backend.requests('voucherPaymentList').map(({ query }) => query.page)).toEqual([undefined, '2', '2']);
  expect((await app.state()).order.detail?.referral_code).toBeNull();
});

test('who joins searches for one code after the other', async ({ app, page }) => {
  await app.signIn(demoNumbers.registered);
  await createOrder(app, [monthly], { join: 'booth' });
  await app.go('PAYMENTIJOIN');
  await openList(app);
  await searchCode(page, unlisted);
  await expect(shown(app, 'FoundVoucher')).toContainText('Promo Gajian');
  await searchCode(page, 'NGASAL');
  await expect(page.getByRole('alert')).toContainText('Kode voucher salah');
  await searchCode(page, percent);
  await expect(shown(app, 'FoundVoucher')).toContainText('Diskon 10%');
});

for (const [name, operation, code, found, open] of [
  [
    'an order',
    'voucherPaymentList',
    unlisted,
    'FoundVoucher',
    (app: App) => openPayment(app).then(() => openList(app)),
  ],
  [
    'the profile',
    'voucherProfileSearch',
    demoCodes.data,
    'CardVoucherProfile',
    (app: App) => app.go('VOUCHERPROFILEMENU'),
  ],
] as const) {
  test(`a code for ${name} is called wrong by the answer to its own search alone`, async ({ app, page, backend }) => {
    await app.signIn();
    await open(app);
    const answer = backend.hold(operation);
    await searchCode(page, 'NGASAL');
    await expect(shown(app, 'VoucherSkeleton')).toBeVisible();
    await page.getByTestId('inputVoucher').fill(code);
    answer();
    await expect(shown(app, 'VoucherSkeleton')).toBeHidden();
    await expect(page.getByRole('alert')).toBeHidden();

    const release = backend.hold(operation, { cutOff: 'before' });
    await searchCode(page, code);
    await expect(shown(app, 'VoucherSkeleton')).toBeVisible();
    release();
    await expect(page.getByRole('alert')).toContainText('belum bisa kami cek');
    await shown(app, 'SearchVoucher').click();
    await expect(shown(app, found)).toBeVisible();
  });
}

test('a code typed in the profile is good once', async ({ app, page, backend }) => {
  const { plans } = lineOf(backend.accounts.get(demoNumbers.active));
  const before = plans.length;
  async function use() {
    await searchCode(page, demoCodes.data);
    await shown(app, 'CardVoucherProfile').click();
    await shown(app, 'UseVoucher').dblclick();
  }

  await app.signIn();
  await app.go('VOUCHERPROFILEMENU');
  await expect(shown(app, 'SearchVoucher')).toBeDisabled();
  await searchCode(page, 'NGASAL');
  await expect(page.getByRole('alert')).toContainText('gak ditemukan');
  await use();
  await app.expectStack('VOUCHERPROFILEREDEEMSUCCESS');
  await expect(shown(app, 'SuccessRedeemVoucherCode')).toContainText('Gratis Kuota 1 GB');
  await shown(app, 'SuccessRedeemVoucherCode').getByRole('button').last().click();
  await app.expectStack('DASHBOARD');

  await app.go('VOUCHERPROFILEMENU');
  await use();
  await expect(shown(app, 'popup')).toContainText('udah dipakai');
  expect(plans).toHaveLength(before + 1);
});
