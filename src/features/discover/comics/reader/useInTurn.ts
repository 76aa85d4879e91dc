import { useRef } from 'react';
import { logFailure, useScreenCalls } from '@/components';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';

/** For steps that must all run, one after the other, also once the user has left. */
export function useInTurn() {
  const { send } = useScreenCalls();
  const waiting = useRef<Thunk[]>([]);

  return (step: Thunk) => {
    waiting.current.push(step);
    // While one is running, this one is dropped, and the running one comes to the new step by itself.
    send(
      async dispatch => {
        for (let next = waiting.current.shift(); next; next = waiting.current.shift())
          await dispatch(next).catch(logFailure);
      },
      { onFail: doNothing },
    );
  };
}
