/*
 * Carries out the two deeds of automatic renewal: ordering the first period and ending a
 * subscription. Both are thunks that wait for the server's part and then move the user on only if
 * the visit is still on the page. The list of subscriptions in the store decides whether there is
 * anything to end and whether the ending has worked.
 */
import { Analytic } from '@/analytics/Analytic';
import { once } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import { orderAnew, tellingOfVoucher } from '@/features/orders/placing/orderAnew';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { unlessClosed } from '@/features/startSettings/lineStanding';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ProductId } from '@/store/catalogueRecords';
import type { AutorenewalItem } from '@/store/slices/autorenewal';
import { clearOrder } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import {
  getAutorenewalPackages,
  getAutorenewalSubscriptions,
  getAutorenewalToppings,
  setAutorenewalToDraft,
  unsubscribeAutorenewal,
} from './actions';
import { reportOf } from './records';

/** Orders the first period and opens the page on which it is paid. Run it with `send`. */
export const subscribe =
  (item: AutorenewalItem): Thunk =>
  async (dispatch, _, visit) => {
    Analytic.onAutoRenewalDetailConfirm(reportOf(item));
    // The order slice is cleared before the draft is set, and placing waits for the draft. An id
    // that is not a number becomes 0 here, since Number gives NaN for it.
    const order: Thunk<unknown> = async dispatch => {
      dispatch(clearOrder());
      await dispatch(setAutorenewalToDraft({ itemId: Number(item.id) || 0, price: wholeAmount(item.price) }));
      return dispatch(placeOrder('subscription'));
    };
    // This thunk goes to orderAnew with the order, so it has to fetch the list the item came from.
    // Anything other than a package counts as a topping.
    const loadPrices = item.type === 'package' ? getAutorenewalPackages() : getAutorenewalToppings();
    await dispatch(unlessClosed(tellingOfVoucher('subscription', orderAnew(order, loadPrices))));
    // The user may have left during the wait, and should not be pulled to the payment page then. A
    // rejected dispatch above skips this line altogether.
    if (visit.isHere()) AppRouteNavigate('PAYMENTAUTORENEWAL');
  };

const isListed = ({ autorenewal }: RootState, bssOrderId: ProductId) =>
  Object.hasOwn(autorenewal.subscriptions, String(bssOrderId));

/** Ends a subscription and closes its page. `onSuccess` runs even after the user has left. Run it with `send`. */
export const unsubscribe =
  (bssOrderId: ProductId, onSuccess?: () => unknown): Thunk =>
  async (dispatch, _, visit) => {
    // The deed carries the id, so ending one subscription is kept apart from ending another. If
    // the store no longer lists it, act gives false and sends no request.
    await dispatch(
      once<unknown, boolean>({
        deed: `unsubscribe:${bssOrderId}`,
        // The server would refuse to end it again.
        act: async (dispatch, getState) =>
          isListed(getState(), bssOrderId) && dispatch(unsubscribeAutorenewal(bssOrderId)),
        // Finds out how things stand by loading the list again before reading it, since the stored
        // one may still show the old state.
        async look(dispatch, getState) {
          await dispatch(getAutorenewalSubscriptions());
          return isListed(getState(), bssOrderId);
        },
        // A subscription that is gone gives true. One still listed gives undefined rather than
        // false, so it yields no result.
        resultOf: (__, isStillListed) => !isStillListed || undefined,
      }),
    );
    if (visit.isHere()) AppGoBack();
    onSuccess?.();
  };
