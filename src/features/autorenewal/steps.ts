import { Analytic } from '@/analytics/Analytic';
import { ifStillHere } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { AppRouteNavigate } from '@/navigation/reference';
import type { AutorenewalItem } from '@/store/slices/autorenewal';
import { clearOrder } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { setAutorenewalToDraft } from './actions';
import { reportOf } from './records';

/** Orders the first period and opens the page on which it is paid. Run it with `send`. */
export const subscribe =
  (item: AutorenewalItem): Thunk =>
  async dispatch => {
    Analytic.onAutoRenewalDetailConfirm(reportOf(item));
    dispatch(clearOrder());
    await dispatch(setAutorenewalToDraft({ itemId: Number(item.id) || 0, price: wholeAmount(item.price) }));
    await dispatch(placeOrder('subscription'));
    dispatch(ifStillHere(() => AppRouteNavigate('PAYMENTAUTORENEWAL')));
  };
