import { store } from '@/store/store';

/**
 * For `useErrand`: the shop may have ordered the same basket since, and of those orders the server keeps the newest. An
 * older errand's basket has been bought or given up.
 */
export const basketPage = {
  successorOf: (own: number) => Math.max(own, store.getState().payment.basketErrand ?? own),
};
