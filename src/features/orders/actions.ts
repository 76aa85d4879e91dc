import { dataOf, isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { OperationName } from '@/api/endpoints';
import { answerOf, isServersOwn, mayHaveArrived, noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { showFailure, showingFailure, showPopup, type PopupFor } from '@/components';
import { HttpStatusError } from '@/libraries';
import {
  clearOrderVoucher,
  setBonusDetail,
  setChangePayment,
  setOrder,
  setOrderDetail,
  setOrderIdSelected,
  setOrderVoucher,
  type OrderDetail,
} from '@/store/slices/order';
import { setBenefitType } from '@/store/slices/referral';
import type { Thunk } from '@/store/types';
import { complainTo } from '@/store/visits';
import { EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants/orders';
import { MAINTENANCE_PAYMENT_INDOMARET, PAYMENT_INDOMARET_MAINTENANCE } from '@/utils/constants/payment';
import { isEmpty } from '@/utils/values';
import { transformerOrderDetail, type OrderDetailAnswer } from './records';
import { isOrderOfReward } from './rewardOrder';

const STATUS_EXPIRED = 3;
const HTTP_BUSY = 503;

export type CreatedOrder = { order_id?: string; payment_amount?: number | string };
type CreateAnswer = ApiResponseBody<CreatedOrder | undefined>;

const tellBusy = showPopup({
  cause: 'ordering while the server is busy',
  type: 'timeout',
  title: 'popup.title.orderTimeout',
  desc: 'popup.desc.orderTimeout',
});

export const ifBusy: PopupFor = failure =>
  failure instanceof HttpStatusError && failure.response.status === HTTP_BUSY
    ? (dispatch, _, visit) => complainTo(visit, () => dispatch(tellBusy))
    : undefined;

/** With `isLoading` false the caller holds the cover. */
export function postCovered(
  operation: OperationName,
  { isLoading = true, ...payload }: RequestPayload & { isLoading?: boolean },
  popupFor: PopupFor = () => undefined,
): Thunk<CreateAnswer> {
  const post = () => API[operation]<CreateAnswer>({ ...payload, failsOn: status => status === HTTP_BUSY });
  return showingFailure(popupFor, isLoading ? underCover(post) : post);
}

/** A refusal without words. */
export const CREATE_REFUSED = 'failedCreateOrder';

/** The server has read the order, and won't have it as it is. */
export const isTurnedDown = (failure: unknown) => failure === CREATE_REFUSED || isServersOwn(failure);

/** No where the order may have been made all the same. */
export const isOrderRefused = (failure: unknown) => failure === CREATE_REFUSED || !mayHaveArrived(failure);

export const postCreateOrder =
  (payload: RequestPayload): Thunk<CreatedOrder> =>
  async (dispatch, _, visit) => {
    const answer = await dispatch(
      postCovered('createOrder', payload, failure => ifBusy(failure) ?? showFailure('placing an order', failure)),
    );
    if (!isSuccess(answer)) throw isServersOwn(answer) && !answer.message ? CREATE_REFUSED : answer;
    if (!answer.data?.order_id) throw CREATE_REFUSED;
    if (visit.isHere()) {
      dispatch(setOrder({ orderId: answer.data.order_id }));
      dispatch(setOrderIdSelected(answer.data.order_id));
    }
    return answer.data;
  };

const postForData =
  (operation: OperationName, defaults?: RequestPayload) =>
  (payload: RequestPayload): Thunk<CreatedOrder | undefined> =>
  async dispatch => {
    const answer = await dispatch(postCovered(operation, { ...defaults, ...payload }));
    if (!isSuccess(answer)) throw answer;
    return answer.data;
  };

// A new card is ordered `once`, which tells of a failure only after it has looked for the order.
const untold = { isShowDefaultErrorPopup: false };

export const postCreateOrderNewSIM = postForData('createOrderNewSIM', untold);

export const postCreateOrderNewSIMActiveUser = postForData('createOrderNewSIMActiveUser', untold);

export const changePickupDelivery = postForData('setChangePickupDelivery');

export const postCreateOrderPickup =
  (payload: RequestPayload): Thunk<CreateAnswer> =>
  async dispatch => {
    const answer = await dispatch(postCovered('postCreateOrderPickup', payload, ifBusy));
    if (!isSuccess(answer)) throw answer;
    return answer;
  };

const postSimPickup =
  (operation: OperationName, defaults: RequestPayload) =>
  (payload: RequestPayload): Thunk<CreateAnswer> =>
  async dispatch => {
    const answer = await dispatch(postCovered(operation, { ...payload, ...defaults }));
    if (!isSuccess(answer)) throw answer;
    return answer;
  };

export const postCreateOrderPickupNewSIMPreactive = postSimPickup('createOrderNewSIMPickUp', untold);

export const postCreateOrderPickupNewSIMActive = postSimPickup('createOrderNewSIMPickUpActiveUser', {
  ...untold,
  params: { type: 'pickup' },
});

/** Whatever the order's state. */
export function recordOf(answer: OrderDetailAnswer): OrderDetail {
  const { user_voucher: voucher, benefit_type: benefitType } = answer.data;
  return {
    ...transformerOrderDetail(answer),
    voucher: voucher && !isEmpty(voucher.data) ? voucher : null,
    benefitType: benefitType ?? '',
  };
}

export function detailOf(answer: OrderDetailAnswer): OrderDetail {
  if (!answer.status || !isServersOwn(answer)) throw 'failed';
  if (answer.status === STATUS_EXPIRED || answer.is_expired === 1) throw EXPIRED_ORDER;
  if (!isSuccess(answer)) throw NO_TRANSACTION;
  return recordOf(answer);
}

/** Also where that came with an HTTP error: no gateway answers so. */
export function saysExpired(failure: unknown) {
  const answer = answerOf(failure);
  return isRecord(answer) && answer.status === STATUS_EXPIRED;
}

const withOrderId = (payload: RequestPayload | undefined, orderId: string | null) =>
  orderId ? { ...payload, headers: { ...payload?.headers, order_id: orderId } } : payload;

/**
 * Stores nothing, and asks for the selected order only when the caller names none.
 * Rejects with `EXPIRED_ORDER`, `NO_TRANSACTION` or "failed".
 */
export const fetchOrderDetail =
  (payload?: RequestPayload): Thunk<OrderDetail> =>
  async (_, getState) => {
    const { orderIdSelected, rewardPackage } = getState().order;
    const asked = payload?.headers?.order_id ? payload : withOrderId(payload, orderIdSelected);
    try {
      const detail = detailOf(await API.getOrderDetail<OrderDetailAnswer>(asked));
      const isLatest = !asked?.headers?.order_id;
      if (isLatest && rewardPackage !== null && !isOrderOfReward(detail, rewardPackage)) throw 'failed';
      return detail;
    } catch (failure) {
      if (saysExpired(failure)) throw EXPIRED_ORDER;
      throw failure === EXPIRED_ORDER || failure === NO_TRANSACTION ? failure : 'failed';
    }
  };

/** Makes a fetched order the held one. Its voucher takes the place of the draft's. */
export const storeOrderDetail =
  (detail: OrderDetail): Thunk =>
  async (dispatch, getState) => {
    const { orderIdSelected, rewardPackage } = getState().order;
    if (!orderIdSelected && rewardPackage !== null) dispatch(setOrderIdSelected(detail.order_id));
    if (!isEmpty(detail.msisdn)) {
      dispatch(setBenefitType(detail.benefitType ?? ''));
      dispatch(setBonusDetail(detail.bonus_detail && !isEmpty(detail.bonus_detail) ? detail.bonus_detail : null));
    }
    dispatch(detail.voucher ? setOrderVoucher(detail.voucher) : clearOrderVoucher());
    dispatch(setOrderDetail(detail));
  };

/** `orderIdSelected` beats the caller's `order_id`. */
export const getOrderDetail =
  (payload?: RequestPayload): Thunk<OrderDetail> =>
  async (dispatch, getState) => {
    const detail = await dispatch(fetchOrderDetail(withOrderId(payload, getState().order.orderIdSelected)));
    await dispatch(storeOrderDetail(detail));
    return detail;
  };

export const changePaymentMethod = (
  payload: RequestPayload,
): Thunk<ApiResponseBody | typeof PAYMENT_INDOMARET_MAINTENANCE> =>
  showingFailure('change of the payment method', async dispatch => {
    const answer = await API.changePaymentMethod({ ...payload, failsOn: noStatus });
    if (!isSuccess(answer)) {
      if (answer.error_code === MAINTENANCE_PAYMENT_INDOMARET) return PAYMENT_INDOMARET_MAINTENANCE;
      throw answer;
    }
    dispatch(setChangePayment(true));
    return answer;
  });

export const getOrderAdjustEvent =
  (payload: RequestPayload): Thunk =>
  async () => {
    await API.getOrderAdjustEvent(payload).catch(() => {});
  };

export const postGiftEligibility =
  (payload: RequestPayload): Thunk<unknown> =>
  async () =>
    dataOf(await API.postGiftEligibility(payload));
