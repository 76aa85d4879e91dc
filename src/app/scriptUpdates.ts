import { quietly } from '@/analytics/guards';
import { onAppStateChange } from '@/libraries/appState';
import { downloadNewScript, restartWithNewScript } from '@/libraries/scriptUpdates';

/** Calls back on a return from the background; a system dialog over the app on iOS is no such return. */
function onResume(handler: () => void) {
  let wasAway = false;
  const subscription = onAppStateChange(state => {
    if (state === 'background') wasAway = true;
    if (state !== 'active' || !wasAway) return;
    wasAway = false;
    handler();
  });
  return () => subscription.remove();
}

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
