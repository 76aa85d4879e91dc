import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import {
  setReferralHistory,
  setReferralLastPage,
  setReferralLoading,
  type ReferralHistoryEntry,
} from '@/store/slices/referral';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';

type ServerEntry = Partial<
  Record<'username' | 'redeem_date' | 'bonus_label' | 'profile_picture', string | null> & {
    bonus: string | number | null;
  }
>;

type ServerHistory = Partial<
  Record<'total_used' | 'total_bonus', string | number | null> &
    Record<'total_bonus_label' | 'start_periode' | 'end_periode', string | null> & {
      list: { data?: ServerEntry[] | null; last_page?: string | number | null } | null;
    }
>;

export const generateReferralCode =
  (payload?: RequestPayload): Thunk<unknown> =>
  async () => {
    const answer = await API.referralGetCode<ApiResponseBody>({ ...payload, failsOn: isServerFault });
    if (isEmpty(dataOf(answer))) throw answer;
    return answer.data;
  };

export const transformHistoryData = (row: ServerEntry): ReferralHistoryEntry => ({
  bonus: row.bonus || '',
  userName: row.username || '',
  redeemDate: row.redeem_date || '',
  bonusLabel: row.bonus_label || '',
  profilePicture: row.profile_picture || '',
});

/** The page is put after `list`. Resolves with nothing, or with the server's refusal. */
export const getReferralHistory =
  (payload: RequestPayload & { list?: ReferralHistoryEntry[] }): Thunk<object | undefined> =>
  async dispatch => {
    dispatch(setReferralLoading(true));
    try {
      const answer = await API.getReferralHistory<ApiResponseBody<ServerHistory | null>>(payload);
      if (!isSuccess(answer)) return answer || {};

      const history = answer.data ?? {};
      const rows = history.list?.data ?? [];
      if (rows.length > 0) dispatch(setReferralLastPage(Number(history.list?.last_page) || 1));
      dispatch(
        setReferralHistory({
          historyList: [...(payload.list ?? []), ...rows.map(transformHistoryData)],
          totalUsed: history.total_used ?? 0,
          totalBonus: `${history.total_bonus ?? 0} ${history.total_bonus_label ?? 'GB'}`,
          startPeriod: history.start_periode ?? '',
          endPeriod: history.end_periode ?? '',
        }),
      );
    } finally {
      dispatch(setReferralLoading(false));
    }
  };
