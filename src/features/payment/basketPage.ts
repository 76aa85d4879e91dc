import { store } from '@/store/store';

/**
 * For `useErrand`: the shop may have ordered the same basket since, and of those orders the server keeps the newest. An
 * older errand's basket has been bought or given up.
 */
export const basketPage = {
  successorOf: (own: number) => Math.max(own, store.getState().payment.basketErrand ?? own),
};

/** For the `useErrand` of a shop, where the user chooses anew, or changes the basket's order. */
export const shopPage = (isEdit: boolean) => (isEdit ? basketPage : { isNew: true });

/** For a page that lies over the shop and shares its errand. Whoever opens it by a link has chosen nothing yet. */
export const pageOverShop = ({ isEdit, isDeeplink }: { isEdit?: boolean; isDeeplink?: boolean } = {}) =>
  isEdit ? basketPage : { isNew: isDeeplink };
