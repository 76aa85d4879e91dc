import { useLayoutEffect } from 'react';
import { useErrand } from '@/components';
import { isOfCart } from '@/features/orders/orderHelper';
import { isBeneath } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { clearCart } from '@/store/slices/order';
import { noteBasketErrand } from '@/store/slices/payment';
import { store } from '@/store/store';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import type { PaymentKind } from './kinds';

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

/**
 * For a page that has loaded its order: pages beneath that show the same basket go on with it. What was bought in one tap
 * takes no basket's place. Whoever joins has only a part of the order in the cart.
 */
export const noteBasketOrder = (shop: PaymentKind['shop']) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (shop === 'join' || (shop === 'renew' && isOfCart(getState()))) dispatch(noteBasketErrand());
};

const dropGivenUp = (): Thunk => async (dispatch, getState) => {
  const isStillShown = isBeneath('TOPUPPAGE', 'PERSONALIZETOPPING', 'VODAZOFLASHSALE', 'NONTELCOSHOP', 'VODAZOCART');
  if (getState().order.cart.isOrdered && !isStillShown) dispatch(clearCart());
};

/**
 * For a page that adds to what is in the basket. Whoever opens it to choose anew has given up the packages that were ordered
 * before, unless a page beneath still shows them. Goods stay, since none are paid without a courier.
 */
export function useChoosingErrand(page: { isNew?: boolean; successorOf?: (own: number) => number }) {
  const dispatch = useAppDispatch();
  const { isNew } = page;
  useErrand(undefined, page);
  useLayoutEffect(() => void (isNew && dispatch(dropGivenUp())), [dispatch, isNew]);
}
