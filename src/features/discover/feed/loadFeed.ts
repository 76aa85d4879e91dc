import type { DiscoverArticle } from '@/store/slices/news';
import type { Thunk } from '@/store/types';
import { getDiscoverSection, getDiscoverSectionGuest } from '../articles/actions';
import { getComicDiscoverV3, getComicDiscoverV3Guest } from '../comics/actions';

const popularComics = { params: { _sort: 'total_like:DESC', _start: 0, _limit: 5 } } as const;
const inOrder = { params: { _sort: 'order_discover:ASC' } };

/** Neither half waits for the other or falls with it. */
export const loadFeed =
  (isGuest: boolean): Thunk =>
  async dispatch => {
    const loads = await Promise.allSettled([
      dispatch(isGuest ? getComicDiscoverV3Guest(popularComics) : getComicDiscoverV3(popularComics)),
      dispatch(isGuest ? getDiscoverSectionGuest(inOrder) : getDiscoverSection(inOrder)),
    ]);
    const failed = loads.find(load => load.status === 'rejected');
    if (failed) throw failed.reason;
  };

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
