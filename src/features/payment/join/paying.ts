import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { ifStillHere } from '@/components';
import { syncDraftToCart } from '@/features/orders/orderHelper';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import { setLoading } from '@/store/slices/modal';
import { clearOrderFS } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { NOT_PENDING_PAYMENT, PAYMENT_INDOMARET_MAINTENANCE } from '@/utils/constants';
import { getDiffTimeFromNow } from '@/utils/dates';
import { reqGetPaymentURLJoin } from '../dispatch';
import { isReadyToPay } from '../methods/pageSteps';
import { fetchChangePaymentMethod } from '../orderSteps';
import { flashSaleOverPopup, showPaymentPopup, unusableVoucherPopup } from '../popups';
import { showJoinRefusal, type RefusalHandlers } from '../refusals';
import type { SubmitOrder, VoucherReturn } from '../routeParams';
import { forgetVoucher, refusedVoucherOf } from '../vouchers';

export interface JoinPayment extends Pick<RefusalHandlers, 'onSoldOut'> {
  submitOrder: SubmitOrder;
  isChangePaymentMethod: boolean;
  /** The page's, for a popup's button that pays again. */
  send: (step: Thunk) => void;
  onChooseVoucher: (refused: VoucherReturn) => void;
  /** The order that the page was opened for is gone. */
  onReplaced: () => void;
}

/** False when the payment must not start. The user has been told why. */
const settleMethodChange =
  ({ submitOrder, onReplaced }: JoinPayment): Thunk<boolean> =>
  async dispatch => {
    // The change calls off the code that the order waits on, and somebody who has left would get no new one.
    let isHere = false;
    dispatch(ifStillHere(() => (isHere = true)));
    if (!isHere) return false;

    const change = await dispatch(fetchChangePaymentMethod()).catch(() => undefined);
    if (change === NOT_PENDING_PAYMENT) {
      const isCreated = (await submitOrder()) === 'created';
      if (isCreated) onReplaced();
      return isCreated;
    }
    if (change === PAYMENT_INDOMARET_MAINTENANCE) {
      dispatch(setLoading(false));
      dispatch(
        showPaymentPopup({
          title: 'paymentConfirmation.indomaretMaintenance.title',
          desc: 'paymentConfirmation.indomaretMaintenance.desc',
        }),
      );
    }
    return change === 'changed';
  };

const isSaleOver = ({ order, flashsale: { banner } }: RootState) =>
  Boolean(order.detail?.is_flash_sale) && (!banner[0] || getDiffTimeFromNow(banner[0].endFSTime) < 0);

const dropFlashSale = (): Thunk => async dispatch => {
  dispatch(clearOrderFS());
  dispatch(clearDataFlashSale());
  await dispatch(syncDraftToCart());
};

/** From the pay button to the next page. */
export const payJoinOrder =
  (payment: JoinPayment, isIgnoreVoucherCode = false): Thunk =>
  async (dispatch, getState) => {
    function report(type: string) {
      void insider.confirmPayment(type);
      dynatrace.userSubmitPaymentRoduz({ payment: type, order_data: JSON.stringify(getState().order.draft) });
    }
    if (!(await dispatch(isReadyToPay({}, report)))) return;

    // The order that was just fetched has brought its voucher back into the draft.
    if (isIgnoreVoucherCode) dispatch(forgetVoucher());
    if (payment.isChangePaymentMethod && !(await dispatch(settleMethodChange(payment)))) return;
    if (isSaleOver(getState())) {
      dispatch(setLoading(false));
      return dispatch(showPaymentPopup(flashSaleOverPopup(() => dispatch(dropFlashSale()))));
    }

    function payWithoutVoucher() {
      dispatch(forgetVoucher());
      payment.send(payJoinOrder(payment, true));
    }
    const chooseAnother = () => payment.onChooseVoucher(refusedVoucherOf(getState()));
    const onVoucher = () => dispatch(showPaymentPopup(unusableVoucherPopup(payWithoutVoucher, chooseAnother)));

    const { submitOrder, onSoldOut } = payment;
    await dispatch(reqGetPaymentURLJoin({ submitOrder, isIgnoreVoucherCode })).catch((failure: unknown) =>
      dispatch(showJoinRefusal(failure, { onVoucher, onSoldOut })),
    );
  };
