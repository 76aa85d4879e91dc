import { useRef } from 'react';
import { showingFailure, usePaging } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { DiscoverArticle } from '@/store/slices/news';
import type { RootState, Thunk } from '@/store/types';
import { getArticleQuestraFiltered, getArticleV3Filtered, type ArticleListQuery } from './actions';
import { isPortal } from './feeds';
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

  const request = (page: number) =>
    showingFailure<boolean>('article list', async (dispatch, getState) => {
      const isLoadMore = page > 1;
      const loaded = isLoadMore ? listIn(getState().news).length : 0;
      const hasEnded = await dispatch(
        load({
          payload: { url: pageAddress(category!, sort, loaded) },
          isLoadMore,
          isForceClear: shownQuery.current !== query,
          questra,
        }),
      );
      shownQuery.current = query;
      return hasEnded;
    });

  const paging = usePaging(request, { key: query, enabled: category !== undefined, isLast: hasEnded => hasEnded });
  // What the store holds until the first page has come belongs to another query.
  return { ...paging, articles: paging.lastAnswer === undefined ? [] : articles };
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
  const games = usePagedList({
    category: hasPortal ? portal : undefined,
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
    isLoadingMore: lists.some(list => list.isLoadingMore),
    /** Tells of the list that the category is about. */
    hasEnded: (hasNews ? news : games).hasEnded,
    refresh: () => lists.forEach(list => list.refresh()),
    reload: () => lists.forEach(list => list.reload()),
    loadMore: () => lists.forEach(list => list.loadMore()),
  };
}
