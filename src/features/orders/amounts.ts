import type { OrderDetail, OrderDraft, OrderPrice, UserVoucher } from '@/store/slices/order';
import { PAYMENT_PULSA } from '@/utils/constants/payment';

const PERCENTAGE = '2';
const RUPIAH_PER_KCOIN = 1000;

/** The voucher's `code` on an order that does not reach its minimum payment. */
export const VOUCHER_BELOW_MINIMUM = 12001;

/** The integer part of a number or a numeric text; 0 for anything else. */
export const wholeAmount = (value: unknown) => parseInt(String(value), 10) || 0;

export const totalOf = (price?: OrderPrice | null) =>
  Object.values(price ?? {}).reduce((total, part) => total + (Number(part) || 0), 0);

/** 0 where the voucher has no value. A percentage is not rounded. */
export function voucherDiscount(voucher: UserVoucher | null | undefined, itemAmount?: number | null) {
  const value = wholeAmount(voucher?.data?.discount_value);
  return voucher?.data?.discount_value_type === PERCENTAGE ? ((Number(itemAmount) || 0) * value) / 100 : value;
}

/** The order's voucher, where it has an effect. */
export const loweringVoucher = ({ voucher }: Pick<OrderDetail, 'voucher'>) =>
  voucher?.code === VOUCHER_BELOW_MINIMUM ? undefined : (voucher?.data ?? undefined);

/** A 0 that the server sends is an amount; a missing one is not known. */
export const hasAmount = ({ payment_amount }: Pick<OrderDetail, 'payment_amount'>) =>
  !Number.isNaN(parseInt(String(payment_amount), 10));

/** What a payment takes that names no voucher. */
export function amountWithoutVoucher(order: OrderDetail) {
  const amount = wholeAmount(order.payment_amount);
  const items = wholeAmount(order.item_amount);
  const discount = loweringVoucher(order) ? Math.floor(voucherDiscount(order.voucher, order.item_amount)) : 0;
  // A voucher that is worth more than the items may have paid for the delivery too.
  return items > 0 && discount > items ? items + Math.max(amount, wholeAmount(order.delivery_cost)) : amount + discount;
}

/** What the voucher takes off the order, or would once `removed` has left the items. */
export function discountWithout(removed: number, order: OrderDetail) {
  if (removed === 0) return amountWithoutVoucher(order) - wholeAmount(order.payment_amount);
  const voucher = loweringVoucher(order);
  const items = wholeAmount(order.item_amount) - removed;
  if (!voucher || items < wholeAmount(voucher.minimum_payment)) return 0;
  return Math.min(items, Math.floor(voucherDiscount(order.voucher, items)));
}

type PricedDraft = Partial<Pick<OrderDraft, 'price' | 'autorenewal' | 'voucher'>>;
type PricedDetail = Partial<Pick<OrderDetail, 'shipping_type' | 'payment_amount' | 'item_amount' | 'isAvailNonTelco'>>;

/** What is to be paid, before the payment. Only an order that is shipped has it from the server. */
export function amountDue({ price, autorenewal, voucher }: PricedDraft, detail?: PricedDetail | null) {
  if (detail && detail.shipping_type !== null) return Number(detail.payment_amount) || 0;
  const goodsLeftOut = detail?.isAvailNonTelco === false ? wholeAmount(price?.nontelco) : 0;
  const total = totalOf(price) - goodsLeftOut || (autorenewal?.itemId ? autorenewal.price : 0);
  return Math.max(0, total - (detail ? voucherDiscount(voucher, detail.item_amount) : 0));
}

export const earnsKCoin = (paymentType?: string) => !!paymentType && paymentType !== PAYMENT_PULSA;

/** What a purchase earns, where `earnsKCoin` holds. */
export const kCoinOf = (paymentAmount?: number | string | null) =>
  Math.floor(wholeAmount(paymentAmount) / RUPIAH_PER_KCOIN);
