import { lastingMark, markDeed } from '@/components';
import { keptPayments, openPayments, type OpenPayment } from '@/store/openPayments';
import type { RootState, Thunk } from '@/store/types';
import { OPEN_PAYMENT } from '@/utils/constants';

const HOUR = 3_600_000;
/** Whoever waits for a first SIM card may open the app again only once it has come. `notedPayments` leaves out what is over. */
const KEPT_FOR = 60 * 24 * HOUR;

export function noteOpenPayment(payment: OpenPayment) {
  const openUntil = payment.openUntil ?? Date.now() + HOUR;
  return markDeed(OPEN_PAYMENT + payment.orderId, lastingMark({ ...payment, openUntil }, KEPT_FOR));
}

export const hasBegunPaymentSince = (time: number, state: RootState) =>
  openPayments(state).some(({ openUntil = Infinity }) => openUntil - HOUR >= time);

/** The user has seen that it was paid, or no request has reached its channel. */
export const settlePayment = (orderId: string) => markDeed(OPEN_PAYMENT + orderId);

/** Until a new line is active, its paid order leads to the parcel, whatever the server takes for the latest. */
export const settleSeenPayment =
  (payment: OpenPayment): Thunk =>
  async (dispatch, getState) => {
    if (getState().profile.isActivated) return dispatch(settlePayment(payment.orderId));
    await dispatch(markDeed(OPEN_PAYMENT + payment.orderId, lastingMark({ ...payment, isSeen: true }, KEPT_FOR)));
  };

/** The order was made anew. Whatever can still pay the former one pays for the new one too. */
export const passOnPayments =
  (former: string, successor: string): Thunk =>
  async (dispatch, getState) => {
    for (const payment of keptPayments(getState())) {
      if (payment.shownAs === former) await dispatch(noteOpenPayment({ ...payment, shownAs: successor }));
    }
  };
