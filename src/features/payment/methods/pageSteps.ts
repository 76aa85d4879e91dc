import { holdingBackKey, showPopup } from '@/components';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { setLoading } from '@/store/slices/modal';
import type { OrderDetail } from '@/store/slices/order';
import { clearPaymentList, setPaymentListLoading } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER, PAYMENT_DANA, PAYMENT_INDOMARET_MAINTENANCE, type AUTORENEWAL } from '@/utils/constants';
import { reqGetPaymentURL, type DispatchOptions } from '../dispatch';
import { fetchChangePaymentMethod, isStillPayable, loadOrderToPay } from '../orderSteps';
import { indomaretDownPopup, linkDanaPopup } from '../popups';
import { showPlainRefusal } from '../refusals';
import { paymentDataAnalytic } from '../reports';
import { dropForeignVoucher } from '../vouchers';
import { initVerifiedEwallet } from '../wallets/linkedWallet';
import { checkPaymentAppInstalled } from '../wallets/walletApps';
import { getPaymentList } from './loading';

export interface PageOrder {
  /** The `order_type` that the server finds the order by. */
  orderType?: string;
  /** DANA pays only as a linked wallet here, and the methods show the wallets' states. */
  usesLinkedWallets?: boolean;
  /** Has reports of its own, and an expired order ends with its popup. */
  isGift?: boolean;
  /** Opens the wallets in place of the popup's own button. */
  onLinkWallet?: () => unknown;
  /** Of the methods, where the order has a list of its own. */
  listType?: typeof AUTORENEWAL;
  /** Runs between the order's arrival and the request for its methods. */
  onOrder?: (detail: OrderDetail) => Thunk<unknown>;
}

/** Rejects when the order does not come, and resolves with whether its methods did. */
export const loadPaymentPage =
  ({ orderType, isGift, onOrder, listType }: PageOrder): Thunk<boolean> =>
  async (dispatch, getState) => {
    dispatch(clearPaymentList());
    dispatch(setPaymentListLoading(true));
    dispatch(setLoading(true));
    try {
      const detail = await dispatch(loadOrderToPay(orderType));
      dispatch(dropForeignVoucher(detail));
      if (onOrder) await dispatch(onOrder(detail));
      await dispatch(getPaymentList(detail, listType));
      return getState().payment.categories.length > 0;
    } catch (failure) {
      if (isGift && failure === EXPIRED_ORDER) await dispatch(expiredOrderHandler());
      throw failure;
    } finally {
      dispatch(setPaymentListLoading(false));
    }
  };

/** The checks behind the pay button. False when the user has been shown why nothing is paid. */
export const isReadyToPay =
  (
    { orderType, usesLinkedWallets, onLinkWallet, isGift }: PageOrder,
    onSubmit?: (type: string) => unknown,
  ): Thunk<boolean> =>
  async (dispatch, getState) => {
    const type = getState().order.draft.payment?.type;
    if (!type) return false;
    if (usesLinkedWallets && type === PAYMENT_DANA && !initVerifiedEwallet(getState(), type)) {
      const popup = linkDanaPopup();
      dispatch(showPopup({ ...popup, onPressLeft: onLinkWallet ?? popup.onPressLeft }));
      return false;
    }
    onSubmit?.(type);
    if (!(await dispatch(checkPaymentAppInstalled(type)))) return false;
    await dispatch(paymentDataAnalytic('payment', isGift));
    return dispatch(isStillPayable(orderType));
  };

/** Resolves with nothing when the payment must not start. The user has been told why, or has left. */
export const changeMethod = (): Thunk<'changed' | 'NOT_PENDING_PAYMENT' | undefined> => async (dispatch, _, visit) => {
  // The change calls off the code that the order waits on, and somebody who has left would get no new one.
  if (!visit.isHere()) return;

  const change = await dispatch(holdingBackKey(fetchChangePaymentMethod())).catch(() => undefined);
  if (change !== PAYMENT_INDOMARET_MAINTENANCE) return change;
  dispatch(setLoading(false));
  dispatch(showPopup(indomaretDownPopup));
};

/** The pay button of a page without vouchers, flash sales and goods. */
export const payPlainOrder =
  (order: PageOrder, options: DispatchOptions): Thunk =>
  async dispatch => {
    if (!(await dispatch(isReadyToPay(order)))) return;
    await dispatch(reqGetPaymentURL(options)).catch((failure: unknown) => dispatch(showPlainRefusal(failure)));
  };
