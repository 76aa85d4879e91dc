import { isServersOwn } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { showFailure, showPopup, useLentStep } from '@/components';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { AppGoBack } from '@/navigation/reference';
import { isPayingHere } from '@/store/errands';
import { clearOrderDetail, setOrderIdSelected } from '@/store/slices/order';
import { clearPaymentList } from '@/store/slices/payment';
import type { RootState, Thunk } from '@/store/types';
import { EXPIRED_ORDER } from '@/utils/constants';
import { getStatusPendingPayment } from '@/utils/orderStatus';
import { isNumberGone, ORDER_PAID, PAYMENT_NOT_SENT, PAYMENT_UNCHECKED, VOUCHER_REFUSED } from './failures';
import { noteOpenPayment, passOnPayments } from './openPayments';
import { askWhetherPaid, currentOrderId, newerOrders, orderTypeForPaidCheck, stopIfPaid } from './paidCheck';
import { orderOnScreen } from './paymentRequest';
import { placeChanged } from './placeChanged';
import { orderChangedPopup } from './popups';
import type { Explainer, Recreation, SubmitOrder } from './routeParams';
import { isAboutVoucher } from './voucherRefusals';

export interface OrderRecipe {
  /**
   * Posts the draft, and rejects unless the order was accepted. Left out, the order is only loaded again, or the one that has
   * replaced it.
   */
  create?: Thunk<unknown>;
  /** The page's load, on `loadOrderToPay`. It has to reject when the order does not come. */
  reload?: Thunk<unknown>;
}

/**
 * The newer order, to be paid in place of one that no draft describes. An order that waits for its money stays payable itself.
 */
async function findSuccessor(state: RootState) {
  const orderId = getStatusPendingPayment(state.order.detail) ? undefined : newerOrders(state).at(-1)?.orderId;
  if (!orderId) return undefined;
  const { verdict } = await askWhetherPaid({ orderId, orderType: orderTypeForPaidCheck(state) });
  // The newer order's result would pass for this one's.
  if (verdict === 'paid') throw EXPIRED_ORDER;
  return orderId;
}

/** The bare step, for a page that explains its own failures. It shows nothing for one that `isHandled`. */
export const replaceOrder = ({ create, reload }: OrderRecipe): Thunk<Recreation> =>
  underCover(async (dispatch, getState) => {
    if (isPayingHere(getState())) throw PAYMENT_NOT_SENT;
    const begun = await dispatch(stopIfPaid());
    const newer = create ? undefined : await findSuccessor(getState());
    // Only the old order's payment rows tell of a payment that has failed or is from an earlier run of the app.
    if (create || newer) for (const payment of begun) await dispatch(noteOpenPayment(payment));
    dispatch(clearPaymentList());

    // What was not made from it is a purchase of its own.
    const former = newer ? undefined : currentOrderId(getState());
    async function passOn() {
      const successor = currentOrderId(getState());
      if (former && successor && successor !== former) await dispatch(passOnPayments(former, successor));
    }

    if (create) await dispatch(create);
    else if (newer) dispatch(setOrderIdSelected(newer));
    await passOn();
    try {
      if (reload) await dispatch(reload);
    } catch (failure) {
      if (failure === ORDER_PAID) throw failure;
      if (create) dispatch(clearOrderDetail());
      throw 'failed';
    }
    // Some answers name no id, which then comes with the detail.
    await passOn();
    if (!newer) return 'created';
    // The newer order may hold something else at the same price.
    dispatch(showPopup(orderChangedPopup(orderOnScreen(getState()).payment_amount)));
    return 'unchecked';
  });

/** Makes the order anew from the draft, unless it is paid or may be. See `SubmitOrder`. */
export const recreateOrder =
  (recipe: OrderRecipe, explainer?: Explainer): Thunk<Recreation> =>
  async (dispatch, getState) => {
    const asksAboutVoucher = explainer === 'payment' && getState().order.draft.voucher !== null;
    try {
      return await dispatch(replaceOrder(recipe));
    } catch (failure) {
      if (explainer === true && isServersOwn(failure)) throw failure;
      if (asksAboutVoucher && isAboutVoucher(failure)) throw VOUCHER_REFUSED;
      if (failure === ORDER_PAID) return 'paid';
      if (failure === PAYMENT_UNCHECKED || failure === PAYMENT_NOT_SENT) return 'unchecked';
      if (failure === EXPIRED_ORDER || isNumberGone(failure)) await dispatch(expiredOrderHandler());
      else dispatch(showFailure('making an order anew', failure));
      return 'failed';
    }
  };

/** A payment page's `submitOrder`. The page's own load waits while `isRecreating()`. */
export function useSubmitOrder({ create, reload }: OrderRecipe): {
  submitOrder: SubmitOrder;
  isRecreating: () => boolean;
} {
  const { run, isRunning } = useLentStep((explainer?: Explainer) =>
    recreateOrder({ create: create && !explainer ? placeChanged(create) : create, reload }, explainer),
  );
  return { submitOrder: run, isRecreating: isRunning };
}

/** The button of a channel's failed view: back to the methods, with a new order where one may be made. */
export const leaveFailedPayment =
  (submitOrder?: SubmitOrder): Thunk =>
  async (dispatch, _, visit) => {
    if ((await submitOrder?.()) !== 'paid' && visit.isHere()) AppGoBack();
  };
