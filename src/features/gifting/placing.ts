import { showFailure } from '@/components';
import { mappingOrderDetail } from '@/features/orders/rebuiltDraft';
import { isHandled } from '@/features/payment/failures';
import { replaceOrder, type OrderRecipe } from '@/features/payment/recreation';
import {
  clearOrderDetail,
  clearOrderIdSelected,
  setOrder,
  setOrderDetail,
  setOrderIdSelected,
  type OrderDetail,
} from '@/store/slices/order';
import type { AppDispatch, RootState, Thunk } from '@/store/types';

/**
 * Orders a gift, unless the one that the page has ordered before turns out to be paid. `earlier` is the order that was
 * selected when the page opened, which belongs to another errand.
 */
export const placeGift =
  (recipe: OrderRecipe, earlier?: string | null): Thunk =>
  async (dispatch, getState) => {
    if (getState().order.orderIdSelected === earlier) {
      dispatch(clearOrderIdSelected());
      dispatch(clearOrderDetail());
    }
    await dispatch(replaceOrder(recipe));
  };

/** From here on this gift is the order to pay or to follow, whatever others have been opened since. */
export const holdGift = (order: OrderDetail) => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(setOrderDetail(order));
  dispatch(setOrder({ ...mappingOrderDetail(getState()), orderId: order.order_id }));
  dispatch(setOrderIdSelected(order.order_id));
};

/** The generic popup, unless the user has been told already. */
export const showIfUntold = (failure: unknown) => (dispatch: AppDispatch) => {
  if (!isHandled(failure)) dispatch(showFailure('choosing a gift', failure));
};
