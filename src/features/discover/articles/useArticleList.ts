import { useRef } from 'react';
import { usePaging } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { DiscoverArticle } from '@/store/slices/news';
import type { RootState, Thunk } from '@/store/types';
import { getArticleQuestraFiltered, getArticleV3Filtered, type ArticleListQuery } from './actions';
import { FEED_PAGE_SIZE, isPortal } from './feeds';
import { listsOf, pageAddress, type ArticleCategory, type ArticleSort } from './listAddress';
import type { QuestraSectionRef } from './records';

interface Source {
  category?: ArticleCategory;
  sort: ArticleSort;
  load: (query: ArticleListQuery) => Thunk<boolean>;
  listIn: (news: RootState['news']) => DiscoverArticle[];
  questra?: QuestraSectionRef;
}

/** One of the two lists, which the store gathers. Without a category nothing is asked for. */
function usePagedList({ category, sort, load, listIn, questra }: Source) {
  const articles = useAppSelector(state => listIn(state.news));
  const query = `${category?.id} ${sort}`;
  const shownQuery = useRef<string>(undefined);
  const isWhole = useRef(false);

  const request =
    (page: number): Thunk<boolean> =>
    async (dispatch, getState) => {
      const isLoadMore = page > 1;
      const isAgain = !isLoadMore && shownQuery.current === query;
      const listed = listIn(getState().news).length;
      // New articles push the oldest off the end. The portal's show only below a whole list, so that has to stay whole.
      const spare = isWhole.current ? FEED_PAGE_SIZE : 1;
      const limit = isAgain ? Math.max(listed + spare, FEED_PAGE_SIZE) : FEED_PAGE_SIZE;
      const isShort = await dispatch(
        load({
          payload: { url: pageAddress(category!, sort, isLoadMore ? listed : 0, limit) },
          isLoadMore,
          isForceClear: shownQuery.current !== query,
          limit,
          questra,
        }),
      );
      shownQuery.current = query;
      isWhole.current = isShort;
      return isShort;
    };

  const paging = usePaging(request, {
    key: query,
    enabled: category !== undefined,
    isLast: isEnd => isEnd,
    readsAllAgain: true,
  });
  return {
    ...paging,
    // What the store holds until the first page has come belongs to another query.
    articles: paging.lastAnswer === undefined ? [] : articles,
  };
}

export function useArticleList(category: ArticleCategory, sort: ArticleSort) {
  const sections = useAppSelector(state => state.news.discoverSection);
  const portal = useAppSelector(state => state.news.discoverSectionFilter.find(({ type }) => isPortal(type)));
  const portalSection = sections.find(({ id }) => id === portal?.id);
  const { hasNews, hasPortal } = listsOf(category);

  const news = usePagedList({
    category: hasNews ? category : undefined,
    sort,
    load: getArticleV3Filtered,
    listIn: ({ listNewsFiltered }) => listNewsFiltered,
  });
  // Beneath articles that still grow, the portal's would slip away from under the finger.
  const isPortalDue = hasPortal && (!hasNews || news.hasEnded);
  const games = usePagedList({
    category: isPortalDue ? portal : undefined,
    sort,
    load: getArticleQuestraFiltered,
    listIn: ({ listQuestraFiltered }) => listQuestraFiltered,
    questra: portal && { ...portalSection, type: portal.type, categoryId: portal.id },
  });
  const lists = [news, games];
  const articles = [...news.articles, ...games.articles];
  const isLoading = articles.length === 0 && lists.some(list => list.isLoading);

  return {
    articles,
    isLoading,
    isLost: articles.length === 0 && !isLoading && lists.some(list => list.hasFailed),
    isRefreshing: lists.some(list => list.isRefreshing),
    isLoadingMore: lists.some(list => list.isLoadingMore || list.isLoading),
    hasEnded: (isPortalDue && portal ? games : news).hasEnded,
    /** Given while the portal's articles are missing at the end of the others. */
    retryPortal: games.isLost ? games.reload : undefined,
    refresh: () => lists.forEach(list => list.refresh()),
    reload: () => lists.forEach(list => list.reload()),
    loadMore: () => lists.forEach(list => list.loadMore()),
  };
}
