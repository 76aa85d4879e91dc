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
