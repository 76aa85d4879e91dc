import { getDiscoverSection, getDiscoverSectionGuest, getSections } from '../articles/actions';
import { getComicDiscoverV3, getComicDiscoverV3Guest } from '../comics/actions';

const popularComics = { params: { _sort: 'total_like:DESC', _start: 0, _limit: 5 } } as const;
const inOrder = { params: { _sort: 'order_discover:ASC' } };

export const loadPopularComics = (isGuest: boolean) =>
  isGuest ? getComicDiscoverV3Guest(popularComics) : getComicDiscoverV3(popularComics);

export const loadArticles = (isGuest: boolean) =>
  isGuest ? getDiscoverSectionGuest(inOrder) : getDiscoverSection(inOrder);

/** For those who choose among the sections, and need no articles of theirs. */
export const loadCategories = (isGuest: boolean) => getSections(inOrder, isGuest);
