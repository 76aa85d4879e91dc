/*
 * Reads a placed order as basket lines, so that the sheet can treat it like a cart, and turns
 * edited lines back into the extras to save. An item whose type is not asked for gets no line and
 * so adds nothing to a total.
 */
import type { OrderDetail, OrderDetailItem, SelectionMap } from '@/store/slices/order';
import {
  ADDON,
  ALFATREX,
  CREDIT,
  INDOMARET_HUB,
  INDOMARET_POINT,
  MONTHVERSARY,
  PACKAGE,
  PACKAGE_BYO,
  PICKUP_BOOTH,
} from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import { wholeAmount } from '../amounts';
import { orderedSize } from '../ownSize';
import { totalOfLines, type BasketLine, type LineKind } from './basketLines';

export type OrderLine = BasketLine & { item: OrderDetailItem };

/**
 * Typed as unknown so that a missing shipping_type can be looked up too; it is then no pickup.
 */
const PICKUPS: unknown[] = [PICKUP_BOOTH, ALFATREX, INDOMARET_HUB, INDOMARET_POINT];

export const itemsOfType = (detail: OrderDetail | null | undefined, ...types: string[]) =>
  detail?.items?.filter(item => types.includes(item.plan_type)) ?? [];

/**
 * The plan type decides first; is_nontelco matters only for what is neither topping nor credit.
 */
function kindOf({ plan_type, is_nontelco }: OrderDetailItem): LineKind {
  if (plan_type === ADDON) return 'addon';
  if (plan_type === CREDIT) return 'credit';
  return isEmpty(is_nontelco) ? 'package' : 'nontelco';
}

/** A credit goes by its amount, so equal credits share a key. */
export const orderLines = (detail?: OrderDetail | null) =>
  itemsOfType(detail, PACKAGE, PACKAGE_BYO, MONTHVERSARY, ADDON, CREDIT).map((item): OrderLine => ({
    item,
    kind: kindOf(item),
    key: String(item.plan_type === CREDIT ? item.plan_price : item.plan_id),
    name: item.plan_name,
    size: orderedSize(item),
    price: wholeAmount(item.plan_price),
  }));

export const isPickedUp = (detail?: OrderDetail | null) => PICKUPS.includes(detail?.shipping_type);

/**
 * A pickup costs 0 even if the order still holds a delivery cost, such as the 12,000 of a former
 * choice.
 */
export const deliveryCostOf = (detail?: OrderDetail | null) =>
  isPickedUp(detail) ? 0 : wholeAmount(detail?.delivery_cost);

export type KeptExtras = { addons: SelectionMap; credits: SelectionMap; price_addons: number; price_credits: number };

/**
 * Two credits of 10,000 share one key in credits, but price_credits still adds both to 20,000.
 * Packages are not part of the answer.
 */
export function keptExtras(lines: BasketLine[]): KeptExtras {
  const addons = lines.filter(line => line.kind === 'addon');
  const credits = lines.filter(line => line.kind === 'credit');
  const selectionOf = (group: BasketLine[]) => Object.fromEntries(group.map(line => [line.key, true]));
  return {
    addons: selectionOf(addons),
    credits: selectionOf(credits),
    price_addons: totalOfLines(addons),
    price_credits: totalOfLines(credits),
  };
}
