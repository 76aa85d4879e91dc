import { useEffect, useEffectEvent, useState } from 'react';
import { useScreenCalls, useTimer } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';
import { checkIsReactivated, showNotActiveYet } from './steps';

const TICKS = 300;
const TICK = 900;
const TICKS_PER_CHECK = 5;

/** Counts down and asks for the request's status until it says that the card is active. */
export function useReactivationWait() {
  const dispatch = useAppDispatch();
  const isCovered = useAppSelector(state => state.modal.isShow);
  const hasPopup = useAppSelector(state => state.popup.isShow);
  const [counter, setCounter] = useState(TICKS);
  const [hasSucceeded, setHasSucceeded] = useState(false);
  const { ask } = useScreenCalls();

  // The popup of the time-out has been closed, in whatever way.
  if (counter === 0 && !hasPopup) setCounter(TICKS);

  function onChecked(isActive: boolean) {
    if (!isActive) return;
    setHasSucceeded(true);
    dispatch(clearPopUp());
  }

  const timer = useTimer(() => {
    const fail = () => void dispatch(showNotActiveYet());
    if (counter === 1) fail();
    else if (counter % TICKS_PER_CHECK === 0 && !isCovered && !hasPopup)
      ask(checkIsReactivated(), { onDone: onChecked, onFail: fail });
    setCounter(counter - 1);
  });

  const arm = useEffectEvent(() => (counter > 0 && !hasSucceeded ? timer.start(TICK) : timer.stop()));
  useEffect(() => arm(), [counter, hasSucceeded, isCovered, hasPopup]);

  return { counter, hasSucceeded };
}
