import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { RequestPayload } from '@/api/types';
import { setLoading } from '@/store/slices/modal';
import { clearOrderVoucher } from '@/store/slices/order';
import { setDefaultPopup } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';

export const postRemoveVoucher =
  (payload: RequestPayload): Thunk<unknown> =>
  async dispatch => {
    dispatch(setLoading(true));
    try {
      const data = dataOf(await API.voucherRemove(payload));
      dispatch(clearOrderVoucher());
      return data;
    } catch (failure) {
      dispatch(setDefaultPopup());
      throw failure;
    } finally {
      dispatch(setLoading(false));
    }
  };
