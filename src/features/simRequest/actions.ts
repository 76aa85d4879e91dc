import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { BRIEF_WAIT, briefly, once, showFailure, showingFailure } from '@/components';
import { refreshSimRequestStatus } from '@/features/tickets/simRequestStatus';
import type { StatusRequestSIM } from '@/store/slices/simcard';
import type { Thunk } from '@/store/types';
import { STATUS_WAITING_FOR_CODE } from '@/utils/constants';

/** Under the loading cover. Resolves with a refusal, and with a failure too. */
export const getStatusReqSimCard = (): Thunk<unknown> => dispatch =>
  dispatch(underCover(refreshSimRequestStatus())).catch((failure: unknown) => failure);

const renewStatus = underCover(briefly(refreshSimRequestStatus({ timeout: BRIEF_WAIT })));

/** What the server says now, or nothing when it refuses: a refusal has a `status` too. A failure rejects. */
export const readSimRequest = (): Thunk<StatusRequestSIM | undefined> => async (dispatch, getState) => {
  const answer = await dispatch(refreshSimRequestStatus());
  const stored = getState().simcard.statusRequestSIM;
  return answer === stored && stored.status ? stored : undefined;
};

/** The same under the loading cover. */
export const fetchSimRequestStatus = () => underCover(readSimRequest());

/** Rejects when the server refuses, too. */
export const requireSimRequestStatus = (): Thunk<number> => async dispatch => {
  const request = await dispatch(readSimRequest());
  if (!request) throw 'sim_request_unknown';
  return request.status;
};

export type SimCodeAnswer = ApiResponseBody & { error_code?: string | number; block_remaining?: number | string };

const sendDocuments =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  async dispatch => {
    const answer = await API.requestSIMCard<ApiResponseBody>({ isShowDefaultErrorPopup: false, ...payload });
    if (isSuccess(answer)) return answer;
    dispatch(showFailure('request of a new SIM', answer));
    throw answer;
  };

/** Run it with `commit`. */
export const submitDataRequestSIMCard =
  (payload: RequestPayload): Thunk<unknown> =>
  async dispatch => {
    const answer = await dispatch(
      once<unknown, number>({
        deed: 'sim-documents',
        act: sendDocuments(payload),
        look: requireSimRequestStatus(),
        resultOf: (before, status) => (status === STATUS_WAITING_FOR_CODE && status !== before ? status : undefined),
      }),
    );
    await dispatch(renewStatus);
    return answer;
  };

export const getOTPRequestNewSIM = (): Thunk<SimCodeAnswer> => async dispatch => {
  const answer = await dispatch(underCover(() => API.requestOTPSIMCard<SimCodeAnswer>({ failsOn: noStatus })));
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
        underCover(() => API.requestSIMSubmitOTP<SimCodeAnswer>({ ...payload, failsOn: noStatus })),
      ),
    );
    await dispatch(renewStatus);
    return answer;
  };

export const submitTicketSimCard = (): Thunk<ApiResponseBody> => async () => {
  const answer = await API.submitTicketSIMCard<ApiResponseBody>({ isShowDefaultErrorPopup: false, failsOn: noStatus });
  if (!isSuccess(answer)) throw answer;
  return answer;
};

export const postResetStatusNewSIMFail =
  (payload: RequestPayload): Thunk<unknown> =>
  async dispatch => {
    const answer = await API.postResetStatusNewSIMFail<ApiResponseBody>(payload);
    if (!isSuccess(answer)) return Promise.reject();
    await dispatch(renewStatus);
    return answer.data;
  };

export const postReactivationNewSim =
  (payload: RequestPayload): Thunk<true> =>
  async dispatch => {
    dataOf(
      await dispatch(underCover(() => API.postReactivationNewSim<ApiResponseBody>({ ...payload, failsOn: noStatus }))),
    );
    return true;
  };
