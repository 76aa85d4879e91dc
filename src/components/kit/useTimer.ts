import { useEffect, useEffectEvent, useRef } from 'react';
import { useClosing } from './presence';
import { useLatest } from './useLatest';

/** One shot that ends with the screen. Starting it again replaces the shot that is waiting. */
export function useTimer(handler: () => unknown) {
  const latestHandler = useLatest(handler);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isClosed = useRef(false);
  const stop = () => clearTimeout(timer.current);

  function start(milliseconds: number) {
    stop();
    if (!isClosed.current) timer.current = setTimeout(() => latestHandler()(), milliseconds);
  }

  // Fast Refresh closes and reopens a mounted screen.
  useEffect(() => {
    isClosed.current = false;
  }, []);
  useClosing(() => {
    isClosed.current = true;
    stop();
  });

  return { start, stop };
}

interface TimeoutOptions {
  enabled?: boolean;
  /** Another one starts the timer anew. */
  key?: unknown;
}

/** A timer that starts by itself, on mounting or when it becomes enabled. */
export function useTimeout(handler: () => unknown, milliseconds: number, { enabled = true, key }: TimeoutOptions = {}) {
  const { start, stop } = useTimer(handler);
  const follow = useEffectEvent(() => (enabled ? start(milliseconds) : stop()));
  useEffect(() => follow(), [enabled, milliseconds, key]);
}
