import type { RefObject } from 'react';

export interface Scrollable {
  getScrollableNode(): unknown;
}

/** Lets a mouse drag a horizontal pager. A finger does that by itself. */
export function useMouseDrag(_pager: RefObject<Scrollable | null>): void {}
