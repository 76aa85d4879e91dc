import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isRecord, isSuccess } from '@/api/answers';
import { offeringRetry, showPopup, useScreenCalls } from '@/components';
import { checkCode } from '@/features/auth/code/checking';
import { CODE_EXPIRED, codeRefusalPopup, isKnownRefusal, type CodeActions } from '@/features/auth/code/codePopups';
import { useCountdown } from '@/features/auth/code/useCountdown';
import { expectSms, useSmsCode } from '@/features/auth/code/useSmsCode';
import { OTP } from '@/features/auth/views/OTP';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StatusRequestSIM } from '@/store/slices/simcard';
import { STATUS_WAITING_FOR_CODE } from '@/utils/constants';
import { fetchSimRequestStatus, getOTPRequestNewSIM, submitOTPRequestSIM, type SimCodeAnswer } from '../actions';
import { fileTicket, isTicketOpen } from '../documents/ticket';

declare module '@/navigation/routes' {
  interface RouteParams {
    OTPREQUESTSIM: { onSuccessOTP?: () => void };
  }
}

const CODE_LIFETIME = 180_000;
const EXPIRED = { error_code: CODE_EXPIRED };

function refusalPopup(refusal: unknown, actions: CodeActions) {
  const { error_code, block_remaining } = isRecord(refusal) ? refusal : {};
  return showPopup(codeRefusalPopup(error_code, block_remaining, actions));
}

function leaveForStatus() {
  AppGoBack();
  AppRouteNavigate('STATUSREQUEST');
}

export function OTPRequestSim({ navigation, route }: ScreenProps<'OTPREQUESTSIM'>) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const clearCode = () => setCode('');
  const { ask, send, commit, isBusy } = useScreenCalls();
  const unanswered = useRef('');
  const { time, startTime, stop } = useCountdown({ onEnd: () => expire() });

  const offerRetry = (retry: () => void, failure?: unknown) =>
    dispatch(showPopup({ cause: 'code for a SIM request', failure, ...offeringRetry(retry) }));

  const requestCode = () => {
    expectSms();
    ask(getOTPRequestNewSIM(), {
      onDone() {
        clearCode();
        startTime(CODE_LIFETIME);
      },
      onFail(failure) {
        if (isRecord(failure) && isKnownRefusal(failure.error_code)) dispatch(refusalPopup(failure, actions));
        // The code may be on its way all the same, and the server refuses a second one so soon.
        else offerRetry(open, failure);
      },
    });
  };
  const actions: CodeActions = { clearCode, requestCode };

  function followRequest(request?: StatusRequestSIM) {
    if (!request) return offerRetry(open);
    // The request has moved on, and no code can help it.
    if (request.status !== STATUS_WAITING_FOR_CODE) return leaveForStatus();
    const seconds = Number(request.data?.countdown);
    if (seconds > 0) startTime(seconds * 1000);
    else requestCode();
  }
  // Only the status tells whether the user has a valid code in hand.
  const open = () =>
    ask(fetchSimRequestStatus(), { onDone: followRequest, onFail: failure => offerRetry(open, failure) });
  const openAtStart = useEffectEvent(open);
  useEffect(() => openAtStart(), []);

  function expire() {
    clearCode();
    unanswered.current = '';
    // What runs has its own answer, perhaps that the code was taken in time.
    if (!isBusy() && navigation.isFocused()) dispatch(refusalPopup(EXPIRED, actions));
  }
  useSmsCode(setCode);

  const submitTicket = () => {
    send(fileTicket(submitTicket));
  };

  const hasTicket = useAppSelector(isTicketOpen);
  const submitCode = () =>
    commit(checkCode(code, submitOTPRequestSIM({ headers: { token: code } }), unanswered), { onDone: onChecked });

  function onChecked({ answer, wasTaken }: { answer: SimCodeAnswer; wasTaken: boolean }) {
    if (!isSuccess(answer) && !wasTaken) return void dispatch(refusalPopup(answer, actions));
    stop();
    const onSuccessOTP = route.params?.onSuccessOTP;
    if (typeof onSuccessOTP !== 'function') return submitTicket();
    onSuccessOTP();
    navigation.goBack();
  }

  return (
    <OTP
      isEmail
      OTP={code}
      time={time}
      onChangeText={setCode}
      onPressButton={hasTicket ? submitTicket : submitCode}
      onPressResend={requestCode}
      navigateBack={() => navigation.goBack()}
    />
  );
}
