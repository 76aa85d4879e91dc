import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { showFailure, showingFailure } from '@/components';
import { setLoading } from '@/store/slices/modal';
import { setStatusRequestNewSim, type StatusRequestSIM } from '@/store/slices/simcard';
import type { Thunk } from '@/store/types';
import { transformStatusRequestNewSim, type StatusAnswer } from './records';

/** Resolves with the stored status, or with the server's refusal. */
export const refreshSimRequestStatus = (): Thunk<unknown> => async dispatch => {
  const answer = await API.checkStatusChangeSIM<StatusAnswer>();
  return isSuccess(answer) ? dispatch(setStatusRequestNewSim(transformStatusRequestNewSim(answer))).value : answer;
};

/** The same under the loading cover. A failure rejects only with `shouldReject`. */
export const getStatusReqSimCard =
  (shouldReject = false): Thunk<unknown> =>
  async dispatch => {
    dispatch(setLoading(true));
    try {
      return await dispatch(refreshSimRequestStatus());
    } catch (failure) {
      if (shouldReject) throw failure;
      return failure;
    } finally {
      dispatch(setLoading(false));
    }
  };

/** What the server says now, or nothing when it refuses: a refusal has a `status` too. A failure rejects. */
export const fetchSimRequestStatus = (): Thunk<StatusRequestSIM | undefined> => async (dispatch, getState) => {
  const answer = await dispatch(getStatusReqSimCard(true));
  const stored = getState().simcard.statusRequestSIM;
  return answer === stored && stored.status ? stored : undefined;
};

export type SimCodeAnswer = ApiResponseBody & { error_code?: string | number; block_remaining?: number | string };

export const submitDataRequestSIMCard =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  async dispatch => {
    const answer = await dispatch(underCover(() => API.requestSIMCard<ApiResponseBody>(payload)));
    if (!isSuccess(answer)) {
      dispatch(showFailure('request of a new SIM', answer));
      throw answer;
    }
    await dispatch(getStatusReqSimCard());
    return answer;
  };

export const getOTPRequestNewSIM = (): Thunk<SimCodeAnswer> => async dispatch => {
  const answer = await dispatch(
    showingFailure(
      'code for a SIM request',
      underCover(() => API.requestOTPSIMCard<SimCodeAnswer>()),
    ),
  );
  if (!isSuccess(answer)) throw answer;
  return answer;
};

/** Resolves with a refusal too. */
export const submitOTPRequestSIM =
  (payload: RequestPayload): Thunk<SimCodeAnswer> =>
  async dispatch => {
    const answer = await dispatch(
      showingFailure(
        'checking the code for a SIM request',
        underCover(() => API.requestSIMSubmitOTP<SimCodeAnswer>(payload)),
      ),
    );
    await dispatch(getStatusReqSimCard());
    return answer;
  };

export const submitTicketSimCard = (): Thunk<ApiResponseBody> => async () => {
  const answer = await API.submitTicketSIMCard<ApiResponseBody>();
  if (!isSuccess(answer)) throw answer;
  return answer;
};

export const postResetStatusNewSIMFail =
  (payload: RequestPayload): Thunk<unknown> =>
  async dispatch => {
    const answer = await API.postResetStatusNewSIMFail<ApiResponseBody>(payload);
    if (!isSuccess(answer)) return Promise.reject();
    await dispatch(getStatusReqSimCard());
    return answer.data;
  };

export const postReactivationNewSim =
  (payload: RequestPayload): Thunk<true> =>
  async dispatch => {
    dataOf(await dispatch(underCover(() => API.postReactivationNewSim<ApiResponseBody>(payload))));
    return true;
  };
