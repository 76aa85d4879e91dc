import { isRecord } from '@/api/answers';
import { Validator } from '@/utils/Validator';

/** The order turned out to be paid, and the result page has been opened. */
export const ORDER_PAID = 'ORDER_PAID';
/** The order may be paid and the server would not say; the user has been told so. */
export const PAYMENT_UNCHECKED = 'PAYMENT_UNCHECKED';
/** Another request is still open, or the user has left the page. */
export const PAYMENT_NOT_SENT = 'PAYMENT_NOT_SENT';
/** The detail in the store is not that of the selected order. */
export const ORDER_NOT_LOADED = 'ORDER_NOT_LOADED';

/** Such a rejection only stops the steps: a page shows nothing for it, least of all "failed". */
export const isHandled = (failure: unknown) =>
  failure === ORDER_PAID || failure === PAYMENT_UNCHECKED || failure === PAYMENT_NOT_SENT;

/** A body that the server sent, as against a failure of the connection. */
export const isRefusal = (failure: unknown): failure is Record<string, unknown> =>
  isRecord(failure) && !(failure instanceof Error);

export const refusalCode = (failure: unknown) => (isRefusal(failure) ? String(failure.error_code || '') : '');

export const refusalMessage = (failure: unknown) =>
  isRefusal(failure) && typeof failure.message === 'string' ? failure.message : '';

export const isVoucherRefusal = (failure: unknown) =>
  new Validator().isVoucherValidationFailed(refusalCode(failure) || refusalMessage(failure));

export const isSoldOut = (failure: unknown) => refusalCode(failure) === 'ERRFS-0009';

const STATUS_EXPIRED = 3;
export const isOrderExpired = (failure: unknown) =>
  isRefusal(failure) && (failure.is_expired === 1 || failure.status === STATUS_EXPIRED);

const VOUCHER_GONE = ['invalid voucher', 'data not found'];

/** Where an order is made, the server has other words for that than at the payment. */
export const isVoucherGone = (failure: unknown) => VOUCHER_GONE.includes(refusalMessage(failure));

/** The chosen number is no longer held for the newcomer. */
export const isNumberGone = (failure: unknown) => refusalMessage(failure) === 'fail to release number';

/** For an order that cannot be made anew with its voucher. It reads as a payment's refusal of one does. */
export const VOUCHER_REFUSED = { message: 'voucher' };
