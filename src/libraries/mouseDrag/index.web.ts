/*
 * Lets a mouse drag a scrolling pager. A press of the left button starts `followMouse`, which
 * listens on the window, moves the scroll offset with the pointer and on release glides to a page.
 * Two abort controllers remove the listeners, one after each press and one when the component
 * goes.
 */
import { useEffect } from 'react';
import type * as Phone from './index';

const DRAG_DISTANCE = 6;
const TURNING_SHARE = 0.15;

function followMouse(pager: HTMLElement, down: MouseEvent) {
  const startOffset = pager.scrollLeft;
  const listening = new AbortController();
  // Capturing on the window runs before handlers further in, so an event stopped here does not
  // reach them.
  const options = { capture: true, signal: listening.signal };
  let isDragging = false;

  const move = (event: MouseEvent) => {
    // Stays true once set, so going back to the start does not make a click of it. Up to 6 pixels
    // still count as a click.
    isDragging ||= Math.abs(event.clientX - down.clientX) > DRAG_DISTANCE;
    event.stopPropagation();
    if (!isDragging) return;
    // Snapping would pull the offset back to a page's edge during the drag.
    pager.style.scrollSnapType = 'none';
    pager.scrollLeft = startOffset + down.clientX - event.clientX;
    getSelection()?.removeAllRanges();
  };

  const release = (event: MouseEvent) => {
    // The click that follows a drag is still to come, and must not press the page beneath it.
    setTimeout(() => listening.abort());
    if (!isDragging) return;
    // In a pager 400 wide, 80 pixels to the left from page 1 make 0.2, above the share of 0.15, so
    // it turns to page 2. With 40 pixels it is 0.1 and page 1 returns. A drag turns one page at
    // most.
    const pagesMoved = (down.clientX - event.clientX) / pager.clientWidth;
    const turn = Math.abs(pagesMoved) > TURNING_SHARE ? Math.sign(pagesMoved) : 0;
    const page = Math.round(startOffset / pager.clientWidth) + turn;
    // Snapping comes back only when the glide has ended.
    pager.addEventListener('scrollend', () => (pager.style.scrollSnapType = ''), { once: true });
    pager.scroll({ left: page * pager.clientWidth, behavior: 'smooth' });
  };

  addEventListener('mousemove', move, options);
  addEventListener('mouseup', release, options);
  addEventListener('click', event => isDragging && event.stopPropagation(), options);
}

export const useMouseDrag: typeof Phone.useMouseDrag = reference => {
  useEffect(() => {
    const pager = reference.current?.getScrollableNode() as HTMLElement | undefined;
    const listening = new AbortController();
    const { signal } = listening;
    pager?.addEventListener('mousedown', event => event.button === 0 && followMouse(pager, event), { signal });
    // The browser's own dragging of images and links would take the mouse moves away.
    pager?.addEventListener('dragstart', event => event.preventDefault(), { signal });
    // Tabs around the pager would turn with the same finger.
    pager?.addEventListener('touchmove', event => event.stopPropagation(), { signal, passive: true });
    return () => listening.abort();
  }, [reference]);
};
