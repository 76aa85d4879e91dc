/*
 * Keeps each account's auto-renewing subscriptions in memory. An order adds one through subscribe,
 * and unsubscribe removes it and clears the renewal mark on the account's line. Both change the
 * array from subscriptionsOf in place, so they rely on getting the same array back for the same
 * account.
 */
import { keptFor, type Account } from '../../kit';
import { findProduct, type Product } from '../catalogue/products';
import { DAY, lineOf } from '../line/state';
import type { Order } from '../orders/state';

export interface Subscription {
  /**
   * Taken from the order that started the subscription.
   */
  id: number;
  /**
   * The handle by which unsubscribe finds the entry.
   */
  bssOrderId: string;
  product: Product;
  /** The channel's code. */
  method: string;
  /**
   * Milliseconds since the epoch, one validity period after subscribing.
   */
  nextBillAt: number;
}

export const subscriptionsOf = keptFor((_: Account): Subscription[] => []);

/** The first period has been paid. Subscribing to the same product again replaces the earlier subscription. */
export function subscribe(account: Account, order: Pick<Order, 'id' | 'items' | 'bssOrderId'>, method: string) {
  // Only the first item of the order counts; further items start no subscription.
  const [item] = order.items;
  const product = findProduct(item);
  // An empty order or an item that is no known product leaves the list as it was, without an
  // error.
  if (!product) return;
  const subscriptions = subscriptionsOf(account);
  // Matched by product id, not by order. One removal is enough, because each call leaves at most
  // one entry per product.
  const earlier = subscriptions.findIndex(({ product: held }) => held.id === product.id);
  if (earlier >= 0) subscriptions.splice(earlier, 1);
  // The new entry goes to the end, even when it replaces an earlier one. An order without a
  // bssOrderId gets one made from its own id: order 17 becomes 'BSS17'. A 30-day product is next
  // billed 30 days from this moment.
  subscriptions.push({
    id: order.id,
    bssOrderId: order.bssOrderId ?? `BSS${order.id}`,
    product,
    method,
    nextBillAt: Date.now() + product.gives.days * DAY,
  });
}

export function unsubscribe(account: Account, bssOrderId: unknown) {
  const subscriptions = subscriptionsOf(account);
  // Strict comparison lets the parameter be unknown: a number or undefined equals no string id, so
  // the search gives -1 and the caller gets false.
  const found = subscriptions.findIndex(subscription => subscription.bssOrderId === bssOrderId);
  if (found < 0) return false;
  const [{ product }] = subscriptions.splice(found, 1);
  // The line may hold several plans of this product, so the mark is cleared on each of them. The
  // plans themselves stay, and so does the data already paid for.
  for (const plan of lineOf(account).plans) if (plan.id === product.id) plan.isAutorenewal = false;
  return true;
}
