import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { dynatrace } from '@/analytics/dynatrace';
import { showPopup, useScreenCalls, useTimeout } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { hasPaymentEndedUnpaid } from '@/utils/orderStatus';
import { findPayment, navigateToPaymentConfirmation, openPaidOrder, openPaymentResult } from '../paidCheck';
import { checkAgainPopup } from '../popups';
import { handlerAnalyticsFailed } from '../reports';
import { followAddress, type GatewayProgress } from './addresses';

const BEFORE_RESULT_MS = 1000;

const leaveForResult =
  (paymentType: string): Thunk =>
  async (dispatch, getState) => {
    const { profile, order } = getState();
    const values = { profile, orderDetail: order.detail, paymentType };
    if (profile.isActivated) dynatrace.userRedirectToPaymentConfirmation(values);
    else dynatrace.userRedirectToPaymentConfirmationRoduz(values);
    await dispatch(navigateToPaymentConfirmation(paymentType, { isReportedPaid: true }));
  };

/** A gateway that has timed out may have taken the money, so its "failed" is shown only once the server agrees. */
export function useGateway(paymentType: string, { hasOrder, onLeave }: { hasOrder: boolean; onLeave: () => void }) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const toResult = useScreenCalls();
  const [{ outcome, isLocked }, setProgress] = useState<GatewayProgress>({ isLocked: false });
  const [isUnpaid, setUnpaid] = useState(false);
  const [tries, tryAgain] = useReducer(count => count + 1, 0);

  function confirmFailure() {
    calls.ask((_, getState) => findPayment(getState()), {
      onDone(finding) {
        if (finding.verdict === 'paid') return toResult.send(openPaidOrder(finding.detail, paymentType));
        if (finding.verdict === 'unchecked') return dispatch(showPopup(checkAgainPopup(tryAgain, onLeave)));
        void dispatch(handlerAnalyticsFailed());
        // That page offers another method. Of a payment that still waits it would say that it is on its way.
        if (hasOrder && hasPaymentEndedUnpaid(finding.detail)) openPaymentResult();
        else setUnpaid(true);
      },
    });
  }

  const onOutcome = useEffectEvent(() => {
    if (outcome) dispatch(clearPopUp());
    if (outcome === 'failure') confirmFailure();
    else calls.callOff();
  });
  useEffect(() => onOutcome(), [outcome, tries]);
  const hasSucceeded = outcome === 'success';
  const openResult = () => toResult.send(leaveForResult(paymentType));
  useTimeout(openResult, BEFORE_RESULT_MS, { enabled: hasSucceeded });

  const afterFailure = isUnpaid ? 'failed' : 'checking';
  return {
    view: outcome === 'failure' ? afterFailure : 'gateway',
    isLocked,
    /** In place of the step back: the server may not know of the payment yet, and would take another one. */
    leavePaid: hasSucceeded ? openResult : undefined,
    onAddress: (address: string) => setProgress(progress => followAddress(progress, address, paymentType)),
  } as const;
}
