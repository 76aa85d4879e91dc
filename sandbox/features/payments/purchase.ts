import type { Account, World } from '../../kit';
import { findProduct, takeFromStock } from '../catalogue/products';
import { provision } from '../line/provision';
import { allowancesOf, type Purchase, type PurchasedItem } from '../line/state';
import type { Order, OrderKind, OrderLine } from '../orders/state';

const orderTypes: Record<OrderKind, Purchase['orderType']> = {
  renew: 'vodazo',
  join: 'purchase',
  simRequest: 'purchase',
  redeem: 'reward',
  gift: 'gifting',
  giftRequest: 'gifting',
  autorenewal: 'autorenewal',
};

function purchased(line: OrderLine): PurchasedItem {
  const product = findProduct(line);
  const [id, en] = product?.name ?? [line.plan_name, line.plan_name];
  return {
    id: String(line.plan_id),
    planType: line.plan_type,
    title: { id, en },
    price: line.plan_price,
    allowances: product ? allowancesOf(product) : [],
  };
}

export function provisionOrder(world: World, account: Account, order: Order, method: string, total: number) {
  const { orderId, kind, items, gift, voucher } = order;
  for (const line of items) takeFromStock(world, line);
  provision(
    account,
    {
      orderId,
      orderType: gift?.is_credit_transfer ? 'p2ptransfer' : orderTypes[kind],
      method,
      total,
      items: items.map(purchased),
      voucher: voucher ? { title: voucher.code, amount: voucher.discount } : undefined,
    },
    gift?.b_party_msisdn ? world.accounts.find(gift.b_party_msisdn) : undefined,
  );
}
