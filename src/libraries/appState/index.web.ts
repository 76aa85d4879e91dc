/*
 * Derives an app state for the browser from the page's visibility and from whether another app is
 * shown. Both sources, and the offered control, go through `set`, which updates the stored state
 * before telling the listeners.
 */
import type { AppStateStatus } from 'react-native';
import { offerControls } from '../standIn';
import { createListeners } from '../standIn/listeners';
import { isOtherAppShown, onOtherAppChange } from '../standIn/otherApp';
import type * as Phone from './index';

const pageState = () => (document.hidden || isOtherAppShown() ? 'background' : 'active');

let state: AppStateStatus = pageState();
const listeners = createListeners<AppStateStatus>();

function set(next: AppStateStatus) {
  // Both sources may report the same state, and listeners should hear only real changes.
  if (next === state) return;
  state = next;
  listeners.emit(next);
}

document.addEventListener('visibilitychange', () => set(pageState()));
onOtherAppChange(() => set(pageState()));
// A state set by hand lasts until the next visibility or other-app change recomputes it.
offerControls('appState', { set });

export const getAppState: typeof Phone.getAppState = () => state;

export const onAppStateChange: typeof Phone.onAppStateChange = listeners.add;
