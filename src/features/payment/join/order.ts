import { postCreateOrder } from '@/features/orders/actions';
import type { KeptExtras } from '@/features/orders/basket/orderLines';
import { wouldSwapPackage } from '@/features/orders/placing/lines';
import { initStashBYOP } from '@/features/orders/stashedPackage';
import { orderAddOn, orderCredit, setOrderAddonFS, type OrderDetail } from '@/store/slices/order';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { keepDraftOf } from '../keepDraft';
import { loadPaymentPage } from '../methods/pageLoad';
import { orderTypeForPaidCheck } from '../paidCheck';
import { placeChanged } from '../placeChanged';
import { recreateOrder } from '../recreation';
import { placeJoinOrder } from './catalogue';
import { validateAnalytic } from '../reports';
import type { Explainer, SubmitOrder } from '../routeParams';

const takeUpJoinOrder =
  (detail: OrderDetail): Thunk =>
  async dispatch => {
    void dispatch(validateAnalytic(detail)).catch(doNothing);
    await dispatch(initStashBYOP(detail));
  };

export const loadJoinOrder = (isChangePaymentMethod: boolean) =>
  loadPaymentPage({ from: 'PAYMENTIJOIN', isChangePaymentMethod, onOrder: takeUpJoinOrder });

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

export const saveCartEdit =
  (kept: KeptExtras, submitOrder: SubmitOrder): Thunk =>
  async (dispatch, getState) => {
    const before = getState();
    const { addonFS } = before.order.draft;
    const addonsOf = (isOnSale: boolean) =>
      Object.fromEntries(Object.entries(kept.addons).filter(([id]) => Boolean(addonFS?.[id]) === isOnSale));
    dispatch(orderAddOn({ data: addonsOf(false), price: kept.price_addons }));
    dispatch(setOrderAddonFS({ data: addonsOf(true), price: 0 }));
    dispatch(orderCredit({ data: kept.credits, price: kept.price_credits }));
    const sent = getState();
    const recreation = await submitOrder();
    if (dispatch(keepDraftOf(before, recreation, sent)) || recreation === 'paid') throw 'failed';
  };
