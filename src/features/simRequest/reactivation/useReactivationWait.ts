import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useScreenCalls, useTimer } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';
import { inSilence } from '@/store/visits';
import { checkIsReactivated, showNotActiveYet } from './steps';

const TICKS = 300;
const TICK = 900;
const TICKS_PER_CHECK = 5;
const TIME_TO_ARRIVE = 30_000;

/** Counts down and asks for the request's status until it says that the card is active. */
export function useReactivationWait() {
  const dispatch = useAppDispatch();
  const hasPopup = useAppSelector(state => state.popup.isShow);
  const [counter, setCounter] = useState(TICKS);
  /** What the last check has brought. */
  const [isActive, setIsActive] = useState<boolean>();
  const inactiveSince = useRef<number>(undefined);
  const [canTryAgain, setCanTryAgain] = useState(false);
  const { ask } = useScreenCalls();

  // The popup of the time-out has been closed, in whatever way.
  if (counter === 0 && !hasPopup) setCounter(TICKS);

  function onChecked(answer?: boolean) {
    setIsActive(answer);
    if (answer) dispatch(clearPopUp());
    if (answer !== false) return;
    const since = inactiveSince.current ?? Date.now();
    inactiveSince.current = since;
    setCanTryAgain(Date.now() - since >= TIME_TO_ARRIVE);
  }

  const timer = useTimer(() => {
    if (counter === 1) void dispatch(showNotActiveYet(isActive === false));
    else if (counter % TICKS_PER_CHECK === 0 && !hasPopup)
      // The line often drops as the cards change over, so a lost check tells nothing of the card.
      ask(inSilence(checkIsReactivated()), { onDone: onChecked, onFail: () => setIsActive(undefined) });
    setCounter(counter - 1);
  });

  const arm = useEffectEvent(() => (counter > 0 && !isActive ? timer.start(TICK) : timer.stop()));
  useEffect(() => arm(), [counter, isActive, hasPopup]);

  return {
    counter,
    hasSucceeded: isActive === true,
    /** The server still waits for the card, as if its number had never arrived. */
    canTryAgain,
  };
}
