import { useEffect, useRef, useState } from 'react';
import { useFocus, useForeground, usePolling, useScreenCalls, useTimeout } from '@/components';
import { getStatusOrderRequestSimCard } from '@/features/orders/simRequestStatus';
import { getAppState } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { ORDER_REQUEST_SIM } from '@/utils/constants';
import { getStatusOrderGift, getStatusRequestGift } from '@/utils/orderStatus';
import { askWhetherPaid, currentOrderId, openPaidOrder } from '../paidCheck';
import { leaveFailedPayment } from '../recreation';
import { handlerAnalyticsFailed } from '../reports';
import type { ChannelParams } from '../routeParams';

const CHECKS = 7;
const BETWEEN_CHECKS_MS = 5000;
const BEFORE_RESULT_MS = 1000;

function orderTypeFor({ order, profile }: RootState) {
  if (getStatusRequestGift(order.detail)) return 'request_gift';
  if (getStatusOrderGift(order.draft)) return 'gift';
  return getStatusOrderRequestSimCard(profile) ? ORDER_REQUEST_SIM : undefined;
}

/** Answers the order once it is paid. No answer counts as "not yet". */
const checkOrder: Thunk<OrderDetail | undefined> = async (_, getState) => {
  const state = getState();
  const finding = await askWhetherPaid({ orderId: currentOrderId(state), orderType: orderTypeFor(state) });
  return finding.verdict === 'paid' ? finding.detail : undefined;
};

/** Waits for a payment in a wallet's app. A run starts at each focus and after each payment request. */
export function useOrderChecks({ paymentType, submitOrder }: ChannelParams = {}) {
  const dispatch = useAppDispatch();
  const isRequestOpen = useAppSelector(state => state.payment.isRequestOpen);
  const [paidOrder, setPaidOrder] = useState<OrderDetail>();
  const [hasGivenUp, setHasGivenUp] = useState(false);
  const isPaymentFailed = hasGivenUp && !paidOrder;
  const hasRunOutAway = useRef(false);
  const onReturn = useScreenCalls();
  const toResult = useScreenCalls();
  const presses = useScreenCalls();

  const notice = (detail?: OrderDetail) => setPaidOrder(known => known ?? detail);

  const { restart } = usePolling(checkOrder, {
    every: BETWEEN_CHECKS_MS,
    rounds: CHECKS,
    enabled: !isRequestOpen && !paidOrder,
    until: Boolean,
    onDone: notice,
    onGiveUp() {
      // The user may still be paying, and is not to come back to "failed" before the order is checked.
      hasRunOutAway.current = getAppState() !== 'active';
      if (!hasRunOutAway.current) setHasGivenUp(true);
    },
  });
  useFocus(() => (hasGivenUp || hasRunOutAway.current) && restart());
  useForeground(() => {
    onReturn.callOff();
    onReturn.ask(checkOrder, {
      onDone(detail) {
        notice(detail);
        if (hasRunOutAway.current) setHasGivenUp(true);
        hasRunOutAway.current = false;
      },
    });
  });
  useTimeout(() => paidOrder && toResult.send(openPaidOrder(paidOrder, paymentType)), BEFORE_RESULT_MS, {
    enabled: Boolean(paidOrder),
  });

  useEffect(() => {
    if (isPaymentFailed) void dispatch(handlerAnalyticsFailed());
  }, [dispatch, isPaymentFailed]);

  return {
    isPaymentFailed,
    /** For a page whose own request has failed, and for its next try. */
    setPaymentFailed: setHasGivenUp,
    /** The failed view's button. */
    navigateBack: () => presses.send(leaveFailedPayment(submitOrder)),
  };
}
