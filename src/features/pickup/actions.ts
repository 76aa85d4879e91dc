import { isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { OperationName } from '@/api/endpoints';
import { isServerFault, mayHaveArrived } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { MapPoint } from '@/libraries';
import {
  setAlfamartList,
  setBoothLocationDetail,
  setIndomaretList,
  setPickupList,
  type PickupPoint,
} from '@/store/slices/pickup';
import type { Thunk } from '@/store/types';
import {
  ERR_ALFAMART_LOC_NOT_FOUND,
  ERR_BOOTH_DETAIL_LOC_NOT_FOUND,
  ERR_INDOMARET_LOC_NOT_FOUND,
  ERR_PICKUP_LOC_NOT_FOUND,
} from '@/utils/constants/orders';
import { nearestFirst } from './outlets/rules';

/** The operation never rejects: it resolves with the outlets or with `notFound`. */
const outletOperation =
  (operation: OperationName, setList: typeof setPickupList, notFound: string, keep = (all: PickupPoint[]) => all) =>
  (payload?: RequestPayload): Thunk<PickupPoint[] | string> =>
  async dispatch => {
    dispatch(setList({ isLoading: true, isEmpty: false, isLost: false, data: [] }));
    const sent = { ...payload, failsOn: isServerFault };
    const answer = await API[operation]<ApiResponseBody<PickupPoint[]>>(sent).catch(() => undefined);
    const data =
      answer && isSuccess(answer) && Array.isArray(answer.data) ? keep(answer.data.filter(isRecord)) : undefined;
    dispatch(setList({ isLoading: false, isEmpty: !data, isLost: mayHaveArrived(answer), data: data ?? [] }));
    return data ?? notFound;
  };

export const getPickupLocation = outletOperation('getPickupLocation', setPickupList, ERR_PICKUP_LOC_NOT_FOUND);

export const getBoothIndomaret = outletOperation('getPickupIndomaret', setIndomaretList, ERR_INDOMARET_LOC_NOT_FOUND);

/** With a `radius` in kilometres and `coords`, only the outlets within it are kept. */
export function getBoothAlfamart({
  radius,
  coords,
  ...payload
}: RequestPayload & { radius?: number; coords?: MapPoint } = {}) {
  const within = (all: PickupPoint[]) =>
    radius && coords ? nearestFirst(all, coords).filter(({ distance }) => parseFloat(String(distance)) <= radius) : all;
  return outletOperation('getPickupAlfamart', setAlfamartList, ERR_ALFAMART_LOC_NOT_FOUND, within)(payload);
}

export const getBoothLocationDetail = outletOperation(
  'getLocationBooth',
  setBoothLocationDetail,
  ERR_BOOTH_DETAIL_LOC_NOT_FOUND,
);
