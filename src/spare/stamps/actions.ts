/*
 * Fetches the referral code, stores the data part and returns the whole answer. A rejected request
 * reaches the caller before the store is touched.
 */
import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setReferralCode } from '@/store/slices/referral';
import type { Thunk } from '@/store/types';

export const fetchReferralCode =
  (payload?: RequestPayload): Thunk<ApiResponseBody<string>> =>
  async dispatch => {
    const answer = await API.referralShare<ApiResponseBody<string>>(payload);
    dispatch(setReferralCode(dataOf(answer)));
    return answer;
  };
