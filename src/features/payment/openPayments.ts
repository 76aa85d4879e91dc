import { lastingMark, markDeed } from '@/components';
import { keptPayments, type OpenPayment } from '@/store/openPayments';
import type { Thunk } from '@/store/types';
import { OPEN_PAYMENT } from '@/utils/constants';

const HOUR = 3_600_000;

export function noteOpenPayment(payment: OpenPayment) {
  const openUntil = payment.openUntil ?? Date.now() + HOUR;
  return markDeed(OPEN_PAYMENT + payment.orderId, lastingMark({ ...payment, openUntil }, 24 * HOUR));
}

/** The user has seen that it was paid, or no request has reached its channel. */
export const settlePayment = (orderId: string) => markDeed(OPEN_PAYMENT + orderId);

/** The order was made anew. Whatever can still pay the former one pays for the new one too. */
export const passOnPayments =
  (former: string, successor: string): Thunk =>
  async (dispatch, getState) => {
    for (const payment of keptPayments(getState())) {
      if (payment.shownAs === former) await dispatch(noteOpenPayment({ ...payment, shownAs: successor }));
    }
  };
