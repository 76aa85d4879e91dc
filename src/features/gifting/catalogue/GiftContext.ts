import { createContext, use } from 'react';
import { doNothing } from '@/store/shapes';
import type { GiftChoice } from './choosing';
import type { GiftShelf } from './shelf';

interface GiftPage {
  isRequest: boolean;
  /** How often an order was refused, as for a price that has changed since its list was loaded. */
  refusals: number;
  /** Puts the one item into the draft and orders it. */
  giveItem: (choice: GiftChoice) => void;
  selectToppingGroupHandler: (shelf: GiftShelf) => void;
}

export const GiftContext = createContext<GiftPage>({
  isRequest: false,
  refusals: 0,
  giveItem: doNothing,
  selectToppingGroupHandler: doNothing,
});

export const useGiftPage = () => use(GiftContext);
