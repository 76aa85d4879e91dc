import { useEffect, useEffectEvent, useRef } from 'react';
import { getAppState, onAppStateChange } from '@/libraries/appState';
import { useAppSelector } from '@/store/hooks';
import { useFocusSource } from './presence';

function useFocusChange(handler: (isFocused: boolean) => unknown) {
  const { isFocused, subscribe } = useFocusSource();
  const known = useRef(false);
  const change = useEffectEvent((next: boolean) => {
    if (known.current === next) return;
    known.current = next;
    handler(next);
  });

  useEffect(() => {
    change(isFocused());
    return subscribe(() => change(isFocused()));
  }, [isFocused, subscribe]);
  useEffect(() => () => change(false), []);
}

/** Each time the screen comes into view, the first included. */
export function useFocus(handler: () => unknown) {
  useFocusChange(isFocused => isFocused && handler());
}

/** Each time the screen goes out of view, by closing too. */
export function useBlur(handler: () => unknown) {
  useFocusChange(isFocused => isFocused || handler());
}

/**
 * Each time the app returns to the front, whether or not the screen is focused. A phone that wakes up may be without a
 * connection for a moment, so the line's return counts, too.
 */
export function useForeground(handler: () => unknown) {
  const onReturn = useEffectEvent(handler);
  useEffect(() => {
    let previous = getAppState();
    const listener = onAppStateChange(state => {
      const hasReturned = state === 'active' && previous !== 'active';
      previous = state;
      if (hasReturned) onReturn();
    });
    return () => listener.remove();
  }, []);

  const isConnected = useAppSelector(state => state.setting.isConnected);
  const wasConnected = useRef(isConnected);
  useEffect(() => {
    const isLineBack = isConnected && !wasConnected.current;
    wasConnected.current = isConnected;
    if (isLineBack && getAppState() !== 'background') onReturn();
  }, [isConnected]);
}
