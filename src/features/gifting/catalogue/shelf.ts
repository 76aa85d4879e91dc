import type { ToppingCategory, ToppingItem } from '@/store/catalogueRecords';

const ROAMING = 'roaming';

/** What the topping sheet lists. The shop's lists in the store come and go beneath an open gift page. */
export type GiftShelf = { category: ToppingCategory; toppings: ToppingItem[]; country?: string };

const isSame = (text: string | null | undefined, other: string) => text?.toLowerCase() === other.toLowerCase();

/** The roaming toppings are listed by destination. */
export const lacksDestination = ({ category, country }: GiftShelf) =>
  category.name === ROAMING && country === undefined;

export const toppingsOn = ({ category, toppings, country }: GiftShelf) =>
  toppings.filter(topping =>
    country === undefined ? isSame(topping.category.name, category.name) : isSame(topping.country, country),
  );
