import { lastCode } from '../support/codes';
import { createOrder } from '../support/orders';
import { demoProducts } from '../support/catalogue';
import type { AppPlace, Fixtures, Places } from '../support/places';

const method = ({ app }: Fixtures, type: string) => `${app.origin}/api/pay/${type}`;

const choosing = (type: string) => async (fixtures: Fixtures) => {
  await createOrder(fixtures.app, [demoProducts.weekly]);
  await fixtures.app.dispatch('getOrderDetail');
  await fixtures.app.dispatch('setOrderPayment', { type, url: method(fixtures, type) });
};

async function awaitingCode(fixtures: Fixtures) {
  await choosing('pulsa')(fixtures);
  await fixtures.app.dispatch('getOtpForPulsa');
}

const sending = (route: AppPlace['route'], type: string, field: string, entry: string) => ({
  route,
  async before(fixtures: Fixtures) {
    await choosing(type)(fixtures);
    await fixtures.app.go(route, { paymentType: type });
    await fixtures.page.getByTestId(field).fill(entry);
  },
  open: ({ page, text }: Fixtures) => page.getByRole('button', { name: text('button.send'), exact: true }).click(),
});

export const places: Places = {
  ovo: { route: 'PAYMENTOVO', before: choosing('ovo'), shows: 'OvoNumber' },
  ovoWaiting: {
    excuse: 'it asks again by itself',
    overnight: 'the time to approve the payment is over',
    ...sending('PAYMENTOVO', 'ovo', 'OvoNumber', '081234567890'),
    shows: 'OvoWaiting',
    // The page is held until the order has been checked.
    async leave({ app, page }) {
      await page.getByTestId('popup').waitFor();
      await app.pressBack();
      await page.getByTestId('popup').waitFor({ state: 'hidden' });
      await app.pressBack();
    },
  },
  jenius: { route: 'PAYMENTJENIUS', before: choosing('jenius'), shows: 'JeniusCashtag' },
  unknownCashtag: { ...sending('PAYMENTJENIUS', 'jenius', 'JeniusCashtag', '$nobody'), shows: 'JeniusInvalidCashtag' },
  creditCode: {
    route: 'OTPPULSA',
    before: awaitingCode,
    params: fixtures => ({ paymentUrl: method(fixtures, 'pulsa') }),
    overnight: 'the code has run out',
    shows: 'CodeInput',
  },
  creditNeeded: {
    route: 'OTPPULSA',
    async before(fixtures) {
      const { app, page, backend } = fixtures;
      await awaitingCode(fixtures);
      const { detail } = (await app.state()).order;
      await app.dispatch('setOrderDetail', detail && { ...detail, gift: { admin_fee: 2500, denomination: 10_000 } });
      await app.dispatch('setGiftEndMinBalance', 5000);
      await app.go('OTPPULSA', { paymentUrl: method(fixtures, 'pulsa') });
      await page.getByTestId('CodeInput').fill(lastCode(backend));
      backend.failOnce('getPaymentUrl', { body: { status: 0, error_code: 'GFERR003' } });
    },
    open: ({ page, text }) => page.getByRole('button', { name: text('button.next'), exact: true }).click(),
    shows: 'popup',
  },
};
