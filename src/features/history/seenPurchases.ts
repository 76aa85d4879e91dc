import { useEffect, useEffectEvent } from 'react';
import { logFailure, useForeground, useHasFocus } from '@/components';
import { settleSeenPayment } from '@/features/payment/openPayments';
import { getAppState } from '@/libraries';
import { useAppDispatch } from '@/store/hooks';
import { openPayments } from '@/store/openPayments';
import { notePaidOrder } from '@/store/slices/paymentChanges';
import type { TransactionRecord } from '@/store/slices/transaction';
import type { Thunk } from '@/store/types';
import { PAYMENT_SUCCESS } from '@/utils/constants';

export const settleSeenPurchases =
  (seen: TransactionRecord[]): Thunk =>
  async (dispatch, getState) => {
    const paid = seen.flatMap(({ orderId, status }) => (status === PAYMENT_SUCCESS ? [orderId] : []));
    for (const payment of openPayments(getState())) {
      const { orderId, shownAs } = payment;
      // The payment of an order that was made anew keeps the new one from being paid as well.
      if (!paid.includes(orderId) || shownAs !== orderId) continue;
      // The home page awaits what it brings only for as long as it is open, or known as paid.
      dispatch(notePaidOrder({ orderId, stage: 'paid', since: Date.now() }));
      await dispatch(settleSeenPayment(payment));
    }
  };

/** Whoever reads here that a payment has arrived needs no popup about it before the next one. */
export function useSeenPurchases(shown: TransactionRecord[]) {
  const dispatch = useAppDispatch();
  const isInFront = useHasFocus();
  function settle() {
    if (isInFront && getAppState() === 'active') dispatch(settleSeenPurchases(shown)).catch(logFailure);
  }
  const settleShown = useEffectEvent(settle);
  useEffect(() => settleShown(), [shown, isInFront]);
  useForeground(settle);
}
