import { useRef, useState } from 'react';
import { useErrand, useFocus, useScreenCalls } from '@/components';
import { useCountdown } from '@/features/auth/code/useCountdown';
import { expectSms, useSmsCode } from '@/features/auth/code/useSmsCode';
import { OTP } from '@/features/auth/views/OTP';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { showCodeExpiry } from '../creditCode/codePopups';
import { CODE_LIFETIME, codeTimeLeft, RESEND_WAIT } from '../creditCode/codeTime';
import { showCodePaymentRefusal } from '../creditCode/giftRefusals';
import { confirmAndPay, payByCredit, resendOtp } from '../creditCode/steps';
import { isHandled, isSoldOut, isVoucherRefusal } from '../failures';
import { openResultIfPaid } from '../paidCheck';
import type { TellSoldOut } from '../routeParams';
import { useHeldPage } from '../useHeldPage';
import { offerPayingWithoutVoucher } from '../vouchers';

declare module '@/navigation/routes' {
  interface RouteParams {
    OTPPULSA: { paymentUrl: string; isBTTP?: boolean; onSoldOut?: TellSoldOut };
  }
}

export function OtpPulsa({ navigation, route }: ScreenProps<'OTPPULSA'>) {
  const { paymentUrl, isBTTP, onSoldOut } = route.params ?? {};
  const dispatch = useAppDispatch();
  useErrand(route.params);
  const [token, setToken] = useState('');
  const [startWith] = useState(() => codeTimeLeft(store.getState()));
  const unanswered = useRef('');
  const { goBack } = useHeldPage(navigation);
  const { send, isBusy } = useScreenCalls();
  const onReturn = useScreenCalls();
  // The payment may have gone through beneath a message.
  useFocus(() => onReturn.ask(openResultIfPaid()));
  const { time, timeLeft, startTime } = useCountdown({ startWith, onEnd: () => expire() });
  useSmsCode(setToken);

  const clearCode = () => setToken('');

  const requestCode = () => {
    send(async dispatch => {
      // Now rather than after the answer, which the new code's message can overtake.
      clearCode();
      expectSms();
      if (await dispatch(resendOtp({ clearCode, requestCode }))) startTime(CODE_LIFETIME);
    });
  };

  const actions = { clearCode, requestCode };

  function expire() {
    clearCode();
    // The popup would stay over the result of a payment that goes through.
    if (!isBusy() && navigation.isFocused()) dispatch(showCodeExpiry(actions));
  }

  const pay = (step: Thunk) => {
    send(step, {
      onFail(failure) {
        if (isHandled(failure)) return;
        if (isVoucherRefusal(failure)) {
          dispatch(offerPayingWithoutVoucher(() => pay(payByCredit(paymentUrl)), goBack));
        } else if (onSoldOut && isSoldOut(failure)) onSoldOut(failure);
        else send(showCodePaymentRefusal(failure, goBack, isBTTP));
      },
    });
  };

  return (
    <OTP
      OTP={token}
      time={time}
      canNewRequest={timeLeft <= CODE_LIFETIME - RESEND_WAIT}
      onChangeText={setToken}
      onPressButton={() => pay(confirmAndPay(token, paymentUrl, actions, unanswered))}
      onPressResend={requestCode}
      navigateBack={goBack}
    />
  );
}
