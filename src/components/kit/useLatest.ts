import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * For what is called from timers, answers and popups, where `useEffectEvent` may not be used. It is a function, because the
 * compiler takes only `useRef`'s own result for a ref, and would make all that reads another one anew at every draw.
 */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return useCallback(() => latest.current, []);
}
