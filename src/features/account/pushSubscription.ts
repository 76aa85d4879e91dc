import { API } from '@/api/API';
import type { RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';

export type NotificationSubscribeRequest = {
  msisdn?: string | null;
  user_id?: string | number | null;
  device_id: string;
};

/** Never rejects: a failure is what it resolves with. */
const answered = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (error: unknown) => error,
  );

export const setSubscribeNotification =
  (payload: RequestPayload & { body: NotificationSubscribeRequest }): Thunk<unknown> =>
  () =>
    answered(API.notificationSubscribe({ isShowDefaultErrorPopup: false, ...payload }));

export const deleteSubscribeNotification =
  (payload?: RequestPayload): Thunk<unknown> =>
  () =>
    answered(API.notificationDelete(payload));
