import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import type { Thunk } from '@/store/types';
import { NOT_PENDING_PAYMENT } from '@/utils/constants';
import { reqGetPaymentURLJoin } from '../dispatch';
import { changeMethod, isReadyToPay } from '../methods/pageSteps';
import { currentOrderId } from '../paidCheck';
import { showJoinRefusal, type RefusalHandlers } from '../refusals';
import type { SubmitOrder, VoucherReturn } from '../routeParams';
import { stopIfSaleEnded } from '../saleEnd';
import { keepVoucherDropped, offerPayingWithoutVoucher } from '../vouchers';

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
  async (dispatch, getState) => {
    const change = await dispatch(changeMethod());
    if (change !== NOT_PENDING_PAYMENT) return change === 'changed';
    const former = currentOrderId(getState());
    const isCreated = (await submitOrder()) === 'created';
    if (isCreated && currentOrderId(getState()) !== former) onReplaced();
    return isCreated;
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

    dispatch(keepVoucherDropped(isIgnoreVoucherCode));

    // Before a change of method, after which the page could be neither paid nor left.
    if (await dispatch(stopIfSaleEnded('join'))) return;
    if (payment.isChangePaymentMethod && !(await dispatch(settleMethodChange(payment)))) return;

    const payWithout = () => payment.send(payJoinOrder(payment, true));
    const onVoucher = () => dispatch(offerPayingWithoutVoucher(payWithout, payment.onChooseVoucher));
    const { submitOrder, onSoldOut } = payment;
    await dispatch(reqGetPaymentURLJoin({ submitOrder, isIgnoreVoucherCode })).catch((failure: unknown) =>
      dispatch(showJoinRefusal(failure, { onVoucher, onSoldOut })),
    );
  };
