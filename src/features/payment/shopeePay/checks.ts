import { fetchOrderDetail } from '@/features/orders/actions';
import { hasBeenGrantedSim } from '@/features/orders/simRequestStatus';
import { getAppState } from '@/libraries';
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
import { BETWEEN_CHECKS_MS, CHECKS } from '../walletApps/useOrderChecks';

/** "away": the user has left the app again, and the next return checks anew. */
export type RunResult = { verdict: 'paid'; detail?: OrderDetail } | { verdict: 'unpaid' | 'unchecked' | 'away' };

type Standing = 'paid' | 'pending' | 'failed';

export function transactionOf(link: string) {
  const id = getParamsFromLinking(link)?.payment_trxid;
  // Encoding leaves dots alone, and as a path's segment they lead out of it.
  return id && !/^\.+$/.test(id) ? id : undefined;
}

/** Not `orderTypeForPaidCheck`: here a new SIM comes before a gift, and only once it has been granted. */
function orderTypeForShopeePay(state: RootState) {
  const { order } = state;
  if (hasBeenGrantedSim(state)) return ORDER_REQUEST_SIM;
  if (getStatusOrderGift(order.draft)) return 'gift';
  return getStatusRequestGift(order.detail) ? 'request_gift' : '';
}

const askStatus =
  (path: string): Thunk<Standing> =>
  async dispatch => {
    try {
      return (await dispatch(getPaymentStatusShopeepay({ path }))) ? 'paid' : 'pending';
    } catch (failure) {
      // The server's statuses are numbers. Whatever else fails a look says nothing of the payment.
      return /^\d+$/.test(String(failure)) ? 'failed' : 'pending';
    }
  };

/** Anybody can send a link, and an earlier payment's says nothing of this one. */
const isAboutOrder =
  (transactionId: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const headers = { order_type: orderTypeForShopeePay(getState()) };
    const detail = await dispatch(fetchOrderDetail({ headers, isShowDefaultErrorPopup: false })).catch(() => undefined);
    return Boolean(detail) && (getStatusPaymentSuccess(detail) || detail?.payment_trxid === transactionId);
  };

const askByOrder = (): Thunk<Standing> => async (dispatch, getState) => {
  const state = getState();
  if (getStatusAccountExpired(state.profile)) return 'failed';

  const headers = { order_type: orderTypeForShopeePay(state) };
  const detail = await dispatch(fetchOrderDetail({ headers, isShowDefaultErrorPopup: false })).catch(() => undefined);
  if (!detail || detail.order_id !== state.order.detail?.order_id) return 'pending';
  // Maybe in another wallet, which the user had given up before.
  if (getStatusPaymentSuccess(detail)) return 'paid';
  const row = detail.payment?.at(-1);
  if (!row || !detail.payment_trxid) return 'pending';
  return dispatch(askStatus(String(row.payment_code)));
};

const look =
  (transactionId?: string): Thunk<Standing> =>
  async dispatch => {
    const isPaid =
      transactionId &&
      (await dispatch(askStatus(transactionId))) === 'paid' &&
      (await dispatch(isAboutOrder(transactionId)));
    return isPaid ? 'paid' : dispatch(askByOrder());
  };

interface Run {
  /** From the return link. */
  transactionId?: string;
  /** For a run that nobody waits for. */
  until?: number;
}

/** What ends unpaid goes through the paid check. */
export const checkShopeePay =
  ({ transactionId, until }: Run): Thunk<RunResult> =>
  async (dispatch, getState) => {
    for (let count = 1; ; count++) {
      if (getAppState() !== 'active') return { verdict: 'away' };
      const standing = await dispatch(look(transactionId));
      if (standing === 'paid') return { verdict: 'paid' };
      const isOver = until ? Date.now() > until : count === CHECKS;
      if (standing === 'failed' || isOver) return findPayment(getState());
      await new Promise(resolve => setTimeout(resolve, BETWEEN_CHECKS_MS));
    }
  };
