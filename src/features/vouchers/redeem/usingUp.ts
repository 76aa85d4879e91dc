import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { once, showPopup } from '@/components';
import type { Language } from '@/languages/types';
import { setSelectedVoucher, type RewardVoucher } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';
import { formatTime } from '@/utils/time';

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

export const timeOfUse = ({ redeem_at }: RewardVoucher, language: Language, format = 'D MMMM YYYY, HH:mm') =>
  formatTime(redeem_at, format, language) || '-';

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
 * `act` is given the voucher as the server holds it right before, or as it was where the server refuses to tell. When the
 * answer is lost, `resultOf` reads the result off the voucher, which is used by then or waits for its payment.
 */
export function usingUp<Result>(
  voucher: RewardVoucher,
  act: (held?: RewardVoucher) => Thunk<Result>,
  resultOf: (taken: RewardVoucher) => Result,
): Thunk<Result> {
  let held: RewardVoucher | undefined = voucher;
  return once({
    deed: `voucher:${voucher.voucher}`,
    act: dispatch => dispatch(act(held)),
    look: async dispatch => (held = await dispatch(fetchVoucher(voucher))),
    goesUnseen: true,
    known: voucher,
    resultOf: (before, now) => (now && isTaken(now) && !isTaken(before) ? resultOf(now) : undefined),
  });
}
