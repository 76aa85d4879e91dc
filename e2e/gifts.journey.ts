import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { lineOf } from '../sandbox/features/line/state';
import { holdOrder } from '../sandbox/features/orders/held';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { ordersOf } from '../sandbox/features/orders/state';
import { chargesOf } from '../sandbox/features/payments/bank';
import { simRequestOf, Status } from '../sandbox/features/simRequest/state';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { lastCode, skipSeconds } from './support/codes';
import { payWith } from './support/methods';
import { createOrder, selectHeldOrder } from './support/orders';
import { inWalletApp, switchToKelvo } from './support/paying';
import { answerPopup } from './support/presses';
import { applyVoucher } from './support/vouchers';

const { active, friend } = demoNumbers;
const SOLVARA = '081234567801';

test.beforeEach(({ backend }) => void (appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false));

async function writeTo({ page }: App, number: string, note = '') {
  await page.getByTestId('InputGiftRecipientNumber').fill(number);
  await page.getByTestId('InputMessageGift').fill(note);
  await page.getByTestId('ChooseGift').click();
}

async function giveWeekly(app: App) {
  await app.expectPage('LISTPACKAGESGIFT');
  await app.page.getByTestId('ChooseDataGift103').click();
  await app.page.getByTestId('ProductDetailPrimary').click();
}

async function payByCode(app: App, code: () => string) {
  await app.expectPage('OTPPULSA');
  await app.page.getByTestId('CodeInput').fill(code());
  await app.page.getByRole('button', { name: 'Lanjut', exact: true }).click();
}

const openRequest = (app: App, id: string) =>
  app.call('links.receive', `kelvo://deeplink?type=request_gift&request_id=${id}`);

async function openMessage(app: App, title: string) {
  await app.go('NOTIFICATION');
  await app.page.getByText(title).click();
}

test('a package that is sent to a friend arrives there, with its message', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('DASHBOARD', { screen: 'USAGEPLAN' });
  await page.getByTestId('send_gift').click();
  await writeTo(app, '+62 851-0000-0002', 'Buat kamu, bodoh!');
  await giveWeekly(app);
  await app.expectPage('PAYMENTGIFT');
  await payWith(app, 'gopay');
  await inWalletApp(page, 'pay');

  const result = page.getByTestId('PaymentSuccessGift');
  await expect(result).toContainText('0851 0000 0002');
  await expect(result).toContainText('Buat kamu, b*d*h!');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 25_000 }]);
  expect(lineOf(backend.accounts.get(friend)).plans).toMatchObject([{ id: '103' }]);

  await page.getByText('Bagikan Ke Social Media').click();
  await expect
    .poll(() => app.call('share.offered'))
    .toMatchObject([{ filename: 'kelvo-gift', url: expect.stringMatching(/^data:image\/jpeg/) }]);

  backend.hold('getPlanRemaining');
  await page.getByText('Kirim Hadiah Lagi').click();
  await app.expectPage('FORMGIFT');

  // A replacement card that is on its way to the friend has nothing to do with it.
  simRequestOf(backend.accounts.get(friend)).status = Status.approved;
  await app.signIn(friend);
  await openMessage(app, 'Kamu dapat hadiah!');
  await expect(page.getByTestId('PaymentReceiveGift')).toContainText('Buat kamu, b*d*h!');
});

test('a form that opens over the shop and over the gifts takes neither of their lists away', async ({ app, page }) => {
  const openForm = (name: string) => app.call('links.receive', `kelvo://deeplink?type=navigate&page=${name}`);
  await app.signIn();
  await app.go('TOPUPPAGE', { screen: 'VODAZOCREDIT' });
  const credit = page.getByTestId('screen-VodazoCredit').getByTestId('VodazoCreditBtn25000');
  await expect(credit).toBeVisible();
  await openForm('formgift');
  await writeTo(app, '085100000002');
  await page.getByTestId('GiftTab-toppings').click();
  const roaming = page.getByTestId('screen-ListToppingsGift').getByText('Roaming');
  await expect(roaming).toBeVisible();
  await openForm('formrequestgift');
  await app.expectPage('FORMREQUESTGIFT');
  await expect(roaming).toBeHidden();

  await app.pressBack();
  await roaming.click();
  await page.getByTestId('DestinationPicker').getByText('Jepang').click();
  await expect(page.getByTestId('ToppingSheet')).toContainText('Rp 150.000');
  await app.pressBack();
  await app.pressBack();
  await app.pressBack();
  await expect(credit).toBeVisible();
});

