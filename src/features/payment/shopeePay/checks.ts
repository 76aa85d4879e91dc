import { fetchOrderDetail } from '@/features/orders/actions';
import { hasBeenGrantedSim } from '@/features/orders/simRequestStatus';
import { getAppState } from '@/libraries';
import { setLoading } from '@/store/slices/modal';
import type { OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { ORDER_REQUEST_SIM } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import {
  getStatusAccountExpired,
  getStatusOrderGift,
  getStatusPaymentSuccess,
  getStatusRequestGift,
} from '@/utils/orderStatus';
import { getPaymentStatusShopeepay } from '../actions';
import { findPayment } from '../paidCheck';

/** "away": the user has left the app again, and the next return checks anew. */
export type RunResult = { verdict: 'paid'; detail?: OrderDetail } | { verdict: 'unpaid' | 'unchecked' | 'away' };

type Standing = 'paid' | 'pending' | 'failed' | 'away';

const BETWEEN_CHECKS_MS = 2000;
const TIME_LIMIT_MS = 300_000;
const CHECKS = 4;
const CHECKS_AFTER_LINK = 6;

export function transactionOf(link: string) {
  const id = getParamsFromLinking(link)?.payment_trxid;
  // Encoding leaves dots alone, and as a path's segment they lead out of it.
  return id && !/^\.+$/.test(id) ? id : undefined;
}

function orderTypeFor(state: RootState) {
  const { order } = state;
  if (hasBeenGrantedSim(state)) return ORDER_REQUEST_SIM;
  if (getStatusOrderGift(order.draft)) return 'gift';
  return getStatusRequestGift(order.detail) ? 'request_gift' : '';
}

const askStatus =
  (path: string): Thunk<Standing> =>
  async dispatch =>
    (await dispatch(getPaymentStatusShopeepay({ path }))) ? 'paid' : 'pending';

/** Anybody can send a link, and an earlier payment's says nothing of this one. */
const isAboutOrder =
  (transactionId: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const headers = { order_type: orderTypeFor(getState()) };
    const detail = await dispatch(fetchOrderDetail({ headers, isShowDefaultErrorPopup: false })).catch(() => undefined);
    return Boolean(detail) && (getStatusPaymentSuccess(detail) || detail?.payment_trxid === transactionId);
  };

const askByOrder = (): Thunk<Standing> => async (dispatch, getState) => {
  const state = getState();
  if (getAppState() !== 'active') return 'away';
  if (getStatusAccountExpired(state.profile)) return 'failed';

  const headers = { order_type: orderTypeFor(state) };
  const detail = await dispatch(fetchOrderDetail({ headers, isShowDefaultErrorPopup: false }));
  const row = detail.payment?.at(-1);
  if (!row) return 'pending';
  if (detail.order_id !== state.order.detail?.order_id || !detail.payment_trxid) return 'failed';
  return dispatch(askStatus(String(row.payment_code)));
};

const repeat =
  (ask: Thunk<Standing>, times: number, deadline = Infinity): Thunk<Standing> =>
  async dispatch => {
    for (let count = 1; ; count++) {
      const standing = await dispatch(ask).catch(() => 'failed' as const);
      if (standing !== 'pending') return standing;
      if (count === times || Date.now() > deadline) return 'failed';
      await new Promise(resolve => setTimeout(resolve, BETWEEN_CHECKS_MS));
    }
  };

type Run = { openedAt: number; transactionId?: string; isLoading: boolean };

/** Asks by the return link's transaction, then by the order. What ends unpaid goes through the paid check. */
export const checkShopeePay =
  ({ openedAt, transactionId, isLoading }: Run): Thunk<RunResult> =>
  async (dispatch, getState) => {
    if (isLoading) dispatch(setLoading(true));
    if (
      transactionId &&
      (await dispatch(repeat(askStatus(transactionId), CHECKS))) === 'paid' &&
      (await dispatch(isAboutOrder(transactionId)))
    )
      return { verdict: 'paid' };

    const times = transactionId ? CHECKS_AFTER_LINK : CHECKS;
    const standing = await dispatch(repeat(askByOrder(), times, openedAt + TIME_LIMIT_MS));
    if (standing === 'paid') return { verdict: 'paid' };
    return standing === 'away' ? { verdict: 'away' } : findPayment(getState());
  };
