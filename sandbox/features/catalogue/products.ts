import { keptFor, type World } from '../../kit';
import { localProducts } from '../locationOffers/campaigns';
import { flashSaleOf, saleItems } from './flashSale';
import { goods } from './goods';
import { buildYourOwn, combinations, packages } from './packages';
import { toppings } from './toppings';
import type { Product } from './types';

export { flashSaleOf, isFlashSaleOpen, scheduleFlashSale } from './flashSale';
export type { Product, Provision, Words } from './types';

export const demoProducts = {
  /** Rp 5.000 */
  daily: '101',
  /** Rp 25.000 */
  weekly: '103',
  /** Rp 55.000 */
  monthly: '105',
  /** Rp 150.000 */
  withNotice: '107',
  /** Rp 60.000 */
  promo: '121',
  /** Rp 65.000 */
  recommended: '141',
  /** Rp 42.000 with `demoChargeId` */
  buildYourOwn: '130',
  /** Rp 10.000 */
  topping: '202',
  /** Rp 7.000 */
  voiceTopping: '211',
  /** Rp 69.000, single purchase */
  subscription: '213',
  /** Rp 45.000 */
  roaming: '231',
  /** Rp 25.000; the cart names it by its amount */
  credit: '303',
  /** Rp 45.000 */
  salePackage: '401',
  soldOutSalePackage: '403',
  /** Rp 9.000 */
  saleTopping: '411',
  /** Rp 99.000, by colour and size */
  shirt: '501',
  /** Rp 59.000, one variant */
  tote: '503',
  soldOutGoods: '504',
};

/** 10 GB for 30 days. */
export const demoChargeId = '10030';

export const demoVariants = { shirt: '5101', soldOutShirt: '5103', lastShirt: '5105', tote: '5301' };

export const credits = [5_000, 10_000, 25_000, 50_000, 100_000, 200_000].map((amount, index): Product => ({
  id: String(301 + index),
  planType: 'credit',
  name: [String(amount), String(amount)],
  description: ['Pulsa', 'Credit'],
  price: amount,
  gives: { credit: amount, days: 0 },
  picture: '',
}));

/** What is left, by variant id. */
export const goodsStockOf = keptFor((_: World) =>
  Object.fromEntries(
    goods.flatMap(item => item.merchandise.variants).map(({ id, initialStock }) => [id, initialStock]),
  ),
);

/** An order's item as it comes over the wire. */
export type Line = Partial<
  Record<'plan_type' | 'plan_id' | 'plan_name' | 'charge_id' | 'is_flash_sale' | 'variant_id', unknown>
>;

const everyDay: Product[] = [...packages, ...toppings, ...credits, ...goods, ...localProducts];

/** An item of the sale is found only with its flag, whether or not the sale is open. */
export function findProduct({ plan_type, plan_id, plan_name, charge_id, is_flash_sale }: Line): Product | undefined {
  // Credit that is bought again is named by its amount alone.
  if (plan_type === 'credit' && plan_id === 0) return credits.find(({ price }) => String(price) === plan_name);
  const isAsked = (product: Product) => product.planType === plan_type && product.id === String(plan_id);
  if (!isAsked(buildYourOwn)) return (is_flash_sale ? saleItems : everyDay).find(isAsked);
  const combination = combinations.find(({ chargeId }) => chargeId === String(charge_id));
  return combination && { ...buildYourOwn, price: combination.price, gives: combination.gives };
}

export const findVariant = (line: Line) =>
  findProduct(line)?.merchandise?.variants.find(({ id }) => id === String(line.variant_id));

/** `Infinity` for what is not counted; 0 for an unknown product or variant. */
export function stockOf(world: World, line: Line) {
  const product = findProduct(line);
  if (product?.isFlashSale) return flashSaleOf(world).stock[product.id];
  if (product && !product.merchandise) return Infinity;
  const variant = findVariant(line);
  return variant ? goodsStockOf(world)[variant.id] : 0;
}

/** For each item of an order that has been paid. */
export function takeFromStock(world: World, line: Line) {
  const left = stockOf(world, line);
  if (left === 0 || left === Infinity) return;
  const variant = findVariant(line);
  if (variant) goodsStockOf(world)[variant.id] = left - 1;
  else flashSaleOf(world).stock[String(line.plan_id)] = left - 1;
}
