import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';
import { RODUZ_LEGACY } from '@/utils/constants';

// Android's own limit of 30 seconds would give up just as the waiting page offers more time.
const REGISTRY_TIMEOUT = 60_000;

/** A refusal rejects with the whole answer, whose code the screens read. */
async function accepted(operation: Operation, payload: RequestPayload) {
  const answer = await operation<ApiResponseBody>({ ...payload, failsOn: noStatus });
  if (!isSuccess(answer)) throw answer;
  return answer;
}

export const postPrepaidRegistration =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  () =>
    accepted(payload.type === RODUZ_LEGACY ? API.registrationRoduzLegacySim : API.registrationSim, {
      timeout: REGISTRY_TIMEOUT,
      isShowDefaultErrorPopup: false,
      ...payload,
    });

export const postUpdateNikNokk =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  () =>
    accepted(API.updateNikNokk, { timeout: REGISTRY_TIMEOUT, isShowDefaultErrorPopup: false, ...payload });

export const postReRegistration =
  (payload: RequestPayload): Thunk<ApiResponseBody> =>
  () =>
    accepted(API.reRegistrationRoduzLegacySim, payload);
