import { loweringVoucher, voucherDiscount, wholeAmount } from '@/features/orders/amounts';
import type { Language, TextKey } from '@/languages/types';
import type { CatalogItem } from '@/store/catalogueRecords';
import type { BonusDetail, OrderDetail, OrderDetailItem } from '@/store/slices/order';
import { CREDIT, SIMCARD } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';

export type CatalogTitles = Record<string, Pick<CatalogItem, 'title'>>;

export type ReceiptSource = {
  orderDetail: OrderDetail;
  bonusDetail?: BonusDetail | null;
  catalogPackage?: CatalogTitles | null;
  language?: Language;
};

export type ReceiptLine =
  | { kind: 'named'; name: string; price: number }
  | { kind: 'worded'; name: TextKey; price: number }
  | { kind: 'voucher'; name: string; price: number | 'free' | `${number}%` };

type Lines = (source: ReceiptSource) => ReceiptLine[];

const named = (name: string, price: unknown): ReceiptLine => ({ kind: 'named', name, price: Number(price) || 0 });
const worded = (name: TextKey, price: unknown): ReceiptLine => ({ kind: 'worded', name, price: Number(price) || 0 });

function itemLine(item: OrderDetailItem, catalog?: CatalogTitles | null, id = String(item.plan_id)) {
  if (item.plan_type === CREDIT) return worded('title.credits', item.plan_price);
  return named((id !== '0' && catalog?.[id]?.title) || item.plan_name, item.plan_price);
}

// A SIM card's plan id may be that of a package, whose title it must not take.
const simOrItemLine = (item: OrderDetailItem, catalog?: CatalogTitles | null) =>
  itemLine(item, catalog, item.plan_type === SIMCARD && item.plan_price > 0 ? SIMCARD : undefined);

const items: Lines = ({ orderDetail, catalogPackage }) =>
  (orderDetail.items ?? []).map(item => simOrItemLine(item, catalogPackage));

const joinItems: Lines = ({ orderDetail, catalogPackage }) =>
  (orderDetail.items ?? []).map(item =>
    item.plan_type ? simOrItemLine(item, catalogPackage) : named('Request New Sim Card', item.plan_price),
  );

const typedItems: Lines = ({ orderDetail, catalogPackage }) =>
  (orderDetail.items ?? []).filter(item => item.plan_type).map(item => itemLine(item, catalogPackage));

const chargedSims: Lines = ({ orderDetail }) =>
  (orderDetail.items ?? [])
    .filter(item => item.plan_type === SIMCARD && item.plan_price > 0)
    .map(item => itemLine(item));

const voucher: Lines = ({ orderDetail }) => {
  const applied = loweringVoucher(orderDetail);
  if (!applied) return [];
  const { title, discount_value } = applied;
  // Only a percentage of an unknown amount comes to nothing.
  const discount =
    voucherDiscount(orderDetail.voucher, wholeAmount(orderDetail.item_amount)) ||
    (`${wholeAmount(discount_value)}%` as const);
  return [{ kind: 'voucher', name: title ?? '', price: isEmpty(discount_value) ? 'free' : discount }];
};

const bonus: Lines = ({ bonusDetail, language = 'id' }) =>
  bonusDetail ? [named(bonusDetail[`desc_${language}`] ?? '', bonusDetail.price)] : [];

const courier: Lines = ({ orderDetail: { shipping_type, delivery_cost } }) =>
  shipping_type && Number(delivery_cost) ? [named(shipping_type, delivery_cost)] : [];

const goodsShipping: Lines = source =>
  source.orderDetail.isAvailNonTelco
    ? courier(source).map(({ price }) => worded('newCheckout.shippingFee', price))
    : [];

const shipping: Lines = source => (source.orderDetail.isAvailNonTelco ? goodsShipping : courier)(source);

const transferFee: Lines = ({ orderDetail: { gift } }) =>
  gift?.admin_fee ? [worded('gift.text.adminFee', gift.admin_fee)] : [];

const receipts = {
  transfer: [items, bonus, voucher, shipping],
  counter: [items, voucher, bonus, shipping],
  dana: [typedItems, voucher, shipping],
  join: [joinItems, voucher, bonus, courier],
  replacement: [chargedSims, voucher, bonus, courier],
  renew: [typedItems, goodsShipping, voucher],
  gift: [typedItems, transferFee, voucher],
  receivedGift: [typedItems],
};

export type ReceiptKind = keyof typeof receipts;

export const receiptLines = (kind: ReceiptKind, source: ReceiptSource) =>
  receipts[kind].flatMap(linesOf => linesOf(source));
