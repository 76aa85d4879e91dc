import { useHasFocus, useScreenCalls, useTimeout } from '@/components';
import type { Thunk } from '@/store/types';

/**
 * Leaves a channel's page a moment after its payment has gone through, once there is a step for it. Beneath another page it
 * waits for the way back: the user may be paying for something else there.
 */
export function useWayToResult(delay: number, step?: Thunk) {
  const { send } = useScreenCalls();
  const isInFront = useHasFocus();
  const leave = () => step && send(step);
  useTimeout(leave, delay, { enabled: isInFront && step !== undefined });
  return leave;
}