test('credit for a friend names its fee before it is paid with credit', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('FORMGIFT');
  await writeTo(app, '085100000002');
  await page.getByTestId('GiftTab-credits').click();
  await page.getByTestId('VodazoCreditBtn25000').click();
  await app.expectPage('PAYMENTGIFT');
  await payWith(app, 'pulsa');
  await answerPopup(page, 'Kirim pulsa Rp 25.000 dengan biaya layanan Rp 1.000?', 'Oke, Lanjut');
  await payByCode(app, () => lastCode(backend));
  await expect(page.getByTestId('PaymentSuccessGift')).toContainText('Rp 26.000');
  expect(lineOf(backend.accounts.get(active)).credit).toBe(224_000);
  expect(lineOf(backend.accounts.get(friend)).credit).toBe(40_000);
});

test('a credit transfer is made once, also when the answer to its payment is lost', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).switches.ESB_OTP_PURCHASE = false;
  await app.signIn();
  await app.go('FORMGIFT');
  await writeTo(app, SOLVARA, 'is not sent');
  await app.expectPage('CREDITTRANSFER');
  await page.getByTestId('VodazoCreditBtn10000').click();
  await expect(page.getByTestId('popup')).toContainText('Rp 11.500');
  backend.failOnce('getPaymentUrl', { cutOff: 'after' });
  await answerPopup(page, '0812 3456 7801', 'Lanjut');
  await expect(page.getByTestId('PaymentSuccessGift')).toContainText('Rp 11.500');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 11_500 }]);
  expect(backend.requests('postGiftOrder')).toMatchObject([{ body: { note: '', admin_fee: 1_500 } }]);
});

test('whoever steps back from the code of a transfer goes on with it, and can make the same once more', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  async function open(number = SOLVARA) {
    await app.go('FORMGIFT');
    await writeTo(app, number, 'is not sent');
    await app.expectPage('CREDITTRANSFER');
  }
  async function transfer() {
    await page.getByTestId('VodazoCreditBtn10000').click();
    await answerPopup(page, '0812 3456 7801', 'Lanjut');
    await app.expectPage('OTPPULSA');
  }
  await open();
  await transfer();
  await app.pressBack();
  await transfer();
  await payByCode(app, () => lastCode(backend));
  await expect(page.getByTestId('PaymentSuccessGift')).toContainText('Rp 11.500');
  expect(backend.requests('postGiftOrder')).toHaveLength(1);

  // The result counts as read only after a moment.
  const openPayments = async () =>
    Object.keys((await app.state()).api.deedMarks).filter(deed => deed.startsWith('payment:'));
  await expect.poll(openPayments).toEqual([]);
  await skipSeconds(page, backend, 61);
  await open();
  await transfer();
  await payByCode(app, () => lastCode(backend));
  await expect.poll(() => chargesOf(backend.world)).toHaveLength(2);

  await expect.poll(openPayments).toEqual([]);
  await skipSeconds(page, backend, 61);
  await open();
  await transfer();
  await app.pressBack();
  await open('081234567802');
  await page.getByTestId('VodazoCreditBtn10000').click();
  await answerPopup(page, '0812 3456 7802', 'Lanjut');
  await expect
    .poll(() => backend.requests('postGiftOrder'), 'another friend gets an order of their own')
    .toHaveLength(4);
});

test('a refused transfer leaves the amounts on show, and tells what is needed where too little is left', async ({
  app,
  page,
  backend,
}) => {
  appSettingsOf(backend.world).switches.ESB_OTP_PURCHASE = false;
  lineOf(backend.accounts.get(active)).credit = 14_000;
  const lifts = (['getPlanRemaining', 'getConfig'] as const).map(name => backend.fail(name, { cutOff: 'before' }));
  await app.signIn();
  await app.go('FORMGIFT');
  await writeTo(app, SOLVARA, 'is not sent');
  await app.expectPage('CREDITTRANSFER');
  const transfer = async (words: string, answer = 'Nanti Aja') => {
    await page.getByTestId('VodazoCreditBtn10000').click();
    await answerPopup(page, '0812 3456 7801', 'Lanjut');
    await answerPopup(page, words, answer);
  };
  backend.failOnce('getPaymentUrl', { body: { status: 0, error_code: 'GFERR004' } });
  await transfer('jumlah pulsa maksimal', 'Pilih Nominal Lain');
  await transfer('Pastikan kamu memiliki pulsa');
  lifts.forEach(lift => lift());
  await transfer('Rp 16.500');
  const form = page.getByTestId('screen-CreditTransfer');
  await form.getByTestId('LoadLost').click();
  await expect(form.getByText('Rp 14.000')).toBeVisible();
  await page.getByTestId('VodazoCreditBtn10000').click();
  await answerPopup(page, 'Rp 16.500', 'Nanti Aja');
});

