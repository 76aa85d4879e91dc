/*
 * Watches a ShopeePay payment from the moment its app is opened until it is paid or given up. A
 * return to the foreground, focus, a return link or a retry all lead to the same check, which
 * replaces the run before it. Refs carry the time of return and the link's transaction between
 * runs, while state holds the verdicts. A paid verdict starts the way to the result.
 */
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { showPopup, useFocus, useForeground, useScreenCalls } from '@/components';
import { getAppState } from '@/libraries';
import { AppGoBack } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import type { OrderDetail } from '@/store/slices/order';
import { clearPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import { navigateToPaymentConfirmation, openPaidOrder } from '../paidCheck';
import { checkAgainPopup } from '../popups';
import { leaveFailedPayment } from '../recreation';
import { handlerAnalyticsFailed } from '../reports';
import type { ChannelParams } from '../routeParams';
import { useWayToResult } from '../useWayToResult';
import { LATE_PAYMENT_MS } from '../walletApps/useOrderChecks';
import { checkShopeePay, transactionOf } from './checks';

const BEFORE_RESULT_MS = 3000;

/** Checks at each return from ShopeePay. A new run replaces the one before it, so only the last can fail. */
export function useShopeePayChecks({ paymentType, submitOrder }: ChannelParams) {
  const dispatch = useAppDispatch();
  const checks = useScreenCalls();
  // Apart from checks, so calling off a run doesn't touch the user's press.
  const presses = useScreenCalls();
  const [paid, setPaid] = useState<{ detail?: OrderDetail }>();
  const [hasFailed, setPaymentFailed] = useState(false);
  // A payment found late outranks the failure shown before it.
  const isPaymentFailed = hasFailed && !paid;
  const [tries, tryAgain] = useReducer(count => count + 1, 0);
  /** Until the first return: when its app was opened. */
  const returnedAt = useRef<number>(undefined);
  const transactionId = useRef<string>(undefined);

  function check() {
    // Nothing to check before the app was opened, after a paid verdict or in the background.
    if (paid || returnedAt.current === undefined || getAppState() !== 'active') return;
    // After a failure the run is limited by time, not by count: from a return at r it goes on
    // until r + LATE_PAYMENT_MS has passed.
    const until = isPaymentFailed ? returnedAt.current + LATE_PAYMENT_MS : undefined;
    checks.callOff();
    checks.ask(checkShopeePay({ transactionId: transactionId.current, until }), {
      onDone(result) {
        // Cleared only when a run ends, so one started before then still gets the link's id.
        transactionId.current = undefined;
        if (result.verdict === 'paid') {
          // An earlier run's doubt would stay over the result.
          dispatch(clearPopUp());
          return setPaid(result);
        }
        // After 'away' the next return checks again. Once failed, a late run without success stays
        // silent, as the failure is already on show.
        if (result.verdict === 'away' || isPaymentFailed) return;
        if (result.verdict === 'unchecked') return dispatch(showPopup(checkAgainPopup(tryAgain, AppGoBack)));
        setPaymentFailed(true);
      },
    });
  }

  // Straight from the store: the dashboard underneath takes every link, maybe before this page is drawn again.
  const onStoreChange = useEffectEvent(() => {
    const id = transactionOf(store.getState().deeplink.url);
    if (!id) return;
    // Comes before the check, because it changes the store and so calls this handler again; that
    // inner call must find no id and stop.
    dispatch(clearDeeplinkUrl());
    transactionId.current = id;
    check();
  });
  useEffect(() => {
    // Drops a link left from before this page, which would otherwise pass for this payment's
    // return.
    dispatch(clearDeeplinkUrl());
    return store.subscribe(() => onStoreChange());
  }, [dispatch]);
  useForeground(() => {
    if (returnedAt.current !== undefined) returnedAt.current = Date.now();
    check();
  });
  useFocus(check);
  const checkAgain = useEffectEvent(check);
  // A new failure starts the late run, and a retry press gets here by raising tries.
  useEffect(() => checkAgain(), [isPaymentFailed, tries]);

  const openReported = navigateToPaymentConfirmation(paymentType, { isReportedPaid: true });
  // A verdict without a detail opens the confirmation as reported paid; one with a detail opens
  // that order.
  useWayToResult(BEFORE_RESULT_MS, paid && (paid.detail ? openPaidOrder(paid.detail, paymentType) : openReported));
  useEffect(() => {
    if (isPaymentFailed) void dispatch(handlerAnalyticsFailed());
  }, [dispatch, isPaymentFailed]);

  return {
    isPaid: Boolean(paid),
    isPaymentFailed,
    setPaymentFailed,
    onOpened() {
      returnedAt.current = Date.now();
    },
    navigateBack() {
      checks.callOff();
      presses.send(leaveFailedPayment(submitOrder));
    },
  };
}
