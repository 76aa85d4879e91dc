import { lastingMark, markDeed } from '@/components';
import { openPayments, type OpenPayment } from '@/store/openPayments';
import type { Thunk } from '@/store/types';
import { OPEN_PAYMENT } from '@/utils/constants';

export const noteOpenPayment = (payment: OpenPayment) => markDeed(OPEN_PAYMENT + payment.orderId, lastingMark(payment));

/** The user has seen that it was paid, or no request has reached its channel. */
export const settlePayment = (orderId: string) => markDeed(OPEN_PAYMENT + orderId);

/** The order was made anew. Whatever can still pay the former one pays for the new one too. */
export const passOnPayments =
  (former: string, successor: string): Thunk =>
  async (dispatch, getState) => {
    for (const payment of openPayments(getState())) {
      if (payment.shownAs === former) await dispatch(noteOpenPayment({ ...payment, shownAs: successor }));
    }
  };
