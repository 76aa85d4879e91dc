import { lastingMark, markDeed } from '@/components';
import type { RootState, Thunk } from '@/store/types';
import { OPEN_PAYMENT } from '@/utils/constants';

/** Its request was accepted, or got no answer: the user may have paid, or can still do so in a wallet or at a bank. */
export interface OpenPayment {
  orderId: string;
  /** The `order_type` that the server finds this order by. */
  orderType?: string;
  /** The order on the screen that stands for it: itself, or the one that it was made anew as. */
  shownAs: string;
  /** The user has read that it can still take the money, and wants to pay in another way all the same. */
  isWarnedOf?: boolean;
}

/** All there are, also from an earlier run of the app, until the user has seen how each ended or its hour is over. */
export const openPayments = ({ api }: RootState) =>
  Object.entries(api.deedMarks).flatMap(([deed, mark]) =>
    mark && deed.startsWith(OPEN_PAYMENT) && Number(mark.keptUntil) > Date.now() ? [mark.seen as OpenPayment] : [],
  );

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
