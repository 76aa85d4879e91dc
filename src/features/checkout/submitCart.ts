import { sendDataAnalitycOnSubmitOrderVodazo, submitCartToDraft } from '@/features/orders/orderHelper';
import { orderAnew } from '@/features/orders/placing/orderAnew';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import type { OrderPage } from './openOrder';

/** Orders what the cart holds, and answers the page on which it is paid. Only the checkout can ship goods. */
export const submitCart = (): Thunk<OrderPage> =>
  orderAnew(async (dispatch, getState) => {
    const { cart } = getState().order;
    sendDataAnalitycOnSubmitOrderVodazo(cart);
    await dispatch(submitCartToDraft());
    await dispatch(placeOrder('renew'));
    const needsCheckout = !isEmpty(cart.nontelco) || getValueConfig('vodazo_checkout') === 'new_checkout';
    return needsCheckout ? 'VODAZOCHECKOUT' : 'PAYMENTVODAZO';
  });
