import { underCover } from '@/api/underCover';
import { postCreateOrder } from '@/features/orders/actions';
import type { KeptExtras } from '@/features/orders/basket/orderLines';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { wouldSwapPackage } from '@/features/orders/placing/lines';
import { mappingOrderDetail } from '@/features/orders/rebuiltDraft';
import { initStashBYOP } from '@/features/orders/stashedPackage';
import { orderAddOn, orderCredit, setOrder } from '@/store/slices/order';
import { clearPaymentList, noteBasketErrand, setPaymentListLoading } from '@/store/slices/payment';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER } from '@/utils/constants';
import { kindOf } from '../kinds';
import { fetchMethods, needsMethods } from '../methods/loading';
import { loadOrderToPay } from '../orderSteps';
import { currentOrderId, orderTypeForPaidCheck } from '../paidCheck';
import { placeChanged } from '../placeChanged';
import { recreateOrder } from '../recreation';
import { placeJoinOrder } from './catalogue';
import { validateAnalytic } from '../reports';
import type { Explainer, SubmitOrder } from '../routeParams';
import { dropForeignVoucher, dropVoucherBelowMinimum } from '../vouchers';

/**
 * The order and its methods. Don't merge it with `loadPaymentPage`: a change of method may come days later, so here the
 * draft is built anew from the order, and the cover is lifted before the methods have come.
 */
export const loadJoinOrder =
  (isChangePaymentMethod: boolean): Thunk =>
  async (dispatch, getState) => {
    dispatch(clearPaymentList());
    dispatch(setPaymentListLoading(true));
    const loadOrder = underCover(async run => {
      const detail = await run(loadOrderToPay());
      run(dropForeignVoucher(detail));
      if (!isChangePaymentMethod) run(noteBasketErrand());
      else run(setOrder({ ...mappingOrderDetail(getState()), payment: getState().order.draft.payment }));
      void run(validateAnalytic(detail)).catch(doNothing);
      await run(initStashBYOP(detail));
      return detail;
    });
    try {
      const detail = await dispatch(loadOrder);
      dispatch(dropVoucherBelowMinimum(detail));
      if (needsMethods('PAYMENTIJOIN')) await dispatch(fetchMethods(detail, kindOf('PAYMENTIJOIN')));
    } catch (failure) {
      if (failure === EXPIRED_ORDER) await dispatch(expiredOrderHandler());
      throw failure;
    } finally {
      dispatch(setPaymentListLoading(false));
    }
  };

export const recreateJoinOrder =
  (isChangePaymentMethod: boolean, explainer?: Explainer): ReturnType<typeof recreateOrder> =>
  (dispatch, getState) => {
    const { pickup, delivery } = getState().order.draft;
    const forPickup = placeJoinOrder('joinPickup', explainer === true ? { post: postCreateOrder } : {});
    const forCourier = delivery ? placeJoinOrder('joinDelivery') : undefined;
    // A SIM request comes here too. What the draft cannot describe is only loaded again.
    const isFixed = isChangePaymentMethod && (orderTypeForPaidCheck(getState()) || wouldSwapPackage(getState()));
    const place = isFixed ? undefined : pickup ? forPickup : forCourier;
    const create = place && !explainer ? placeChanged(place) : place;
    return dispatch(recreateOrder({ create, reload: loadJoinOrder(isChangePaymentMethod) }, explainer));
  };

/** While the old order stays, the draft goes on describing it. */
export const saveCartEdit =
  (kept: KeptExtras, submitOrder: SubmitOrder): Thunk =>
  async (dispatch, getState) => {
    const before = getState();
    dispatch(orderAddOn({ data: kept.addons, price: kept.price_addons }));
    dispatch(orderCredit({ data: kept.credits, price: kept.price_credits }));
    if ((await submitOrder()) === 'created' || currentOrderId(getState()) !== currentOrderId(before)) return;
    const { addon, credits, price } = before.order.draft;
    dispatch(setOrder({ addon, credits, price }));
    throw 'failed';
  };
