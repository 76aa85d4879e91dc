import { dynatrace } from '@/analytics/dynatrace';
import { soldOutItemsOf, type SoldOutItem } from '@/features/orders/orderHelper';
import { AppGoBack } from '@/navigation/reference';
import type { Thunk } from '@/store/types';
import { NONTELCO_ERROR_STOCK, NONTELCO_OUT_OF_STOCK, NOT_PENDING_PAYMENT } from '@/utils/constants';
import { reqGetPaymentURL } from '../dispatch';
import { PAYMENT_UNCHECKED } from '../failures';
import { changeMethod, isReadyToPay } from '../methods/pageSteps';
import { sendDataAnalyticSoldOutFSItem } from '../methods/soldOutReports';
import { reserveStockNonTelco } from '../orderSteps';
import { showRenewRefusal } from '../refusals';
import type { SubmitOrder, VoucherReturn } from '../routeParams';
import { stopIfSaleEnded } from '../saleEnd';
import { keepVoucherDropped, offerPayingWithoutVoucher } from '../vouchers';

export interface Paying {
  submitOrder: SubmitOrder;
  isChangePaymentMethod: boolean;
  isIgnoreVoucherCode?: boolean;
  /** Starts a step as a press on the page. */
  run: (step: Thunk) => unknown;
  onChooseVoucher: (refused: VoucherReturn) => unknown;
  onSoldOut: (items: SoldOutItem[]) => unknown;
  onGoodsRefused: () => unknown;
  /** An order that waited on no other channel has been tried with the new method. */
  onNoWayBack: () => unknown;
}

/** Resolves with the failure that it has explained, if there was one. */
const requestPaymentUrl =
  (page: Paying): Thunk<unknown> =>
  async (dispatch, getState) => {
    const { submitOrder, isIgnoreVoucherCode } = page;
    const payWithout = () => page.run(payRenewal({ ...page, isIgnoreVoucherCode: true }));
    const onVoucher = () => dispatch(offerPayingWithoutVoucher(payWithout, page.onChooseVoucher));

    function onSoldOut(refusal: unknown) {
      const packages = soldOutItemsOf(refusal);
      sendDataAnalyticSoldOutFSItem(packages);
      page.onSoldOut(packages);
    }

    try {
      await dispatch(reserveStockNonTelco());
      await dispatch(reqGetPaymentURL({ from: 'PAYMENTVODAZO', submitOrder, isIgnoreVoucherCode }));
      dynatrace.userSuccessPayment();
    } catch (failure) {
      if (failure === NONTELCO_OUT_OF_STOCK || failure === NONTELCO_ERROR_STOCK) page.onGoodsRefused();
      await dispatch(showRenewRefusal(failure, { onVoucher, onSoldOut }));
      return failure;
    }
  };

export const payRenewal =
  (paying: Paying): Thunk =>
  async (dispatch, getState) => {
    const report = (payment: string) =>
      dynatrace.userSubmitPayment({ payment, order_data: JSON.stringify(getState().order.draft) });
    if (!(await dispatch(isReadyToPay({ usesLinkedWallets: true }, report)))) return;

    dispatch(keepVoucherDropped(paying.isIgnoreVoucherCode));

    // Before a change of method, which would take the old code away for nothing.
    if (await dispatch(stopIfSaleEnded('renew', AppGoBack))) return;
    if (!paying.isChangePaymentMethod) return void (await dispatch(requestPaymentUrl(paying)));

    const change = await dispatch(changeMethod());
    if (!change) return;
    const failure = await dispatch(requestPaymentUrl(paying));
    if (change === NOT_PENDING_PAYMENT && failure !== PAYMENT_UNCHECKED) paying.onNoWayBack();
  };
