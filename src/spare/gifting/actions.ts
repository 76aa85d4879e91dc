/*
 * Fetches the gift fee and the minimum balance, stores them in the order slice and hands the same
 * object back to the caller.
 */
import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { setGiftConfig, type GiftDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';

type GiftConfig = Pick<GiftDetail, 'creditFee' | 'minBalanceAfterTransfer'>;

export const getGiftConfig = (): Thunk<GiftConfig> => async dispatch => {
  const answer = await API.getGiftConfig<
    ApiResponseBody<{ credit_fee: number; min_balance_after_transfer: number }>
  >().catch(() => undefined);
  // A failed request and an unsuccessful answer both end here, so callers must handle a rejection
  // whose reason is undefined.
  if (!answer || !isSuccessAsNumberOrText(answer)) throw undefined;
  const { credit_fee: creditFee, min_balance_after_transfer: minBalanceAfterTransfer } = answer.data;
  const config = { creditFee, minBalanceAfterTransfer };
  dispatch(setGiftConfig(config));
  return config;
};
