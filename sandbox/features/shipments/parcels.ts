/*
 * Keeps the journey of each shipped order as a list of times, one for each stage reached. A
 * journey is created the first time it is asked for, and moveOn and sendBack then append to that
 * same kept object, so readers see the change at once. Reaching the last stage also marks the
 * order's shipping as delivered.
 */
import { keptFor, type Account } from '../../kit';
import { pastOf } from '../history/past';
import { courierOf, warehouse } from '../orders/shipping';
import { ordersOf, type Order } from '../orders/state';

/**
 * An index, not a count: stages run from 0 to 5.
 */
const LAST_STAGE = 5;
const HOUR = 3_600_000;

/**
 * The times are in milliseconds, and the position of a time is its stage.
 */
type Journey = { reachedAt: number[]; isSentBack: boolean };

const journeysOf = keptFor<Account, Record<string, Journey>>(() => ({}));

/** The history's old parcels have no order behind them, so one is made up for the answer. */
export function pastOrder(account: Account, orderId: unknown): Order | undefined {
  const past = pastOf(account).find(transaction => transaction.orderId === orderId);
  if (!past?.parcel) return undefined;
  const { at, parcel, lines = [], method } = past;
  // The digits of the order id supply the other numbers: 1024 gives BSS1024 and TRX10241.
  const id = Number(past.orderId.replace(/\D/g, ''));
  return {
    id,
    orderId: past.orderId,
    bssOrderId: `BSS${id}`,
    trxId: `TRX${id}1`,
    kind: 'renew',
    state: 'paid',
    items: lines,
    payments: [{ payment_type: method }],
    record: { ...warehouse, ...parcel.record },
    shipping: { air_way_bills: parcel.airwayBill, status: 'delivered' },
    deliveryCost: parcel.fee,
    bonusAmount: 0,
    adminFee: 0,
    voucher: null,
    referralCode: null,
    gift: null,
    isPaymentChanged: false,
    isReserved: false,
    createdAt: at,
    updatedAt: at,
    expiresAt: at,
    paidAt: at,
  };
}

export const shippedOrders = (account: Account) =>
  ordersOf(account).filter(order => order.state === 'paid' && courierOf(order));

/** By either of its numbers. */
export const findShipped = (account: Account, id: unknown) =>
  shippedOrders(account).find(order => [order.orderId, order.bssOrderId].includes(String(id))) ??
  pastOrder(account, id);

export function journeyOf(account: Account, order: Order) {
  const start = order.paidAt ?? order.createdAt;
  // A delivered order gets all six stages at once. Paid at 08:00, it arrives 29 hours later, at
  // 13:00 the next day.
  const hours = order.shipping?.status === 'delivered' ? [0, 3, 8, 19, 24, 29] : [0];
  // Keyed by order id rather than by the order object, because pastOrder builds a new object on
  // each call.
  return (journeysOf(account)[order.orderId] ??= {
    reachedAt: hours.map(passed => start + passed * HOUR),
    isSentBack: false,
  });
}

/**
 * Five times mean stage 4, still under way; the sixth ends the journey.
 */
export const isUnderWay = ({ reachedAt, isSentBack }: Journey) => !isSentBack && reachedAt.length <= LAST_STAGE;

export function moveOn(account: Account, order: Order) {
  const journey = journeyOf(account, order);
  if (!isUnderWay(journey)) return;
  // push returns the new length, so one less is the stage just reached.
  const stage = journey.reachedAt.push(Date.now()) - 1;
  if (stage === LAST_STAGE) order.shipping = { ...order.shipping, status: 'delivered' };
}

/** Only the instant courier gives up. */
export function sendBack(account: Account, order: Order) {
  const journey = journeyOf(account, order);
  // A parcel, or a journey that has ended, is left as it is.
  if (!isUnderWay(journey) || courierOf(order) !== 'gosend') return;
  journey.reachedAt.push(Date.now());
  journey.isSentBack = true;
}
