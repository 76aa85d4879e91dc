import { useEffect, useRef, useState } from 'react';
import { showPopup, useFocus, useForeground, usePolling, useScreenCalls } from '@/components';
import { isOrderOfNewSim } from '@/features/orders/simRequestStatus';
import { getAppState } from '@/libraries';
import { AppGoBack } from '@/navigation/reference';
import { isPayingHere } from '@/store/errands';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { OrderDetail } from '@/store/slices/order';
import { clearPopUp } from '@/store/slices/popup';
import type { RootState, Thunk } from '@/store/types';
import { ORDER_REQUEST_SIM } from '@/utils/constants';
import { getStatusOrderGift, getStatusRequestGift } from '@/utils/orderStatus';
import { askWhetherPaid, currentOrderId, openPaidOrder, type Finding } from '../paidCheck';
import { checkAgainPopup } from '../popups';
import { leaveFailedPayment } from '../recreation';
import { handlerAnalyticsFailed } from '../reports';
import type { ChannelParams } from '../routeParams';
import { useWayToResult } from '../useWayToResult';

export const CHECKS = 7;
export const BETWEEN_CHECKS_MS = 5000;
/** How long a payment is still looked for behind the failed view. */
export const LATE_PAYMENT_MS = 300_000;
const BEFORE_RESULT_MS = 1000;

/** Not `orderTypeForPaidCheck`: here the draft makes a gift, and whoever has ordered a new SIM asks for that. */
function orderTypeForWalletWait(state: RootState) {
  const { order } = state;
  if (getStatusRequestGift(order.detail)) return 'request_gift';
  if (getStatusOrderGift(order.draft)) return 'gift';
  return isOrderOfNewSim(state, currentOrderId(state)) ? ORDER_REQUEST_SIM : undefined;
}

const checkOrder: Thunk<Finding> = (_, getState) => {
  const state = getState();
  return askWhetherPaid({ orderId: currentOrderId(state), orderType: orderTypeForWalletWait(state) });
};

/** Waits for a payment in a wallet's app. A run starts at each focus and return, and after each payment request. */
export function useOrderChecks({ paymentType, submitOrder }: ChannelParams = {}) {
  const dispatch = useAppDispatch();
  const isRequestOpen = useAppSelector(isPayingHere);
  const [paidOrder, setPaidOrder] = useState<OrderDetail>();
  /** What the last of the checks has said. */
  const [ending, setEnding] = useState<'unpaid' | 'unchecked'>();
  const [isLeaving, setLeaving] = useState(false);
  const isPaymentFailed = ending === 'unpaid' && !paidOrder;
  /** How many looks in a row have found the order unpaid. */
  const unpaidLooks = useRef(0);
  const presses = useScreenCalls();

  const round: Thunk<Finding> = async dispatch => {
    const finding = await dispatch(checkOrder);
    unpaidLooks.current = finding.verdict === 'unpaid' ? unpaidLooks.current + 1 : 0;
    return finding;
  };
  const lateRound: Thunk<Finding> = async dispatch => {
    const finding = await dispatch(round);
    // The payment may have been made a moment before the doubt, which stays on show meanwhile.
    if (ending === 'unchecked' && unpaidLooks.current >= CHECKS && getAppState() === 'active') {
      dispatch(clearPopUp());
      setEnding('unpaid');
    }
    return finding;
  };
  const looks = {
    every: BETWEEN_CHECKS_MS,
    until: ({ verdict }: Finding) => verdict === 'paid',
    onDone({ detail }: Finding) {
      // An earlier run's doubt would stay over the result.
      dispatch(clearPopUp());
      setPaidOrder(detail);
    },
  };
  const isLooking = !isRequestOpen && !paidOrder && !isLeaving;

  const wait = usePolling(round, {
    ...looks,
    rounds: CHECKS,
    enabled: isLooking && !ending,
    onGiveUp() {
      // The user may still be paying, and the return checks anew.
      if (getAppState() !== 'active') return;
      const isUnchecked = unpaidLooks.current === 0;
      setEnding(isUnchecked ? 'unchecked' : 'unpaid');
      if (isUnchecked) dispatch(showPopup(checkAgainPopup(() => setEnding(undefined), AppGoBack)));
    },
  });
  const lateWait = usePolling(lateRound, {
    ...looks,
    rounds: LATE_PAYMENT_MS / BETWEEN_CHECKS_MS,
    enabled: isLooking && Boolean(ending),
  });
  useFocus(() => {
    setLeaving(false);
    unpaidLooks.current = 0;
    if (ending) lateWait.restart();
  });
  useForeground(() => {
    unpaidLooks.current = 0;
    (ending ? lateWait : wait).restart();
  });
  useWayToResult(BEFORE_RESULT_MS, paidOrder && openPaidOrder(paidOrder, paymentType));

  useEffect(() => {
    if (isPaymentFailed) void dispatch(handlerAnalyticsFailed());
  }, [dispatch, isPaymentFailed]);

  return {
    isPaymentFailed,
    /** For a page whose own request has failed, and for its next try. */
    setPaymentFailed: (hasFailed: boolean) => setEnding(hasFailed ? 'unpaid' : undefined),
    /** The failed view's button. */
    navigateBack() {
      setLeaving(true);
      presses.send(leaveFailedPayment(submitOrder));
    },
  };
}
