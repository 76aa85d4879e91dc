import { useEffect, useEffectEvent, useState } from 'react';
import { convertSecondToDurationTime } from '@/utils/durations';

export const TIME_IS_UP = '00:00';

const TICK = 1000;

type Options = {
  /** Milliseconds, for a screen that opens with its code already sent. */
  startWith?: number;
  /** Runs at "00:00", but not after `stop` or once the screen has closed. */
  onEnd?: () => void;
};

const runOf = (length: number) => ({ length, startedAt: Date.now() });

/**
 * A screen's countdown to the next one-time code. It reads the clock at each tick, so the time that the app spends in
 * the background counts.
 */
export function useCountdown({ startWith = 0, onEnd }: Options = {}) {
  const [run, setRun] = useState(() => (startWith ? runOf(startWith) : undefined));
  const [timeLeft, setTimeLeft] = useState(startWith);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!run) return;
    const timer = setInterval(() => {
      // One tick behind, so that "00:00" never shows before the server's own wait is over.
      const ticksCounted = Math.max(Math.round((Date.now() - run.startedAt) / TICK) - 1, 0);
      const left = Math.max(run.length - ticksCounted * TICK, 0);
      setTimeLeft(left);
      if (left > 0) return;
      clearInterval(timer);
      end();
    }, TICK);
    return () => clearInterval(timer);
  }, [run]);

  function startTime(milliseconds: number) {
    const length = Math.ceil(Math.max(milliseconds || 0, 0) / TICK) * TICK;
    setRun(runOf(length));
    setTimeLeft(length);
  }

  return { time: convertSecondToDurationTime(timeLeft / TICK), timeLeft, startTime, stop: () => setRun(undefined) };
}
