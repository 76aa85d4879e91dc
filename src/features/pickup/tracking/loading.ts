import { loadSimOrder } from '@/features/activation/insight/joinOrder';
import { fetchOrderDetail } from '@/features/orders/actions';
import type { OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { getTrackingGosend, getTrackingOrder } from './actions';
import { courierOf, fromInstantCourier, fromOrder, fromShipment, INSTANT_COURIER, type TrackingChange } from './rules';

type Show = (change: TrackingChange) => void;

/** Shows each answer as it comes. */
export type TrackingLoad = (show: Show) => Thunk;

/** Rejects when the courier tells no steps. */
const loadSteps =
  (detail: OrderDetail, idName: 'order_id' | 'bss_order_id', id: string, show: Show): Thunk =>
  dispatch =>
    (courierOf(detail.shipping_type) === INSTANT_COURIER
      ? dispatch(getTrackingGosend({ params: { bss_order_id: id } })).then(fromInstantCourier)
      : dispatch(getTrackingOrder({ body: { [idName]: id } })).then(fromShipment)
    ).then(change => show({ ...change, isTracked: true }));

export const trackSimCard =
  (isReplacement: boolean): TrackingLoad =>
  show =>
  async (dispatch, getState) => {
    const { profile } = getState();
    const detail = await dispatch(loadSimOrder());
    const idName = isReplacement ? 'order_id' : 'bss_order_id';
    const orderId = detail[idName];
    const phone = (isReplacement ? profile.phone : detail.msisdn) ?? '';
    show({ ...fromOrder(detail), orderId: orderId || detail.order_id, phone });
    // The operator has yet to take the order on.
    if (!orderId) return show({ isTracked: true });
    await dispatch(loadSteps(detail, idName, orderId, show));
  };

export const trackGoods =
  (orderId: string): TrackingLoad =>
  show =>
  async (dispatch, getState) => {
    // Named twice, or the order that was last placed would go along and answer in its stead.
    const detail = await dispatch(fetchOrderDetail({ headers: { bss_order_id: orderId, order_id: orderId } }));
    const phone = detail.shipping_receiver_number ?? getState().profile.phone;
    show({ ...fromOrder(detail), orderId: detail.order_id, phone });
    await dispatch(loadSteps(detail, 'order_id', orderId, show));
  };
