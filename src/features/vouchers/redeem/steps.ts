import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { underCover } from '@/api/underCover';
import {
  aside,
  asNewErrand,
  briefly,
  showFailure,
  showingFailure,
  showPopup,
  type PopupFor,
  type TitledPopup,
} from '@/components';
import { expiredPopup } from '@/features/loyalty/rewards/popups';
import { fetchOrderDetail } from '@/features/orders/actions';
import { isSamePackage } from '@/features/orders/rewardOrder';
import { isPaidByPhone } from '@/features/payment/channels';
import { postRedeemReferral } from '@/features/loyalty/referralActions';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import { AppGoBack, AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { setRewardDetail } from '@/store/slices/loyalty';
import {
  clearOrderDetail,
  clearOrderDraft,
  setOrderIdSelected,
  setRewardPackage,
  type OrderDetail,
} from '@/store/slices/order';
import type { ReferralContent } from '@/store/slices/referral';
import { setSelectedVoucher, type RewardVoucher } from '@/store/slices/voucher';
import type { AppDispatch, Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { MONTHVERSARY } from '@/utils/constants/orders';
import { getOrderPaymentType, getStatusPendingPayment } from '@/utils/orderStatus';
import { readStringParams } from '@/utils/texts';
import { handleAsync } from '@/utils/values';
import { getDetailRewardVoucher, getUnusedRewardVoucher, getUsedRewardVoucher } from '../actions';
import { isBeingPaid, showUsed, usingUp } from './usingUp';

const PER_PAGE = 10;
const EVERY_VOUCHER = 999;

export const rewardError = { title: 'popup.title.rewardError', desc: 'popup.desc.rewardError' };

export function loadVoucherPage(isUsed: boolean, page?: number) {
  const payload = { params: { ...(page && { page }), per_page: PER_PAGE }, isLoadMore: !!page };
  return isUsed
    ? getUsedRewardVoucher({ ...payload, params: { ...payload.params, is_redeem: 1 } })
    : getUnusedRewardVoucher(payload);
}

/** Both lists, each as far as it was unfolded. */
export const getRewardVoucherList = (): Thunk => async (dispatch, getState) => {
  for (const isUsed of [false, true]) {
    const list = getState().voucher[isUsed ? 'usedRewardVoucherState' : 'unusedRewardVoucherState'];
    await dispatch(loadVoucherPage(isUsed));
    for (let page = 2; page <= Number(list.current_page); page += 1) await dispatch(loadVoucherPage(isUsed, page));
  }
};

export const openVoucher =
  (voucher: RewardVoucher): Thunk =>
  async dispatch => {
    dispatch(setSelectedVoucher(voucher));
    const id = voucher.package_id;
    if (!voucher.is_sme && voucher.type === MONTHVERSARY)
      return AppRouteNavigate('REDEEMREWARDMONTHVERSARY', { plan: id, code: voucher.voucher });
    if (!voucher.is_sme && !voucher.is_adsora) return AppRouteNavigate('REDEEMREWARD');
    dispatch(setRewardDetail(undefined));
    AppRouteNavigate('DETAILVOUCHERREWARD', { packageid: id });
  };

/** Resolves with null, under a popup that leads back, when the member has no such reward. */
export const loadMonthversary =
  (plan: string | number = '', code?: string): Thunk<RewardVoucher | null> =>
  async dispatch => {
    const voucher = await dispatch(getDetailRewardVoucher({ package: plan, code }));
    if (voucher && !Array.isArray(voucher)) return voucher;
    dispatch(showPopup({ cause: 'monthversary reward', onPressLeft: AppGoBack }));
    return null;
  };

export function redeemQuestion(content: ReferralContent | null, voucher: RewardVoucher | null, language: Language) {
  const textOf = (stem: string) =>
    readStringParams({ packageName: voucher?.[`desc_${language}`] }, content?.[`${stem}_${language}`]);
  const packageName = voucher?.[`name_${language}`] || 'Voucher';
  return {
    type: 'referralRedeem',
    title: textOf('redeem_popup_title') || transformText('myReward.redeem.title', language, { packageName }),
    desc: textOf('redeem_popup_description') || transformText('myReward.redeem.desc', language),
    titleTranslate: false,
    translate: false,
    customImage: content?.redeem_popup_image_mobile ?? '',
    leftButtonTitle: 'button.okay',
    rightButtonTitle: 'button.later3',
    onPressRight: () => {},
  } satisfies TitledPopup;
}

const FREE = 0;

interface Redeemed {
  /** What is left to pay. */
  price: number;
  isBegun?: boolean;
  /** As the server holds it, if it was used before: its payment may have arrived behind the page. */
  used?: RewardVoucher;
}

const redeemPackage = (voucher: RewardVoucher) =>
  usingUp<Redeemed>(
    voucher,
    held => async dispatch => {
      if (held && isBeingPaid(held)) return { price: Number(held.price), isBegun: true };
      if (held?.redeem_at) return { price: FREE, used: held };
      const body = { voucher: voucher.voucher, package_id: voucher.package_id };
      const { plan_price } = await dispatch(postRedeemReferral({ body, isShowDefaultErrorPopup: false }));
      return { price: Number(String(plan_price ?? '').trim() || NaN) };
    },
    taken => ({ price: taken.is_pending_redeem ? Number(taken.price) : FREE }),
  );

const openPaymentPage = (dispatch: AppDispatch) => {
  // The list only names the bonus there, and the page works without it.
  void dispatch(aside(getUnusedRewardVoucher({ params: { per_page: EVERY_VOUCHER } })));
  AppRouteNavigate('PAYMENTREDEEM');
};

type PendingOrders = ApiResponseBody<{ data?: { order_id: string }[] | null }>;

/** The latest order is the reward's, or else one of those that wait in the inbox. */
const findBegunOrder =
  ({ package_id }: RewardVoucher): Thunk<OrderDetail | undefined> =>
  async dispatch => {
    const findOwn = async (...ids: (string | undefined)[]) => {
      const orders = await Promise.all(
        ids.map(order_id => handleAsync(dispatch(fetchOrderDetail({ headers: { order_id } })))),
      );
      return orders
        .flatMap(([order]) => order ?? [])
        .find(
          order => getStatusPendingPayment(order) && order.items.some(item => isSamePackage(item.plan_id, package_id)),
        );
    };
    const latest = await findOwn(undefined);
    if (latest) return latest;
    const inbox = await dispatch(() => API.notifPendingTrx<PendingOrders>({ params: { per_page: PER_PAGE } }));
    return findOwn(...(dataOf(inbox).data ?? []).map(({ order_id }) => order_id));
  };

const resumePayment =
  (voucher: RewardVoucher): Thunk =>
  async dispatch => {
    const [order] = await handleAsync(dispatch(underCover(inSilence(findBegunOrder(voucher)))));
    if (!order) return AppRouteNavigate('NOTIFICATION', { screen: 'NOTIFICATIONTRANSACTION' });
    dispatch(setOrderIdSelected(order.order_id));
    // A bank or a counter still takes the code that it has given out.
    if (!isPaidByPhone(getOrderPaymentType(order))) AppRouteNavigate('PAYMENTCONFIRMATION');
    else dispatch(openPaymentPage);
  };

const redeem = (voucher: RewardVoucher): Thunk =>
  asNewErrand(async dispatch => {
    // Whatever names an earlier order would have it shown, and paid, instead.
    dispatch(clearOrderDraft());
    dispatch(clearOrderDetail());

    const { price, isBegun, used } = await dispatch(redeemPackage(voucher));
    if (used) return dispatch(showUsed(used));
    if (isBegun) return dispatch(resumePayment(voucher));
    dispatch(setRewardPackage(voucher.package_id));
    if (price === FREE) {
      return AppRouteReset({ routes: [{ name: 'PAYMENTCONFIRMATION', params: { isRewardGranted: true } }] });
    }
    if (!(price > FREE)) throw new Error('The bonus has no price');
    // Without its id the page would find the order only as long as nothing newer is ordered.
    const order = await dispatch(underCover(briefly(fetchOrderDetail())));
    if (order) dispatch(setOrderIdSelected(order.order_id));
    dispatch(openPaymentPage);
  });

/** A referral bonus or a monthversary reward. The server makes an order of it, so run it with `commit`. */
export const redeemSelectedVoucher = (): Thunk => async (dispatch, getState) => {
  const { voucher, profile } = getState();
  const { selected } = voucher;
  if (!selected) return;
  const tell: PopupFor = failure => {
    const popup = expiredPopup(selected.expired_at, failure, profile.languagePreference);
    return popup ? showPopup(popup) : showFailure('redeeming a bonus', failure);
  };
  await dispatch(showingFailure(tell, redeem(selected)));
};
