import { demoNumbers } from '../sandbox/demoAccounts';
import { pathOfOperation } from '../sandbox/core/routes';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { lineOf } from '../sandbox/features/line/state';
import { demoVouchers, findVoucher } from '../sandbox/features/orders/vouchers';
import { chargesOf } from '../sandbox/features/payments/bank';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { chooseMethod, payButton, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';
import { payAway, switchToKelvo } from './support/paying';
import { answerPopup, button } from './support/presses';
import { checkOut, packageCard } from './support/shop';

const { weekly, monthly } = demoProducts;
const SOLVARA = '081234567801';

const charged = ({ world }: Backend) => chargesOf(world).map(({ amount }) => amount);
const total = ({ page }: App) => page.getByTestId(/^(Footer|Checkout)Total$/).filter({ visible: true });

test.beforeEach(async ({ app, backend }) => {
  lineOf(backend.accounts.get(demoNumbers.active)).credit = 500_000;
  Object.assign(appSettingsOf(backend.world).switches, { ESB_OTP_PURCHASE: false, NET_PROMOTOR_SCORE: false });
  await app.signIn();
});

/** Begins an order whose request stays on its way, and goes back. The function that it answers lets it arrive. */
async function giveUp(app: App, operation: 'createOrder' | 'postGiftOrder', begin: () => Promise<unknown>) {
  const isOrder = (address: string) => new URL(address).pathname === pathOfOperation(operation);
  let arrive = () => {};
  const arrival = new Promise<void>(resolve => (arrive = resolve));
  await app.page.route(
    ({ href }) => isOrder(href),
    route => arrival.then(() => route.continue()),
    { times: 1 },
  );
  const sent = app.page.waitForRequest(request => isOrder(request.url()));
  await begin();
  const request = await sent;
  await app.pressBack();

  return async function arriveLate() {
    arrive();
    await request.response();
    // What the app makes of the answer.
    await app.page.waitForTimeout(1000);
  };
}

async function choosePackage({ page }: App, id: string) {
  await packageCard(page, id).click();
  await checkOut(page);
}

async function writeTo(app: App, number: string) {
  await app.go('FORMGIFT');
  await app.page.getByTestId('InputGiftRecipientNumber').fill(number);
  await app.page.getByTestId('ChooseGift').click();
}

async function give({ page }: App, id: string) {
  await page.getByTestId(`ChooseDataGift${id}`).click();
  await page.getByTestId('ProductDetailPrimary').click();
}

async function subscribe(app: App, id: string) {
  await app.page.getByTestId(`Buttontearing${id}`).click();
  await app.page.getByTestId('ProductDetailPrimary').click();
}

async function transfer({ page }: App, amount: number) {
  await page.getByTestId(`VodazoCreditBtn${amount}`).click();
  await answerPopup(page, '0812 3456 7801', 'Lanjut');
}

const toFriend = (app: App) => writeTo(app, '085100000002');

/** The order may have been replaced. The page then shows it anew, and the user presses again. */
async function payWhatIsShown(app: App, amount: string) {
  await expect(total(app)).toHaveText(amount);
  await chooseMethod(app, 'pulsa');
  await expect(async () => {
    if ((await app.stack())[0] !== 'PAYMENTCONFIRMATION') await payButton(app).click({ timeout: 2000 });
    expect(await app.stack()).toEqual(['PAYMENTCONFIRMATION']);
  }).toPass({ intervals: [3000], timeout: 15_000 });
}

const errands = [
  ['basket', 'createOrder', (app: App) => app.go('TOPUPPAGE'), choosePackage],
  ['gift', 'postGiftOrder', toFriend, give],
  ['subscription', 'createOrder', (app: App) => app.go('AUTORENEWALPACKAGES'), subscribe],
] as const;

for (const [name, operation, begin, choose] of errands) {
  test(`a ${name} that was given up is not paid in place of the next one`, async ({ app, backend }) => {
    await begin(app);
    const arriveLate = await giveUp(app, operation, () => choose(app, monthly));
    await begin(app);
    await choose(app, weekly);
    await expect(total(app)).toHaveText('Rp 25.000');
    await chooseMethod(app, 'pulsa');
    await arriveLate();
    await payWhatIsShown(app, 'Rp 25.000');
    expect(charged(backend)).toEqual([25_000]);
  });
}

test('a transfer that was given up is not paid in place of the next one', async ({ app, backend }) => {
  await writeTo(app, SOLVARA);
  const arriveLate = await giveUp(app, 'postGiftOrder', () => transfer(app, 100_000));
  await writeTo(app, SOLVARA);
  const release = backend.hold('getPaymentList');
  await transfer(app, 10_000);
  await expect.poll(() => backend.requests('getPaymentList').length).toBe(1);
  await arriveLate();
  release();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([11_500]);
});

test('a gift that was given up is not paid in place of the own package', async ({ app, backend }) => {
  await toFriend(app);
  const arriveLate = await giveUp(app, 'postGiftOrder', () => give(app, monthly));
  await app.go('TOPUPPAGE');
  await choosePackage(app, weekly);
  await expect(total(app)).toHaveText('Rp 25.000');
  await chooseMethod(app, 'pulsa');
  await arriveLate();
  await payWhatIsShown(app, 'Rp 25.000');
  expect(charged(backend)).toEqual([25_000]);
});

/** The money goes, but neither that answer nor the check behind it arrives. */
async function loseAnswers({ page }: App, backend: Backend, pay: () => Promise<unknown>) {
  let release = () => {};
  backend.failOnce('getPaymentUrl', { cutOff: 'after', delay: new Promise<void>(resolve => (release = resolve)) });
  await pay();
  await expect.poll(() => charged(backend)).toHaveLength(1);
  const lift = backend.fail('getOrderDetail', { httpStatus: 503 });
  release();
  await answerPopup(page, 'Pembayaranmu belum bisa kami cek', 'Oke');
  lift();
}

interface OpenPayment {
  /** Up to where the order can be paid. */
  buy: (app: App) => Promise<unknown>;
  /** After this the money has gone, and the user has not read of it. */
  leaveOpen: (app: App, backend: Backend) => Promise<unknown>;
  buyAgain?: (app: App) => Promise<unknown>;
}

const buyPackage = async (app: App) => {
  await app.go('TOPUPPAGE');
  await choosePackage(app, weekly);
};
const payByCredit = (app: App) => payWith(app, 'pulsa');
const loseCreditAnswers: OpenPayment['leaveOpen'] = (app, backend) => loseAnswers(app, backend, () => payByCredit(app));

async function logInAgain(app: App) {
  const { page } = app;
  await page.getByTestId('btnlogingoogle').click();
  await page.frameLocator('iframe[title="In-app browser"]').getByRole('link', { name: 'Sari' }).click();
  await app.expectStack('DASHBOARD');
}

const openPayments: Record<string, OpenPayment> = {
  'a package whose wallet confirms late': {
    buy: buyPackage,
    async leaveOpen(app, backend) {
      await payWith(app, 'gopay');
      await switchToKelvo(app.page);
      while ((await app.stack()).at(-1) !== 'TOPUPPAGE') await app.pressBack();
      await payAway(backend);
    },
    buyAgain: ({ page }) => checkOut(page),
  },
  'a package that was paid in a wallet while Kelvo was closed': {
    buy: buyPackage,
    async leaveOpen(app, backend) {
      await payWith(app, 'gopay');
      await payAway(backend);
      await app.page.reload();
      await app.expectStack('DASHBOARD');
    },
  },
  'a package that was paid in a wallet while the session ended': {
    buy: buyPackage,
    async leaveOpen(app, backend) {
      const { page } = app;
      await payWith(app, 'gopay');
      await page.locator('iframe[title="Other app"]').waitFor();
      backend.accounts.revokeToken((await app.state()).profile.bearerToken ?? '');
      await payAway(backend);
      await switchToKelvo(page);
      await answerPopup(page, 'Masuk lagi dulu, yuk', 'Oke');
      await logInAgain(app);
    },
  },
  'a package that was paid at a bank while its user was signed out': {
    buy: buyPackage,
    async leaveOpen(app, backend) {
      const { page } = app;
      await payWith(app, 'vabca');
      await page.getByTestId('PaymentPendingVirtualAccount').waitFor();
      await app.pressBack();
      await app.go('PROFILE');
      await page.getByTestId('SignoutId').click();
      await app.expectStack('ONBOARDING');
      await payAway(backend);
      await button(page, 'Masuk').click();
      await logInAgain(app);
    },
  },
  'a package that was paid at a bank': {
    buy: buyPackage,
    async leaveOpen(app, backend) {
      await payWith(app, 'vabca');
      await app.page.getByTestId('PaymentPendingVirtualAccount').waitFor();
      await app.pressBack();
      await payAway(backend);
    },
  },
  'a gift whose payment could not be checked': {
    async buy(app) {
      await toFriend(app);
      await give(app, weekly);
    },
    leaveOpen: loseCreditAnswers,
  },
  'a subscription whose payment could not be checked': {
    async buy(app) {
      await app.go('AUTORENEWALPACKAGES');
      await subscribe(app, weekly);
    },
    leaveOpen: loseCreditAnswers,
  },
};

for (const [name, { buy, leaveOpen, buyAgain = buy }] of Object.entries(openPayments)) {
  test(`${name} is told of before the same is paid again`, async ({ app, backend, page }) => {
    await buy(app);
    await leaveOpen(app, backend);
    await buyAgain(app);
    await payByCredit(app);
    await answerPopup(page, 'Rp 25.000 sudah kami terima', 'Oke');
    expect(charged(backend)).toHaveLength(1);

    await payByCredit(app);
    await app.expectStack('PAYMENTCONFIRMATION');
    expect(charged(backend)).toHaveLength(2);
  });
}

test('a transfer whose payment was too slow for the phone goes on with its order, and can be made once more later', async ({
  app,
  backend,
  page,
}) => {
  await writeTo(app, SOLVARA);
  backend.failOnce('getPaymentUrl', { httpStatus: 504, notJson: true });
  await transfer(app, 10_000);
  await answerPopup(page, 'lagi ada kendala', 'Oke');
  for (const times of [1, 2]) {
    await writeTo(app, SOLVARA);
    await transfer(app, 10_000);
    await page.getByTestId('PaymentSuccessGift').waitFor();
    await expect.poll(async () => (await app.state()).api.deedMarks).toEqual({});
    expect(charged(backend)).toEqual(Array(times).fill(11_500));
    expect(backend.requests('postGiftOrder')).toHaveLength(times);
  }
});

test('a transfer that has gone through unseen is told of before the same is made again', async ({
  app,
  backend,
  page,
}) => {
  await writeTo(app, SOLVARA);
  await loseAnswers(app, backend, () => transfer(app, 10_000));
  await writeTo(app, SOLVARA);
  await transfer(app, 10_000);
  await answerPopup(page, 'Rp 11.500 sudah kami terima', 'Oke');
  expect(charged(backend)).toEqual([11_500]);

  await transfer(app, 10_000);
  await page.getByTestId('PaymentSuccessGift').waitFor();
  expect(charged(backend)).toEqual([11_500, 11_500]);
});

test('a voucher that the order carries and that has run out is asked about', async ({ app, backend, page }) => {
  await selectHeldOrder(app, backend, { voucher: demoVouchers.fixed });
  await app.go('PAYMENTVODAZO');
  await expect(total(app)).toHaveText('Rp 20.000');
  findVoucher(backend.world, demoVouchers.fixed)!.left = 0;
  await payWith(app, 'pulsa');
  const question = button(page, 'Lanjut Tanpa Voucher');
  await expect.poll(async () => charged(backend).length > 0 || (await question.isVisible())).toBe(true);
  expect(charged(backend)).toEqual([]);
});

for (const route of ['VODAZOCHECKOUT', 'PAYMENTVODAZO'] as const) {
  test(`${route} neither says "Rp 0" nor pays when the order comes without its amount`, async ({ app, backend }) => {
    await selectHeldOrder(app, backend);
    backend.fail('getOrderDetail', { without: ['data.order.payment_amount'] });
    const loads = backend.requests('getOrderDetail').length;
    await app.go(route);
    await expect.poll(() => backend.requests('getOrderDetail').length).toBeGreaterThan(loads);
    const method = app.page.getByTestId('category_payment pulsa');
    const failure = app.page.getByTestId(/^(CheckoutFailure|LoadLost)$/);
    await expect(method.or(total(app)).or(failure).first()).toBeVisible();
    await expect(app.page.getByText('Rp 0', { exact: true }).filter({ visible: true })).toHaveCount(0, {
      timeout: 2000,
    });
    if (await method.isVisible()) await chooseMethod(app, 'pulsa');
    await expect(payButton(app).and(app.page.locator(':enabled'))).toHaveCount(0, { timeout: 2000 });
  });
}
