import { useState } from 'react';
import { useScreenCalls } from '@/components';
import { setUriLiveChat, toggleLiveChat } from '@/features/help/liveChatActions';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { chatOnlyPopup, failurePopup } from './popups';
import { unregister, validateKelvoNetwork } from './steps';

export const PATIENCE_SECONDS = 300;

// The clock stays blank for its first second.
const nextDeadline = () => Date.now() + (PATIENCE_SECONDS + 1) * 1000;

export function useUnregistration() {
  const dispatch = useAppDispatch();
  const { ask, send } = useScreenCalls();
  const [isProcessing, setProcessing] = useState(false);
  const [deadline, setDeadline] = useState<number>();

  const ways = {
    toForm: () => setProcessing(false),
    async toChat() {
      await dispatch(setUriLiveChat({ code: '3', payload: { page: 'IDENTITYUNREGISTRATION' } }));
      setProcessing(false);
      await dispatch(toggleLiveChat());
    },
  };

  function onFail(failure: unknown) {
    setDeadline(undefined);
    dispatch(failurePopup(failure, ways));
  }

  function giveUp() {
    setDeadline(undefined);
    dispatch(chatOnlyPopup(ways));
  }

  const check: Thunk<string> = run => {
    setDeadline(undefined);
    setProcessing(true);
    return run(validateKelvoNetwork());
  };

  // Two calls, so that somebody who leaves during the check keeps the line.
  const submit = (values: { nik: string; reason: string }) =>
    ask(check, {
      onFail,
      onDone(msisdn) {
        setDeadline(nextDeadline());
        send(unregister(values, msisdn), { onFail });
      },
    });

  return { isProcessing, deadline, submit, giveUp };
}
