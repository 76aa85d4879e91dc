import type { ToppingCategory, ToppingItem } from '@/store/catalogueRecords';
import type { RootState } from '@/store/types';

export const ROAMING = 'roaming';

/** What the topping sheet lists: a category by its key, or one destination of the roaming toppings by its title. */
export type GiftShelf = { category: string; country?: string };

const isSame = (text: string | null | undefined, other: string) => text?.toLowerCase() === other.toLowerCase();

type Toppings = Pick<RootState['products'], 'addonData' | 'toppingCategory'>;

export function toppingsOn({ addonData, toppingCategory }: Toppings, { category, country }: GiftShelf) {
  const items: ToppingItem[] = Object.values(addonData).filter(topping =>
    country === undefined ? isSame(topping.category.name, category) : isSame(topping.country, country),
  );
  const record: ToppingCategory | undefined = toppingCategory[category];
  return { items, title: country ?? record?.title, subtitle: record?.desc };
}
