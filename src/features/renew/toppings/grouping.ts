import type { ToppingCategory, ToppingItem, ToppingMap } from '@/store/catalogueRecords';
import type { RootState } from '@/store/types';
import { ownEntry } from '@/utils/values';

type Categories = Record<string, ToppingCategory>;

/** What the category sheet lists: a category, or one destination of the roaming toppings. */
export type Shelf =
  | { group: string; title: string; region?: undefined }
  | { group?: undefined; title?: undefined; region: string; subtitle: string };

export const categoryNamed = (categories: Categories | null, name = '') => ownEntry(categories, name);

/** A subscription's category is listed even with nothing on sale, since its press then explains why. */
export function mapToppingCategoryHandler(toppingData: ToppingMap | null, categories: Categories | null) {
  const toppings = Object.values(toppingData ?? {});
  // The offers of the place have none, and may be there alone.
  if (!categories || !toppings.some(({ category }) => category.name))
    return { toppingList: [], toppingCategoryList: [] };

  const all = Object.values(categories);
  if (all.length === 0) return { toppingList: toppings, toppingCategoryList: [] };

  const categoryOf = (topping: ToppingItem) => categoryNamed(categories, topping.category.name);
  const inUse = toppings.flatMap(topping => categoryOf(topping) ?? []);
  return {
    toppingList: toppings.map((topping): ToppingItem => ({
      ...topping,
      category: categoryOf(topping) ?? { name: '' },
    })),
    toppingCategoryList: [...new Set([...inUse, ...all.filter(item => item.name && item.isSinglePurchase)])],
  };
}

export const mappingSelectedAddOnList = (toppings: ToppingItem[], { group, region }: Shelf) =>
  toppings.filter(({ category, country }) =>
    region === undefined ? category.name === group.toLowerCase() : country?.toLowerCase() === region.toLowerCase(),
  );

export const offeredCategories = ({ products }: Pick<RootState, 'products'>) =>
  mapToppingCategoryHandler(products.addonData, products.toppingCategory).toppingCategoryList;
