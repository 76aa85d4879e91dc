/*
 * Puts a ready-made open order into an account's list and returns it, by default a renewal with
 * the weekly package that expires in an hour. The caller can change the line through given and the
 * order through fields, which are applied last and win.
 */
import type { Account } from '../../kit';
import { findProduct, demoProducts, type Product } from '../catalogue/products';
import { ordersOf, type Order, type OrderLine } from '../orders/state';

export function sampleOrder(account: Account, given: Partial<OrderLine> = {}, fields: Partial<Order> = {}) {
  // The plan must be in the catalogue, because name and price are read from the product and
  // replace those in given.
  const line = { plan_id: demoProducts.weekly, plan_type: 'package', ...given };
  const product = findProduct(line) as Product;
  // Counts on from the orders present: with two in the list, the new one gets id 3 and orderId
  // KV-3.
  const id = ordersOf(account).length + 1;
  const order: Order = {
    id,
    orderId: `KV-${id}`,
    kind: 'renew',
    state: 'open',
    items: [{ ...line, plan_name: product.name[0], plan_price: product.price }],
    payments: [],
    trxId: null,
    bssOrderId: null,
    bonusAmount: 0,
    deliveryCost: 0,
    voucher: null,
    referralCode: null,
    gift: null,
    record: {},
    shipping: null,
    adminFee: 0,
    isPaymentChanged: false,
    isReserved: false,
    createdAt: Date.now(),
    updatedAt: Date.now(),
    expiresAt: Date.now() + 3_600_000,
    paidAt: null,
    ...fields,
  };
  ordersOf(account).push(order);
  return order;
}
