import { API } from '@/api/API';
import type { Thunk } from '@/store/types';
import { getIsTrue } from '@/utils/values';

/** True only for the first entry of an order and event name. */
export const setLogEvent =
  (request: { body: { order_id: string; event_name: string } }): Thunk<boolean> =>
  async () => {
    const answer = await API.logEvent(request).catch(() => Promise.reject(false));
    return getIsTrue(answer?.status);
  };
