/*
 * Checks `pageWindow` by writing each result as a row of page numbers, including pages out of
 * range and an empty list.
 */
import { pageWindow } from './pageWindow';

test.each([
  [100, 4, 1, '[1] 2 3 4 …'],
  [100, 4, 3, '1 2 [3] 4 …'],
  [100, 4, 4, '… 2 3 [4] 5 …'],
  [100, 4, 9, '… 7 8 [9] 10'],
  [100, 4, 0, '[1] 2 3 4 …'],
  [100, 4, 12, '… 7 8 9 [10]'],
  [100, 5, 5, '… 3 4 [5] 6 7 …'],
  [100, 5, 8, '… 6 7 [8] 9 10'],
  [100, 1, 5, '… [5] …'],
  [35, 4, 4, '1 2 3 [4]'],
  [0, 4, 1, ''],
])('%i items by tens, at most %i numbers, page %i: %s', (totalItems, maxPage, currentPage, row) => {
  const { current, pages, hasEarlier, hasLater } = pageWindow({ totalItems, itemPerPage: 10, maxPage, currentPage });
  // Brackets mark the current page and "…" stands for `hasEarlier` or `hasLater`. A flag that is
  // false is filtered out before the row is joined.
  const shown = [hasEarlier && '…', ...pages.map(page => (page === current ? `[${page}]` : page)), hasLater && '…'];
  expect(shown.filter(Boolean).join(' ')).toBe(row);
});
