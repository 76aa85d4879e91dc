import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { onAppStateChange } from '@/libraries/appState';
import { parseTime, type Time } from '@/utils/time';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const secondsUntil = (end: number) => Math.max(Math.ceil((end - Date.now()) / SECOND), 0) || 0;

function watchClock(end: number, step: number, onTick: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function tick() {
    clearTimeout(timer);
    const left = end - Date.now();
    if (left > 0) timer = setTimeout(tick, left % step || step);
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
    onTick => watchClock(end, SECOND, onTick),
    () => secondsUntil(end),
  );
  const isOver = seconds === 0 && !Number.isNaN(end);
  const finish = useEffectEvent(() => void onEnd?.());
  useEffect(() => {
    if (isOver) finish();
  }, [isOver, end]);
  return seconds;
}

/** Redraws its component at that moment alone. An absent or unreadable time never passes. */
export function useHasPassed(time: Time) {
  const moment = parseTime(time).valueOf();
  return useSyncExternalStore(
    onTick => watchClock(moment, MINUTE, onTick),
    () => Date.now() >= moment,
  );
}
