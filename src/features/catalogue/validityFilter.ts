/*
 * Sorts packages into daily, weekly and monthly lists and narrows the filter options to those that
 * would show something. Both jobs use `isIn`, so a chip and its list agree; "all" bypasses it and
 * is kept even when there are no packages.
 */
import type { TextKey } from '@/languages/types';
import { VALIDITY_ALL, VALIDITY_DAILY, VALIDITY_MONTHLY, VALIDITY_WEEKLY } from '@/utils/constants/orders';

export type ValidityFilterOption<Type extends string = string> = { type: Type; title: TextKey; name?: string };

type Package = { validity?: unknown };

const options = [
  { type: VALIDITY_ALL, title: 'filterPackage.button.all', name: 'filterSemua' },
  { type: VALIDITY_DAILY, title: 'filterPackage.button.daily', name: 'filterHarian' },
  { type: VALIDITY_WEEKLY, title: 'filterPackage.button.weekly', name: 'filterMingguan' },
  { type: VALIDITY_MONTHLY, title: 'filterPackage.button.monthly', name: 'filterBulanan' },
] as const satisfies ValidityFilterOption[];

/**
 * These are exact values, not ranges: 7 is weekly, while 12 and 31 are in no bucket and appear
 * under "all" alone.
 */
const buckets = new Map<string, unknown[]>([
  [VALIDITY_DAILY, [1, 2, 3, 4, 5, 6, 8, 9, 10]],
  [VALIDITY_WEEKLY, [7, 14, 21]],
  [VALIDITY_MONTHLY, [30, 60, 90]],
]);

/**
 * `includes` does not convert, so the string '30' is not monthly. A type without a bucket matches
 * nothing.
 */
const isIn = (type: string) => (item: Package) => buckets.get(type)?.includes(item.validity);

export const getValidityFilterOptions = () => options;

/** One list for each option, in the options' order. */
export const getPackagesByValidity = <Item extends Package>(packages: readonly Item[] = []) =>
  options.map(({ type }) => (type === VALIDITY_ALL ? packages : packages.filter(isIn(type))));

export const getValidtionOptionsByPackageValidity = <Option extends { type: string }>(
  offered: readonly Option[] = [],
  packages: readonly Package[] = [],
) => offered.filter(({ type }) => type === VALIDITY_ALL || packages.some(isIn(type)));