test('a friend is asked for a package, pays for it, and each sees what became of it', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(friend);
  await app.go('FORMREQUESTGIFT');
  await writeTo(app, '085100000001', 'Kuotaku habis');
  await giveWeekly(app);
  await app.expectStack('SUCCESSREQUESTGIFT');
  await expect(page.getByTestId('GiftDetail')).toContainText('0851 0000 0001');
  await expect(page.getByTestId('GiftNote')).toHaveText('Kuotaku habis');

  const [request] = ordersOf(backend.accounts.get(active));
  holdOrder(backend.world, { kind: 'giftRequest', products: ['105'] });
  await app.signIn(active);
  await app.go('FORMGIFT');
  await writeTo(app, friend);
  await page.getByTestId(`ChooseDataGift${demoProducts.monthly}`).click();
  await page.getByTestId('ProductDetailPrimary').click();
  await page.getByTestId('category_payment pulsa').waitFor();
  await openMessage(app, 'Ada rikues hadiah');
  await expect(page.getByTestId('GiftRequestOpen')).toContainText('Bima Pratama - 0851 0000 0002');
  await page.getByRole('button', { name: 'Setujui' }).click();
  await payWith(app, 'pulsa');
  backend.failOnce('getPaymentUrl', { body: { status: 0, error_code: 'GFERR004' } });
  await payByCode(app, () => lastCode(backend));
  await answerPopup(page, 'jumlah pulsa maksimal', 'Pilih Nominal Lain');
  await payByCode(app, () => lastCode(backend));
  await expect(page.getByTestId('PaymentSuccessGift')).toContainText('Mingguan Seru');
  expect(chargesOf(backend.world)).toMatchObject([{ orderId: request.orderId, amount: 25_000 }]);
  expect(lineOf(backend.accounts.get(friend)).plans).toMatchObject([{ id: '103' }]);

  await app.signIn(friend);
  await openMessage(app, 'Kamu dapat hadiah!');
  await expect(page.getByTestId('PaymentReceiveGift')).toContainText('Kuotaku habis');
});

test('a rejected request cannot be paid any more', async ({ app, page, backend }) => {
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
  await app.signIn();
  await openRequest(app, orderId);
  await page.getByRole('button', { name: 'Tolak' }).click();
  await answerPopup(page, 'Kamu yakin mau tolak', 'Tolak');
  await app.expectStack('DASHBOARD', 'NOTIFICATION');
  await openRequest(app, orderId);
  await expect(page.getByTestId('GiftRequestEnded')).toContainText('Kamu udah menolak');
});

test('a request that was paid on another phone is followed when it is rejected', async ({ app, page, backend }) => {
  const order = holdOrder(backend.world, { kind: 'giftRequest' });
  await app.signIn();
  await openRequest(app, order.orderId);
  await page.getByRole('button', { name: 'Tolak' }).click();
  order.state = 'paid';
  await answerPopup(page, 'Kamu yakin mau tolak', 'Tolak');
  await app.expectStack('DASHBOARD', 'PAYMENTCONFIRMATION');
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('a rejection that ends after the user has left takes no other order from the screen', async ({
  app,
  page,
  backend,
}) => {
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
  await app.signIn();
  await openRequest(app, orderId);
  await page.getByRole('button', { name: 'Tolak' }).click();
  const release = backend.hold('getOrderDetailRequestGift');
  await answerPopup(page, 'Kamu yakin mau tolak', 'Tolak');
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  const ordered = await createOrder(app, [demoProducts.weekly]);
  await app.go('PAYMENTVODAZO');
  const onScreen = async () => (await app.state()).order.detail?.order_id;
  await expect.poll(onScreen).toBe(ordered);
  release();
  await expect.poll(() => backend.requests('postApprovalGift')).toHaveLength(1);
  expect(await onScreen()).toBe(ordered);
});

test('a refused number sends nobody on', async ({ app, page }) => {
  await app.signIn();
  await app.go('FORMGIFT');
  await writeTo(app, '0851 0000 0001');
  await answerPopup(page, 'nomor kamu sendiri', 'Oke');
  await writeTo(app, '081234567899');
  await answerPopup(page, 'nomor Solvara yang kamu masukkan tidak sesuai', 'Kirim ke Nomor Lain');
  await expect(page.getByTestId('InputGiftRecipientNumber')).toHaveValue('');
  await page.getByTestId('InputGiftRecipientNumber').fill('08999000011');
  await expect(page.getByText('Nomor yang kamu masukkan gak valid')).toBeVisible();
  await expect(page.getByTestId('ChooseGift')).toBeDisabled();
  await app.expectPage('FORMGIFT');
});

test('a number whose check broke is not called invalid', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('FORMGIFT');
  backend.failOnce('getValidateNumber', { httpStatus: 500 });
  await page.getByTestId('InputGiftRecipientNumber').fill(friend);
  await expect.poll(() => backend.requests('getValidateNumber')).toHaveLength(1);
  await page.waitForTimeout(500);
  await page.getByTestId('ChooseGift').click({ timeout: 3000 });
  await app.expectPage('LISTPACKAGESGIFT');
});

test('a press counts also while the number is being checked', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('FORMGIFT');
  await page.getByTestId('InputGiftRecipientNumber').fill(friend);
  const release = backend.hold('getValidateNumber');
  await expect.poll(() => backend.requests('getValidateNumber')).toHaveLength(1);
  await page.getByTestId('ChooseGift').click({ timeout: 3000 });
  await app.expectPage('LISTPACKAGESGIFT');
  release();
});

