import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { dynatrace } from '@/analytics/dynatrace';
import { showPopup, useHasFocus, useScreenCalls } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { hasPaymentEndedUnpaid } from '@/utils/orderStatus';
import {
  findPayment,
  navigateToPaymentConfirmation,
  openPaidOrder,
  openPaymentResult,
  type Finding,
} from '../paidCheck';
import { checkAgainPopup } from '../popups';
import { handlerAnalyticsFailed } from '../reports';
import { useWayToResult } from '../useWayToResult';
import { BETWEEN_CHECKS_MS, CHECKS } from '../walletApps/useOrderChecks';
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

const look: Thunk<Finding> = (_, getState) => findPayment(getState());

/** By a timeout a gateway says that it does not know: the bank may take the money a moment later. */
const lookAfterFailure =
  (hasTimedOut?: boolean): Thunk<Finding> =>
  async dispatch => {
    for (let count = 1; ; count++) {
      const finding = await dispatch(look);
      const mayStillCome = hasTimedOut && finding.verdict === 'unpaid' && !hasPaymentEndedUnpaid(finding.detail);
      if (!mayStillCome || count === CHECKS) return finding;
      await new Promise(resolve => setTimeout(resolve, BETWEEN_CHECKS_MS));
    }
  };

/** A gateway that has timed out may have taken the money, so its "failed" is shown only once the server agrees. */
export function useGateway(paymentType: string, { hasOrder, onLeave }: { hasOrder: boolean; onLeave: () => void }) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const [{ outcome, hasTimedOut, isLocked }, setProgress] = useState<GatewayProgress>({ isLocked: false });
  const [isUnpaid, setUnpaid] = useState(false);
  const [tries, tryAgain] = useReducer(count => count + 1, 0);

  function confirmFailure() {
    calls.ask(lookAfterFailure(hasTimedOut), {
      onDone(finding) {
        if (finding.verdict === 'paid') return calls.send(openPaidOrder(finding.detail, paymentType));
        // Back from another page, the failure has been told already.
        if (isUnpaid) return;
        if (finding.verdict === 'unchecked') return dispatch(showPopup(checkAgainPopup(tryAgain, onLeave)));
        void dispatch(handlerAnalyticsFailed());
        // The result page offers another method. It would call a payment that still waits "on its way".
        if (hasOrder && hasPaymentEndedUnpaid(finding.detail)) openPaymentResult();
        else setUnpaid(true);
      },
    });
  }

  // A bank asks for its approval in another app, and a message may open a page on top meanwhile.
  const due = useHasFocus() ? outcome : undefined;
  const onOutcome = useEffectEvent(() => {
    if (due) dispatch(clearPopUp());
    if (due === 'failure') confirmFailure();
    else calls.callOff();
  });
  useEffect(() => onOutcome(), [due, tries]);
  const hasSucceeded = outcome === 'success';
  const leavePaid = useWayToResult(BEFORE_RESULT_MS, hasSucceeded ? leaveForResult(paymentType) : undefined);

  const afterFailure = isUnpaid ? 'failed' : 'checking';
  return {
    view: outcome === 'failure' ? afterFailure : 'gateway',
    isLocked,
    /** In place of the step back: the server may not know of the payment yet, and would take another one. */
    leavePaid: hasSucceeded ? leavePaid : undefined,
    onAddress: (address: string) => setProgress(progress => followAddress(progress, address, paymentType)),
  } as const;
}
