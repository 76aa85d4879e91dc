import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Thunk } from '@/store/types';
import { startCall, type Call } from './calls';
import { useClosing, useFocusSource, useHasFocus } from './presence';
import { useLatest } from './useLatest';

interface Options<Result> {
  /** Milliseconds from one round's answer to the next round. */
  every: number;
  enabled?: boolean;
  /** The first round waits as well. */
  waitFirst?: boolean;
  until?: (result: Result) => boolean;
  onDone?: (result: Result) => void;
  /** A failed round counts as any other; answering `false` ends the polling. */
  onFail?: (failure: unknown) => unknown;
  rounds?: number;
  /** The last of the `rounds` has not met `until`. */
  onGiveUp?: () => void;
}

function poll<Result>(
  current: () => Options<Result> & { round: Thunk<Result> },
  isFocused: () => boolean,
  onEnd: () => void,
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let call: Call | undefined;
  let count = 0;

  function ask() {
    call = startCall(current().round, isFocused, outcome => {
      const { every, until, rounds = Infinity, onDone, onFail, onGiveUp } = current();
      if (!isFocused()) return;
      if (outcome.isDone && until?.(outcome.result)) {
        onEnd();
        onDone?.(outcome.result);
      } else if (!outcome.isDone && onFail?.(outcome.failure) === false) {
        onEnd();
      } else if (++count >= rounds) {
        onEnd();
        onGiveUp?.();
      } else {
        timer = setTimeout(ask, every);
      }
    });
  }

  if (current().waitFirst) timer = setTimeout(ask, current().every);
  else ask();

  return () => {
    clearTimeout(timer);
    call?.callOff();
  };
}

/** Polls while the screen is focused, counting anew at each focus. Once ended it waits for `restart` or a new `enabled`. */
export function usePolling<Result>(round: Thunk<Result>, options: Options<Result>) {
  const { enabled = true } = options;
  const latest = useLatest({ ...options, round });
  const { isFocused } = useFocusSource();
  const hasFocus = useHasFocus();
  const [run, setRun] = useState(0);
  const hasEnded = useRef(false);
  const stop = useRef<() => void>(undefined);

  const start = useEffectEvent(() =>
    poll(latest, isFocused, () => {
      hasEnded.current = true;
    }),
  );

  useEffect(() => {
    hasEnded.current = false;
  }, [enabled, run]);
  useEffect(() => {
    if (!enabled || !hasFocus || hasEnded.current) return;
    stop.current = start();
    return stop.current;
  }, [enabled, hasFocus, run]);
  useClosing(() => stop.current?.());

  return { restart: () => setRun(count => count + 1) };
}
