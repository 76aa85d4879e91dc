import { useEffect, useRef } from 'react';

/** Runs the newest `action` once, `delay` ms after the last call. Nothing runs once the control is gone. */
export function useDebouncedPress<Args extends unknown[]>(
  action: ((...args: Args) => unknown) | undefined,
  delay = 150,
) {
  const newest = useRef(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    newest.current = action;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return (...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => newest.current?.(...args), delay);
  };
}
