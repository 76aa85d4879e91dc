import { API } from '@/api/API';
import type { Thunk } from '@/store/types';
import { getIsTrue } from '@/utils/values';

/** True only for the first entry of an order and event name. Its failure is nothing to tell someone who has just paid. */
export const setLogEvent =
  (request: { body: { order_id: string; event_name: string } }): Thunk<boolean> =>
  async () => {
    const answer = await API.logEvent({ ...request, isShowDefaultErrorPopup: false }).catch(() =>
      Promise.reject(false),
    );
    return getIsTrue(answer?.status);
  };
