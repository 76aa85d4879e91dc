import { useEffect, useEffectEvent, useReducer } from 'react';
import { logFailure, useScreenCalls, useUntilInFront, whenUncovered } from '@/components';
import { AppGoBack, AppRouteReplace } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { isHandled, isSoldOut, isVoucherRefusal, ORDER_PAID, PAYMENT_NOT_SENT, PAYMENT_UNCHECKED } from '../failures';
import type { ChannelParams, VoucherReturn } from '../routeParams';
import { offerPayingWithoutVoucher } from '../vouchers';

interface Options {
  open: () => Thunk;
  voucherPage: 'VOUCHERPAYMAENTIJOIN' | 'VOUCHERPAYMENTMENU';
  setPaymentFailed: (isFailed: boolean) => void;
  onOpened?: () => void;
  /** The app was not opened, and the user has been told that the order may be paid. */
  onUnchecked?: () => void;
}

/** Requests the payment when the page opens, and switches to the wallet's app. */
export function useHandOver({ from, submitOrder, onSoldOut }: ChannelParams, options: Options) {
  const { open, voucherPage, setPaymentFailed, onOpened, onUnchecked } = options;
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const untilInFront = useUntilInFront();
  const [attempt, tryAgain] = useReducer(count => count + 1, 0);

  async function askAboutVoucher() {
    let isAnswered = false;
    function payWithoutVoucher() {
      isAnswered = true;
      setPaymentFailed(false);
      tryAgain();
    }
    // In place of this page: who leaves the list without a choice has nothing to wait for here.
    function chooseAnother(param: VoucherReturn) {
      isAnswered = true;
      AppRouteReplace(voucherPage, { from, submitOrder, param });
    }
    dispatch(offerPayingWithoutVoucher(payWithoutVoucher, chooseAnother));
    await whenUncovered(true);
    if (isAnswered) return;
    await untilInFront();
    AppGoBack();
  }

  const start = useEffectEvent(() => {
    const handOver: Thunk = async dispatch => {
      try {
        await dispatch(open());
      } catch (failure) {
        await untilInFront();
        throw failure;
      }
      // Not in `onDone`: by the time the phone tells, a message that was tapped may lie over the page.
      onOpened?.();
    };
    calls.send(handOver, {
      onFail(failure) {
        if (isVoucherRefusal(failure)) askAboutVoucher().catch(logFailure);
        else if (onSoldOut && isSoldOut(failure)) onSoldOut(failure);
        else if (failure === PAYMENT_UNCHECKED) onUnchecked?.();
        // There is nothing to wait for. The page before has the next press, or finds what was paid beneath a message.
        else if (failure === PAYMENT_NOT_SENT || failure === ORDER_PAID) AppGoBack();
        else if (!isHandled(failure)) setPaymentFailed(true);
      },
    });
  });
  useEffect(() => start(), [attempt]);
}
