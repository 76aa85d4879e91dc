import type {
  OrderDetailItem,
  OrderShipping,
  PaymentRow,
  ServerGift,
  ServerOrder,
} from '../../../src/store/slices/order';
import { keptFor, Refusal, refuse, type Account, type SignedInCall, type World } from '../../kit';

export type OrderKind = 'renew' | 'join' | 'simRequest' | 'redeem' | 'gift' | 'giftRequest' | 'autorenewal';

/** "open": no payment was begun. "superseded": it was open or failed when a newer order of its kind came. */
export type OrderState = 'open' | 'pending' | 'paid' | 'failed' | 'expired' | 'superseded';

export type OrderLine = OrderDetailItem & { charge_id?: string | null; variant_id?: string; data?: number };

export interface Order {
  id: number;
  orderId: string;
  kind: OrderKind;
  state: OrderState;
  items: OrderLine[];
  /** The last row is the current method. */
  payments: PaymentRow[];
  /** Given by the channel with each attempt. */
  trxId: string | null;
  /** Given when a paid order is provisioned. */
  bssOrderId: string | null;
  bonusAmount: number;
  deliveryCost: number;
  /** The code, and what it takes off: 0 below its minimum. */
  voucher: { code: string; discount: number } | null;
  referralCode: string | null;
  gift: ServerGift | null;
  /** The number, the addresses and all else that the order's record carries as it was posted. */
  record: Partial<ServerOrder>;
  shipping: OrderShipping | null;
  /** What a minimarket asks on top; shown, but no part of the amount. */
  adminFee: number;
  isPaymentChanged: boolean;
  isReserved: boolean;
  /** Milliseconds. */
  createdAt: number;
  updatedAt: number;
  expiresAt: number;
  paidAt: number | null;
}

const keptOrders = keptFor<Account, Order[]>(() => []);

/** Oldest first. Asking is what lets their time run out. */
export function ordersOf(account: Account) {
  const orders = keptOrders(account);
  for (const order of orders) if (isUnpaid(order) && order.expiresAt <= Date.now()) expire(account, order);
  return orders;
}

export const allOrders = (world: World) =>
  world.accounts.all.flatMap(account => ordersOf(account).map(order => ({ account, order })));

export const findOrder = (account: Account, orderId: unknown) =>
  ordersOf(account).find(order => order.orderId === orderId);

/** The caller's order that a header or the body names. */
export function namedOrder({ account, headers, body }: SignedInCall) {
  const order = findOrder(account, headers.order_id ?? body.order_id);
  if (!order) throw new Refusal(refuse('order not found'));
  return order;
}

export const isUnpaid = ({ state }: Order) => ['open', 'pending', 'failed'].includes(state);

export const itemAmount = ({ items }: Pick<Order, 'items'>) => items.reduce((sum, item) => sum + item.plan_price, 0);

export const amountDue = (order: Order) =>
  itemAmount(order) +
  order.bonusAmount +
  order.deliveryCost +
  (order.gift?.admin_fee ?? 0) -
  (order.voucher?.discount ?? 0);

export function moveTo(order: Order, state: OrderState) {
  Object.assign(order, { state, updatedAt: Date.now() });
}

/** The account of somebody who joins follows the order, until one is paid: that SIM is on its way. */
export function follow(account: Account, order: Order, status: Account['account_status']) {
  const hasSim = ['paid', 'pending_activation', 'activated'].includes(account.account_status);
  if (order.kind === 'join' && !hasSim) account.account_status = status;
}

export function expire(account: Account, order: Order) {
  moveTo(order, 'expired');
  const isLatest = keptOrders(account).findLast(({ kind }) => kind === order.kind) === order;
  if (isLatest) follow(account, order, 'expired_order');
}
