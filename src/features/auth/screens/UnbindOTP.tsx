import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Analytic } from '@/analytics/Analytic';
import type { CodeActions } from '../code/codePopups';
import { useCountdown } from '../code/useCountdown';
import { expectSms, useSmsCode } from '../code/useSmsCode';
import {
  askToConfirmUnbinding,
  cancelUnbinding,
  checkUnbindCode,
  reportedAccount,
  requestUnbindCode,
} from '../unbind/unbinding';
import { useScreenCalls } from '@/components';
import { ViewUnbindOTP } from '../views/ViewUnbindOTP';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Nobody knows when the first code was sent, or whether it was, so another one can be asked for at once. */
    UNBINDOTP: { isCodeUncertain?: boolean };
  }
}

const CODE_LIFETIME = 180_000;

export function UnbindOTP({ navigation, route }: ScreenProps<'UNBINDOTP'>) {
  const dispatch = useAppDispatch();
  const phone = useAppSelector(state => state.profile.phone);
  const [otp, setOtp] = useState('');
  const clearCode = () => setOtp('');
  const startWith = route.params?.isCodeUncertain ? 0 : CODE_LIFETIME;
  const { time, startTime } = useCountdown({ startWith, onEnd: clearCode });
  const { ask, commit } = useScreenCalls();

  useSmsCode(setOtp);
  useEffect(() => void Analytic.onLoadOTPDeleteAccountScreenview(reportedAccount), []);

  const requestCode = () => {
    ask(async dispatch => {
      // Now rather than after the answer, which the new code's message can overtake.
      clearCode();
      expectSms();
      if (await dispatch(requestUnbindCode({ clearCode, requestCode }))) startTime(CODE_LIFETIME);
    });
  };

  const actions: CodeActions = { clearCode, requestCode };
  const check = () => commit(checkUnbindCode(otp, actions));

  return (
    <ViewUnbindOTP
      OTP={otp}
      time={time}
      number={phone}
      onChangeText={setOtp}
      onPressButton={() => dispatch(askToConfirmUnbinding(check))}
      onPressCancel={() => dispatch(cancelUnbinding())}
      onPressResend={requestCode}
      navigateBack={() => navigation.goBack()}
    />
  );
}
