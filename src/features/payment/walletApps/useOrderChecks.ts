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
  const lastVerdict = useRef<Finding['verdict']>(undefined);
  const presses = useScreenCalls();

  const round: Thunk<Finding> = async own => {
    const finding = await own(checkOrder);
    lastVerdict.current = finding.verdict;
    return finding;
  };
  const startAnew = () => setEnding(undefined);
  const looks = {
    every: BETWEEN_CHECKS_MS,
    // After a doubt any answer will do: the payment may have been made a moment ago, so its wait begins anew.
    until: ({ verdict }: Finding) => verdict === 'paid' || (verdict === 'unpaid' && ending === 'unchecked'),
    onDone(finding: Finding) {
      // An earlier run's doubt would stay over the result.
      dispatch(clearPopUp());
      if (finding.verdict === 'paid') setPaidOrder(finding.detail);
      else startAnew();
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
      const isUnchecked = lastVerdict.current === 'unchecked';
      setEnding(isUnchecked ? 'unchecked' : 'unpaid');
      if (isUnchecked) dispatch(showPopup(checkAgainPopup(startAnew, AppGoBack)));
    },
  });
  const lateWait = usePolling(round, {
    ...looks,
    rounds: LATE_PAYMENT_MS / BETWEEN_CHECKS_MS,
    enabled: isLooking && Boolean(ending),
  });
  useFocus(() => {
    setLeaving(false);
    if (ending) lateWait.restart();
  });
  useForeground(() => (ending ? lateWait : wait).restart());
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
