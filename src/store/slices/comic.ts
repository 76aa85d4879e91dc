import { createSlice } from '../createSlice';

/** A stamp mission's app code → whether it has been earned on this item. */
export type EarnedMissions = Partial<Record<string, boolean>>;

export type ComicLabel = { title: string; color: string };
export type ComicTag = { id: string | number; label: string };

export type Comic = {
  id: string | number;
  title: string;
  image: string;
  thumbnail: string;
  desc: string;
  tags: ComicLabel[];
  rating: number;
  total_rating: number;
  total_view: number;
  total_like: number;
  /** The user's own rating. */
  user_rating: number;
  is_rating: boolean;
  published_date: string;
  isGuestModeContent: boolean;
  company: { icon: string; name: string; url: string };
  isHasSubmitMission: EarnedMissions;
};

export type ComicChapterItem = { id: string | number; name: string; is_new?: boolean | number | null };

/** Opened by a link, it is empty until the comic has come; `chapters` is absent until its list has. */
export type SelectedComic = Partial<Comic> & { chapters?: ComicChapterItem[] };

export type ComicChapter = {
  chapter: { id: string | number; name: string };
  pages: string[];
  is_like: boolean | number;
  total_like: number;
  isHasSubmitMission: EarnedMissions;
};

type ComicState = {
  lists: Comic[];
  list_tags: ComicTag[];
  list_filtered: Comic[];
  selected: SelectedComic;
  chapter: Partial<ComicChapter>;
  comic_discover: { list: Comic[]; highlight: Comic[] };
};

const initial: ComicState = {
  lists: [],
  list_tags: [],
  list_filtered: [],
  selected: {},
  chapter: {},
  comic_discover: { list: [], highlight: [] },
};

const withChapter = (state: ComicState, fields: Partial<ComicChapter>): ComicState => ({
  ...state,
  chapter: { ...state.chapter, ...fields },
});

// Every comic tells what this user has rated and earned.
const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setComic = slice.set('SET_COMICS', 'lists');
export const setComicPagination = slice.append('SET_COMICS_PAGINATION', 'lists');
export const setComicListFiltered = slice.set('SET_COMICS_FILTERED', 'list_filtered');
export const setComicFilteredPagination = slice.append('SET_COMICS_FILTERED_PAGINATION', 'list_filtered');
export const setComicListTag = slice.set('SET_COMICS_LIST_TAG', 'list_tags');
export const setComicDiscover = slice.setPicked('SET_COMICS_DISCOVER', 'comic_discover', 'list', 'highlight');
export const setSelectComic = slice.on<SelectedComic>('SET_SELECT_COMIC', (state, selected) => ({
  ...state,
  selected,
  chapter: initial.chapter,
}));
export const setListChapter = slice.setEntry('SET_LIST_CHAPTERS', 'selected', 'chapters');
export const setDetailChapter = slice.set('SET_DETAIL_CHAPTER', 'chapter');
export const setLikeComic = slice.onSignal('SET_LIKE_COMIC', state => {
  const { is_like: wasLiked, total_like: likes } = state.chapter;
  return withChapter(state, { is_like: !wasLiked, total_like: (Number(likes) || 0) + (wasLiked ? -1 : 1) });
});
export const setFlagMissionChapterComic = slice.on<EarnedMissions>('SET_FLAG_MISSION_CHAPTER', (state, done) =>
  withChapter(state, { isHasSubmitMission: { ...state.chapter.isHasSubmitMission, ...done } }),
);
