import { VOUCHER_BELOW_MINIMUM } from '@/features/orders/amounts';
import { currentOrderId } from '@/features/payment/paidCheck';
import { showPaymentPopup, type PaymentPopup } from '@/features/payment/popups';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { dropVoucherBelowMinimum } from '@/features/payment/vouchers';
import { getRemoveReferral } from '@/features/stamps/referralActions';
import { setLoading } from '@/store/slices/modal';
import {
  clearBonusDetail,
  clearOrderVoucher,
  setBonusDetail,
  setBonusPrice,
  setOrderVoucher,
} from '@/store/slices/order';
import { clearReferralCode, setReferralCode } from '@/store/slices/referral';
import { setSelectedVoucherPaymentDraft, type PaymentVoucher } from '@/store/slices/voucher';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { notAppliedPopup, orderVoucherPopup } from '../refusals';

/** Resolves with whether the order now carries the voucher. If not, the user has been told why. */
export type Application = (voucher: PaymentVoucher, submitOrder?: SubmitOrder) => Thunk<boolean>;

const isLoweredBy = ({ order: { detail } }: RootState, voucher: PaymentVoucher) =>
  detail?.voucher?.code !== VOUCHER_BELOW_MINIMUM && detail?.voucher?.data?.voucher_code === voucher.voucher_code;

export const applyVoucher: Application = (voucher, submitOrder) => async (dispatch, getState) => {
  const data = { ...voucher, denomination: null, discountValue: null, discountValueType: null };
  dispatch(setSelectedVoucherPaymentDraft(voucher));
  dispatch(setOrderVoucher({ data }));
  try {
    await submitOrder?.(true);
  } catch (failure) {
    dispatch(clearOrderVoucher());
    const popup = orderVoucherPopup(failure);
    if (popup) dispatch(showPaymentPopup(popup));
    return false;
  }
  if (isLoweredBy(getState(), voucher)) return true;

  // An order is accepted also below the minimum, and where a referral code has taken the voucher's place.
  const { detail } = getState().order;
  dispatch(clearOrderVoucher());
  if (detail?.voucher?.code === VOUCHER_BELOW_MINIMUM) {
    dispatch(dropVoucherBelowMinimum(detail));
    // Left on the order, it would bring the same popup with every load of the payment page.
    await submitOrder?.();
  } else {
    dispatch(showPaymentPopup(notAppliedPopup));
  }
  return false;
};

/** With its price, or the next order would charge for a bonus that it no longer brings. */
const forgetReferral = () => (dispatch: AppDispatch) => {
  dispatch(clearReferralCode());
  dispatch(clearBonusDetail());
  dispatch(setBonusPrice(0));
};

/** The server learns of it through the new order alone, so the referral stays while the old order does. */
export const applyOverReferral: Application = (voucher, submitOrder) => async (dispatch, getState) => {
  const before = getState();
  dispatch(forgetReferral());
  const isApplied = await dispatch(applyVoucher(voucher, submitOrder));
  if (!isApplied && currentOrderId(getState()) === currentOrderId(before)) {
    dispatch(setReferralCode(before.referral.code));
    dispatch(setBonusDetail(before.order.bonusDetail));
    dispatch(setBonusPrice(before.order.draft.price?.bonus ?? 0));
  }
  return isApplied;
};

/** Rejects, with the referral kept, when the server cannot be reached. */
export const removeReferralAndApply: Application = (voucher, submitOrder) => async (dispatch, getState) => {
  dispatch(setLoading(true));
  await dispatch(getRemoveReferral({ headers: { order_id: getState().order.detail?.order_id } }));
  dispatch(forgetReferral());
  return dispatch(applyVoucher(voucher, submitOrder));
};

export const askToGiveUpReferral =
  (onSure: () => unknown, onCancel: () => unknown) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { referral, profile } = getState();
    const question: PaymentPopup = {
      type: 'shock',
      title: 'popup.title.referralVoucherValidation',
      titleParams: {
        name: referral.cmsContent?.[`gimmick_message_${profile.languagePreference}`] || 'Voucher Referral',
      },
      desc: 'popup.desc.referralVoucherValidation',
      leftButtonTitle: 'popup.button.sure',
      onPressLeft: onSure,
      rightButtonTitle: 'popup.button.cancel',
      onPressRight: onCancel,
    };
    dispatch(showPaymentPopup(question));
  };

/**
 * For leaving a list. A voucher that still lowers the order stays chosen: the page shows the lowered amount, and a
 * payment that did not name the voucher would take the full one.
 */
export const abandonChoice = (former: PaymentVoucher | null) => (dispatch: AppDispatch, getState: () => RootState) =>
  void dispatch(setSelectedVoucherPaymentDraft(former && isLoweredBy(getState(), former) ? former : null));
