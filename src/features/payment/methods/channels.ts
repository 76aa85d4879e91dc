import {
  PAYMENT_ALFAMART,
  PAYMENT_INDOMARET,
  PAYMENT_JENIUS,
  PAYMENT_MINIMARKET,
  PAYMENT_OFFLINE,
  PAYMENT_OUTLET,
  PAYMENT_RETAILINK,
  PAYMENT_VABCA,
  PAYMENT_VABNI,
  PAYMENT_VABRI,
  PAYMENT_VAMANDIRI,
  PAYMENT_VAPERMATA,
} from '@/utils/constants';

const TRANSFERS_AND_COUNTERS = [
  PAYMENT_VABNI,
  PAYMENT_VABRI,
  PAYMENT_VABCA,
  PAYMENT_VAMANDIRI,
  PAYMENT_VAPERMATA,
  PAYMENT_OUTLET,
  PAYMENT_OFFLINE,
  PAYMENT_ALFAMART,
  PAYMENT_INDOMARET,
  PAYMENT_MINIMARKET,
];

/** The user gets a number or a code and pays away from the phone. */
export const isPaidByCode = (type: string) => [...TRANSFERS_AND_COUNTERS, PAYMENT_RETAILINK].includes(type);

/** The server moves an order that waits on one of these to another method. */
export const isChangeableOnServer = (type: string) =>
  [...TRANSFERS_AND_COUNTERS, 'vamega', PAYMENT_JENIUS].includes(type);
