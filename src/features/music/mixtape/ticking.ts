import { useSyncExternalStore } from 'react';

/** A number that changes each second. Whoever draws it subscribes, so a tick redraws nothing else. */
export interface Ticking {
  subscribe: (redraw: () => void) => () => void;
  get: () => number;
}

const still: Ticking = { subscribe: () => () => {}, get: () => 0 };

export const useTicking = (value = still) => useSyncExternalStore(value.subscribe, value.get);
