import { useRef } from 'react';
import { logFailure } from './calls';

/** Answers a runner that drops a step while another is on its way: a second tap can beat the loading cover. */
export function useOneAtATime() {
  const isBusy = useRef(false);
  return (step: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    void new Promise(resolve => resolve(step())).catch(logFailure).finally(() => {
      isBusy.current = false;
    });
  };
}
