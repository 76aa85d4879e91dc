import { useRef } from 'react';
import { useClosing, useFocus } from '@/components';
import { errandInView } from '@/store/errands';
import { useAppDispatch } from '@/store/hooks';
import type { OrderCart } from '@/store/slices/order';
import { store } from '@/store/store';
import { isOfCart, putPlansInCart } from '../orderHelper';

/**
 * For a page that opens the shop on its order, which takes the cart's place there. Call it before: a cart that was about
 * something else is back with the page, unless the shop has ordered.
 */
export function useLentCart() {
  const dispatch = useAppDispatch();
  const lent = useRef<{ cart: OrderCart; errand: number }>(undefined);

  function takeBack() {
    if (lent.current?.errand === errandInView(store.getState())) dispatch(putPlansInCart(lent.current.cart));
    lent.current = undefined;
  }
  useFocus(takeBack);
  // From the shop a link may lead home past this page.
  useClosing(takeBack);

  return function lendCart() {
    const state = store.getState();
    lent.current = isOfCart(state) ? undefined : { cart: state.order.cart, errand: errandInView(state) };
  };
}
