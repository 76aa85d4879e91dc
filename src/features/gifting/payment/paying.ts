import { Analytic } from '@/analytics/Analytic';
import { showFailure, showPopup } from '@/components';
import { postGiftEligibility } from '@/features/orders/actions';
import { reqGetPaymentURL } from '@/features/payment/dispatch';
import { isVoucherRefusal } from '@/features/payment/failures';
import { isReadyToPay, type PageOrder } from '@/features/payment/methods/pageSteps';
import { orderOnScreen } from '@/features/payment/paymentRequest';
import { validateAnalytic } from '@/features/payment/reports';
import type { SubmitOrder, VoucherReturn } from '@/features/payment/routeParams';
import { dropVoucherBelowMinimum, offerPayingWithoutVoucher } from '@/features/payment/vouchers';
import { setLoading } from '@/store/slices/modal';
import { setDetailGift, type OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { numberWithSeparator } from '@/utils/numbers';
import { isCreditOnOrder } from '@/utils/orderStatus';
import { internationalNumber, localNumber } from '@/utils/phoneNumbers';
import { getGiftOrderFee } from '../actions';
import { holdGift } from '../placing';
import { isBalanceTransfer, showGiftPaymentRefusal, validationCreditTransfer } from './refusals';

interface GiftPayment {
  isRequest: boolean;
  submitOrder: SubmitOrder;
  /** Starts a step as a press on the page. */
  run: (step: Thunk) => unknown;
  onChooseVoucher: (refused: VoucherReturn) => unknown;
}

export const giftOrder = (isRequest: boolean): PageOrder => ({
  isGift: true,
  usesLinkedWallets: true,
  orderType: isRequest ? 'request_gift' : 'gift',
  onOrder: detail => takeUpGift(detail, isRequest),
});

const takeUpGift =
  (detail: OrderDetail, isRequest: boolean): Thunk =>
  async (dispatch, getState) => {
    if (isRequest) Analytic.onLoadPaymentRequestGift();
    else Analytic.onLoadPaymentSendGiftScreen();
    // The draft is what a voucher orders anew.
    if (getState().order.draft.orderId !== detail.order_id) {
      const { b_party_msisdn = '', note } = detail.gift ?? {};
      dispatch(holdGift(detail));
      if (!isRequest) dispatch(setDetailGift({ phone: localNumber(b_party_msisdn), note: note ?? '' }));
    }
    await dispatch(validateAnalytic(detail));
    dispatch(dropVoucherBelowMinimum(detail));
  };

function eligibilityOf(state: RootState, isRequest: boolean) {
  const detail = orderOnScreen(state);
  const [item] = detail.items;
  return {
    b_party_msisdn: isRequest ? detail.gift?.b_party_msisdn : internationalNumber(state.order.giftDetail.phone),
    type_eligibility: isBalanceTransfer(state) ? 'balance_transfer' : 'gift',
    ...(isCreditOnOrder(detail) ? { denomination: item.plan_price } : { package_id: item.plan_id }),
  };
}

const askAboutFee =
  (payment: GiftPayment): Thunk =>
  async (dispatch, getState) => {
    dispatch(setLoading(true));
    const fee = getState().order.giftDetail.creditFee ?? (await dispatch(getGiftOrderFee()));
    dispatch(setLoading(false));
    Analytic.onLoadPopUpServiceCharge();
    dispatch(
      showPopup({
        type: 'gift',
        variant: 2,
        title: 'popup.title.feeCreditGift',
        titleParams: {
          // What the friend gets. A voucher lowers only what it costs.
          amount: numberWithSeparator(orderOnScreen(getState()).items[0].plan_price),
          fee: numberWithSeparator(fee),
        },
        desc: 'popup.desc.feeCreditGift',
        leftButtonTitle: 'button.ok2',
        onPressLeft() {
          Analytic.onClickConfirmPopUpServiceCharge();
          payment.run(payGiftOrder(payment));
        },
        rightButtonTitle: 'button.later5',
        onPressRight: () => Analytic.onClickCancelPopUpServiceCharge(),
      }),
    );
  };

const payGiftOrder =
  (payment: GiftPayment): Thunk =>
  async (dispatch, getState) => {
    const { isRequest, submitOrder, run, onChooseVoucher } = payment;
    try {
      dispatch(setLoading(true));
      await dispatch(postGiftEligibility({ body: eligibilityOf(getState(), isRequest) }));
      if (await dispatch(validationCreditTransfer())) {
        await dispatch(reqGetPaymentURL({ from: 'PAYMENTGIFT', submitOrder, isIgnoreVoucherCode: isRequest }));
      }
    } catch (failure) {
      if (!isVoucherRefusal(failure)) return dispatch(showGiftPaymentRefusal(failure));
      dispatch(setLoading(false));
      dispatch(offerPayingWithoutVoucher(() => run(payGiftOrder(payment)), onChooseVoucher));
    }
  };

/** The pay button. A balance transfer asks about its fee first. */
export const payGift =
  (payment: GiftPayment): Thunk =>
  async (dispatch, getState) => {
    if (!(await dispatch(isReadyToPay(giftOrder(payment.isRequest))))) return;
    if (!isBalanceTransfer(getState())) return dispatch(payGiftOrder(payment));
    await dispatch(askAboutFee(payment)).catch((failure: unknown) => {
      dispatch(setLoading(false));
      dispatch(showFailure('fee of a gift', failure));
    });
  };
