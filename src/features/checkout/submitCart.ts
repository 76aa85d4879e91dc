import { sideBySide } from '@/components';
import { getCredits } from '@/features/catalogue/creditActions';
import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { getNonTelcoListItem } from '@/features/catalogue/goods/actions';
import { renewOwnPrice } from '@/features/catalogue/ownPackage';
import { getPackages } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import { isTurnedDown } from '@/features/orders/actions';
import { sendDataAnalitycOnSubmitOrderVodazo, submitCartToDraft } from '@/features/orders/orderHelper';
import { orderAnew, tellingOfVoucher } from '@/features/orders/placing/orderAnew';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { placeChanged } from '@/features/payment/placeChanged';
import { keepVoucherDropped } from '@/features/payment/vouchers';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import { unlessClosed } from '@/features/startSettings/lineStanding';
import { inViewOf } from '@/store/errandRecords';
import { errandInView } from '@/store/errands';
import { clearOrderDelivery, orderDelivery, setOrderVoucher } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { RootState, Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { withoutCourier } from './delivery';
import type { OrderPage } from './openOrder';

const orderCart =
  (place: Thunk<unknown>): Thunk<OrderPage> =>
  async (dispatch, getState) => {
    const { cart } = getState().order;
    sendDataAnalitycOnSubmitOrderVodazo(cart);
    await dispatch(submitCartToDraft());
    await dispatch(place);
    const needsCheckout = !isEmpty(cart.nontelco) || getValueConfig('vodazo_checkout') === 'new_checkout';
    return needsCheckout ? 'VODAZOCHECKOUT' : 'PAYMENTVODAZO';
  };

const shop = { path: 'vodazo' };

export const loadCartPrices: Thunk<unknown> = (dispatch, getState) => {
  const { bundle, addon, credit, nontelco, bundleFS, addonFS } = getState().order.cart;
  const lists = [
    !isEmpty(bundle) && getPackages(shop),
    renewOwnPrice(bundle),
    !isEmpty(addon) && getTopping(shop),
    !isEmpty(credit) && getCredits(shop),
    !isEmpty(nontelco) && getNonTelcoListItem(),
    !(isEmpty(bundleFS) && isEmpty(addonFS)) && fetchRenewSale(),
  ];
  return dispatch(sideBySide(lists));
};

const submitChangedCart: Thunk<OrderPage> = (dispatch, getState) => {
  dispatch(keepVoucherDropped());
  const { order, voucher } = getState();
  const place: Thunk = async dispatch => {
    dispatch(setOrderVoucher(order.draft.voucher));
    dispatch(setSelectedVoucherPaymentDraft(voucher.selectedVoucherPaymentDraft));
    await dispatch(placeChanged(placeOrder('renew')));
  };
  return dispatch(orderAnew(orderCart(place), loadCartPrices));
};

/** The delivery of the basket's last order, unless that is from before this visit to the shop: then it was given up. */
function chosenDelivery(state: RootState) {
  const { basketErrand } = state.payment;
  if (basketErrand === null || basketErrand < errandInView(state)) return null;
  const { delivery, price } = inViewOf(basketErrand, state).order.draft;
  return delivery && { delivery, price: price?.logistic ?? 0 };
}

/** The courier may ask another price by now, or not ride at this hour. The checkout lets the user choose again. */
const placeWithCourier =
  (chosen: ReturnType<typeof chosenDelivery>): Thunk<unknown> =>
  async (dispatch, getState) => {
    dispatch(chosen ? orderDelivery(chosen) : clearOrderDelivery());
    try {
      return await dispatch(placeOrder('renew'));
    } catch (failure) {
      const { delivery } = getState().order.draft;
      if (!delivery?.logistic.type || !isTurnedDown(failure)) throw failure;
      dispatch(withoutCourier(delivery.address));
      return dispatch(placeOrder('renew'));
    }
  };

const orderNewCart: Thunk<OrderPage> = (dispatch, getState) => {
  const place = placeWithCourier(chosenDelivery(getState()));
  return dispatch(tellingOfVoucher('basket', orderAnew(orderCart(place), loadCartPrices)));
};

const submitNewCart: Thunk<OrderPage> = (dispatch, getState) => {
  const { bundle, addon, credit, bundleFS, addonFS } = getState().order.cart;
  const isGoodsAlone = [bundle, addon, credit, bundleFS, addonFS].every(isEmpty);
  return dispatch(isGoodsAlone ? orderNewCart : unlessClosed(orderNewCart));
};

/**
 * Orders what the cart holds, and answers the page on which it is paid. Only the checkout can ship goods.
 * With `isEdit` the order in hand was changed in the cart, and keeps its voucher.
 */
export const submitCart = ({ isEdit = false } = {}): Thunk<OrderPage> => (isEdit ? submitChangedCart : submitNewCart);
