import type { ComicTag } from '@/store/slices/comic';
import type { Thunk } from '@/store/types';
import { loadComicPage, type ComicQuery } from './actions';

export const ALL_GENRES = 'ALL';
const PAGE_LENGTH = 10;

export type ComicSort = 'populer' | 'new';
type Part = 'first' | 'next' | 'again';

/** A later page is asked for by the number of its first comic, counted from 1. */
const comicQuery = (sort: ComicSort, genre: ComicTag, part: Part, listed: number): ComicQuery => ({
  _sort: sort === 'populer' ? 'total_like:DESC' : 'updatedAt:DESC',
  _start: part === 'next' ? listed + 1 : 0,
  _limit: (part === 'again' && listed) || PAGE_LENGTH,
  ...(genre.id !== ALL_GENRES && { 'comic_tags.title_contains': genre.label }),
});

/** Answers whether the list may go on. */
export const loadComics =
  ({ sort, genre }: { sort: ComicSort; genre: ComicTag }, part: Part, isForceClear: boolean): Thunk<boolean> =>
  async (dispatch, getState) => {
    const params = comicQuery(sort, genre, part, getState().comic.list_filtered.length);
    const sent = await dispatch(loadComicPage({ params, isForceClear }, true));
    // A short list that was read again is still at its end.
    return sent >= Math.max(params._limit ?? 0, PAGE_LENGTH);
  };
