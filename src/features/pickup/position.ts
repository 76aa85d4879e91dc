import type { MapPoint } from '@/libraries';
import type { Thunk } from '@/store/types';
import { requestGetLocation } from '@/utils/location';

const STALLED = 'stuck_in_await';

/** The permission dialog may stay open for longer than its request waits. */
export const awaitPosition: Thunk<MapPoint> = async dispatch => {
  try {
    return (await requestGetLocation()).coords;
  } catch (failure) {
    if (failure === STALLED) return dispatch(awaitPosition);
    throw failure;
  }
};
