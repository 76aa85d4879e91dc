import type { ToppingCategory, ToppingItem } from '@/store/catalogueRecords';
import type { GiftChoice } from './choosing';

const ROAMING = 'roaming';

/** The shop's lists in the store come and go beneath an open gift page. */
export type GiftShelf = { category: ToppingCategory; toppings: ToppingItem[] };

/** What the topping sheet lists. */
export type OpenShelf = GiftShelf & Pick<GiftChoice, 'loadPrices'> & { country?: string };

const isSame = (text: string | null | undefined, other: string) => text?.toLowerCase() === other.toLowerCase();

/** The roaming toppings are listed by destination. */
export const lacksDestination = ({ category, country }: OpenShelf) =>
  category.name === ROAMING && country === undefined;

export const toppingsOn = ({ category, toppings, country }: OpenShelf) =>
  toppings.filter(topping =>
    country === undefined ? isSame(topping.category.name, category.name) : isSame(topping.country, country),
  );
