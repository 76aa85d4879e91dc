import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { getNonTelcoListItem } from '@/features/catalogue/goods/actions';
import { getCatalogProduct } from '@/features/catalogue/packageActions';
import { wholeAmount } from '@/features/orders/amounts';
import { initStashBYOP } from '@/features/orders/stashedPackage';
import { noteBasketOrder } from '@/features/payment/basketPage';
import { ORDER_PAID } from '@/features/payment/failures';
import { getPaymentLast } from '@/features/payment/methods/actions';
import { loadOrderToPay } from '@/features/payment/orderSteps';
import { orderOnScreen } from '@/features/payment/paymentRequest';
import { dropForeignVoucher, dropVoucherBelowMinimum } from '@/features/payment/vouchers';
import { getEwalletList } from '@/features/payment/wallets/actions';
import { isDanaVerified } from '@/features/payment/wallets/linkedWallet';
import { doNothing } from '@/store/shapes';
import type { OrderDetail } from '@/store/slices/order';
import type { LastPayment } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import { PAYMENT_DANA } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import { submitCourierPrice } from './delivery';

export type ShownMethod = LastPayment & { isDanaExist: boolean };

/** Without a usable method, paying begins with the choice of one. */
export const findMethod: Thunk<ShownMethod> = async (dispatch, getState) => {
  const { order_id, payment_amount } = orderOnScreen(getState());
  const props = { profile_id: getState().profile.id, payment_amount: wholeAmount(payment_amount) };
  const method = await dispatch(getPaymentLast({ headers: { order_id }, props }));
  const mayBeLinked = method.type === PAYMENT_DANA && Number(method.balance) >= 0;
  const wallets = mayBeLinked && (await dispatch(getEwalletList()).catch(doNothing));
  return { ...method, isDanaExist: Boolean(wallets) && isDanaVerified(getState()) };
};

/** Rejects when the order does not come. */
export const loadCheckout: Thunk<OrderDetail> = underCover(async dispatch => {
  Analytic.onLoadCheckoutScreen();
  const order = await dispatch(loadOrderToPay());
  if (order.items.length === 0) throw 'failed';
  dispatch(noteBasketOrder('renew'));
  dispatch(dropForeignVoucher(order));
  dispatch(dropVoucherBelowMinimum(order));
  await dispatch(initStashBYOP(order));
  return order;
});

export const openCheckout: Thunk = underCover(async (dispatch, getState) => {
  // Not awaited: the list is long, and the shop knows most items of the order.
  if (isEmpty(getState().products.catalogPackage)) void dispatch(getCatalogProduct());

  const { order, nontelco } = getState();
  if (!isEmpty(order.draft.nontelco)) {
    if (isEmpty(nontelco.listNonTelcoItem)) await dispatch(getNonTelcoListItem());
    if (isEmpty(order.draft.delivery?.logistic) && (await dispatch(submitCourierPrice())) === 'paid') throw ORDER_PAID;
  }

  await dispatch(loadCheckout);
});
