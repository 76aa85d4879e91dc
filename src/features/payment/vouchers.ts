import { showPopup } from '@/components';
import { amountWithoutVoucher, VOUCHER_BELOW_MINIMUM } from '@/features/orders/amounts';
import { clearOrderVoucher, type OrderDetail } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { numberWithSeparator } from '@/utils/numbers';
import { keepDraftOf } from './keepDraft';
import { orderOnScreen } from './paymentRequest';
import { unusableVoucherPopup } from './popups';
import type { Recreation, SubmitOrder, VoucherReturn } from './routeParams';

export const forgetVoucher = () => (dispatch: AppDispatch) => {
  dispatch(clearOrderVoucher());
  dispatch(setSelectedVoucherPaymentDraft(null));
};

/** What a voucher page is told of the voucher that a payment has refused. */
const refusedVoucherOf = ({ voucher }: RootState): VoucherReturn => ({
  voucherCode: voucher.selectedVoucherPaymentDraft?.voucher_code,
  isEmpty: true,
});

export const removeVoucher =
  (submitOrder: SubmitOrder): Thunk<Recreation> =>
  async (dispatch, getState) => {
    const before = getState();
    dispatch(forgetVoucher());
    const recreation = await submitOrder();
    dispatch(keepDraftOf(before, recreation));
    return recreation;
  };

/** For a freshly loaded order. Each load brings the voucher back, but the user reads of it only while it is the chosen one. */
export const dropVoucherBelowMinimum =
  ({ voucher }: OrderDetail) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (voucher?.code !== VOUCHER_BELOW_MINIMUM) return;
    const isChosen = getState().voucher.selectedVoucherPaymentDraft?.voucher_code === voucher.data?.voucher_code;
    dispatch(forgetVoucher());
    if (!isChosen) return;
    dispatch(
      showPopup({
        title: 'popup.title.minimumVoucher',
        desc: 'popup.desc.minimumVoucher',
        descParams: { name: numberWithSeparator(voucher.data?.minimum_payment) },
      }),
    );
  };

/** A voucher that is left from another order would show as applied, and each payment would be refused for it. */
export const dropForeignVoucher =
  ({ voucher }: OrderDetail) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const chosen = getState().voucher.selectedVoucherPaymentDraft;
    if (chosen && chosen.voucher_code !== voucher?.data?.voucher_code) dispatch(setSelectedVoucherPaymentDraft(null));
  };

/** Every fetch of the order brings its voucher back into the draft, also one that was dropped. */
export const keepVoucherDropped =
  (isIgnored = false) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (isIgnored || getState().order.detail?.voucher?.code === VOUCHER_BELOW_MINIMUM) dispatch(forgetVoucher());
  };

type Choice = (refused: VoucherReturn) => unknown;

/** For an order whose payment was refused for its voucher. */
export const askAboutVoucher =
  (onDrop: () => unknown, chooseAnother: Choice) => (dispatch: AppDispatch, getState: () => RootState) => {
    const refused = refusedVoucherOf(getState());
    const amount = amountWithoutVoucher(orderOnScreen(getState()));
    dispatch(showPopup(unusableVoucherPopup(amount, onDrop, () => chooseAnother(refused))));
  };

/** For a channel's page, whose order stays as it is. */
export const offerPayingWithoutVoucher =
  (payWithout: () => unknown, chooseAnother: Choice) => (dispatch: AppDispatch) => {
    const drop = () => {
      dispatch(forgetVoucher());
      payWithout();
    };
    dispatch(askAboutVoucher(drop, chooseAnother));
  };
