import type { DiscoverArticle } from '@/store/slices/news';
import type { Thunk } from '@/store/types';
import { getDiscoverSection, getDiscoverSectionGuest } from '../articles/actions';
import { getComicDiscoverV3, getComicDiscoverV3Guest } from '../comics/actions';

const popularComics = { params: { _sort: 'total_like:DESC', _start: 0, _limit: 5 } } as const;
const inOrder = { params: { _sort: 'order_discover:ASC' } };

export const loadPopularComics = (isGuest: boolean) =>
  isGuest ? getComicDiscoverV3Guest(popularComics) : getComicDiscoverV3(popularComics);

export const loadArticles = (isGuest: boolean) =>
  isGuest ? getDiscoverSectionGuest(inOrder) : getDiscoverSection(inOrder);

/** A link often tells of an article that is newer than the feed loaded last. */
export const findInFeed =
  (id: string): Thunk<DiscoverArticle | undefined> =>
  async (dispatch, getState) => {
    const listed = () =>
      getState()
        .news.discoverSection.flatMap(({ listArticles }) => listArticles)
        .find(article => String(article.id) === id);
    if (!listed()) await dispatch(getDiscoverSection(inOrder));
    return listed();
  };
