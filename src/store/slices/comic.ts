import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

export type ComicChapter = OpenRecord & {
  is_like?: boolean;
  total_like?: number;
  /** The stamp missions already done for this chapter, by app code. */
  isHasSubmitMission?: Record<string, boolean>;
};

type ComicState = {
  lists: OpenRecord[];
  list_tags: OpenRecord[];
  list_filtered: OpenRecord[];
  selected: OpenRecord & { chapters?: OpenRecord[] };
  chapter: ComicChapter;
  comic_discover: { list: OpenRecord[]; highlight: OpenRecord[] };
};

const initial: ComicState = {
  lists: [],
  list_tags: [],
  list_filtered: [],
  selected: {},
  chapter: {},
  comic_discover: { list: [], highlight: [] },
};

const withChapter = (state: ComicState, fields: ComicChapter): ComicState => ({
  ...state,
  chapter: { ...state.chapter, ...fields },
});

const slice = createSlice(initial, { onLogout: 'keep', personal: ['selected', 'chapter'] });
export default slice;

export const setComic = slice.set('SET_COMICS', 'lists');
export const setComicPagination = slice.append('SET_COMICS_PAGINATION', 'lists');
export const setComicListFiltered = slice.set('SET_COMICS_FILTERED', 'list_filtered');
export const setComicFilteredPagination = slice.append('SET_COMICS_FILTERED_PAGINATION', 'list_filtered');
export const setComicListTag = slice.set('SET_COMICS_LIST_TAG', 'list_tags');
export const setComicDiscover = slice.setPicked('SET_COMICS_DISCOVER', 'comic_discover', 'list', 'highlight');
export const setSelectComic = slice.on<ComicState['selected']>('SET_SELECT_COMIC', (state, selected) => ({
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
export const setFlagMissionChapterComic = slice.on<Record<string, boolean>>('SET_FLAG_MISSION_CHAPTER', (state, done) =>
  withChapter(state, { isHasSubmitMission: { ...state.chapter.isHasSubmitMission, ...done } }),
);
