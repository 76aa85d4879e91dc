import { useState } from 'react';
import { BRIEF_WAIT } from './calls';
import { useTimeout } from './useTimer';

/**
 * For a page whose parts come from several answers. What came in above other parts would move them under the finger, so they
 * all show together once everything `isKnown`, or after three seconds. From then on it stays true.
 */
export function useSettled(isKnown: boolean) {
  const [isSettled, setSettled] = useState(isKnown);
  useTimeout(() => setSettled(true), BRIEF_WAIT, { enabled: !isSettled });
  if (isKnown && !isSettled) setSettled(true);
  return isSettled;
}
