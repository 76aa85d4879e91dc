/*
 * Redraws a component on `state` events alone; tracks, errors and the other events leave it be.
 */
import { useSyncExternalStore } from 'react';
import { trackPlayer } from './index';

function subscribe(redraw: () => void) {
  const listener = trackPlayer.listen(({ type }) => type === 'state' && redraw());
  return listener.remove;
}

export const usePlaybackState = () => useSyncExternalStore(subscribe, trackPlayer.getState);
