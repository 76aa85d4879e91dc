import { useRef, useState } from 'react';
import { showStillChecking, UNSETTLED, useScreenCalls } from '@/components';
import { setUriLiveChat, toggleLiveChat } from '@/features/chat/liveChatActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { chatPopup, failurePopup, lookingAgain } from './popups';
import { confirmIfGone, isUnregistrationOpen, PATIENCE, unregister, validateKelvoNetwork } from './steps';

// The clock stays blank for its first second.
const nextDeadline = () => Date.now() + PATIENCE + 1000;

export function useUnregistration() {
  const dispatch = useAppDispatch();
  const { ask, send } = useScreenCalls();
  // The clock may end while the request still runs.
  const looks = useScreenCalls();
  const hasGivenUp = useRef(false);
  const isOpen = useAppSelector(isUnregistrationOpen);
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

  /** Tells of a failure only once the server has said that the line is still there. */
  function look(tellFailure: () => unknown) {
    const run = () =>
      looks.ask(confirmIfGone(), {
        onDone: isGone => isGone || tellFailure(),
        onFail: failure => dispatch(showStillChecking(failure, lookingAgain(run, ways))),
      });
    setDeadline(undefined);
    run();
  }

  function onFail(failure: unknown) {
    setDeadline(undefined);
    if (failure !== UNSETTLED && !hasGivenUp.current) dispatch(failurePopup(failure, ways));
  }

  function giveUp() {
    hasGivenUp.current = true;
    look(() => dispatch(chatPopup(ways)));
  }

  const check: Thunk<string> = dispatch => {
    hasGivenUp.current = false;
    setDeadline(undefined);
    setProcessing(true);
    return dispatch(validateKelvoNetwork());
  };

  // Two calls, so that somebody who leaves during the check keeps the line.
  const submit = (values: { nik: string; reason: string }) =>
    ask(check, {
      // The network no longer knows a SIM that an earlier try has unregistered.
      onFail: failure => (isOpen ? look(() => onFail(failure)) : onFail(failure)),
      onDone(msisdn) {
        setDeadline(nextDeadline());
        const lookAgain = () => look(() => dispatch(failurePopup(undefined, ways)));
        send(unregister(values, msisdn, lookingAgain(lookAgain, ways)), { onFail });
      },
    });

  return { isProcessing, deadline, submit, giveUp };
}
