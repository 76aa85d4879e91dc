import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { surveyAnswersOf } from '../sandbox/features/survey';
import { expect, test, type App } from './support';
import { openPayment, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';

const button = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true });

const soon = ({ page }: App, check: () => Promise<unknown>) =>
  expect(async () => {
    await page.clock.runFor(3000);
    await check();
  }).toPass({ intervals: [100], timeout: 15_000 });

const shows = (app: App, name: string) =>
  soon(app, () => expect(app.page.getByTestId(name)).toBeVisible({ timeout: 200 }));

test.beforeEach(({ page }) => page.clock.install());

test('a transfer waits, explains itself, turns paid from the desk and is rated', async ({ app, page, backend }) => {
  await app.signIn();
  await openPayment(app);
  await payWith(app, 'vabca');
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
  await desk.close();
  await shows(app, 'PaymentSuccessRenew');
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
  await soon(app, async () => expect(await app.stack()).toEqual(['DASHBOARD']));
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

test('a failed payment is paid in another way', async ({ app, page, backend }) => {
  await app.signIn();
  await selectHeldOrder(app, backend, { state: 'failed', method: 'ovo' });
  await app.go('PAYMENTCONFIRMATION');
  await button(app, 'Ganti Metode Pembayaran').click();
  await payWith(app, 'vabca');
  await expect(page.getByTestId('PaymentPendingVirtualAccount')).toBeVisible();
});

test('an order that does not come leaves a way out', async ({ app, page, backend }) => {
  await app.signIn();
  await selectHeldOrder(app, backend, { state: 'paid' });
  await app.dispatch('getOrderDetail');
  await selectHeldOrder(app, backend, { state: 'pending' });
  backend.fail('getOrderDetail', { cutOff: 'before' });
  await app.go('PAYMENTCONFIRMATION');
  await page.getByTestId('PaymentLoading').getByRole('button').click();
  await app.expectStack('DASHBOARD');
});
