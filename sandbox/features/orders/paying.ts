import { Refusal, refuse, type Account, type SignedInCall, type World } from '../../kit';
import { bookCourier } from './shipping';
import { expire, follow, moveTo, namedOrder, type Order } from './state';
import { checkVoucher, findVoucher } from './vouchers';

/** The order of a payment request. Refuses the request where no channel may take money for it. */
export function payableOrder(call: SignedInCall) {
  const order = namedOrder(call);
  if (order.state === 'paid') throw new Refusal(refuse('order is already paid'));
  if (order.state === 'expired') throw new Refusal(refuse('order has expired', { status: 3, is_expired: 1 }));
  if (order.state === 'superseded') throw new Refusal(refuse('order was replaced by a newer one'));
  if (order.items.some(item => item.is_nontelco)) {
    if (!order.record.shipping_type) throw new Refusal(refuse('the goods have no courier'));
    if (!order.isReserved) throw new Refusal(refuse('the goods are not reserved'));
  }
  checkVoucher(call.world, call.account, order, call.headers.voucher_code);
  return order;
}

interface Attempt {
  type: string;
  /** A virtual account's number, a counter's code, a cashtag. */
  code?: string;
  /** The time that the channel gives to pay. */
  seconds?: number;
  adminFee?: number;
}

/** A channel has begun a payment: the order is pending. */
export function addPaymentRow(account: Account, order: Order, { type, code, seconds, adminFee = 0 }: Attempt) {
  order.payments.push({ payment_type: type, payment_code: code ?? null });
  order.trxId = `TRX${order.id}${order.payments.length}`;
  order.adminFee = adminFee;
  if (seconds !== undefined) order.expiresAt = Date.now() + seconds * 1000;
  moveTo(order, 'pending');
  follow(account, order, 'pending_payment');
}

export type Outcome = 'paid' | 'failed' | 'expired';

/** Answers false, and changes nothing, for an order that is paid already. Credit and quota are the caller's part. */
export function settleOrder(world: World, account: Account, order: Order, outcome: Outcome) {
  if (order.state === 'paid') return false;
  if (outcome === 'expired') expire(account, order);
  else moveTo(order, outcome);
  if (outcome === 'failed') follow(account, order, 'ordered');
  if (outcome === 'paid') {
    Object.assign(order, { paidAt: Date.now(), bssOrderId: `BSS${order.id}` });
    follow(account, order, 'paid');
    if (order.kind === 'simRequest') account.is_request_sim_success = true;
    bookCourier(order);
    if (order.shipping?.store_code) order.shipping.pin = `8${order.id}`;
    const voucher = order.voucher?.discount ? findVoucher(world, order.voucher.code) : undefined;
    if (voucher) voucher.left -= 1;
  }
  return true;
}
