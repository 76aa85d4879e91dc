import { isRecord, isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import { ownAnswer } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { NonTelcoItem, NonTelcoMap } from '@/store/nonTelcoRecords';
import {
  clearDataTrxNonTelco,
  clearNonTelcoListItemFilter,
  setCategoryFilter,
  setLoadingReserveStock,
  setNonTelcoListItem,
  setNonTelcoListItemFilter,
  setReserveStockData,
  type ReserveStockData,
  type ReserveStockRequest,
} from '@/store/slices/nontelco';
import { clearCartNonTelco, clearOrderDraftNonTelco } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { byId, isOnSale } from '../loading';
import { dropUnlistedGoods } from './goodsCart';
import {
  transformCategoryFilter,
  transformItemNonTelco,
  type ServerNonTelcoCategory,
  type ServerNonTelcoItem,
} from './records';

export type NonTelcoResult<Data> = { isSuccess: boolean; data: Data };

export type ReserveStockResult = ReserveStockData & { isSuccess: boolean };

type ListData = { list: ServerNonTelcoItem[]; category: ServerNonTelcoCategory[] };

async function fetchGoods<Data, Result>(
  payload: RequestPayload,
  read: (data: Data) => Result,
): Promise<NonTelcoResult<Result>> {
  try {
    const answer = await API.getListNonTelco<ApiResponseBody<Data>>(payload);
    if (!isSuccessAsNumberOrText(answer) || !answer.data) throw answer;
    return { isSuccess: true, data: read(answer.data) };
  } catch (failure) {
    throw { isSuccess: false, data: failure };
  }
}

/** Any payload makes it the filtered list. */
export const getNonTelcoListItem =
  (payload: RequestPayload = {}): Thunk<NonTelcoResult<NonTelcoMap>> =>
  dispatch => {
    const isFiltered = !isEmpty(payload);
    if (isFiltered) dispatch(clearNonTelcoListItemFilter());
    return fetchGoods(payload, ({ list, category }: ListData) => {
      const items = byId(list.filter(isOnSale).map(item => transformItemNonTelco(item)));
      dispatch(setCategoryFilter(transformCategoryFilter(category)));
      dispatch(isFiltered ? setNonTelcoListItemFilter(items) : setNonTelcoListItem(items));
      if (!isFiltered) dispatch(dropUnlistedGoods());
      return items;
    });
  };

export const getNonTelcoDetailItem =
  (payload: { params: { slug: string } }): Thunk<NonTelcoResult<NonTelcoItem>> =>
  () =>
    fetchGoods(payload, transformItemNonTelco);

/** A refusal resolves, as sold out; only a failed call rejects. */
export const postReserveStockNonTelco =
  (payload: { body: ReserveStockRequest }): Thunk<ReserveStockResult> =>
  async dispatch => {
    function settle(isSoldout: boolean, source: unknown) {
      const reservation = { isSoldout, data: isRecord(source) && isRecord(source.data) ? source.data : {} };
      dispatch(setReserveStockData(reservation));
      return reservation;
    }

    dispatch(setLoadingReserveStock(true));
    try {
      // A gateway says nothing of the stock.
      const answer = ownAnswer(await API.postReserveStockNonTelco(payload));
      return { isSuccess: true, ...settle(!isSuccessAsNumberOrText(answer), answer) };
    } catch (failure) {
      throw { isSuccess: false, ...settle(false, failure) };
    }
  };

export const removeAllDataTrxNonTelco = (): Thunk => async dispatch => {
  dispatch(clearDataTrxNonTelco());
  dispatch(clearOrderDraftNonTelco());
  dispatch(clearCartNonTelco());
};
