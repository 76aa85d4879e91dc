/*
 * Carries out what follows once an order counts as paid, and describes that order as a purchase
 * for the line. provisionOrder is where it comes together: stock is taken for the ordered lines, a
 * reward voucher tied to the order is marked used, and a renewing buyer gets a notification. Last,
 * the purchase built by purchaseOf, with its items from purchased, goes to provision along with
 * the recipient's account if the order is a gift to a number.
 */
import type { Account, World } from '../../kit';
import { findProduct, takeFromStock } from '../catalogue/products';
import { provision } from '../line/provision';
import { allowancesOf, type Purchase, type PurchasedItem } from '../line/state';
import type { Order, OrderKind, OrderLine } from '../orders/state';
import { notify } from '../notifications';
import { markUsed, rewardVouchersOf } from '../vouchers/rewards';

const orderTypes: Record<OrderKind, Purchase['orderType']> = {
  renew: 'vodazo',
  join: 'purchase',
  simRequest: 'purchase',
  redeem: 'reward',
  gift: 'gifting',
  giftRequest: 'gifting',
  autorenewal: 'autorenewal',
};

export function purchased(line: OrderLine): PurchasedItem {
  // The ending is cut for the lookup alone: 'package-referral' is searched as 'package', while
  // planType in the result keeps the full text. Without a product, the line's own name serves both
  // languages and there are no allowances.
  const product = findProduct({ ...line, plan_type: line.plan_type.replace(/-(referral|monthversary)$/, '') });
  const [id, en] = product?.name ?? [line.plan_name, line.plan_name];
  return {
    id: String(line.plan_id),
    planType: line.plan_type,
    title: { id, en },
    price: line.plan_price,
    allowances: product
      ? allowancesOf({ ...product, gives: { ...product.gives, ...(line.data ? { data: line.data } : {}) } })
      : [],
  };
}

/**
 * A credit transfer is told by the gift's flag and wins over the order's kind, so such a gift
 * becomes 'p2ptransfer' instead of 'gifting'.
 */
export const purchaseOf = (
  { orderId, kind, items, gift, voucher }: Order,
  method: string,
  total: number,
): Purchase => ({
  orderId,
  orderType: gift?.is_credit_transfer ? 'p2ptransfer' : orderTypes[kind],
  method,
  total,
  items: items.map(purchased),
  voucher: voucher ? { title: voucher.code, amount: voucher.discount } : undefined,
});

function tellBuyer(account: Account, order: Order) {
  // The index picks from a product's name pair, 0 for Indonesian and 1 for English.
  const names = (language: 0 | 1) =>
    order.items.map(line => findProduct(line)?.name[language] ?? line.plan_name).join(', ');
  notify(account, {
    link: 'navigate&page=lastactivity',
    title: ['Pembayaranmu udah masuk', 'We have your payment'],
    content: [`${names(0)} udah aktif.`, `Now active: ${names(1)}.`],
  });
}

export function provisionOrder(world: World, account: Account, order: Order, method: string, total: number) {
  for (const line of order.items) takeFromStock(world, line);
  const redeemed = rewardVouchersOf(account).find(({ orderId }) => orderId === order.orderId);
  if (redeemed) markUsed(redeemed);
  const recipient = order.gift?.b_party_msisdn;
  if (order.kind === 'renew' || order.kind === 'autorenewal') tellBuyer(account, order);
  provision(account, purchaseOf(order, method, total), recipient ? world.accounts.find(recipient) : undefined);
}