test('a gift that is ordered anew for a voucher keeps its recipient and its message', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('FORMGIFT', { selectedHistoryGifting: { msisdn: '6285100000002', note: 'Buat kamu' } });
  await page.getByTestId('ChooseGift').click();
  await giveWeekly(app);
  await applyVoucher(page, demoVouchers.fixed);
  await app.pressBack();
  await giveWeekly(app);
  await answerPopup(page, 'Vouchermu belum terpasang', 'Oke');
  await applyVoucher(page, demoVouchers.fixed);
  await payWith(app, 'gopay');
  await inWalletApp(page, 'pay');
  await expect(page.getByTestId('PaymentSuccessGift')).toContainText('Buat kamu');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 20_000 }]);
  expect(lineOf(backend.accounts.get(friend)).plans).toMatchObject([{ id: '103' }]);
});

test('a request whose payment has begun is followed instead of shown blank', async ({ app, page, backend }) => {
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
  await app.signIn();
  await openRequest(app, orderId);
  await page.getByRole('button', { name: 'Setujui' }).click();
  await payWith(app, 'gopay');
  await switchToKelvo(page);
  await app.expectStack('DASHBOARD', 'DETAILREQUESTGIFT', 'PAYMENTGIFT', 'PAYMENTGOPAY');
  await app.call('navigation.AppGoBack');
  await app.expectPage('PAYMENTGIFT');
  await page.getByTestId('category_payment non-tunai').waitFor();
  await app.pressBack();
  await app.expectStack('DASHBOARD', 'PAYMENTCONFIRMATION');
  await expect.poll(async () => (await app.state()).order.orderIdSelected).toBe(orderId);
});

test('on an iPhone a contact is chosen in the app, and its number goes whole into the form', async ({ app, page }) => {
  await app.signIn(active, { platform: 'ios' });
  await app.go('FORMGIFT');
  await page.getByTestId('OpenPhoneBook').click();
  await page.getByText('Ayu Lestari').click();
  await app.expectPage('FORMGIFT');
  await expect(page.getByTestId('InputGiftRecipientNumber')).toHaveValue('0812 3456 7801');
});

test('of a friend with two numbers one is chosen', async ({ app, page }) => {
  await app.signIn();
  await app.go('FORMGIFT');
  await page.getByTestId('OpenPhoneBook').click();
  await page.getByText('Bima Saputra').click();
  await expect(page.getByTestId('Contacts').getByRole('button')).toHaveCount(2);
  await page.getByTestId('Contacts').getByText('081322004411').click();
  await app.expectPage('FORMGIFT');
  await expect(page.getByTestId('InputGiftRecipientNumber')).toHaveValue('0813 2200 4411');
});

test('a roaming topping is given by its destination, and an order that has expired ends there', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('FORMGIFT');
  await writeTo(app, '085100000002');
  await page.getByTestId('GiftTab-toppings').click();
  await page.getByTestId('Toppingroaming').click();
  await page.getByTestId('DestinationPicker').getByText('Singapura').click();
  await page.getByTestId('ToppingSheet').getByTestId(`RoduzToppingBtn${demoProducts.roaming}`).click();
  await app.expectPage('PAYMENTGIFT');
  await page.getByTestId('category_payment pulsa').waitFor();
  const [order] = ordersOf(backend.accounts.get(active));
  expect(order.items).toMatchObject([{ plan_id: demoProducts.roaming }]);

  order.expiresAt = 0;
  await payWith(app, 'pulsa');
  await answerPopup(page, 'Pesanan kamu udah kedaluwarsa', 'Oke');
  await app.expectStack('DASHBOARD');
});

