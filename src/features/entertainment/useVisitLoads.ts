import { useState } from 'react';
import { useFocus, useScreenCalls } from '@/components';
import { loadLostSettingsOfPages } from '@/features/startSettings/startSettings';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import type { Part } from './loadParts';

// The switches tell which parts there are.
const withSettings =
  (load: Thunk<Part[]>): Thunk<Part[]> =>
  async dispatch => {
    await dispatch(loadLostSettingsOfPages());
    return dispatch(load);
  };

/** Loads at every visit, and leaves it to the page to tell what has failed. Tabs are mounted together, so nothing loads before the first one. */
export function useVisitLoads(load: Thunk<Part[]> | false) {
  const { ask, callOff } = useScreenCalls();
  const [isLoading, setLoading] = useState(load !== false);
  const [lost, setLost] = useState<Part[]>();

  function reload() {
    if (!load) return;
    setLoading(true);
    callOff();
    ask(inSilence(withSettings(load)), {
      onDone(parts) {
        setLoading(false);
        setLost(parts);
      },
    });
  }
  useFocus(reload);
  return { isLoading, hasLoaded: lost !== undefined, lost: lost ?? [], reload: load ? reload : undefined };
}
