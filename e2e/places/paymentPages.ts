import type { Places } from '../support/places';

export const places: Places = {
  maintenance: {
    route: 'PAYMENTMAINTENANCE',
    params: { type: 'PAYMENT_INDOMARET_MAINTENANCE' },
    shows: 'PaymentFailed',
  },
};
