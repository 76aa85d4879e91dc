import { Analytic } from '@/analytics/Analytic';
import { wholeAmount } from '@/features/orders/amounts';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ProductId } from '@/store/catalogueRecords';
import type { AutorenewalItem } from '@/store/slices/autorenewal';
import { setLoading } from '@/store/slices/modal';
import { clearOrder } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { getAutorenewalSubscriptions, setAutorenewalToDraft, unsubscribeAutorenewal } from './actions';
import { reportOf } from './records';

/** Orders the first period and opens the page on which it is paid. Run it with `send`. */
export const subscribe =
  (item: AutorenewalItem): Thunk =>
  async (dispatch, _, visit) => {
    Analytic.onAutoRenewalDetailConfirm(reportOf(item));
    dispatch(clearOrder());
    await dispatch(setAutorenewalToDraft({ itemId: Number(item.id) || 0, price: wholeAmount(item.price) }));
    await dispatch(placeOrder('subscription'));
    if (visit.isHere()) AppRouteNavigate('PAYMENTAUTORENEWAL');
  };

const isStillListed =
  (bssOrderId: ProductId): Thunk<boolean> =>
  async (dispatch, getState) => {
    await dispatch(getAutorenewalSubscriptions());
    return Object.hasOwn(getState().autorenewal.subscriptions, String(bssOrderId));
  };

/**
 * Ends a subscription and closes its page. The answer may have been lost on its way, so a failure counts only while the
 * server still lists the subscription. `onSuccess` runs even after the user has left.
 */
export const unsubscribe =
  (bssOrderId: ProductId, onSuccess?: () => unknown): Thunk =>
  async (dispatch, _, visit) => {
    dispatch(setLoading(true));
    await dispatch(unsubscribeAutorenewal(bssOrderId)).catch(async (failure: unknown) => {
      if (await dispatch(isStillListed(bssOrderId)).catch(() => true)) throw failure;
    });
    if (visit.isHere()) AppGoBack();
    onSuccess?.();
  };
