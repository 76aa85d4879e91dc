import type { Pairs, ServerPackage, ServerTopping, ServerToppingCategory } from '@/features/catalogue/answers';
import { normalised, toPopup, transformPackage, transformToppingItem } from '@/features/catalogue/records';
import type { PackageTag, ProductId } from '@/store/catalogueRecords';
import type {
  ActiveSubscription,
  AutorenewalItem,
  AutorenewalPackage,
  AutorenewalTopping,
  AutorenewalToppingCategory,
} from '@/store/slices/autorenewal';
import { PAYMENT_PULSA } from '@/utils/constants';
import { formatTime } from '@/utils/time';
import { ownEntry } from '@/utils/values';

type Ribbon = Partial<PackageTag>;
type ServerRibbons = { ribbon?: Ribbon | Ribbon[] | null; desc_auto_renewal?: string | null };

export type ServerAutorenewalPackage = Omit<ServerPackage, 'ribbon'> & ServerRibbons;
export type ServerAutorenewalTopping = Omit<ServerTopping, keyof Pairs<'title_'>> & ServerRibbons;

export type ServerSubscription = {
  id: ProductId;
  bss_order_id: ProductId;
  title: string;
  price: number | string;
  payment_title?: string;
  payment_method?: string;
  payment_image?: string;
  expiry_date?: string | null;
  /** When a subscription that is paid with credit is billed. */
  expiry_date_custom?: string | null;
  unit?: string;
  size?: number;
  display_data?: string | null;
  display_validity?: string | null;
  type?: string;
};

const ribbonsOf = ({ ribbon }: ServerRibbons): PackageTag[] =>
  [ribbon ?? []].flat().map(({ title = '', color = '', translate }) => ({ title, color, translate }));

const forSubscription = ({ desc_auto_renewal: text }: ServerRibbons) => ({
  quotaType: 'autorenewal.quotaType.forSubscription' as const,
  autorenewalDescription: { id: text || '', en: text || '' },
});

const transformPackageItem = (record: ServerAutorenewalPackage): AutorenewalPackage => ({
  ...transformPackage({ ...record, ribbon: null }),
  ...forSubscription(record),
  type: 'package',
  image: record.img,
  packageTags: ribbonsOf(record),
  popup: toPopup(record.popup, null),
});

function transformSubscribableTopping(record: ServerAutorenewalTopping): AutorenewalTopping {
  const { id, image, value, price, order, quota, country, validity, unit, description, category } =
    transformToppingItem(record);
  return {
    ...{ id, image, value, price, order, quota, country, validity, unit, description, category },
    ...forSubscription(record),
    type: 'topping',
    title: record.title ?? '',
    group: { id: record.group_id || 0, name: record.group || '' },
    ribbons: ribbonsOf(record),
  };
}

const transformCategory = (record: ServerToppingCategory): AutorenewalToppingCategory => ({
  id: record.category_id,
  title: record.category_title,
  image: record.category_url_image,
  name: record.category_name ?? '',
  desc: record.category_desc ?? '',
  userPreferences: record.user_preferences,
  order: record.category_order_number,
});

const transformSubscription = (record: ServerSubscription): ActiveSubscription => ({
  id: record.id,
  bssOrderId: record.bss_order_id,
  title: record.title,
  price: record.price,
  paymentTitle: record.payment_title ?? '',
  paymentMethod: record.payment_method ?? '',
  paymentMethodImage: record.payment_image ?? '',
  expiryDate: (record.payment_method === PAYMENT_PULSA && record.expiry_date_custom) || record.expiry_date,
  displayData: record.display_data || `${record.size ?? ''} ${record.unit ?? ''}`.trim(),
  displayValidity: record.display_validity ?? '',
  icon: record.type === 'package' ? 'kv-data' : 'kv-topping',
});

/** Keys that are whole numbers come first, rising; the others stay in the server's order. */
const mapOf = <Sent, Item>(
  records: Sent[] | null | undefined,
  keyOf: (sent: Sent) => ProductId,
  make: (sent: Sent) => Item,
) => Object.fromEntries((records ?? []).map(sent => [keyOf(sent), make(sent)]));

export const transformPackages = (records?: ServerAutorenewalPackage[] | null) =>
  mapOf(records, ({ id }) => id, transformPackageItem);

export const transformToppings = (records?: ServerAutorenewalTopping[] | null) =>
  mapOf(records, ({ id }) => id, transformSubscribableTopping);

export function transformToppingCategories(records?: ServerToppingCategory[] | null) {
  if (records?.some(({ category_name: name }) => typeof name !== 'string')) throw new Error('a category has no name');
  return mapOf(records, ({ category_name: name }) => normalised(name), transformCategory);
}

export const transformActiveSubscriptions = (records?: ServerSubscription[] | null) =>
  mapOf(records, ({ bss_order_id: id }) => id, transformSubscription);

/** The toppings of a category may share a title. */
const isSamePlan = (one: ActiveSubscription, other: ActiveSubscription) =>
  one.icon === other.icon && one.title === other.title && one.displayData === other.displayData;

type Subscriptions = Record<string, ActiveSubscription>;

/** Once its page has stayed open over a bill: the operator may have renewed it under an id that was not listed `before`. */
export const runningOf = (subscriptions: Subscriptions, before: Subscriptions, opened?: ActiveSubscription) =>
  opened &&
  (ownEntry(subscriptions, String(opened.bssOrderId)) ??
    Object.values(subscriptions).find(
      listed => !ownEntry(before, String(listed.bssOrderId)) && isSamePlan(listed, opened),
    ));

type Categories = Record<string, AutorenewalToppingCategory>;
type Toppings = Record<string, AutorenewalTopping>;

/** A topping's group is its category's key. */
export const availableCategories = (categories: Categories, toppings: Toppings): Categories => {
  const groups = new Set(Object.values(toppings).map(({ group }) => group.name));
  return Object.fromEntries(Object.entries(categories).filter(([key]) => groups.has(key)));
};

export type ChosenCategory = { name: string; title?: string; desc?: string };

export function toppingsOf({ name, title, desc }: ChosenCategory, toppings: Toppings): AutorenewalTopping[] {
  const names = [name.toLowerCase(), normalised(name)];
  return Object.values(toppings)
    .filter(({ group }) => group.name && names.includes(group.name.toLowerCase()))
    .map(topping => ({ ...topping, category: { ...topping.category, title, desc } }));
}

/** A link brings its id as text, and may bring anything. */
export const planOf = <Item>(items: Record<string, Item>, planId: unknown) => ownEntry(items, String(planId));

/** As it was last loaded, if it is still on its list. */
export const latestOf = (
  { type, id }: AutorenewalItem,
  { packages, toppings }: { packages: Record<string, AutorenewalPackage>; toppings: Toppings },
): AutorenewalItem | undefined => planOf<AutorenewalItem>(type === 'package' ? packages : toppings, id);

/** Nothing for a date that cannot be read. */
export function nextBill({ expiryDate }: ActiveSubscription, language: string) {
  const date = formatTime(expiryDate, 'DD MMMM YYYY', language);
  return date ? { date, time: formatTime(expiryDate, 'HH:mm', language) } : undefined;
}

export const reportOf = ({ title, id, price }: Partial<Record<'title' | 'id' | 'price', ProductId>>) => ({
  package_name: title ?? '',
  package_id: id ?? '',
  package_price: price ?? 0,
});
