import type { Account, World } from '../../kit';
import { findProduct, takeFromStock, type Product } from '../catalogue/products';
import { GB } from '../catalogue/types';
import { provision } from '../line/provision';
import type { Allowance, Purchase, PurchasedItem } from '../line/state';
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

function allowancesOf({ planType, gives: { days, data, minutes }, isUnlimited, category, picture }: Product) {
  const allowances: Allowance[] = [];
  const kind = planType === 'addon' ? 'addon' : 'data';
  if (data) allowances.push({ kind, size: data / GB, days, isUnlimited, category, picture });
  if (minutes) allowances.push({ kind: 'voice', size: minutes, days });
  return allowances;
}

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
