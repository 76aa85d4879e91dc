/**
 * Works out which page numbers a pager shows around the current page, and whether there are more
 * on either side.
 */
export interface Paging {
  totalItems?: number;
  itemPerPage: number;
  /** Counted from 1. */
  currentPage?: number;
  /** The most page numbers shown at once. */
  maxPage: number;
}

export function pageWindow({ totalItems = 0, itemPerPage, currentPage = 1, maxPage }: Paging) {
  const total = itemPerPage > 0 ? Math.ceil(totalItems / itemPerPage) : 0;
  // The page is held within 1 and the total. With no items it is still 1, though `pages` is empty.
  const current = Math.max(1, Math.min(currentPage, total));
  const length = Math.min(total, maxPage);
  // The current page stands near the middle unless the window would pass an end. For page 9 of 10
  // with four numbers, both 9 - 2 and 10 - 4 + 1 give 7, so 7 to 10 are shown.
  const first = Math.max(1, Math.min(current - Math.floor(maxPage / 2), total - length + 1));
  return {
    current,
    pages: Array.from({ length }, (_, offset) => first + offset),
    hasEarlier: first > 1,
    hasLater: first + length <= total,
  };
}
