import { useInsertionEffect, useRef } from 'react';

/** For what is called from timers, answers and popups, where `useEffectEvent` may not be used. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
