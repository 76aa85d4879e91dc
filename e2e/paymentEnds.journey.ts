import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { lineOf } from '../sandbox/features/line/state';
import { demoAddress, demoCourier } from '../sandbox/features/orders/held';
import { chargesOf } from '../sandbox/features/payments/bank';
import type { ChannelCode } from '../sandbox/features/payments/channels';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import { Status } from '../sandbox/features/simRequest/state';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { lastCode } from './support/codes';
import { openPayment, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';
import { inWalletApp, payAway, showsSoon } from './support/paying';
import { answerPopup, button } from './support/presses';
import { requestOf } from './support/simRequest';

test.beforeEach(({ backend }) => void (appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false));

async function payByJenius(app: App) {
  const { page } = app;
  await payWith(app, 'jenius');
  await page.getByTestId('JeniusCashtag').fill('$sari');
  await button(page, 'Kirim').click();
  await expect(page.getByTestId('PaymentPendingJenius')).toBeVisible();
}

const payByBank = (app: App) => payWith(app, 'vabca');

interface End {
  what: string;
  by: ChannelCode;
  /** Up to the payment that is then declined. */
  begin: (app: App, backend: Backend) => Promise<unknown>;
  payAgain?: (app: App) => Promise<unknown>;
}

const declined: End[] = [
  {
    what: 'a package, to whose payment the user has come back,',
    by: 'jenius',
    async begin(app, backend) {
      await app.signIn();
      await selectHeldOrder(app, backend, { state: 'pending', method: 'jenius' });
      await app.go('PAYMENTCONFIRMATION');
    },
  },
  {
    what: 'a first SIM card',
    by: 'jenius',
    async begin(app, backend) {
      await app.signIn(demoNumbers.registered);
      await selectHeldOrder(app, backend, { kind: 'join', state: 'pending', method: 'jenius' });
      await app.go('PAYMENTCONFIRMATION');
    },
    async payAgain({ page }) {
      await page.getByTestId('PaymentMethods').getByText('BCA').first().click();
      await page.getByTestId('CheckOutBtn').click();
    },
  },
  {
    what: 'a reward',
    by: 'jenius',
    async begin(app, backend) {
      await app.signIn();
      await selectHeldOrder(app, backend, { kind: 'redeem' });
      await app.go('PAYMENTREDEEM');
      await payByJenius(app);
    },
  },
  {
    what: 'a new SIM card',
    by: 'jenius',
    async begin(app, backend) {
      await app.signIn();
      await selectHeldOrder(app, backend, { kind: 'simRequest', deliveryCost: 12_000 });
      requestOf(backend).status = Status.approved;
      await app.dispatch('orderDelivery', { price: 0, delivery: { address: demoAddress, logistic: demoCourier } });
      await app.go('PAYMENTREQSIM');
      await payByJenius(app);
      // As the form of the address does, which has closed with the payment page.
      await app.dispatch('clearOrderDelivery');
    },
  },
  {
    what: 'a package',
    by: 'dana',
    async begin(app, backend) {
      danaOf(backend.accounts.get(demoNumbers.active)).isLinked = true;
      await app.signIn();
      await openPayment(app);
      await payWith(app, 'dana');
    },
  },
];

for (const { what, by, begin, payAgain = payByBank } of declined) {
  test(`${what} that was declined by ${by} is paid in another way`, async ({ app, page, backend }) => {
    await page.clock.install();
    await begin(app, backend);
    if (by === 'dana') await inWalletApp(page, 'cancel');
    else {
      await page.getByTestId('PaymentPendingJenius').waitFor();
      await payAway(backend, 'cancel');
    }
    await showsSoon(page, 'PaymentFailed');
    await expect(page.getByTestId('popup')).toBeHidden();
    await button(page, 'Ganti Metode Pembayaran').click();
    await payAgain(app);
    await expect(page.getByTestId('PaymentPendingVirtualAccount')).toBeVisible();
    await payAway(backend);
    expect(chargesOf(backend.world)).toMatchObject([
      { orderId: (await app.state()).order.orderIdSelected, channel: 'vabca' },
    ]);
  });
}

for (const [what, open, hasCode] of [
  ['a package', (app: App) => openPayment(app), false],
  ['a package that a code confirms', (app: App) => openPayment(app), true],
  [
    'a package for a friend',
    async (app: App, backend: Backend) => {
      await selectHeldOrder(app, backend, { kind: 'gift' });
      await app.dispatch('setDetailGift', { phone: demoNumbers.friend, note: '' });
      await app.dispatch('getPlanRemaining');
      await app.go('PAYMENTGIFT');
    },
    true,
  ],
] as const) {
  test(`${what} says so when calls have used up the credit`, async ({ app, page, backend }) => {
    const account = backend.accounts.get(demoNumbers.active);
    account.otp_setting = Number(hasCode);
    await app.signIn();
    await open(app, backend);
    const credit = page.getByTestId('payment_name Pulsa');
    await expect(credit).toContainText('Rp 250.000');
    if (!hasCode) lineOf(account).credit = 7_000;
    await payWith(app, 'pulsa');
    if (hasCode) {
      await page.getByTestId('CodeInput').waitFor();
      lineOf(account).credit = 7_000;
      await page.getByTestId('CodeInput').fill(lastCode(backend));
      await button(page, 'Lanjut').click();
    }
    await answerPopup(page, 'Pulsa kamu gak cukup', 'Oke');
    await expect(credit).toContainText('Rp 7.000');
    expect(chargesOf(backend.world)).toEqual([]);
  });
}
