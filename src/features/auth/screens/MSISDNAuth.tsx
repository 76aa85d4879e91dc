import { useEffect, useRef, useState } from 'react';
import type { ScreenProps } from '@/navigation/routes';
import { useLanguage } from '@/store/hooks';
import { Analytic } from '@/analytics/Analytic';
import { useCountdown } from '../code/useCountdown';
import { expectSms, useSmsCode } from '../code/useSmsCode';
import type { AcceptedCode } from '../phone/actions';
import { checkOtp, requestOtp } from '../phone/phoneLogin';
import { useNumberEntry } from '../phone/useNumberEntry';
import { useScreenCalls, useWayBack } from '@/components';
import { LoginMsisdn } from '../views/LoginMsisdn';
import { OTP } from '../views/OTP';

declare module '@/navigation/routes' {
  interface RouteParams {
    MSISDNAUTH: { isLogin?: boolean; isSelectBundle?: boolean };
  }
}

export function MSISDNAuth({ navigation, route }: ScreenProps<'MSISDNAUTH'>) {
  const language = useLanguage();
  const { isLogin = false, isSelectBundle = false } = route.params ?? {};
  const [page, setPage] = useState<'phone' | 'otp'>('phone');
  const [otp, setOtp] = useState('');
  const { number, operator, showRefusal, field } = useNumberEntry();
  const { time, startTime } = useCountdown();
  const { ask, commit, callOff } = useScreenCalls();
  const unanswered = useRef('');
  const accepted = useRef<AcceptedCode>({});
  const codeIsFor = useRef<string>(undefined);

  useSmsCode(setOtp);
  useEffect(() => void Analytic.onDidMountMsisdnAuthPage(isLogin), [isLogin]);

  function backToNumber() {
    callOff();
    setPage('phone');
  }

  const goBack = useWayBack(navigation, page === 'otp' ? backToNumber : undefined);

  const request = (isResend = false) =>
    ask(async dispatch => {
      // Before the request, since its message can be quicker than its answer.
      expectSms();
      accepted.current = {};
      if (!isResend) setOtp('');
      // Whoever leaves now never hears of the new code, which voids the one before.
      codeIsFor.current = undefined;
      const outcome = await dispatch(requestOtp({ number, isLogin, isSelectBundle, isResend, operator }));
      if (outcome.wait !== undefined) startTime(outcome.wait);
      if (outcome.kind === 'paid_inactive') {
        showRefusal(outcome.message ?? '');
        return backToNumber();
      }
      if (isResend || outcome.kind === 'sent') codeIsFor.current = number;
      if (outcome.kind === 'sent') setPage('otp');
    });

  // The server sends few codes a day, and makes the user wait for each.
  const goOn = () => (codeIsFor.current === number ? setPage('otp') : request());

  const check = () =>
    commit(async dispatch => {
      const isRepeat = otp === unanswered.current;
      const code = { otp, isRepeat, accepted: accepted.current };
      const outcome = await dispatch(checkOtp({ number, isLogin, isSelectBundle, ...code }));
      if (outcome.kind === 'signedIn') return;
      if (outcome.kind === 'newNumber') return navigation.isFocused() && navigation.goBack();
      if (outcome.isUnanswered) unanswered.current = otp;
      else setOtp('');
      if (outcome.wait !== undefined) startTime(outcome.wait);
    });

  return page === 'phone' ? (
    <LoginMsisdn {...field} language={language} onPress={goOn} navigateBack={goBack} />
  ) : (
    <OTP
      OTP={otp}
      time={time}
      onChangeText={setOtp}
      onPressButton={check}
      onPressResend={request}
      navigateBack={goBack}
    />
  );
}
