import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
let isWatching = false;
const listeners = new Set<() => void>();

function report(reduced: boolean) {
  isReduced = reduced;
  listeners.forEach(listener => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  if (!isWatching) {
    isWatching = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', report);
    Promise.resolve(AccessibilityInfo.isReduceMotionEnabled()).then(
      reduced => report(Boolean(reduced)),
      () => {},
    );
  }
  return () => void listeners.delete(listener);
}

export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
