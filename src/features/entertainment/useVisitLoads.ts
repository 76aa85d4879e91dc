import { startTransition, useRef, useState } from 'react';
import { useFocus, useScreenCalls, useStaleReturn, type LoadState } from '@/components';
import { loadLostSettingsOfPages, loadLostSwitches } from '@/features/startSettings/startSettings';
import type { RootState, Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { loadParts, type Part, type PartLoads } from './loadParts';

interface Progress {
  isLoading: boolean;
  visit: number;
  /** What became of each part, at this visit or an earlier one. */
  ends: Partial<Record<Part, { visit: number; isLost: boolean }>>;
}

/** Loads at every visit, and leaves it to the page to tell what has failed. Tabs are mounted together, so nothing loads before the first one. */
export function useVisitLoads(partsOf: ((state: RootState) => PartLoads) | false) {
  const { ask, callOff } = useScreenCalls();
  const [{ isLoading, visit, ends }, setProgress] = useState<Progress>({
    isLoading: partsOf !== false,
    visit: 0,
    ends: {},
  });
  // A dozen answers come at once, and the page need not be drawn for each.
  const note = (change: (known: Progress) => Partial<Progress>) =>
    startTransition(() => setProgress(known => ({ ...known, ...change(known) })));
  const askedAt = useRef(0);
  function noteEnd(part: Part, isLost: boolean) {
    if (isLost) askedAt.current = 0;
    note(known => ({ ends: { ...known.ends, [part]: { visit: known.visit, isLost } } }));
  }

  function reload() {
    if (!partsOf) return;
    askedAt.current = Date.now();
    const load: Thunk = async (dispatch, getState) => {
      void dispatch(loadLostSettingsOfPages());
      // Only the switches tell which parts there are.
      await dispatch(loadLostSwitches());
      await dispatch(loadParts(partsOf(getState()), noteEnd));
    };
    setProgress(known => ({ ...known, isLoading: true, visit: known.visit + 1 }));
    callOff();
    ask(inSilence(load), { onDone: () => note(() => ({ isLoading: false })) });
  }
  useFocus(reload);
  useStaleReturn(askedAt, reload);

  const isAwaited = (part: Part) => isLoading && ends[part]?.visit !== visit;
  const lost = (Object.keys(ends) as Part[]).filter(part => ends[part]?.isLost);
  return {
    isLoading,
    /** Whether its answer is still on its way, also where there is something to show. */
    isAwaited,
    /** At this visit or an earlier one. */
    hasLoaded: (part: Part) => part in ends,
    lost,
    reload,
    /** `hasGaps`: some of its content was lost, though not all. */
    of: (part: Part, hasContent: boolean, hasGaps = false): LoadState => ({
      isLoading: !hasContent && isAwaited(part),
      isLost: !hasContent && !isAwaited(part) && (hasGaps || lost.includes(part)),
      isEmpty: !hasContent,
      reload,
    }),
  };
}

export type VisitLoads = ReturnType<typeof useVisitLoads>;
