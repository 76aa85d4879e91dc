import { store } from '@/store/store';

/** For `useErrand`: the shop may have ordered the same basket since, and of those orders the server keeps the newest. */
export const basketPage = { successorOf: (own: number) => store.getState().payment.basketErrand ?? own };
