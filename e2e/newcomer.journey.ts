import { switchboardOf } from '../sandbox/features/activation/state';
import { networkOf } from '../sandbox/features/enrichment';
import { numbersOf } from '../sandbox/features/numbers';
import { chargesOf } from '../sandbox/features/payments/bank';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { submitIdentity } from './support/activation';
import { demoProducts } from './support/catalogue';
import { logInByCode } from './support/codes';
import { fillDelivery } from './support/joining';
import { inWalletApp } from './support/paying';
import { button } from './support/presses';

test('a newcomer gets from the welcome page to a running plan', async ({ app, page, backend }) => {
  const tap = (id: string) => page.getByTestId(id).filter({ visible: true }).last().click();
  const press = (key: keyof typeof texts) => button(page, texts[key].id).click();
  async function goOn(to: string) {
    await tap('CheckOutBtn');
    await app.expectPage(to);
  }
  switchboardOf(backend.world).seconds = 0;
  await app.start({ connection: { type: 'cellular' } });

  await page.getByText('Beli SIM Kelvo').click();
  await tap(`RoduzPackageBtn${demoProducts.promo}`);
  await tap(`RoduzToppingBtn${demoProducts.topping}`);
  await tap('RoduzCreditBtn25000');
  await goOn('AUTHMENU');
  await logInByCode(page, backend, '81234567890');

  await tap('ChoosePreNumber0');
  await goOn('DELIVERYOPTION');
  await tap('DeliveryId');
  await fillDelivery(app);
  await goOn('PAYMENTIJOIN');
  await page.getByTestId('PaymentMethods').getByText('GoPay').first().click();
  await tap('CheckOutBtn');
  await inWalletApp(page, 'pay');
  await tap('CloseSurvey');
  await press('button.backToDashboard');
  const courier = Number(backend.requests('createOrder').at(-1)?.body.delivery_cost);
  expect(chargesOf(backend.world)).toMatchObject([{ channel: 'gopay', amount: 95_000 + courier }]);

  // The SIM has come, and is put into the phone.
  const [number] = numbersOf(backend.world).reservations[0].numbers;
  networkOf(backend.world).phone = number;
  await expect(page.getByTestId('ActivateSIMCard')).toContainText(number.slice(-4));
  await press('button.insight.activateSIM');
  await press('button.activation.check');
  await submitIdentity(page);

  await app.expectStack('DASHBOARD');
  await tap('ZavezId');
  await expect(page.getByTestId('RemainingCredit')).toContainText('25.000');
  await expect(page.getByTestId('TotalQuota-data')).toContainText('25 GB');
});
