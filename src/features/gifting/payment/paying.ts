import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
import { postGiftEligibility } from '@/features/orders/actions';
import { orderOnScreen } from '@/features/payment/paymentRequest';
import { validateAnalytic } from '@/features/payment/reports';
import { forgetVoucher } from '@/features/payment/vouchers';
import { setDetailGift, type OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { numberWithSeparator } from '@/utils/numbers';
import { isCreditOnOrder } from '@/utils/orderStatus';
import { internationalNumber, localNumber } from '@/utils/phoneNumbers';
import { getGiftOrderFee } from '../actions';
import { holdGift } from '../placing';
import { explainGiftRefusal, isBalanceTransfer, validationCreditTransfer } from './refusals';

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

/** Only a balance transfer has a fee. */
const askAboutFee =
  (payOn: () => unknown): Thunk<boolean> =>
  async (dispatch, getState) => {
    if (!isBalanceTransfer(getState())) return false;
    // A refusal's code would read as one of the one-time code.
    const askForFee = () => dispatch(getGiftOrderFee()).catch(() => Promise.reject('failed'));
    const fee = getState().order.giftDetail.creditFee ?? (await askForFee());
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
          payOn();
        },
        rightButtonTitle: 'button.later5',
        onPressRight: () => Analytic.onClickCancelPopUpServiceCharge(),
      }),
    );
    return true;
  };

const checkGift =
  (isRequest: boolean): Thunk<boolean> =>
  async (dispatch, getState) => {
    // What a friend has asked for is paid without a voucher.
    if (isRequest) dispatch(forgetVoucher());
    await dispatch(postGiftEligibility({ body: eligibilityOf(getState(), isRequest) }));
    return dispatch(validationCreditTransfer());
  };

/** For the gift's payment page. */
export const giftSteps = (isRequest: boolean) => ({
  orderType: isRequest ? 'request_gift' : 'gift',
  onOrder: (detail: OrderDetail) => takeUpGift(detail, isRequest),
  ask: askAboutFee,
  check: checkGift(isRequest),
  explain: explainGiftRefusal,
});
