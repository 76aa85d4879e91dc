import { selectHeldOrder } from '../support/orders';
import type { AppPlace, Fixtures, Places } from '../support/places';

const choose =
  (type: string, path = type) =>
  async ({ app, backend }: Fixtures) => {
    await selectHeldOrder(app, backend);
    await app.dispatch('getOrderDetail');
    await app.dispatch('setOrderPayment', { type, url: `${app.origin}/api/pay/${path}` });
  };

// Their app would lie over the page.
const asking = (route: AppPlace['route'], type: string): AppPlace => ({
  route,
  shows: 'WalletWaiting',
  before: choose(type),
  async open({ app, page }) {
    await page.addStyleTag({ content: 'div:has(> iframe[title="Other app"]) { display: none !important }' });
    await app.call('navigation.AppRouteNavigate', route, { paymentType: type });
  },
});

const gateway: AppPlace = {
  route: 'PAYMENTDETAIL',
  params: { paymentType: 'cc' },
  shows: 'webView',
  isOnce: true,
  async before(fixtures) {
    await choose('cc')(fixtures);
    await fixtures.app.dispatch('getPaymentUrl');
  },
};

const ASKS_AGAIN = 'it asks again by itself';

export const places: Places = {
  goPay: asking('PAYMENTGOPAY', 'gopay'),
  shopeePay: asking('PAYMENTSHOPEEPAY', 'shopeepay'),
  dana: { route: 'PAYMENTDANA', shows: 'WalletWaiting', before: choose('dana'), excuse: ASKS_AGAIN },
  linkAja: { route: 'PAYMENTLINKAJA', shows: 'WalletWaiting', before: choose('linkaja'), excuse: ASKS_AGAIN },
  refused: { route: 'PAYMENTGOPAY', shows: 'PaymentFailed', before: choose('gopay', 'unknown') },
  gateway,
  gatewayIos: {
    ...gateway,
    setup: { platform: 'ios' },
    leave: ({ page }) => page.getByTestId('screen-PaymentDetail').getByTestId('Notificationid').click(),
  },
};
