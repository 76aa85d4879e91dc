import { showFailure } from '@/components';
import { mappingOrderDetail } from '@/features/orders/rebuiltDraft';
import { isHandled } from '@/features/payment/failures';
import { setOrder, setOrderDetail, setOrderIdSelected, type OrderDetail } from '@/store/slices/order';
import type { AppDispatch, RootState } from '@/store/types';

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
