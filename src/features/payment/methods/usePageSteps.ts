import { useScreenCalls } from '@/components';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';

/** Starts a press of a payment page. A re-creation that fails leaves the list empty, which is then loaded again. */
export function usePageSteps(reload: () => unknown) {
  const { send } = useScreenCalls();
  const restoreMethods = () => store.getState().payment.categories.length === 0 && reload();
  return (step: Thunk<unknown>) => send(step, { onDone: restoreMethods });
}
