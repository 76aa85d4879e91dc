import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import { mayHaveArrived } from '@/api/failures';
import type { ApiResponseBody } from '@/api/types';
import { once, showPopup, type TitledPopup } from '@/components';
import type { Language } from '@/languages/types';
import { setSelectedVoucher, type RewardVoucher } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';
import { formatTime, parseTime } from '@/utils/time';

/** As the server holds it now. Stores nothing, since the pages show the selected one. */
export const fetchVoucher =
  ({ package_id, voucher }: RewardVoucher): Thunk<RewardVoucher | undefined> =>
  async () => {
    const answer = await API.voucherDetail<ApiResponseBody<RewardVoucher[] | null>>({
      params: { package: package_id },
      isShowDefaultErrorPopup: false,
    });
    return dataOf(answer)?.find(held => held.voucher === voucher);
  };

/** It was redeemed for money that has not come yet. Whoever has given up the payment can go on with it. */
export const isBeingPaid = ({ is_pending_redeem, price }: RewardVoucher) => !!is_pending_redeem && Number(price) > 0;

const isTaken = (voucher?: RewardVoucher) => Boolean(voucher?.redeem_at || voucher?.is_pending_redeem);

const WITH_TIME = 'D MMMM YYYY, HH:mm';

export const timeOfUse = ({ redeem_at }: RewardVoucher, language: Language, format = WITH_TIME) =>
  formatTime(redeem_at, format, language) || '-';

/** Why a voucher was refused that has expired. Before the refusal this counts for nothing: the phone's clock may be wrong. */
export function expiredPopup(
  { expired_at }: RewardVoucher,
  failure: unknown,
  language: Language,
): TitledPopup | undefined {
  const isExpired = parseTime(expired_at).valueOf() <= Date.now();
  if (!isExpired || mayHaveArrived(failure)) return undefined;
  return {
    title: 'myReward.title.rewardExpired',
    desc: 'reward.voucher.expired',
    descParams: { expiredDate: formatTime(expired_at, WITH_TIME, language) },
  };
}

/** For a page that still offers it. */
export const showUsed =
  (held: RewardVoucher): Thunk =>
  async (dispatch, getState) => {
    dispatch(setSelectedVoucher(held));
    dispatch(
      showPopup({
        title: 'loyalty.adsora.voucherAlreadyUsed',
        desc: 'reward.voucher.redeemed',
        descParams: { expiredDate: timeOfUse(held, getState().profile.languagePreference) },
      }),
    );
  };

/**
 * `act` is given the voucher as the server holds it right before. When the answer is lost, `resultOf` reads the result off
 * the voucher, which is used by then or waits for its payment.
 */
export function usingUp<Result>(
  voucher: RewardVoucher,
  act: (held?: RewardVoucher) => Thunk<Result>,
  resultOf: (taken: RewardVoucher) => Result,
): Thunk<Result> {
  let held: RewardVoucher | undefined;
  return once({
    deed: `voucher:${voucher.voucher}`,
    act: dispatch => dispatch(act(held)),
    look: async dispatch => (held = await dispatch(fetchVoucher(voucher))),
    resultOf: (before, now) => (now && isTaken(now) && !isTaken(before) ? resultOf(now) : undefined),
  });
}
