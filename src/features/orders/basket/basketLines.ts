/*
 * Turns selections, which hold nothing but keys, into named and priced lines by looking each key
 * up in its group's catalogue. Lines are built per kind and can then be summed, while the counts
 * look at the selections alone and so include keys that have no record. Nothing here keeps state
 * or changes its input.
 */
import type { BundleMap, CreditItem, ToppingMap } from '@/store/catalogueRecords';
import type { NonTelcoMap } from '@/store/nonTelcoRecords';
import type { Bilingual } from '@/store/shapes';
import type { FlashSaleItem } from '@/store/slices/flashsale';
import type { OrderCart, SelectionMap } from '@/store/slices/order';
import { wholeAmount } from '../amounts';
import type { OwnSize } from '../ownSize';

/** What is chosen, and the catalogues that name and price it. */
export interface Basket {
  packageData?: BundleMap;
  packageDataFS?: Record<string, FlashSaleItem>;
  addonData?: ToppingMap;
  addonDataFS?: Record<string, FlashSaleItem>;
  creditData?: Record<string, CreditItem>;
  nonTelcoData?: NonTelcoMap;
  selectedPackage?: SelectionMap | null;
  selectedPackageFS?: SelectionMap | null;
  selectedAddon?: SelectionMap | null;
  selectedAddonFS?: SelectionMap | null;
  selectedCredit?: SelectionMap | null;
  selectedNonTelco?: OrderCart['nontelco'];
}

export const LINE_KINDS = ['nontelco', 'package', 'addon', 'credit'] as const;

export type LineKind = (typeof LINE_KINDS)[number];

/** A credit has no name of its own. */
export type BasketLine = { kind: LineKind; key: string; name?: string; size?: OwnSize; price: number };

/**
 * The loose shape that all catalogues fit, so one function can name and price any of them.
 */
export type Priced = Partial<OwnSize> & {
  title?: string | Bilingual;
  price?: number;
  value?: number | string;
  isBYOP?: boolean;
};

type Group = [selection: object | null | undefined, catalogue: Record<string, Priced> | undefined];

/**
 * A price of 0 stands; value is read only when price is null or undefined.
 */
export const priceOf = (record: Priced) => wholeAmount(record.price ?? record.value);

/** A key stands for a record of its own group's catalogue. One that two groups hold is bought once, as in the later. */
function linesOf(kind: LineKind, language: keyof Bilingual, ...groups: Group[]): BasketLine[] {
  // Keyed by record, so a later group overwrites an earlier one: package 1 at 25,000 and on sale
  // at 9,000 becomes one line of 9,000. Keys that are whole numbers come out in ascending order,
  // not in the order of choosing.
  const records: Record<string, Priced> = {};
  for (const [selection, catalogue] of groups) {
    // Presence of the key is what counts; its value is not read, so a key set to false would still
    // make a line.
    for (const key of Object.keys(selection ?? {})) if (catalogue?.[key]) records[key] = catalogue[key];
  }
  // A null title also has the type 'object', hence the optional access. Only a package of the
  // user's own making gets a size.
  return Object.entries(records).map(([key, record]) => ({
    kind,
    key,
    name: typeof record.title === 'object' ? record.title?.[language] : record.title,
    size: record.isBYOP ? { data: record.data ?? 0, validity: record.validity ?? 0 } : undefined,
    price: priceOf(record),
  }));
}

export const basketLines = (basket: Basket, language: keyof Bilingual) => [
  ...linesOf('nontelco', language, [basket.selectedNonTelco, basket.nonTelcoData]),
  ...linesOf(
    'package',
    language,
    [basket.selectedPackage, basket.packageData],
    [basket.selectedPackageFS, basket.packageDataFS],
  ),
  ...linesOf('addon', language, [basket.selectedAddon, basket.addonData], [basket.selectedAddonFS, basket.addonDataFS]),
  ...linesOf('credit', language, [basket.selectedCredit, basket.creditData]),
];

/**
 * A key held by two selections counts twice, so callers merge or strip duplicates first.
 */
export const keyCount = (...selections: (object | null | undefined)[]) =>
  selections.reduce((count, selection) => count + Object.keys(selection ?? {}).length, 0);

/**
 * Can be true while basketLines gives no line, when the chosen keys have no record.
 */
export const hasSelection = (basket: Basket) =>
  keyCount(
    basket.selectedPackage,
    basket.selectedPackageFS,
    basket.selectedAddon,
    basket.selectedAddonFS,
    basket.selectedCredit,
    basket.selectedNonTelco,
  ) > 0;

export const totalOfLines = (lines: BasketLine[]) => lines.reduce((total, line) => total + line.price, 0);

/** What is negative or no number is left out. */
export const totalOfPositive = (amounts?: object | null) =>
  Object.values(amounts ?? {}).reduce<number>((total, amount) => total + Math.max(0, wholeAmount(amount)), 0);

export interface Chosen {
  cart?: Partial<OrderCart> | null;
  selectedBundle?: SelectionMap | null;
  bundleFS?: SelectionMap | null;
}

/**
 * Toppings are merged before counting, packages are not: package 1 in both selectedBundle and
 * bundleFS counts 2, unless the regular selection has been stripped as in useCartAsOrdered.
 */
export const countChosen = ({ cart, selectedBundle, bundleFS }: Chosen) =>
  keyCount({ ...cart?.addon, ...cart?.addonFS }, selectedBundle, cart?.credit, bundleFS);
