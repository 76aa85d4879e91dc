import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { underCover } from '@/api/underCover';
import { offeringSettings, showFailure, showNotice } from '@/components';
import { getOrderDetail } from '@/features/orders/actions';
import { getLogisticList, getLogisticPrice, getRequestSimLogisticPrice } from '@/features/orders/couriers/actions';
import { formatPriceList } from '@/features/orders/couriers/records';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { isVoucherGone } from '@/features/payment/failures';
import { placeJoinOrder } from '@/features/payment/join/catalogue';
import { releaseVoucher, takeVoucherOff } from '@/features/pickup/outlets/ordering';
import { orderCard } from '@/features/simRequest/cardOrder';
import { AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import { setLocDelivery } from '@/store/slices/location';
import { orderDelivery } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER } from '@/utils/constants/orders';
import { isLocationOff, requestAccessLocation } from '@/utils/location';
import { handleAsync, isEmpty } from '@/utils/values';
import type { Recipient, RecipientField } from './checks';
import { areaText } from './savedAddress';

export type OrderMode = 'join' | 'simRequest' | 'replacement';

export type Logistic = { type: string; shippingFee: number; deliveryCost: number };

export const refreshPrices =
  (mode: OrderMode): Thunk =>
  async (dispatch, getState) => {
    const { zipCode, latlong } = getState().location.delivery;
    if (!zipCode) return;
    const askForPrices =
      mode === 'replacement'
        ? getRequestSimLogisticPrice({ params: { shipping_receiver_zipcode: zipCode } })
        : getLogisticPrice({ params: { kodepos: zipCode, latlong } });
    const request = underCover(dispatch =>
      // The page may have opened without the list, and prices alone offer nothing.
      Promise.all([dispatch(askForPrices), isEmpty(getState().logistic.data) && dispatch(getLogisticList())]),
    );
    const [answer] = await dispatch(request);
    dispatch(setLocDelivery({ priceList: formatPriceList(answer) }));
  };

export const openMap =
  (params?: { isChangeProfileAddress: true }): Thunk =>
  async (dispatch, _, visit) => {
    const [, failure] = await handleAsync(requestAccessLocation());
    if (failure && isLocationOff(failure)) dispatch(showNotice('deniedLocation', offeringSettings));
    else if (visit.isHere()) AppRoutePush('DELIVERYMAPGOSEND', params);
  };

/** The popup for the message of `validateDeliveryOrder`. */
export function explainFault(fault: string, zipCode: string, focus: (field: RecipientField) => void) {
  const thenFocus = (field: RecipientField) => ({ onPressLeft: () => focus(field) });
  if (fault.includes('recipientName')) return showNotice('pleaseInputRecipient', thenFocus('name'));
  if (fault.includes('recipientPhone')) return showNotice('pleaseInputPhoneNumberOnly', thenFocus('phone'));
  const aboutStreet = { type: 'jne', leftButtonTitle: 'button.inputAddress', ...thenFocus('address') } as const;
  if (fault.includes('recipientAddress')) return showNotice('pleaseInputAddress', aboutStreet);
  if (fault === 'addressInformation') {
    if (!zipCode) return showNotice('pleaseInputPostcode');
    return showNotice('pleaseInputAddress', { ...aboutStreet, desc: 'form.notes.addressValidation' });
  }
  return fault === 'logisticInformation' ? showNotice('noDeliverySelected') : showFailure('form of a delivery', fault);
}

/** For a first SIM card, whose order was made with its number. The order for a new card is only made now. */
const hasExpired: Thunk<boolean> = async dispatch => {
  try {
    return Boolean((await dispatch(getOrderDetail())).isExpired);
  } catch (failure) {
    dynatrace.userFailToSubmitSimDelivery(failure);
    return failure === EXPIRED_ORDER;
  }
};

const orderJoin =
  (recipient: Recipient, logistic: Logistic, voucher_code?: string): Thunk =>
  async (dispatch, getState) => {
    const { location } = getState();
    const where = { name: recipient.name, address: recipient.address, district: areaText(location.delivery) };
    const { type, deliveryCost } = logistic;
    void Analytic.onSubmitDelivery({ ...where, delivery_price: deliveryCost, delivery_method: type });
    dynatrace.userSubmitSimDelivery({
      ...where,
      zipcode: location.delivery.zipCode,
      deliveryMethod: type,
      deliveryCost,
    });
    try {
      await dispatch(placeJoinOrder('joinDelivery', { fields: { voucher_code: null } }));
    } catch (failure) {
      dynatrace.userFailToSubmitSimDelivery(failure);
      if (!voucher_code || !isVoucherGone(failure)) throw failure;
      await dispatch(releaseVoucher(voucher_code));
      await dispatch(orderJoin(recipient, logistic));
    }
  };

export const storeDelivery =
  (recipient: Recipient, logistic: Logistic): Thunk =>
  async (dispatch, getState) => {
    const address = { ...getState().location.delivery, ...recipient };
    dispatch(orderDelivery({ price: logistic.deliveryCost, delivery: { address, logistic } }));
    void insider.onpressDelivery(logistic.type);
  };

/** For a delivery that has passed its checks. */
export const orderCourier =
  (mode: OrderMode, recipient: Recipient, logistic: Logistic): Thunk =>
  async (dispatch, getState, visit) => {
    // Read first: the order's detail brings a voucher of its own.
    const voucherCode = getState().order.draft.voucher?.data?.voucher_code;
    await dispatch(storeDelivery(recipient, logistic));

    if (mode !== 'join') {
      const isDue = logistic.deliveryCost > 0;
      return dispatch(orderCard(async dispatch => ({ orderId: await dispatch(placeOrder('simDelivery')), isDue })));
    }
    if (await dispatch(underCover(hasExpired))) return dispatch(expiredOrderHandler());
    await dispatch(orderJoin(recipient, logistic, voucherCode));
    await dispatch(takeVoucherOff(voucherCode));
    if (visit.isHere()) AppRouteNavigate('PAYMENTIJOIN', { isChangePaymentMethod: false });
  };
