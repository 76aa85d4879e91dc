import { useContext, useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { METRICS, useBlur, useHasFocus, type ScrollViewHandle } from '@/components';
import { BACK_TO_TOP, KTainmentDetailContext, NO_SECTION, type PageId } from './detailPage';

/** Scrolls a tab to the section of its chosen chip. Each section hands its layout to the function that this answers. */
export function useSectionScroll(page: PageId, scroller: RefObject<ScrollViewHandle | null>) {
  const host = useContext(KTainmentDetailContext);
  const hasFocus = useHasFocus();
  const wanted = host?.sectionIndexPosition[page] ?? NO_SECTION;
  // A browser reports a change of size, but none of position.
  const heights = useRef<number[]>([]);
  /** The section to follow once all above it have been measured. */
  const awaited = useRef(NO_SECTION);

  const reset = () => host?.setSectionIndexPosition(positions => ({ ...positions, [page]: NO_SECTION }));
  useBlur(() => {
    awaited.current = NO_SECTION;
    reset();
  });

  function follow(index: number) {
    const measured = heights.current.slice(0, Math.max(index, 0)).filter(height => height !== undefined);
    awaited.current = measured.length < index ? index : NO_SECTION;
    if (awaited.current !== NO_SECTION) return;
    const above = measured.reduce((sum, height) => sum + height, 0);
    scroller.current?.scrollTo({ y: Math.max(above - METRICS.gutter.s, 0), animated: true });
    if (index === BACK_TO_TOP) reset();
  }
  const followChip = useEffectEvent(follow);
  useEffect(() => {
    if (hasFocus && wanted !== NO_SECTION) followChip(wanted);
  }, [hasFocus, wanted]);

  return (index: number, { nativeEvent }: LayoutChangeEvent) => {
    heights.current[index] = nativeEvent.layout.height;
    if (awaited.current !== NO_SECTION) follow(awaited.current);
  };
}
