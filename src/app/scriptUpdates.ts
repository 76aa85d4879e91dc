import { quietly } from '@/analytics/guards';
import { downloadNewScript, restartWithNewScript } from '@/libraries/scriptUpdates';
import { onResume } from './onResume';

/** Looks for a new script now and at every return to the app; one that was found runs from the return after that. */
export function keepScriptUpToDate() {
  let isWaiting = false;
  const advance = () =>
    void quietly(async () => {
      if (isWaiting) await restartWithNewScript();
      else if (await downloadNewScript()) isWaiting = true;
    }, 'Script update failed');

  advance();
  return onResume(advance);
}
