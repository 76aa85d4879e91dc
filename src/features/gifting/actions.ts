import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { showFailure } from '@/components';
import { ifBusy, postCovered, recordOf, storeOrderDetail, type CreatedOrder } from '@/features/orders/actions';
import type { OrderDetailAnswer } from '@/features/orders/records';
import { setGiftHistory, setGiftLoading, setRequestGiftHistory, type GiftHistoryEntry } from '@/store/slices/gifting';
import { setSelectedNotificationTransaction } from '@/store/slices/notification';
import { setCreditFeeGift, setGiftType, setOrder, setPartyProfileID, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { REQUEST_GIFT } from '@/utils/constants/gifting';
import { getValidateNumberTransformer, type NumberCheckAnswer, type ValidateNumberResult } from './records';

type OrderPayload = RequestPayload & { isLoading?: boolean };

const takeOrder =
  (answer: ApiResponseBody<CreatedOrder | undefined>): Thunk<CreatedOrder> =>
  async dispatch => {
    if (!isSuccess(answer) || !answer.data?.order_id) throw answer;
    dispatch(setOrder({ orderId: answer.data.order_id }));
    return answer.data;
  };

export const postGiftOrder =
  (payload: OrderPayload): Thunk<CreatedOrder> =>
  async dispatch =>
    dispatch(
      takeOrder(
        await dispatch(
          postCovered('postGiftOrder', payload, failure => ifBusy(failure) ?? showFailure('ordering a gift', failure)),
        ),
      ),
    );

export const postOrderRequestGift =
  (payload: OrderPayload): Thunk<CreatedOrder> =>
  async dispatch =>
    dispatch(takeOrder(await dispatch(postCovered('postOrderRequestGift', payload))));

/** It comes in every state, also rejected and expired. */
export const fetchGiftRequest =
  (payload: RequestPayload): Thunk<OrderDetail> =>
  async () => {
    const answer = await API.getOrderDetailRequestGift<OrderDetailAnswer>(payload);
    if (!isSuccess(answer)) throw answer;
    return recordOf(answer);
  };

/** Makes the request the held order. */
export const getOrderRequestGift =
  (payload: RequestPayload): Thunk<OrderDetail> =>
  async dispatch => {
    const detail = await dispatch(fetchGiftRequest(payload));
    dispatch(setOrder({ orderId: detail.order_id }));
    await dispatch(storeOrderDetail(detail));
    dispatch(setSelectedNotificationTransaction(detail));
    dispatch(setGiftType(REQUEST_GIFT));
    return detail;
  };

export const postApprovalGift =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  async () => {
    const answer = await API.postApprovalGift({ isShowDefaultErrorPopup: false, ...payload });
    if (!isSuccess(answer)) throw answer;
    return answer;
  };

export const getValidateNumber =
  (payload: RequestPayload): Thunk<ValidateNumberResult> =>
  async dispatch => {
    const answer = await API.getValidateNumber<NumberCheckAnswer>({ ...payload, failsOn: isServerFault });
    if (!isSuccess(answer)) throw answer;
    dispatch(setPartyProfileID(String(answer.data?.profile_id ?? '')));
    return getValidateNumberTransformer(answer);
  };

export const getGiftOrderFee =
  (payload?: RequestPayload): Thunk<number> =>
  async dispatch => {
    const answer = await API.getGiftOrderFee<ApiResponseBody<number | string | null>>(payload);
    const fee = parseInt(String(dataOf(answer)), 10);
    if (Number.isNaN(fee)) throw answer;
    dispatch(setCreditFeeGift(fee));
    return fee;
  };

/** The sent gifts by default. A refusal leaves both lists empty. */
export const getHistoryGift =
  (payload: { params?: { type: 'request-gift' } } = {}): Thunk =>
  async dispatch => {
    const forget = () => {
      dispatch(setGiftHistory([]));
      dispatch(setRequestGiftHistory([]));
    };
    const store = payload.params ? setRequestGiftHistory : setGiftHistory;
    dispatch(setGiftLoading(true));
    try {
      const answer = await API.getGiftHistory<ApiResponseBody<GiftHistoryEntry[] | null>>(payload);
      if (isSuccess(answer)) dispatch(store(answer.data ?? []));
      else forget();
    } catch (failure) {
      forget();
      throw failure;
    } finally {
      dispatch(setGiftLoading(false));
    }
  };
