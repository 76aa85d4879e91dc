import { markSession } from '@/api/staleRequests';
import { clearOrderVoucher, setOrder } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import { isEmpty } from '@/utils/values';
import type { OrderPage } from '../openOrder';
import { sendDataAnalitycOnSubmitOrderVodazo, submitCartToDraft } from '../orderHelper';
import { placeOrder } from '../placing/placeOrder';

/** Orders what the cart holds, and answers the page on which it is paid. Only the checkout can ship goods. */
export const submitCart = (): Thunk<OrderPage> => async (dispatch, getState) => {
  const { cart, draft } = getState().order;
  const hasSessionEnded = markSession();
  sendDataAnalitycOnSubmitOrderVodazo(cart);
  await dispatch(submitCartToDraft());
  dispatch(clearOrderVoucher());
  try {
    await dispatch(placeOrder('renew'));
  } catch (failure) {
    // A page underneath may still show the former order, and makes it anew from the draft.
    if (!hasSessionEnded()) dispatch(setOrder(draft));
    throw failure;
  }
  const needsCheckout = !isEmpty(cart.nontelco) || getValueConfig('vodazo_checkout') === 'new_checkout';
  return needsCheckout ? 'VODAZOCHECKOUT' : 'PAYMENTVODAZO';
};
