import { useRef, useState } from 'react';
import { useFocus, usePaging, useTimer } from '@/components';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { ComicTag } from '@/store/slices/comic';
import { ALL_GENRES, loadComics, type ComicSort } from './listing';

const SHEET_CLOSES_IN = 500;

type Choice = { sort: ComicSort; genreId: ComicTag['id'] };

/** The comics are in the store; this holds what they are listed by, and tells how their loading goes. */
export function useComicList(genres: ComicTag[]) {
  const language = useLanguage();
  const [chosen, setChosen] = useState<Choice>({ sort: 'populer', genreId: ALL_GENRES });
  const [listed, setListed] = useState(chosen);
  const { start } = useTimer(() => setListed(chosen));
  const isStale = useRef(false);
  // What the store's list was loaded for. The same again re-reads as many comics as are listed.
  const loadedFor = useRef<string>(undefined);
  const hasContent = useAppSelector(state => state.comic.list_filtered.length > 0);
  const key = `${listed.sort} ${listed.genreId} ${language}`;

  const pages = usePaging(
    page => async dispatch => {
      const isAgain = loadedFor.current === key;
      const isForceClear = !isAgain && loadedFor.current !== undefined;
      const genre = genres.find(({ id }) => id === listed.genreId) ?? genres[0];
      const part = page > 1 ? 'next' : isAgain ? 'again' : 'first';
      const hasMore = await dispatch(loadComics({ sort: listed.sort, genre }, part, isForceClear));
      loadedFor.current = key;
      return hasMore;
    },
    { key, isLast: hasMore => !hasMore, hasContent },
  );

  useFocus(() => {
    if (isStale.current) pages.reload();
    isStale.current = false;
  });

  return {
    ...chosen,
    pages,
    choose(change: Partial<Choice>) {
      setChosen({ ...chosen, ...change });
      start(SHEET_CLOSES_IN);
    },
    /** An opened comic may come back with other likes and stars. */
    refreshOnReturn: () => void (isStale.current = true),
  };
}

export type ComicPages = ReturnType<typeof useComicList>['pages'];
