import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setBoothLocationDetail, type PickupPoint } from '@/store/slices/pickup';
import type { Thunk } from '@/store/types';

/** Never rejects. */
export const getBoothLocationDetail =
  (payload?: RequestPayload): Thunk<PickupPoint[] | 'booth_loc_detail_not_found'> =>
  async dispatch => {
    dispatch(setBoothLocationDetail({ isLoading: true, isEmpty: false, data: [] }));
    const answer = await API.getLocationBooth<ApiResponseBody<PickupPoint[]>>(payload).catch(() => undefined);
    const data = answer && isSuccess(answer) ? answer.data : undefined;
    dispatch(setBoothLocationDetail({ isLoading: false, isEmpty: !data, data: data ?? [] }));
    return data ?? 'booth_loc_detail_not_found';
  };
