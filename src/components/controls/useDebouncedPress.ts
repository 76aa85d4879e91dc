import { useEffect, useRef } from 'react';
import { useFocusSource } from '@/components/kit/presence';

/**
 * Runs the newest `action` once, `delay` ms after the last call. Nothing runs once the control is gone, or lies under a
 * page that a link has opened meanwhile.
 */
export function useDebouncedPress<Args extends unknown[]>(
  action: ((...args: Args) => unknown) | undefined,
  delay = 150,
) {
  const { isFocused } = useFocusSource();
  const newest = useRef(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    newest.current = action;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return (...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => isFocused() && newest.current?.(...args), delay);
  };
}
