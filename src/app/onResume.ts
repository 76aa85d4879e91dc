import { onAppStateChange } from '@/libraries/appState';

/** Calls back on a return from the background; a system dialog over the app on iOS is no such return. */
export function onResume(handler: () => void) {
  let wasAway = false;
  const subscription = onAppStateChange(state => {
    if (state === 'background') wasAway = true;
    if (state !== 'active' || !wasAway) return;
    wasAway = false;
    handler();
  });
  return () => subscription.remove();
}
