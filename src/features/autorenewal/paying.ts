import { reqGetPaymentURL } from '@/features/payment/dispatch';
import { isReadyToPay, type PageOrder } from '@/features/payment/methods/pageSteps';
import { showSubscriptionRefusal } from '@/features/payment/refusals';
import type { SubmitOrder, VoucherReturn } from '@/features/payment/routeParams';
import { keepVoucherDropped, offerPayingWithoutVoucher } from '@/features/payment/vouchers';
import type { Thunk } from '@/store/types';

export interface SubscriptionPage {
  order: PageOrder;
  submitOrder: SubmitOrder;
  isIgnoreVoucherCode?: boolean;
  /** Starts a step as a press on the page. */
  run: (step: Thunk) => unknown;
  onChooseVoucher: (refused: VoucherReturn) => unknown;
}

export const paySubscription =
  (page: SubscriptionPage): Thunk =>
  async dispatch => {
    if (!(await dispatch(isReadyToPay(page.order)))) return;

    const { submitOrder, isIgnoreVoucherCode } = page;
    dispatch(keepVoucherDropped(isIgnoreVoucherCode));
    const payWithout = () => page.run(paySubscription({ ...page, isIgnoreVoucherCode: true }));
    const onVoucher = () => dispatch(offerPayingWithoutVoucher(payWithout, page.onChooseVoucher));
    await dispatch(reqGetPaymentURL({ from: 'PAYMENTAUTORENEWAL', submitOrder, isIgnoreVoucherCode })).catch(
      (failure: unknown) => dispatch(showSubscriptionRefusal(failure, { onVoucher })),
    );
  };
