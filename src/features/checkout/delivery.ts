import { getLogisticList, getLogisticPrice } from '@/features/orders/couriers/actions';
import type { CourierChoice } from '@/features/orders/couriers/choices';
import { formatPriceList } from '@/features/orders/couriers/records';
import { placeChanged } from '@/features/payment/placeChanged';
import type { Recreation } from '@/features/payment/routeParams';
import { setLocDelivery } from '@/store/slices/location';
import { clearReserveStockData, setDeliveryNonTelco, type NonTelcoDelivery } from '@/store/slices/nontelco';
import { clearCartNonTelco, clearOrderDraftNonTelco, orderDelivery, type DeliveryAddress } from '@/store/slices/order';
import type { ProfileAddress } from '@/store/slices/profile';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { goodsWeight } from '@/features/orders/placing/shipping';
import { makeChangedOrder } from './changedOrder';

const fromProfile = (home: ProfileAddress): NonTelcoDelivery => ({
  name: home.receiverName,
  phone: home.receiverNumber,
  address: home.receiverAddress,
  latlong: home.receiverLonglat,
  zipCode: home.receiverZipcode,
  district: home.receiverDistrict,
  subDistrict: home.receiverSubdistrict,
  city: home.receiverCity,
  titleLatLong: home.titleLatLong,
  addressLatLong: home.addressLatLong,
});

/** They are the same for every address, so the known ones serve when the new list is lost. */
const renewCouriers: Thunk = async (dispatch, getState) => {
  await dispatch(getLogisticList()).catch((failure: unknown) => {
    if (isEmpty(getState().logistic.data)) throw failure;
  });
};

export const initDeliveryNonTelco =
  (weight: number): Thunk =>
  async (dispatch, getState) => {
    const { nontelco, profile } = getState();
    if (!nontelco.delivery.address && !nontelco.delivery.latlong && profile.addressInformation) {
      dispatch(setDeliveryNonTelco(fromProfile(profile.addressInformation)));
    }
    // The prices that are held may be those of another address or weight.
    dispatch(setLocDelivery({ priceList: null }));
    const { zipCode, latlong } = getState().nontelco.delivery;
    if (!zipCode && !latlong) return;

    const params = { kodepos: zipCode, item_weight: weight, ...(latlong && { latlong }) };
    const [prices] = await Promise.all([dispatch(getLogisticPrice({ params })), dispatch(renewCouriers)]);
    dispatch(setLocDelivery({ priceList: formatPriceList(prices) }));
  };

export const withoutCourier = (address?: DeliveryAddress) =>
  orderDelivery({ delivery: { address, logistic: {} }, price: 0 });

export const saveAddress =
  (address: DeliveryAddress): Thunk =>
  async dispatch => {
    dispatch(setDeliveryNonTelco(address));
    dispatch(withoutCourier(address));
  };

/** A courier stays in the draft only with an order that ships by it: pay goes by the draft's. */
export const submitCourierPrice =
  (reload?: Thunk<unknown>): Thunk<Recreation> =>
  async (dispatch, getState) => {
    const { recreation, isMade } = await dispatch(makeChangedOrder(placeChanged(placeOrder('renew')), reload));
    if (!isMade) dispatch(withoutCourier(getState().order.draft.delivery?.address));
    return recreation;
  };

export const chooseCourier =
  (choice: CourierChoice, reload?: Thunk<unknown>): Thunk<Recreation> =>
  (dispatch, getState) => {
    const { order, nontelco } = getState();
    const { value: type, icon, title, duration, shippingFee, deliveryCost } = choice;
    const weight = goodsWeight(order.draft.nontelco);
    const logistic = { type, icon, title, duration, shippingFee, deliveryCost, weight };
    dispatch(orderDelivery({ delivery: { address: nontelco.delivery, logistic }, price: deliveryCost }));
    return dispatch(submitCourierPrice(reload));
  };

export const dropSoldOutGoods = (): Thunk => async (dispatch, getState) => {
  if (!getState().nontelco.reserveStockData.isSoldout) return;
  dispatch(clearOrderDraftNonTelco());
  dispatch(clearCartNonTelco());
  dispatch(clearReserveStockData());
};
