import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTimeout } from '@/components';

export type ReadingMode = 'vertical' | 'horizontal';

/** The page area goes away, comes back with empty slots, and then asks for the pictures. */
type Phase = 'removed' | 'placeholders' | 'pictures';

const PHASE_LASTS: Record<Phase, number> = { removed: 100, placeholders: 200, pictures: 0 };

/**
 * How the pages that have arrived are laid out. `onRead` runs when the last page is reached, once for each arrival unless
 * it calls `readAgain`.
 */
export function useLayout(arrived: string[] | undefined, onRead: (readAgain: () => void) => unknown) {
  const [mode, setMode] = useState<ReadingMode>('vertical');
  const [stage, setStage] = useState<{ phase: Phase }>({ phase: 'removed' });
  const { phase } = stage;
  const [pages, setPages] = useState<string[]>([]);
  const [pageIndex, setPageIndex] = useState(0);
  const [loaded, setLoaded] = useState<Record<string, boolean>>({});
  const readPages = useRef<string[]>(undefined);

  function rebuild() {
    setLoaded({});
    setPageIndex(0);
    setStage({ phase: 'removed' });
  }

  if (arrived && arrived !== pages) {
    setPages(arrived);
    rebuild();
  }
  // A stage of its own for each beginning: pages can arrive in the very moment in which the timer ends.
  useTimeout(() => setStage({ phase: phase === 'removed' ? 'placeholders' : 'pictures' }), PHASE_LASTS[phase], {
    enabled: phase !== 'pictures',
    key: stage,
  });

  function finish() {
    if (pages.length === 0 || readPages.current === pages) return;
    readPages.current = pages;
    onRead(() => {
      if (readPages.current === pages) readPages.current = undefined;
    });
  }

  const isOnLastPage = phase === 'pictures' && pageIndex + 1 === pages.length;
  const finishOnLastPage = useEffectEvent(() => isOnLastPage && finish());
  useEffect(() => void finishOnLastPage(), [isOnLastPage, pages]);

  return {
    mode,
    phase,
    pages,
    pageIndex,
    loaded,
    showPage: setPageIndex,
    markLoaded: (address: string) => setLoaded(marks => ({ ...marks, [address]: true })),
    finish,
    refresh() {
      setLoaded({});
      setStage({ phase: 'placeholders' });
    },
    changeMode(next: ReadingMode) {
      rebuild();
      setMode(next);
    },
  };
}

export type Layout = ReturnType<typeof useLayout>;
