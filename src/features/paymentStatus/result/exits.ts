import { Analytic } from '@/analytics/Analytic';
import { aside } from '@/components';
import { removeAllDataTrxNonTelco } from '@/features/catalogue/goods/actions';
import { wholeAmount } from '@/features/orders/amounts';
import { mappingOrderDetail } from '@/features/orders/rebuiltDraft';
import { ownPayments } from '@/features/payment/paidCheck';
import { shownOrder } from '@/features/payment/paymentRequest';
import { getPlanRemaining } from '@/features/quota/actions';
import { AppGetCurrentPage, AppRouteNavigate, AppRoutePush, AppRouteReset } from '@/navigation/reference';
import type { RouteEntry } from '@/navigation/routes';
import {
  clearCart,
  clearOrderDraft,
  setGiftType,
  setOrder,
  setOrderDetail,
  setOrderNonTelcoToCart,
  type OrderDetail,
} from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { RootState, Thunk } from '@/store/types';
import { SEND_GIFT } from '@/utils/constants/gifting';
import { INDOMARET } from '@/utils/constants/orders';
import { getStatusOrderGift, getStatusRequestGift, hasPaymentEndedUnpaid, isRecipient } from '@/utils/orderStatus';
import { clearRewardPromoAfterVodazo, getPaymentConfirmationGift, setPaymentConfirmationGift } from '@/utils/storage';
import { isEmpty } from '@/utils/values';

const resetTo = (...routes: RouteEntry[]) => AppRouteReset({ routes });

const home = { name: 'DASHBOARD' } as const;
const usagePlan = { name: 'DASHBOARD', params: { screen: 'USAGEPLAN' } } as const;

/** An order that the result page could not load may be paid all the same. */
function takenGoods(state: RootState, order?: OrderDetail | null) {
  const isTaken = order ? !hasPaymentEndedUnpaid(order) : ownPayments(state).length > 0;
  return (isTaken && (order ?? shownOrder(state))?.dataNonTelco) || [];
}

/** Goods that the order has taken would be ordered twice. All others are still to be bought. */
function goodsLeft(state: RootState, order?: OrderDetail | null) {
  const { nontelco, price } = state.order.cart;
  const left = { data: { ...nontelco }, price: price?.nontelco ?? 0 };
  for (const { plan_id, plan_price, merchandise } of takenGoods(state, order)) {
    const chosen = left.data[plan_id]?.selected;
    if (!chosen || (merchandise && String(merchandise.variant_id) !== String(chosen.variant_id))) continue;
    delete left.data[plan_id];
    left.price -= wholeAmount(plan_price);
  }
  return left;
}

export const clearDataOrder =
  (order?: OrderDetail | null): Thunk =>
  async (dispatch, getState) => {
    const left = goodsLeft(getState(), order);
    dispatch(clearCart());
    dispatch(clearOrderDraft());
    dispatch(setSelectedVoucherPaymentDraft(null));
    await dispatch(removeAllDataTrxNonTelco());
    if (!isEmpty(left.data)) dispatch(setOrderNonTelcoToCart(left));
  };

const reportLeavingGift =
  (order: OrderDetail | null): Thunk =>
  async (_, getState) => {
    const { profile } = getState();
    const { orderId } = getState().order.draft;
    const mark = await getPaymentConfirmationGift();
    if (!mark && !getStatusOrderGift({ orderId })) return;
    if (getStatusRequestGift(order)) return Analytic.onClickBackToDashboard();
    if (!mark) await setPaymentConfirmationGift(orderId);
    if (!isRecipient(order, profile)) Analytic.onClickSendGiftBacktoHome();
  };

export const navigateToDashboard =
  (order: OrderDetail | null, accountExpired?: boolean): Thunk =>
  async (dispatch, getState) => {
    await dispatch(reportLeavingGift(order)).catch(() => {});
    const params = { requestUpdateStatus: true, accountExpired };
    if (!getState().profile.isActivated) return resetTo({ name: 'DASHBOARDIJOIN', params });
    resetTo({ name: 'DASHBOARD', params: { screen: 'USAGEPLAN', ...params } });
    await dispatch(clearDataOrder(order));
  };

export const leaveByBackKey =
  (order?: OrderDetail | null): Thunk =>
  async (dispatch, getState) => {
    if (!getState().profile.isActivated) return resetTo({ name: 'DASHBOARDIJOIN' });
    resetTo(usagePlan);
    await dispatch(clearDataOrder(order));
  };

export const navigateToDashboardVodazo = () =>
  resetTo({ name: 'DASHBOARD', params: { screen: 'USAGEPLAN', requestUpdateStatus: true } });

export const navigateToActiveSubscriptions = () => resetTo(usagePlan, { name: 'AUTORENEWALSUBSCRIPTIONS' });

export const navigateToPlanRemaining = () => resetTo(usagePlan, { name: 'DETAILUSAGEPLAN' });

export const navigateToMyReward = () => resetTo(home, { name: 'PROFILE' }, { name: 'REWARD' });

export const navigateToLinkPayment = () => resetTo(home, { name: 'PROFILE' }, { name: 'LINKPAYMENT' });

export function navigateOtpSetting() {
  Analytic.onPressPopUpActivationSMSOTP();
  resetTo(home, { name: 'PROFILE' }, { name: 'SMSOTP' });
}

export async function navigateToRewardDetail(packageId: string) {
  await clearRewardPromoAfterVodazo().catch(() => {});
  resetTo(home, { name: 'LOYALTYREWARDLIST' }, { name: 'DETAILLOYALTYREWARD', params: { packageId } });
}

export const navigateToFormGift =
  (isFromNotif: boolean): Thunk =>
  async dispatch => {
    Analytic.onClickSendGiftAgainClick();
    dispatch(setGiftType(SEND_GIFT));
    void dispatch(aside(getPlanRemaining()));
    AppRouteNavigate('FORMGIFT', { isFromNotif });
  };

export function openPaymentInstruction({ payment_type }: OrderDetail) {
  const bank = payment_type?.toLowerCase() === INDOMARET ? 'minimarket' : (payment_type ?? '');
  AppRouteNavigate('PAYMENTINSTRUCTION', { bank });
}

/** The store's order comes first: after a failed Jenius payment it is the one that was made anew. */
export const requestChangePayment =
  (shown: OrderDetail): Thunk =>
  async (dispatch, getState) => {
    if (AppGetCurrentPage() !== 'PAYMENTCONFIRMATION') return;
    if (!getState().order.detail) dispatch(setOrderDetail(shown));
    dispatch(setOrder(mappingOrderDetail(getState())));
    // A payment page that is open beneath is for another order.
    AppRoutePush(getState().profile.isActivated ? 'PAYMENTVODAZO' : 'PAYMENTIJOIN', { isChangePaymentMethod: true });
  };
