import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { once } from '@/components';
import type { RewardVoucher } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';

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

const isTaken = (voucher?: RewardVoucher) => Boolean(voucher?.redeem_at || voucher?.is_pending_redeem);

/** When the answer is lost, `resultOf` reads the result off the voucher, which is used by then or waits for its payment. */
export const usingUp = <Result>(
  voucher: RewardVoucher,
  act: Thunk<Result>,
  resultOf: (taken: RewardVoucher) => Result,
): Thunk<Result> =>
  once({
    deed: `voucher:${voucher.voucher}`,
    act,
    look: fetchVoucher(voucher),
    resultOf: (before, now) => (now && isTaken(now) && !isTaken(before) ? resultOf(now) : undefined),
  });
