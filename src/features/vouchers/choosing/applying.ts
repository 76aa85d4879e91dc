import { underCover } from '@/api/underCover';
import { showPopup } from '@/components';
import { VOUCHER_BELOW_MINIMUM } from '@/features/orders/amounts';
import { lacksPackage } from '@/features/orders/placing/placeOrder';
import { keepDraftOf } from '@/features/payment/keepDraft';
import { currentOrderId } from '@/features/payment/paidCheck';
import { type PaymentPopup } from '@/features/payment/popups';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { notAppliedPopup, orderVoucherPopup } from '@/features/payment/voucherRefusals';
import { dropVoucherBelowMinimum } from '@/features/payment/vouchers';
import { getRemoveReferral } from '@/features/loyalty/referralActions';
import {
  clearBonusDetail,
  clearOrderVoucher,
  setBonusDetail,
  setBonusPrice,
  setOrderVoucher,
} from '@/store/slices/order';
import { clearReferralCode, setReferral } from '@/store/slices/referral';
import { setSelectedVoucherPaymentDraft, type PaymentVoucher } from '@/store/slices/voucher';
import type { AppDispatch, RootState, Thunk } from '@/store/types';

/** Resolves with whether the order now carries the voucher. If not, the user has been told why. */
export type Application = (voucher: PaymentVoucher, submitOrder?: SubmitOrder) => Thunk<boolean>;

const isLoweredBy = ({ order: { detail } }: RootState, voucher: PaymentVoucher) =>
  detail?.voucher?.code !== VOUCHER_BELOW_MINIMUM && detail?.voucher?.data?.voucher_code === voucher.voucher_code;

/** `beforeUndo` runs before the order is made once more, without the voucher. */
export const applyVoucher =
  (voucher: PaymentVoucher, submitOrder?: SubmitOrder, beforeUndo?: () => void): ReturnType<Application> =>
  async (dispatch, getState) => {
    const before = getState();
    const data = { ...voucher, denomination: null, discountValue: null, discountValueType: null };
    dispatch(setSelectedVoucherPaymentDraft(voucher));
    dispatch(setOrderVoucher({ data }));
    const recreation = await submitOrder?.(true).catch((refusal: unknown) => {
      dispatch(showPopup(orderVoucherPopup(refusal)));
      return 'failed' as const;
    });
    if (recreation && recreation !== 'created') {
      // A voucher that has lowered the order which stays has to be named by its payment.
      if (!dispatch(keepDraftOf(before, recreation))) dispatch(clearOrderVoucher());
      return false;
    }
    if (isLoweredBy(getState(), voucher)) return true;

    // An order is accepted also below the minimum, and where a referral code has taken the voucher's place.
    const { detail } = getState().order;
    dispatch(clearOrderVoucher());
    if (detail?.voucher?.code === VOUCHER_BELOW_MINIMUM) {
      dispatch(dropVoucherBelowMinimum(detail));
      beforeUndo?.();
      // Left on the order, it would bring the same popup with every load of the payment page.
      await submitOrder?.();
    } else {
      dispatch(showPopup(notAppliedPopup));
    }
    return false;
  };

/** With its price, or the next order would charge for a bonus that it no longer brings. */
const forgetReferral = () => (dispatch: AppDispatch) => {
  dispatch(clearReferralCode());
  dispatch(clearBonusDetail());
  dispatch(setBonusPrice(0));
};

const restoreReferral =
  ({ referral: { code, claimedCode, bonusInfo }, order }: RootState) =>
  (dispatch: AppDispatch) => {
    dispatch(setReferral({ code, claimedCode, bonusInfo }));
    dispatch(setBonusDetail(order.bonusDetail));
    dispatch(setBonusPrice(order.draft.price?.bonus ?? 0));
  };

/** The server learns of it through the new order alone, so a voucher that is not taken costs no referral. */
export const applyOverReferral: Application = (voucher, submitOrder) => async (dispatch, getState) => {
  const before = getState();
  const restore = () => dispatch(restoreReferral(before));
  dispatch(forgetReferral());

  // The bonus was the SIM's only package, and nothing would be left to lower.
  if (!lacksPackage(before) && lacksPackage(getState())) {
    restore();
    dispatch(showPopup(notAppliedPopup));
    return false;
  }

  if (await dispatch(applyVoucher(voucher, submitOrder, restore))) return true;
  const after = getState();
  if (currentOrderId(after) === currentOrderId(before)) restore();
  else if (after.order.detail && !after.order.detail.referral_code) dispatch(forgetReferral());
  return false;
};

/** Rejects, with the referral kept, when the server cannot be reached. */
export const removeReferralAndApply: Application = (voucher, submitOrder) => async (dispatch, getState) => {
  const order_id = getState().order.detail?.order_id;
  await dispatch(underCover(getRemoveReferral({ headers: { order_id } })));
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
    dispatch(showPopup(question));
  };

/**
 * For leaving a list. A voucher that still lowers the order stays chosen: the page shows the lowered amount, and a
 * payment that did not name the voucher would take the full one.
 */
export const abandonChoice = (former: PaymentVoucher | null) => (dispatch: AppDispatch, getState: () => RootState) => {
  // A new order that has not come may carry the chosen one. Its load drops the choice otherwise.
  if (!getState().order.detail) return;
  dispatch(setSelectedVoucherPaymentDraft(former && isLoweredBy(getState(), former) ? former : null));
};
