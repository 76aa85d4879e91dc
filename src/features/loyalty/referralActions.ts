import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServersOwn, noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setBonusPrice } from '@/store/slices/order';
import {
  dropReferralCode,
  setReferral,
  setReferralBonusInfo,
  setReferralContent,
  type ReferralContent,
  type ReferralRedeemResult,
} from '@/store/slices/referral';
import type { Thunk } from '@/store/types';

const KNOWN_BENEFITS = ['0', '1', '2'];
const BENEFITS_WITH_POPUP = ['0', '2'];

export type ReferralBenefit = { benefit_type: string; name_id: string; name_en: string };

/** Never rejects: a failure resolves with a text, and the content stays as it was. */
export const getReferralContent =
  (payload?: RequestPayload): Thunk<ReferralContent | string> =>
  async dispatch => {
    try {
      const { status, data } = await API.getReferralContent<ApiResponseBody<ReferralContent>>(payload);
      if (!isSuccess({ status })) return 'getReferralContent_err_response';
      dispatch(setReferralContent(data));
      return data;
    } catch {
      return 'getReferralContent_err';
    }
  };

/**
 * A refused code is no longer pending; one that could not be checked still is. Whatever the answer, it says nothing of
 * a code that has come since.
 */
export const postValidateReferralBenefit =
  (payload: RequestPayload & { body: { referral_code: string } }): Thunk<ReferralBenefit> =>
  async (dispatch, getState) => {
    const { referral_code: code } = payload.body;
    const answer = await API.referralCheckCode<ApiResponseBody<ReferralBenefit>>({
      ...payload,
      failsOn: noStatus,
    }).catch(() => Promise.reject('postValidateReferralBenefit_err'));
    if (!isServersOwn(answer)) throw 'postValidateReferralBenefit_err';
    if (!isSuccess(answer)) {
      dispatch(dropReferralCode(code));
      throw answer?.message === 'referral code is invalid' ? answer : 'postValidateReferralBenefit_err_response';
    }
    if (!answer.data) throw 'postValidateReferralBenefit_err';
    if (getState().referral.code !== code) return answer.data;

    // A price goes into no order, since the bonus is promised without one.
    const { benefit_type: type, name_id: id, name_en: en } = answer.data;
    dispatch(
      setReferral({
        benefitType: KNOWN_BENEFITS.includes(type) ? type : '',
        referralPopup: BENEFITS_WITH_POPUP.includes(type),
        bonusName: { id, en },
      }),
    );
    return answer.data;
  };

export const postRedeemReferral =
  (payload: RequestPayload & { body: { voucher: string; package_id: string | number } }): Thunk<ReferralRedeemResult> =>
  async dispatch => {
    const data = dataOf(await API.referralRedeem<ApiResponseBody<ReferralRedeemResult | null>>(payload)) ?? {};
    dispatch(setReferralBonusInfo({ ...data, title: data.plan_name, price: data.plan_price }));
    dispatch(setBonusPrice(parseInt(String(data.plan_price), 10) || 0));
    return data;
  };

/** A refusal resolves with a text; only a request that failed rejects. */
export const getRemoveReferral =
  (payload: RequestPayload & { headers: { order_id?: string } }): Thunk<string | undefined> =>
  async () => {
    const answer = await API.getRemoveReferral(payload).catch(() => Promise.reject('getRemoveReferral_err'));
    return isSuccess(answer) ? undefined : 'getRemoveReferral_err_response';
  };
