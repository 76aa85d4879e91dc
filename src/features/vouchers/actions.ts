import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { showingFailure } from '@/components';
import { clearOrderVoucher } from '@/store/slices/order';
import {
  clearBadgeVoucher,
  clearSelectedVoucher,
  setBadgeVoucher,
  setSelectedVoucher,
  setUnusedRewardVoucherState,
  setUsedRewardVoucherState,
  setVoucher,
  setVoucherPayment,
  setVoucherPaymentSearch,
  setVoucherProfileRedeemLoading,
  setVoucherProfileSearch,
  type PaymentVoucher,
  type RewardVoucher,
  type VoucherPaging,
} from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';

export type VoucherListPage<Voucher> = (VoucherPaging & { data?: Voucher[] | null }) | null | undefined;
export type AdsoraRedeemRequest = { coupon_code: string; outlet_code: string };

type Paged = RequestPayload & { isLoadMore?: boolean };
type ByCode = RequestPayload & { body: { voucher_code?: string } };
/** Names the voucher that a payment has refused. */
type RunOutMark = { isEmpty?: boolean; voucherCode?: string };

const loading = { isLoading: true, isError: false };
const loaded = { isLoading: false, isError: false };
const failed = { isLoading: false, isError: true };

const getRewardVouchers =
  (isUnused: boolean, payload: Paged): Thunk<VoucherListPage<RewardVoucher>> =>
  async (dispatch, getState) => {
    const setState = isUnused ? setUnusedRewardVoucherState : setUsedRewardVoucherState;
    const setBadge = (list?: RewardVoucher[]) =>
      isUnused && dispatch(list ? setBadgeVoucher(list.length) : clearBadgeVoucher());

    dispatch(setState(loading));
    try {
      const page = dataOf(await API.voucherList<ApiResponseBody<VoucherListPage<RewardVoucher>>>(payload));
      if (!Array.isArray(page?.data)) {
        setBadge();
        dispatch(setState(loaded));
        return page;
      }
      const held = getState().voucher[isUnused ? 'unusedRewardVoucherState' : 'usedRewardVoucherState'].data;
      const { data: added } = page;
      const data = payload.isLoadMore ? [...held, ...added] : added;
      dispatch(setVoucher(data));
      dispatch(setState({ ...loaded, ...page, data }));
      setBadge(data);
      return page;
    } catch (failure) {
      dispatch(setState(failed));
      setBadge();
      throw failure;
    }
  };

export const getUnusedRewardVoucher = (payload: Paged) => getRewardVouchers(true, payload);

/** The caller asks for the used ones itself, with `is_redeem` 1. */
export const getUsedRewardVoucher = (payload: Paged) => getRewardVouchers(false, payload);

/**
 * Resolves with the empty answer when the member holds no such voucher. The selected one stays while nobody can tell.
 * A member may hold several of one package; a link names none of them.
 */
export const getDetailRewardVoucher =
  ({
    package: id,
    code,
  }: {
    package?: RewardVoucher['package_id'];
    code?: string;
  }): Thunk<RewardVoucher | RewardVoucher[] | null | undefined> =>
  async dispatch => {
    const data = dataOf(await API.voucherDetail<ApiResponseBody<RewardVoucher[] | null>>({ params: { package: id } }));
    const voucher = data?.find(held => held.voucher === code) ?? data?.[0];
    dispatch(voucher ? setSelectedVoucher(voucher) : clearSelectedVoucher());
    return voucher ?? data;
  };

export const redeemRewardAdsora = (payload: RequestPayload & { body: AdsoraRedeemRequest }) =>
  underCover<ApiResponseBody>(async () => {
    const answer = await API.redeemRewardAdsora({ ...payload, failsOn: noStatus });
    if (!isSuccess(answer)) throw answer;
    return answer;
  });

const marked = (voucher: PaymentVoucher, mark: RunOutMark): PaymentVoucher => ({
  ...voucher,
  isEmpty: mark.isEmpty === true && voucher.voucher_code === mark.voucherCode,
});

export const getVoucherPaymentList =
  (payload: Paged & RunOutMark): Thunk<VoucherListPage<PaymentVoucher>> =>
  async (dispatch, getState) => {
    dispatch(setVoucherPayment(loading));
    const answer = await API.voucherPaymentList<ApiResponseBody<VoucherListPage<PaymentVoucher>>>(payload).catch(
      (failure: unknown) => {
        dispatch(setVoucherPayment(failed));
        throw failure;
      },
    );
    dispatch(setVoucherPayment(loaded));
    const page = dataOf(answer);
    if (Array.isArray(page?.data)) {
      const held = payload.isLoadMore ? getState().voucher.voucherPayment.data : [];
      const added = page.data.filter(voucher => !isEmpty(voucher)).map(voucher => marked(voucher, payload));
      dispatch(setVoucherPayment({ ...page, data: [...held, ...added] }));
    }
    return page;
  };

const searching =
  <Found extends PaymentVoucher | null>(
    setSearch: typeof setVoucherPaymentSearch,
    find: () => Promise<Found>,
  ): Thunk<Found> =>
  async dispatch => {
    dispatch(setSearch({ ...loading, data: null }));
    try {
      const data = await find();
      dispatch(setSearch({ ...loaded, data }));
      return data;
    } catch (failure) {
      dispatch(setSearch({ ...failed, data: null }));
      throw failure;
    }
  };

export const getVoucherPaymentSearch = (payload: RequestPayload & RunOutMark) =>
  searching(setVoucherPaymentSearch, async () => {
    const answer = await API.voucherPaymentList<ApiResponseBody<PaymentVoucher>>(payload);
    if (isEmpty(dataOf(answer))) throw answer;
    return marked(answer.data, payload);
  });

export const postValidateVoucher = (payload: RequestPayload) =>
  underCover(async () => dataOf(await API.voucherValidate({ ...payload, failsOn: noStatus })));

export const postRemoveVoucher = (payload: ByCode): Thunk<unknown> =>
  showingFailure('removing a voucher', async dispatch => {
    const data = await dispatch(underCover(async () => dataOf(await API.voucherRemove(payload))));
    dispatch(clearOrderVoucher());
    return data;
  });

export const postVoucherProfileSearch = (payload: ByCode) =>
  searching(
    setVoucherProfileSearch,
    async () =>
      dataOf(
        await API.voucherProfileSearch<ApiResponseBody<PaymentVoucher | null>>({ ...payload, failsOn: noStatus }),
      ) ?? null,
  );

export const postRedeemVoucherProfile =
  (payload: ByCode): Thunk<unknown> =>
  async dispatch => {
    dispatch(setVoucherProfileRedeemLoading(true));
    try {
      return await dispatch(
        underCover(async () => dataOf(await API.voucherProfileRedeem({ ...payload, failsOn: noStatus }))),
      );
    } finally {
      dispatch(setVoucherProfileRedeemLoading(false));
    }
  };
