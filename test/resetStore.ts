import { reducer } from '@/store/reducer';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';

export type StatePatch = { [Key in keyof RootState]?: Partial<RootState[Key]> };

/** Code outside screens reads the one store directly, so tests restart that one and make no other. */
export function resetStore(patch: StatePatch = {}) {
  const state = { ...reducer(undefined, { type: 'START' }) };
  for (const key of Object.keys(patch) as (keyof RootState)[]) {
    Object.assign(state, { [key]: { ...state[key], ...patch[key] } });
  }
  store.replaceReducer(() => state);
  store.replaceReducer(reducer);
  return store;
}
