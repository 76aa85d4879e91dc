import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';
import { adoptSessionToken } from '../tokens';

/** These show nothing: after a gateway's answer the server may have done it, and `unbinding` finds out. */
const silent = { isShowDefaultErrorPopup: false, failsOn: noStatus };

export const getUnbindOTP = (): Thunk<unknown> => async () => dataOf(await API.getUnbindOTP(silent));

type SubmitAnswer = ApiResponseBody & { token?: { refresh_token?: string } };

/** The server may have replaced the session token before it refuses the code. */
export const postUnbindOTPSubmit =
  ({ profileId, ...payload }: RequestPayload & { profileId: string }): Thunk =>
  async dispatch => {
    const answer = await API.postUnbindOTPSubmit<SubmitAnswer | undefined>({ ...silent, ...payload });
    if (isSuccess(answer)) return;
    await adoptSessionToken(profileId, answer?.token?.refresh_token);
    throw answer;
  };

export const getUnbindDelete = (): Thunk => async () => void dataOf(await API.getUnbindDelete(silent));
