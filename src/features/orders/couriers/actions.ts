/*
 * Fetches the couriers into the store, keyed by their value, and fetches prices that go back to
 * the caller without being stored.
 */
import { API } from '@/api/API';
import { isRecord, isSuccess } from '@/api/answers';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setLogisticList } from '@/store/slices/logistic';
import type { Thunk } from '@/store/types';
import { formatLogisticData, type PriceAnswer, type ServerCourier } from './records';

export const getLogisticList = (): Thunk => async dispatch => {
  try {
    const answer = await API.getLogisticList<ApiResponseBody<Record<string, ServerCourier[]>>>();
    // Returned without await, so the catch below does not see it: the caller gets this reason,
    // whereas a thrown error becomes 'failed'.
    if (!isSuccess(answer)) return Promise.reject('logistic_list_not_found');
    const options = Object.values(answer.data).flat().filter(isRecord).map(formatLogisticData);
    dispatch(setLogisticList(Object.fromEntries(options.map(option => [option.value, option]))));
  } catch {
    throw 'failed';
  }
};

const priceOperation =
  (operation: 'getLogisticPrice' | 'getRequestSimLogisticPrice') =>
  (payload: RequestPayload): Thunk<PriceAnswer> =>
  async () => {
    const answer = await API[operation]<ApiResponseBody<PriceAnswer>>(payload);
    // An unsuccessful answer rejects without a reason, so callers must not read one.
    return isSuccess(answer) ? answer.data : Promise.reject();
  };

export const getLogisticPrice = priceOperation('getLogisticPrice');
export const getRequestSimLogisticPrice = priceOperation('getRequestSimLogisticPrice');
