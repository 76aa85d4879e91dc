import { useState } from 'react';
import { useTimeLeft } from '@/components';
import { convertSecondToDurationTime } from '@/utils/durations';

export const TIME_IS_UP = '00:00';

const TICK = 1000;

type Options = {
  /** Milliseconds, for a screen that opens with its code already sent. */
  startWith?: number;
  /** Runs at "00:00", but not after `stop` or once the screen has closed. */
  onEnd?: () => void;
};

// One tick behind, so that "00:00" never shows before the server's own wait is over.
const runOf = (length: number) => ({ length, deadline: Date.now() + length + TICK });

/** A screen's countdown to the next one-time code. */
export function useCountdown({ startWith = 0, onEnd }: Options = {}) {
  const [run, setRun] = useState(() => (startWith ? runOf(startWith) : undefined));
  const timeLeft = Math.min(useTimeLeft(run?.deadline, onEnd) * TICK, run?.length ?? 0);

  function startTime(milliseconds: number) {
    const length = Math.ceil(Math.max(milliseconds || 0, 0) / TICK) * TICK;
    setRun(runOf(length));
  }

  return { time: convertSecondToDurationTime(timeLeft / TICK), timeLeft, startTime, stop: () => setRun(undefined) };
}
