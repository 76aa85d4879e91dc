import { createContext, use } from 'react';
import { doNothing } from '@/store/shapes';
import type { GiftChoice } from './choosing';
import type { OpenShelf } from './shelf';

interface GiftPage {
  isRequest: boolean;
  /** Puts the one item into the draft and orders it. */
  giveItem: (choice: GiftChoice) => void;
  selectToppingGroupHandler: (shelf: OpenShelf) => void;
}

export const GiftContext = createContext<GiftPage>({
  isRequest: false,
  giveItem: doNothing,
  selectToppingGroupHandler: doNothing,
});

export const useGiftPage = () => use(GiftContext);
