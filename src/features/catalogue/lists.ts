import type { BundleItem, BundleMap, ToppingCategory, ToppingRecommendation } from '@/store/catalogueRecords';

export const MAX_FAVOURITES = 8;

export const inOrder = <Item extends { order?: number }>(items: Item[]) =>
  [...items].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));

export function splitBundleItems(packages: BundleMap) {
  const all = Object.values(packages);
  const BYOBundle: Partial<BundleItem> = all.find(item => item.isBYOP) ?? {};
  return {
    promoBundle: inOrder(all.filter(item => item.isPromo)),
    predefinedBundle: inOrder(all.filter(item => item.isPredefined)),
    BYOBundle,
  };
}

function pinnedFirst(recommendations: ToppingRecommendation[], pinned: ToppingCategory[]) {
  if (recommendations.length < 2) return recommendations;
  return recommendations
    .map(item => (pinned.some(({ name }) => name === item.category) ? { ...item, isPinned: true } : item))
    .sort((a, b) => Number(b.isPinned) - Number(a.isPinned));
}

export function transformToppingPreferences(
  categories: ToppingCategory[],
  recommendations?: ToppingRecommendation[] | null,
) {
  const sorted = inOrder(categories);
  const pinned = sorted.filter(item => item.isPinned);
  const favourites = [...pinned, ...sorted.filter(item => !item.isPinned && item.userPreferences)];
  const others = [...sorted.filter(item => !favourites.includes(item)), ...favourites.slice(MAX_FAVOURITES)];
  return {
    // Without any favourite the first categories stand in, and stay among the others too.
    toppingPreferences: (favourites.length > 0 ? favourites : others).slice(0, MAX_FAVOURITES),
    toppingNonPreferences: others.length > 2 ? inOrder(others) : others,
    toppingRecommendation: pinnedFirst(recommendations ?? [], pinned),
  };
}
