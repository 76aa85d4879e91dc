import { quotaText, toppingQuotaText, validityText } from '@/features/catalogue/displayTexts';
import { discountWithout, wholeAmount } from '@/features/orders/amounts';
import { orderedSize } from '@/features/orders/ownSize';
import type { Language } from '@/languages/types';
import type { BundleItem, CatalogItem, ToppingItem } from '@/store/catalogueRecords';
import type { NonTelcoItem, NonTelcoMap } from '@/store/nonTelcoRecords';
import type { FlashSaleItem } from '@/store/slices/flashsale';
import type { OrderDetail, OrderDetailItem } from '@/store/slices/order';
import type { RootState } from '@/store/types';
import { ADDON, CREDIT, PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { sortCheckoutItems } from '@/utils/records';
import { getIsTrue } from '@/utils/values';

export const GOODS = 'nontelco';

export type CheckoutItem = OrderDetailItem & {
  quota?: string;
  validity?: string;
  /** The price before the item's own discount. */
  fakePrice?: number;
  detail?: NonTelcoItem;
};

export type CheckoutItemGroup = { plan_type: string; items: CheckoutItem[] };

export type Shelves = {
  packages: Record<string, BundleItem>;
  toppings: Record<string, ToppingItem>;
  catalogPackage: Record<string, CatalogItem>;
  packageDataFS: Record<string, FlashSaleItem>;
  toppingDataFS: Record<string, FlashSaleItem>;
  goods: NonTelcoMap;
};

export const shelvesOf = ({ products, flashsale, nontelco }: RootState): Shelves => ({
  packages: products.known.packages,
  toppings: products.known.toppings,
  catalogPackage: products.catalogPackage,
  packageDataFS: flashsale.packageDataFS,
  toppingDataFS: flashsale.toppingDataFS,
  goods: nontelco.listNonTelcoItem,
});

export function groupTypeOf({ is_nontelco, plan_type }: OrderDetailItem) {
  if (getIsTrue(is_nontelco)) return GOODS;
  return plan_type === PACKAGE_BYO ? PACKAGE : plan_type;
}

/** A credit is known by its amount. */
export const cartKeyOf = (item: OrderDetailItem) => String(item.plan_type === CREDIT ? item.plan_price : item.plan_id);

type Described = Partial<Pick<BundleItem, 'data' | 'displayData' | 'isBYOP' | 'validity' | 'fakePrice'>> &
  Partial<Pick<ToppingItem, 'quota' | 'unit'>> & { displayValidity?: string | ToppingItem['displayValidity'] };

const NO_SALE: Pick<Shelves, 'packageDataFS' | 'toppingDataFS'> = { packageDataFS: {}, toppingDataFS: {} };

function recordOf(item: OrderDetailItem, shelves: Shelves): Described | undefined {
  const size = orderedSize(item);
  if (size) return { ...size, isBYOP: true };
  const id = item.plan_id;
  const type = groupTypeOf(item);
  // A plan may be on both shelves, and only the line knows where it was taken from.
  const { packageDataFS, toppingDataFS } = getIsTrue(item.is_flash_sale) ? shelves : NO_SALE;
  if (type === PACKAGE) return packageDataFS[id] ?? shelves.packages[id] ?? shelves.catalogPackage[id];
  if (type === ADDON) return toppingDataFS[id] ?? shelves.toppings[id] ?? shelves.catalogPackage[id];
  return type === GOODS ? shelves.goods[id] : shelves.catalogPackage[id];
}

export function convertItem(item: OrderDetailItem, shelves: Shelves, language: Language): CheckoutItem {
  const record = recordOf(item, shelves);
  // The line of a package of one's own making brings a `validity` in days, which is no text to show.
  if (!record) return { ...item, validity: undefined };
  const fakePrice = typeof record.fakePrice === 'number' ? Math.max(0, wholeAmount(record.fakePrice)) : 0;
  const isGoods = groupTypeOf(item) === GOODS;
  const { displayValidity: shown, validity } = record;
  const displayValidity = typeof shown === 'string' ? shown : shown?.[language];
  const quota = item.plan_type === ADDON && record.unit ? toppingQuotaText(record, language) : quotaText(record);
  return {
    ...item,
    fakePrice,
    // Goods may come with data, but most have none to speak of.
    quota: isGoods && !record.data && !record.displayData ? undefined : quota,
    validity: validity || displayValidity ? validityText({ validity, displayValidity }, language) : undefined,
    detail: isGoods ? shelves.goods[item.plan_id] : undefined,
  };
}

export function groupItems(items: CheckoutItem[]): CheckoutItemGroup[] {
  const groups = new Map<string, CheckoutItemGroup>();
  for (const item of items) {
    const plan_type = groupTypeOf(item);
    groups.set(plan_type, { plan_type, items: [...(groups.get(plan_type)?.items ?? []), item] });
  }
  return Object.values(sortCheckoutItems(Object.fromEntries(groups)));
}

export const savingOn = ({ fakePrice = 0, plan_price }: CheckoutItem) =>
  Math.max(0, fakePrice - wholeAmount(plan_price));

export type Summary = { count: number; subtotal: number; shippingFee: number; discount: number; total: number };

export function summaryOf(order: OrderDetail, items: CheckoutItem[]): Summary {
  const discount = items.reduce((sum, item) => sum + savingOn(item), discountWithout(0, order));
  const shippingFee = wholeAmount(order.shipping_fee);
  const total = wholeAmount(order.payment_amount);
  return { count: items.length, subtotal: total + discount - shippingFee, shippingFee, discount, total };
}
