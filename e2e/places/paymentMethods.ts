import { demoNumbers } from '../../sandbox/demoAccounts';
import { demoVouchers } from '../../sandbox/features/orders/vouchers';
import { bankOf } from '../../sandbox/features/payments/bank';
import { danaOf } from '../../sandbox/features/payments/linkedWallet';
import { demoProducts } from '../support/catalogue';
import { chooseMethod } from '../support/methods';
import { createOrder, selectHeldOrder } from '../support/orders';
import type { Fixtures, Places } from '../support/places';

const { monthly, topping } = demoProducts;

const voucher = {
  voucher_code: demoVouchers.fixed,
  title: 'Hemat Rp 5.000',
  expired_date: new Date(Date.now() + 10.5 * 86_400_000).toISOString(),
  desc_id: '<p>Potongan Rp 5.000 buat paket dan topping pilihanmu.</p>',
  desc_en: '<p>Rp 5.000 off the packages and toppings of your choice.</p>',
  tnc_id: '<ol><li>Minimal belanja Rp 20.000.</li><li>Berlaku sekali per nomor.</li></ol>',
  tnc_en: '<ol><li>For orders from Rp 20.000.</li><li>Once for each number.</li></ol>',
};

async function orderWithVoucher({ app }: Fixtures) {
  await createOrder(app, [monthly, topping], { voucher: demoVouchers.fixed });
  await app.dispatch('setSelectedVoucherPaymentDraft', voucher);
}

const held =
  (kind: 'simRequest' | 'redeem') =>
  ({ app, backend }: Fixtures) =>
    selectHeldOrder(app, backend, { kind });

const renew = { route: 'PAYMENTVODAZO', shows: 'category_payment non-tunai' } as const;

export const places: Places = {
  renew: {
    ...renew,
    prepare: ({ backend }) => (bankOf(backend.world).maintenance = ['ovo']),
    before: ({ app }) => Promise.all([createOrder(app, [monthly]), app.dispatch('getPlanRemaining')]),
    isLong: true,
  },
  linkedWallet: {
    ...renew,
    prepare({ backend }) {
      bankOf(backend.world).promo = 'dana';
      Object.assign(danaOf(backend.accounts.get(demoNumbers.active)), { isLinked: true, isPreferred: true });
    },
    before: orderWithVoucher,
    shows: 'selected_payment_name DANA',
  },
  voucherTerms: {
    ...renew,
    async before(fixtures) {
      await orderWithVoucher(fixtures);
      await fixtures.app.go('PAYMENTVODAZO');
      await chooseMethod(fixtures.app, 'vabca');
    },
    open: ({ page }) => page.getByTestId('VoucherTerms').click(),
    shows: 'VoucherDetail',
  },
  fromCheckout: { ...renew, params: { isNewCheckOut: true }, before: orderWithVoucher },
  failed: { ...renew, shows: ({ page }) => page.getByTestId('PaymentMethods').getByRole('alert') },
  simRequest: { route: 'PAYMENTREQSIM', before: held('simRequest'), shows: renew.shows },
  simRequestSummary: {
    route: 'PAYMENTREQSIM',
    async before(fixtures) {
      await held('simRequest')(fixtures);
      await fixtures.app.go('PAYMENTREQSIM');
      await fixtures.page.getByTestId('category_payment pulsa').waitFor();
    },
    async open({ page }) {
      await page.getByTestId('FooterCart').click();
      await page.getByTestId('BasketToggle').click();
    },
    shows: 'BasketSheet',
  },
  redeem: { route: 'PAYMENTREDEEM', before: held('redeem'), shows: renew.shows },
};
