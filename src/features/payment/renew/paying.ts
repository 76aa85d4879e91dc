import { dynatrace } from '@/analytics/dynatrace';
import { VOUCHER_BELOW_MINIMUM } from '@/features/orders/amounts';
import { soldOutItemsOf, type SoldOutItem } from '@/features/orders/orderHelper';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import {
  NONTELCO_ERROR_STOCK,
  NONTELCO_OUT_OF_STOCK,
  NOT_PENDING_PAYMENT,
  PAYMENT_INDOMARET_MAINTENANCE,
} from '@/utils/constants';
import { getOrderFlashSale } from '@/utils/orderStatus';
import { reqGetPaymentURL } from '../dispatch';
import { PAYMENT_UNCHECKED } from '../failures';
import { isReadyToPay } from '../methods/pageSteps';
import { sendDataAnalyticSoldOutFSItem } from '../methods/soldOutReports';
import { fetchChangePaymentMethod, reserveStockNonTelco } from '../orderSteps';
import { flashSaleOverPopup, showPaymentPopup, unusableVoucherPopup } from '../popups';
import { showRenewRefusal } from '../refusals';
import type { SubmitOrder, VoucherReturn } from '../routeParams';
import { forgetVoucher, refusedVoucherOf } from '../vouchers';
import { leaveFlashSale } from './edits';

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
    const { order, flashsale } = getState();
    if (getOrderFlashSale(order.detail) && flashsale.banner.length === 0) {
      dispatch(setLoading(false));
      dispatch(showPaymentPopup(flashSaleOverPopup(() => dispatch(leaveFlashSale()))));
      return;
    }

    function payWithoutVoucher() {
      dispatch(forgetVoucher());
      page.run(payRenewal({ ...page, isIgnoreVoucherCode: true }));
    }
    const chooseAnother = () => page.onChooseVoucher(refusedVoucherOf(getState()));
    const onVoucher = () => dispatch(showPaymentPopup(unusableVoucherPopup(payWithoutVoucher, chooseAnother)));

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

    // The order that was just fetched has brought its voucher back into the draft.
    const isBelowMinimum = getState().order.detail?.voucher?.code === VOUCHER_BELOW_MINIMUM;
    if (paying.isIgnoreVoucherCode || isBelowMinimum) dispatch(forgetVoucher());

    if (!paying.isChangePaymentMethod) return void (await dispatch(requestPaymentUrl(paying)));

    const change = await dispatch(fetchChangePaymentMethod()).catch(() => console.log('The method was not changed'));
    if (!change || change === PAYMENT_INDOMARET_MAINTENANCE) return;
    const failure = await dispatch(requestPaymentUrl(paying));
    if (change === NOT_PENDING_PAYMENT && failure !== PAYMENT_UNCHECKED) paying.onNoWayBack();
  };
