import { useState } from 'react';
import { useFocus, useScreenCalls } from '@/components';
import type { Thunk } from '@/store/types';

/** Loads at every visit. Tabs are mounted together, so nothing loads before the first one. */
export function useVisitLoads(load: Thunk<unknown> | false) {
  const { ask, callOff } = useScreenCalls();
  const [isLoading, setLoading] = useState(load !== false);

  function reload() {
    if (!load) return;
    const end = () => setLoading(false);
    setLoading(true);
    callOff();
    ask(load, { onDone: end, onFail: end });
  }
  useFocus(reload);
  return { isLoading, reload: load ? reload : undefined };
}
