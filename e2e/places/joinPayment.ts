import { demoNumbers } from '../../sandbox/demoAccounts';
import { demoVouchers } from '../../sandbox/features/orders/vouchers';
import { bankOf } from '../../sandbox/features/payments/bank';
import { demoProducts } from '../support/catalogue';
import { createOrder, selectHeldOrder } from '../support/orders';
import type { Places } from '../support/places';

const page = { route: 'PAYMENTIJOIN', as: demoNumbers.registered, shows: 'section 0' } as const;
const { monthly, topping } = demoProducts;

export const places: Places = {
  methods: {
    ...page,
    prepare: ({ backend }) => Object.assign(bankOf(backend.world), { promo: 'gopay', maintenance: ['ovo'] }),
    before: ({ app }) => createOrder(app, [monthly, topping], { join: 'booth', voucher: demoVouchers.fixed }),
    isLong: true,
  },
  change: {
    ...page,
    params: { isChangePaymentMethod: true },
    before: ({ app, backend }) => selectHeldOrder(app, backend, { kind: 'join', state: 'pending' }),
  },
};