test('a gift whose price has changed is ordered at the new one', async ({ app, page, backend }) => {
  const unlisted = page.getByTestId('ChooseDataGift101');
  backend.failOnce('getGiftPackages', { without: ['data.0.price'] });
  await app.signIn();
  await app.go('FORMGIFT');
  await writeTo(app, friend);
  await page.getByTestId('ChooseDataGift103').waitFor();
  await expect(unlisted).toHaveCount(0);
  const { bundleData } = (await app.state()).products;
  const outdate = () => app.dispatch('setBundleData', { 103: { ...bundleData[103], price: 20_000 } });
  await outdate();
  await giveWeekly(app);
  await answerPopup(page, 'Rp 25.000', 'Oke');
  await expect(unlisted).toBeVisible();
  await giveWeekly(app);
  await app.expectPage('PAYMENTGIFT');
  await expect(page.getByTestId('FooterTotal').filter({ visible: true })).toHaveText('Rp 25.000');
  expect(backend.requests('getGiftPackages')).toHaveLength(2);

  await app.pressBack();
  await outdate();
  backend.failOnce('getGiftPackages', { body: { status: 1, data: [] } });
  await giveWeekly(app);
  await answerPopup(page, '', 'Oke');
  await expect(page.getByTestId('LoadEmpty')).toBeVisible();
});

test('a friend is asked once a day', async ({ app, page, backend }) => {
  holdOrder(backend.world, { kind: 'giftRequest' });
  await app.signIn(friend);
  await app.go('FORMREQUESTGIFT');
  await writeTo(app, '0851 0000 0001');
  await answerPopup(page, 'Kamu udah gak bisa rikues hadiah ke nomor ini lagi hari ini', 'Rikues ke Nomor Lain');
  await app.expectPage('FORMREQUESTGIFT');
});

/** A link opens it over the page, and another order is begun there. */
async function visitShop(app: App, backend: Backend) {
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=topuppage');
  await expect.poll(async () => (await app.state()).order.giftType).toBe('');
  await selectHeldOrder(app, backend, { products: ['105'] });
  await app.dispatch('getOrderDetail');
  await app.pressBack();
}

test('a request that got no answer is not told at the price of the next one', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('FORMREQUESTGIFT');
  await writeTo(app, friend);
  const release = backend.hold('postOrderRequestGift', { acts: true, httpStatus: 502 });
  await giveWeekly(app);
  await expect.poll(() => backend.requests('postOrderRequestGift')).toHaveLength(1);
  const restoreLine = backend.failAll({ cutOff: 'before' });
  release();
  await page.getByTestId('popup').waitFor();
  restoreLine();
  await page.getByTestId('popup').getByRole('button').first().click();

  await page.getByTestId(`ChooseDataGift${demoProducts.monthly}`).click();
  await page.getByTestId('ProductDetailPrimary').click();
  await expect(page.getByTestId('GiftRequestSent')).toBeVisible();
  await expect(page.getByTestId('HeaderPayment')).not.toContainText(/Rp|Siap/);
});

test('a gift keeps its recipient and its order over a visit to the shop', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('FORMGIFT');
  await writeTo(app, '085100000002');
  await app.expectPage('LISTPACKAGESGIFT');
  await visitShop(app, backend);
  await giveWeekly(app);
  await page.getByTestId('category_payment non-tunai').waitFor();
  await visitShop(app, backend);
  const gift = ordersOf(backend.accounts.get(active)).find(({ kind }) => kind === 'gift');
  expect(gift?.gift?.b_party_msisdn).toBe(friend);
  await expect.poll(async () => (await app.state()).order.detail?.order_id).toBe(gift?.orderId);
});

test('of two requests the approved one is paid, also after a visit to the shop', async ({ app, page, backend }) => {
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
  holdOrder(backend.world, { kind: 'giftRequest', products: ['105'] });
  await app.signIn();
  await openRequest(app, orderId);
  await page.getByTestId('GiftRequestOpen').waitFor();
  await visitShop(app, backend);
  await expect(page.getByTestId('GiftRequestOpen')).toContainText('Rp 25.000');
  await page.getByRole('button', { name: 'Setujui' }).click();
  await page.getByTestId('category_payment non-tunai').waitFor();
  await visitShop(app, backend);
  await app.expectPage('PAYMENTGIFT');
  await payWith(app, 'gopay');
  await inWalletApp(page, 'pay');
  await page.getByTestId('PaymentSuccessGift').waitFor();
  expect(chargesOf(backend.world)).toMatchObject([{ orderId, amount: 25_000 }]);
});
