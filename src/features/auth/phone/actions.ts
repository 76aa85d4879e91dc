import { dataOf, isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault, mayHaveArrived, noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { getProfile } from '@/features/account/actions';
import { setCiamAuthId, setMsisdnTokenId, setProvider } from '@/store/slices/auth';
import type { Thunk } from '@/store/types';
import { clearLoginAttempts } from '@/utils/storage';
import { authIdOf, isAnsweredRefusal, limitOf, type OtpAnswer } from './refusals';

export type PhoneProvider = { name?: string; icon?: string };

export const getPhoneProvider =
  (payload: RequestPayload): Thunk<PhoneProvider | undefined> =>
  async () =>
    dataOf(
      await API.getPhoneProvider<ApiResponseBody<PhoneProvider | undefined>>({ ...payload, failsOn: isServerFault }),
    );

function attemptIdOf(answer: OtpAnswer) {
  if (isSuccess(answer)) return authIdOf(answer.data) || authIdOf(answer.data?.content);
  return isAnsweredRefusal(answer) ? authIdOf(answer.message) : undefined;
}

/** A limit on requests is no failure: it resolves with the answer that tells the wait. */
export const getOTP =
  (payload: RequestPayload): Thunk<OtpAnswer> =>
  async dispatch => {
    const answer = await API.getOTP<OtpAnswer>({ ...payload, failsOn: noStatus });
    if (!isRecord(answer)) throw answer;

    const authId = attemptIdOf(answer);
    if (authId) {
      dispatch(setProvider('phone'));
      dispatch(setCiamAuthId(authId));
    } else if (!limitOf(answer)) {
      throw answer;
    }
    return answer;
  };

type CodeToken = { tokenId?: string; isUserToken?: boolean };
type CheckAnswer = ApiResponseBody & { tokenId?: CodeToken };

/** What a right code has brought. The code itself is good once, so another try needs this. */
export type AcceptedCode = { otp?: unknown; token?: CodeToken };

async function tokenFor(payload: RequestPayload) {
  const answer = await API.sendOTP<CheckAnswer | undefined>({ ...payload, failsOn: noStatus });
  if (!isSuccess(answer) || !answer.tokenId?.tokenId) throw answer;
  return answer.tokenId;
}

/** True: the number has an account, which is now signed in. False: the login menu makes one from `msisdnTokenId`. */
export const validateOTP =
  (payload: RequestPayload, accepted: AcceptedCode = {}): Thunk<boolean> =>
  async dispatch => {
    const otp = payload.headers?.otp;
    const token = (accepted.otp === otp && accepted.token) || (await tokenFor(payload));
    Object.assign(accepted, { otp, token });
    await clearLoginAttempts();

    const { tokenId = '', isUserToken } = token;
    if (!isUserToken) {
      dispatch(setMsisdnTokenId(tokenId));
      return false;
    }
    try {
      await dispatch(getProfile({ headers: { Authorization: `Bearer ${tokenId}` } }));
    } catch (failure) {
      // A refusal of the token rejects with nothing.
      if (failure === undefined || !mayHaveArrived(failure)) accepted.token = undefined;
      throw failure;
    }
    return true;
  };
