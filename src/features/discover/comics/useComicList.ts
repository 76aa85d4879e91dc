import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFocus, usePaging, useTimer } from '@/components';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { setComicListFiltered, type ComicTag } from '@/store/slices/comic';
import { ALL_GENRES, loadComics, type ComicSort } from './listing';

const SHEET_CLOSES_IN = 500;

type Choice = { sort: ComicSort; genreId: ComicTag['id'] };

/** The comics are in the store; this holds what they are listed by, and tells how their loading goes. */
export function useComicList(genres: ComicTag[]) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const [chosen, setChosen] = useState<Choice>({ sort: 'populer', genreId: ALL_GENRES });
  const [listed, setListed] = useState(chosen);
  const { start } = useTimer(() => setListed(chosen));
  const isStale = useRef(false);
  // What the store's list was loaded for, if not on an earlier visit.
  const [loadedFor, setLoadedFor] = useState<string>();
  const hasComics = useAppSelector(state => state.comic.list_filtered.length > 0);
  const key = `${listed.sort} ${listed.genreId} ${language}`;
  const isAgain = loadedFor === key;
  const [firstKey] = useState(key);

  const pages = usePaging(
    page => async dispatch => {
      const isForceClear = !isAgain && loadedFor !== undefined;
      const genre = genres.find(({ id }) => id === listed.genreId) ?? genres[0];
      // The same again re-reads as many comics as are listed.
      const part = page > 1 ? 'next' : isAgain ? 'again' : 'first';
      const hasMore = await dispatch(loadComics({ sort: listed.sort, genre }, part, isForceClear));
      setLoadedFor(key);
      return hasMore;
    },
    {
      key,
      isLast: hasMore => !hasMore,
      hasContent: hasComics && key === (loadedFor ?? firstKey),
      readsAllAgain: true,
    },
  );

  // The next visit begins with this one's first choice, and shows what is in the store until that has loaded.
  const leave = useEffectEvent(() => loadedFor && loadedFor !== firstKey && dispatch(setComicListFiltered([])));
  useEffect(() => () => void leave(), []);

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
