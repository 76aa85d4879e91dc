import { useSyncExternalStore } from 'react';

/** A value that its readers subscribe to by themselves, so that a change redraws nothing else. */
export interface Watched<Value> {
  subscribe: (redraw: () => void) => () => void;
  get: () => Value;
}

export function createWatched<Value>(initial: Value) {
  const readers = new Set<() => void>();
  let current = initial;
  return {
    get: () => current,
    subscribe(redraw: () => void) {
      readers.add(redraw);
      return () => void readers.delete(redraw);
    },
    set(value: Value) {
      if (current === value) return;
      current = value;
      readers.forEach(redraw => redraw());
    },
  };
}

export const useWatched = <Value>({ subscribe, get }: Watched<Value>) => useSyncExternalStore(subscribe, get);
