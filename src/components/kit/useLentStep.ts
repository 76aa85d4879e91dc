import { useRef } from 'react';
import type { Thunk } from '@/store/types';
import { orBegunCovered, startCall, type Call } from './calls';
import { useClosing, useFocusSource } from './presence';
import { useLatest } from './useLatest';

/** A step that a screen hands to the screens above it, which await it. A second call joins the one that is running. */
export function useLentStep<Args extends unknown[], Result>(step: (...args: Args) => Thunk<Result>) {
  const latestStep = useLatest(step);
  const { isFocused } = useFocusSource();
  const call = useRef<Call>(undefined);
  const running = useRef<Promise<Result>>(undefined);
  useClosing(() => call.current?.leave());

  function run(...args: Args) {
    if (running.current) return running.current;
    running.current = new Promise<Result>((resolve, reject) => {
      call.current = startCall(latestStep()(...args), orBegunCovered(isFocused), outcome => {
        running.current = undefined;
        if (outcome.isDone) resolve(outcome.result);
        else reject(outcome.failure);
      });
    });
    return running.current;
  }

  return { run, isRunning: () => running.current !== undefined };
}
