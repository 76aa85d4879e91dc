import { useEffect, useEffectEvent } from 'react';
import type * as Phone from './index';

const DRAG_DISTANCE = 8;
const LINE_HEIGHT = 16;

export const useSheetPointer: typeof Phone.useSheetPointer = (reference, { enabled, onWheel }) => {
  const turn = useEffectEvent((event: WheelEvent) => {
    if (event.ctrlKey || Math.abs(event.deltaY) <= Math.abs(event.deltaX)) return;
    event.preventDefault();
    onWheel(event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? 1 : LINE_HEIGHT));
  });

  useEffect(() => {
    const sheet: unknown = reference.current;
    if (!enabled || !(sheet instanceof HTMLElement)) return;
    const listening = new AbortController();
    const options = { capture: true, passive: false, signal: listening.signal };
    let start = { x: 0, y: 0 };

    // A pager inside would hand a vertical swipe to the browser, which cancels the pan.
    const keepSwipe = (event: TouchEvent) => {
      const { clientX, clientY } = event.touches[0];
      if (event.cancelable && Math.abs(clientY - start.y) > Math.abs(clientX - start.x)) event.preventDefault();
    };
    // What was grabbed travels with the mouse, so the browser takes the drag for a click on it.
    const dropClick = (event: PointerEvent) => {
      if (Math.abs(event.clientY - start.y) <= DRAG_DISTANCE) return;
      const stop = (click: Event) => click.stopPropagation();
      addEventListener('click', stop, true);
      setTimeout(() => removeEventListener('click', stop, true));
    };

    sheet.addEventListener('pointerdown', ({ x, y }) => (start = { x, y }), options);
    sheet.addEventListener('pointerup', dropClick, options);
    sheet.addEventListener('touchmove', keepSwipe, options);
    sheet.addEventListener('wheel', event => turn(event), options);
    return () => listening.abort();
  }, [reference, enabled]);
};
