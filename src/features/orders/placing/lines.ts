import type { ProductId } from '@/store/catalogueRecords';
import type { PricedGroup } from '@/store/slices/order';
import type { RootState } from '@/store/types';
import { ADDON, CREDIT, PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { ownEntry } from '@/utils/values';
import type { OrderItem } from './requests';
import { goodsShipping } from './shipping';

const DEFAULT_WEIGHT = 1000;

/** A chosen key, and the item that it becomes: none while its record is missing. */
export type Line = { group: PricedGroup; key: string; item?: OrderItem };

type PackageRecord = {
  id: ProductId;
  title: string;
  price: number;
  desc?: string;
  campaignId?: ProductId;
  /** A location's offer has one, and its campaign is none of the shop's. */
  campaignName?: string;
  isBYOP?: boolean;
  chargeId?: ProductId;
};

function priceOf(value: unknown) {
  const price = parseInt(String(value), 10);
  return Number.isNaN(price) ? null : price;
}

function planLines<Offer>(
  { order: { draft, detail } }: RootState,
  group: 'bundle' | 'addon',
  catalogues: { regular: Record<string, Offer>; sale: Record<string, Offer> },
  itemOf: (record: Offer) => OrderItem,
): Line[] {
  const saleGroup = `${group}FS` as const;
  return Object.keys({ ...draft[group], ...draft[saleGroup] }).map(key => {
    const isInSaleGroup = ownEntry(draft[saleGroup], key) !== undefined;
    const isFlashSale =
      isInSaleGroup || Boolean(detail?.items?.some(item => String(item.plan_id) === key && item.is_flash_sale === 1));
    const [regular, sale] = [ownEntry(catalogues.regular, key), ownEntry(catalogues.sale, key)];
    // A plan may be on both shelves, and costs what the one that it was taken from asks.
    const record = isInSaleGroup ? sale : isFlashSale ? (sale ?? regular) : (regular ?? sale);
    const item = record ? { ...itemOf(record), is_flash_sale: isFlashSale } : undefined;
    return { group: isInSaleGroup ? saleGroup : group, key, item };
  });
}

function packageLines(state: RootState) {
  const catalogues = { regular: state.products.known.packages, sale: state.flashsale.packageDataFS };
  return planLines<PackageRecord>(state, 'bundle', catalogues, record => ({
    plan_id: record.id,
    charge_id: record.isBYOP ? record.chargeId : null,
    plan_type: record.isBYOP ? PACKAGE_BYO : PACKAGE,
    plan_name: record.title,
    plan_price: priceOf(record.price),
    ...(record.campaignId !== undefined && !record.campaignName && { campaign_id: record.campaignId }),
    plan_description: record.desc,
    is_nontelco: false,
  }));
}

type AddonRecord = Pick<PackageRecord, 'id' | 'price' | 'campaignId'> & { title: string | Record<string, string> };

function addonLines(state: RootState) {
  const catalogues = { regular: state.products.known.toppings, sale: state.flashsale.toppingDataFS };
  return planLines<AddonRecord>(state, 'addon', catalogues, record => {
    const name = typeof record.title === 'string' ? record.title : record.title[state.profile.languagePreference];
    return {
      plan_id: record.id,
      plan_type: ADDON,
      plan_name: name,
      plan_price: priceOf(record.price),
      campaign_id: record.campaignId,
      plan_description: name,
    };
  });
}

const creditLines = ({ order, products }: RootState) =>
  Object.keys(order.draft.credits ?? {}).map((key): Line => {
    const record = ownEntry(products.known.credits, key);
    const item = record && {
      plan_id: record.id,
      plan_type: CREDIT,
      plan_name: record.product_name,
      plan_price: priceOf(record.value),
      plan_description: record.product_name,
    };
    return { group: 'credits', key, item };
  });

const goodsLines = ({ order: { draft }, nontelco }: RootState) =>
  Object.entries(draft.nontelco ?? {}).map(([key, { selected }]): Line => {
    const record = ownEntry(nontelco.listNonTelcoItem, key);
    const item = record && {
      plan_id: record.id,
      charge_id: null,
      plan_type: PACKAGE,
      plan_name: record.title,
      plan_price: priceOf(record.price),
      campaign_id: record.campaignId,
      plan_description: record.desc,
      is_flash_sale: false,
      is_nontelco: true,
      merchandise_id: selected?.merchandise_id ?? '',
      variant_id: selected?.variant_id ?? '',
      attribute: selected?.attribute ?? [],
      shipping_information: { ...goodsShipping(draft), item_weight: record.merchandiseData?.weight || DEFAULT_WEIGHT },
    };
    return { group: 'nontelco', key, item };
  });

/** A key that stands in a regular group and in its flash-sale twin gives one line, of the flash sale. */
export const draftLines = (state: RootState) => [
  ...packageLines(state),
  ...addonLines(state),
  ...creditLines(state),
  ...goodsLines(state),
];

/**
 * By the last lookup of the offers nearby. The server refuses to sell such an offer here, and doesn't say why. The shop
 * may sell the same product to everybody, by a record of its own.
 */
export function isSoldElsewhere({ lbo, products: { known } }: RootState, group: string, key: string) {
  const offer = ownEntry(lbo.elsewhere, `${group} ${key}`);
  return Boolean(offer) && offer === ownEntry<object>(group === 'bundle' ? known.packages : known.toppings, key);
}

export const holdsGonePackage = ({ order, products }: RootState) =>
  Object.keys(order.draft.bundle ?? {}).some(key => ownEntry(products.known.packages, key)?.isGone);

/** A package that the user built is ordered as its sliders stand now, which need not be as the held order has it. */
export const wouldSwapPackage = (state: RootState) =>
  (state.order.detail?.items ?? []).some(
    ({ plan_id, plan_type, plan_description }) =>
      plan_type === PACKAGE_BYO &&
      String(ownEntry(state.products.known.packages, String(plan_id))?.chargeId) !== String(plan_description),
  );

export const itemsTotal = (items: (OrderItem | undefined)[]) =>
  items.reduce((total, item) => total + (item?.plan_price ?? 0), 0);

function subscriptionRecords({ order, autorenewal }: RootState) {
  const key = String(order.draft.autorenewal?.itemId);
  const asPackage = ownEntry(autorenewal.packages, key);
  return { asPackage, record: asPackage ?? ownEntry(autorenewal.toppings, key) };
}

/** What the draft's products cost by the newest lists. Null where one of them is not listed. */
export function listedTotal(state: RootState) {
  const items = draftLines(state).map(({ item }) => item);
  const subscription = priceOf(subscriptionRecords(state).record?.price) ?? 0;
  return items.every(Boolean) ? itemsTotal(items) + subscription : null;
}

export function subscriptionItem(state: RootState): OrderItem | undefined {
  const choice = state.order.draft.autorenewal;
  if (!choice?.itemId) return undefined;
  const { asPackage, record } = subscriptionRecords(state);
  return (
    record && {
      plan_id: choice.itemId,
      plan_type: asPackage ? PACKAGE : ADDON,
      plan_name: record.title,
      plan_price: priceOf(choice.price),
      campaign_id: asPackage?.campaignId,
      plan_description: asPackage?.desc,
      is_flash_sale: false,
      is_autorenewal: true,
    }
  );
}
