import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { onAppStateChange } from '@/libraries/appState';
import { parseTime, type Time } from '@/utils/time';

const SECOND = 1000;

const secondsUntil = (end: number) => Math.max(Math.ceil((end - Date.now()) / SECOND), 0) || 0;

function watchClock(end: number, onTick: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function tick() {
    clearTimeout(timer);
    const left = end - Date.now();
    if (left > 0) timer = setTimeout(tick, left % SECOND || SECOND);
    onTick();
  }
  tick();
  const appState = onAppStateChange(tick);
  return () => {
    clearTimeout(timer);
    appState.remove();
  };
}

/**
 * Whole seconds until the deadline, by the clock. It redraws its component each second, so call it in a leaf.
 * `onEnd` runs once, also for a deadline already past; an absent or unreadable one gives 0 and never ends.
 */
export function useTimeLeft(deadline: Time, onEnd?: () => unknown) {
  const end = parseTime(deadline).valueOf();
  const seconds = useSyncExternalStore(
    onTick => watchClock(end, onTick),
    () => secondsUntil(end),
  );
  const isOver = seconds === 0 && !Number.isNaN(end);
  const finish = useEffectEvent(() => void onEnd?.());
  useEffect(() => {
    if (isOver) finish();
  }, [isOver, end]);
  return seconds;
}
