/*
 * Finds the order that a request means and describes it in full. The request headers name the
 * order by type and id, and the account's own orders are searched before the gifts it has received
 * or its past orders. detailOf answers for a missing or expired order with a short status, and
 * passes the others to orderAnswer. That function can also be called directly, when the details
 * are wanted even though the order has expired.
 */
import { ok, serverTime, type SignedInCall } from '../../kit';
import { localProducts } from '../locationOffers/campaigns';
import { giftRecord, receivedGift } from '../gifts/records';
import { pastOrder } from '../shipments/parcels';
import { BONUS_GB, bonusName } from '../referral/state';
import { amountDue, isUnpaid, itemAmount, ordersOf, type Order, type OrderKind, type OrderState } from './state';
import { userVoucher } from './vouchers';

/**
 * The empty key stands for a request without a type. It leaves out SIM requests and gifts, so
 * these are not taken for the latest order unless their type is given. An unknown type matches no
 * order.
 */
const kindsByType = new Map<string, OrderKind[]>([
  ['', ['renew', 'join', 'redeem', 'autorenewal']],
  ['autorenewal', ['autorenewal']],
  ['request_sim', ['simRequest']],
  ['gift', ['gift']],
  ['request_gift', ['giftRequest']],
]);

const isGift = (kind: OrderKind) => kind === 'gift' || kind === 'giftRequest';

/** The order that is named, else the latest. Only those of the `order_type` are found. */
function askedOrder(call: SignedInCall) {
  const { order_type = '', order_id, transaction_id } = call.headers;
  const isOfType = ({ kind }: Order) => kindsByType.get(order_type)?.includes(kind);
  // A change of method names no type, also for a SIM request.
  const isFoundByName = (order: Order) => isOfType(order) || (!order_type && order.kind === 'simRequest');
  const orders = ordersOf(call.account).filter(isFoundByName);
  // order_id goes before transaction_id when both are sent. A gift from somebody else is not among
  // the caller's own orders, so it is looked up separately.
  if (order_id) return orders.find(order => order.orderId === order_id) ?? receivedGift(call, 'orderId', order_id);
  if (transaction_id) {
    // Despite its name, the header is compared with the order's numeric id, as text, and not with
    // its trxId.
    return orders.find(order => String(order.id) === transaction_id) ?? receivedGift(call, 'id', transaction_id);
  }
  // Uses the stricter test: without a type, a SIM request can be found by name but is not returned
  // as the latest order.
  return orders.findLast(isOfType);
}

/**
 * States that are not listed, such as open, get null for both values. A pending payment has a
 * description but no status code yet.
 */
const outcomes: Partial<Record<OrderState, [status: string | null, description: string]>> = {
  pending: [null, 'pending'],
  paid: ['00', 'success'],
  failed: ['01', 'failed'],
};

/**
 * Sends the texts in both languages, unlike the item names, which were put into one language when
 * the order was made.
 */
const referralBonus = (order: Order) => ({
  referral_code: order.referralCode,
  price: order.bonusAmount,
  name_id: bonusName[0],
  name_en: bonusName[1],
  desc_id: `Bonus ajakan teman ${BONUS_GB} GB`,
  desc_en: `${BONUS_GB} GB for joining a friend`,
});

export const askedDetail = (call: SignedInCall) =>
  detailOf(call, askedOrder(call) ?? pastOrder(call.account, call.headers.bss_order_id));

/** An inbox entry names its order by the id alone. */
export const notifiedDetail = (call: SignedInCall, id = '') =>
  detailOf(call, ordersOf(call.account).find(order => String(order.id) === id) ?? receivedGift(call, 'id', id));

function detailOf(call: SignedInCall, order: Order | undefined) {
  if (!order) return { status: 2, message: 'no transaction' };
  // Comes before the full answer, so an expired order gives away only its state here.
  if (order.state === 'expired') return { status: 3, message: 'order has expired', is_expired: 1 };
  return orderAnswer(call, order);
}

/** Whatever the order's state. */
export function orderAnswer(call: SignedInCall, order: Order) {
  const [status = null, description = null] = outcomes[order.state] ?? [];
  // The last payment is the current method, as an order may have been tried with several. It is
  // null before the first attempt.
  const method = order.payments.at(-1)?.payment_type ?? null;
  // The order's record is spread last, so what was stored at creation replaces the null defaults,
  // such as msisdn, session_id and shipping_type. A default placed after it would hide the stored
  // value. The timer is in whole seconds, rounded up: an unpaid order with half an hour left gives
  // 1800, and one that is not unpaid gives 0.
  const data = {
    order: {
      id: order.id,
      order_id: order.orderId,
      bss_order_id: order.bssOrderId,
      user_id: call.account.id,
      user: { phone: call.account.phone },
      msisdn: null,
      session_id: null,
      referral_code: order.referralCode,
      created_at: serverTime(order.createdAt),
      updated_at: serverTime(order.updatedAt),
      expiration_time: serverTime(order.expiresAt),
      payment_trxid: order.trxId,
      payment_type: method === 'dana' ? 'Dana' : method,
      payment_date: order.paidAt && serverTime(order.paidAt),
      payment_status: status,
      payment_description: description,
      item_amount: itemAmount(order),
      payment_amount: amountDue(order),
      shipping_type: null,
      shipping_fee: 0,
      delivery_cost: order.deliveryCost,
      change_payment: order.isPaymentChanged,
      change_sim: order.kind === 'simRequest',
      is_flash_sale: Number(order.items.some(item => item.is_flash_sale)),
      is_autorenewal: Number(order.kind === 'autorenewal'),
      is_gifting: Number(isGift(order.kind)),
      is_adjust_event: 0,
      is_outlet: 0,
      is_lbo: Number(order.items.some(item => localProducts.some(({ id }) => id === String(item.plan_id)))),
      gift: giftRecord(call.world, order),
      ...order.record,
    },
    order_detail: order.items,
    payment_detail: order.payments,
    order_display_data: order.adminFee ? { admin_fee: order.adminFee } : null,
    order_shipping: order.shipping ? [order.shipping] : [],
    timer: isUnpaid(order) ? Math.ceil((order.expiresAt - Date.now()) / 1000) : 0,
    now: serverTime(),
    user_voucher: userVoucher(call, order),
    ...(order.referralCode && { bonus_detail: referralBonus(order), benefit_type: '0' }),
  };
  return ok(data, { is_expired: 0 });
}
