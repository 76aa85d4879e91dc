import { quietly } from '@/analytics/guards';
import { onAppStateChange } from '@/libraries/appState';
import { downloadNewScript } from '@/libraries/scriptUpdates';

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

/**
 * Looks for a new script now and at every return to the app. One that was found runs from the app's next start: a restart
 * would take the page that the user has come back to, such as a payment's.
 */
export function keepScriptUpToDate() {
  const look = () => void quietly(downloadNewScript, 'Script update failed');
  look();
  return onResume(look);
}
