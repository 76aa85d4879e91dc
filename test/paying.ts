import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { getOrderDetail } from '@/features/orders/actions';
import type { ServerCategory } from '@/features/payment/methods/records';
import { navigationReference } from '@/navigation/reference';
import { setOrderIdSelected, setOrderPayment } from '@/store/slices/order';
import { setPlanRemaining } from '@/store/slices/planRemaining';
import { store } from '@/store/store';
import { lineOf } from '../sandbox/features/line/state';
import { holdOrder } from '../sandbox/features/orders/held';
import { startTestBackend } from './backend';

export type Move = { type: string; name?: string; params?: object };

/** Stands in for the navigator and keeps what it was asked. A reset is told by its last route. */
export function recordMoves() {
  const moves: Move[] = [];
  jest.spyOn(navigationReference, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationReference, 'getCurrentRoute').mockImplementation();
  jest.spyOn(navigationReference, 'getRootState').mockImplementation();
  jest.spyOn(navigationReference, 'dispatch').mockImplementation(action => {
    const { type, payload } = action as { type: string; payload: Move & { routes?: Move[] } };
    const { name, params } = payload.routes?.at(-1) ?? payload;
    moves.push({ type, name, params });
  });
  return moves;
}

/** A subscriber with credit enough, an open order on the screen and this method chosen. */
export async function startPaying(type: string) {
  const backend = await startTestBackend();
  const { account } = await backend.signIn();
  const order = holdOrder(backend.world);
  lineOf(account).credit = 500_000;
  store.dispatch(setPlanRemaining({ ...store.getState().planRemaining, credits: 500_000 }));
  store.dispatch(setOrderIdSelected(order.orderId));
  await store.dispatch(getOrderDetail());

  const headers = { order_id: order.orderId, type: 'category' };
  const { data } = await API.getPaymentList<ApiResponseBody<ServerCategory[]>>({ headers });
  const url = data.flatMap(({ payment }) => payment ?? []).find(method => method.type === type)?.url ?? '';
  store.dispatch(setOrderPayment({ type, url }));
  return { backend, account, order, method: { type, url }, moves: recordMoves() };
}
