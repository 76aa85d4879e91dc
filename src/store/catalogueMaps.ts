import { PREDEFINED_PACKAGE, PROMO_PACKAGE, RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import type { BundleItem, BundleMap, ProductId, ToppingGroup, ToppingMap } from './catalogueRecords';

type ListFlag = 'isPromo' | 'isPredefined' | 'isRecommendation' | 'isBYOP';

export type ByopData = { planId: ProductId; data: Partial<BundleItem> };

const listFlags: Record<string, ListFlag | undefined> = {
  [PROMO_PACKAGE]: 'isPromo',
  [PREDEFINED_PACKAGE]: 'isPredefined',
  [RECOMMENDATION_PACKAGE]: 'isRecommendation',
};

export function clearPackagesByTypes(packages: BundleMap, listType: string): BundleMap {
  const flag = listFlags[listType] ?? 'isBYOP';
  return Object.fromEntries(Object.entries(packages).filter(([, item]) => !item[flag]));
}

/** For a list that is about to come anew: what it doesn't bring again is no longer sold. */
export function markGone(known: BundleMap, listType: string): BundleMap {
  // What is no longer recommended may still be, and a package of one's own by its making.
  if (listType !== PROMO_PACKAGE && listType !== PREDEFINED_PACKAGE) return known;
  const others = clearPackagesByTypes(known, listType);
  return Object.fromEntries(
    Object.entries(known).map(([id, item]) => [id, Object.hasOwn(others, id) ? item : { ...item, isGone: true }]),
  );
}

export function transformSetByopData(packages: BundleMap, { planId, data }: ByopData): BundleMap {
  return { ...packages, [planId]: { ...packages[planId], ...data } };
}

export function transformSetLboData(packages: BundleMap, offers?: BundleItem[] | null): BundleMap {
  if (!offers?.length) return packages;
  return { ...packages, ...Object.fromEntries(offers.map(offer => [offer.id, offer])) };
}

export function transformSetLboAddon(toppings: ToppingMap, groups?: Pick<ToppingGroup, 'data'>[] | null): ToppingMap {
  return (groups ?? []).reduce<ToppingMap>((merged, group) => ({ ...merged, ...group.data }), toppings);
}
