/*
 * Holds the thunks that ask the API for comics, chapters, tags, likes and ratings and store the
 * answers in the comic slice. Comics, single chapters and tags pass through the transformers from
 * `records` first, while the chapter list is stored as it came. Several thunks read the store
 * after waiting for the server, because the user may have moved on meanwhile. Liking, rating and
 * counting a read resolve to `TRIGGER_SUBMIT_MISSION` when they succeed.
 */
import { dataOf, isSuccess, withoutNulls } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault, ownAnswer } from '@/api/failures';
import { underCover } from '@/api/underCover';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import { briefly, once, showingFailure } from '@/components';
import {
  setComic,
  setComicDiscover,
  setComicFilteredPagination,
  setComicListFiltered,
  setComicListTag,
  setComicPagination,
  setDetailChapter,
  setLikeComic,
  setListChapter,
  setSelectComic,
  type ComicChapterItem,
} from '@/store/slices/comic';
import type { Thunk } from '@/store/types';
import { TRIGGER_SUBMIT_MISSION } from '@/utils/constants';
import {
  isSameId,
  transformComicChapter,
  transformerComicData,
  transformerDataListTags,
  type ComicId,
  type ServerComic,
  type ServerComicChapter,
  type ServerComicTag,
} from './records';

type Signal = typeof TRIGGER_SUBMIT_MISSION;

export type ComicQuery = Partial<{
  _sort: 'total_like:DESC' | 'updatedAt:DESC' | 'createdAt:DESC';
  _start: number;
  _limit: number;
  'comic_tags.title_contains': string;
}>;

export type ComicListRequest = Omit<RequestPayload, 'params'> & {
  params?: ComicQuery;
  /** Empties the list for a moment before the new first page comes in. */
  isForceClear?: boolean;
};

const CLEARED_FOR = 300;

const fetchComics = async (operation: Operation, payload?: RequestPayload) =>
  dataOf(await operation<ApiResponseBody<ServerComic[]>>({ ...payload, failsOn: isServerFault }));

/** Answers how many entries the server has sent, with those that cannot be read. */
export const loadComicPage =
  (
    { isForceClear, ...payload }: ComicListRequest = {},
    isFiltered = false,
    operation: Operation = API.getComicV3,
  ): Thunk<number> =>
  async dispatch => {
    // Nulls are kept in the answer and taken out only for the store. Ten entries with one null
    // among them store nine comics but answer 10, so a caller that compares with the page size
    // still sees a full page.
    const sent = await fetchComics(operation, { ...payload, keepsNulls: true });
    const comics = transformerComicData(withoutNulls(sent));
    // A start above 0 means a following page; a missing `_start` counts as 0 and replaces the
    // list.
    if ((payload.params?._start ?? 0) > 0) {
      dispatch((isFiltered ? setComicFilteredPagination : setComicPagination)(comics));
      return sent.length;
    }
    const replace = isFiltered ? setComicListFiltered : setComic;
    // The request has ended by now, so one that fails leaves the old list in place.
    if (isForceClear) {
      dispatch(replace([]));
      // Without this wait the two `replace` calls would follow each other at once, and the empty
      // list might never be drawn.
      await dispatch(() => new Promise(resolve => setTimeout(resolve, CLEARED_FOR)));
    }
    dispatch(replace(comics));
    return sent.length;
  };

/**
 * Fixes the operation and drops the count, so these loaders resolve to nothing.
 */
const listLoader =
  (operation: Operation) =>
  (request?: ComicListRequest, isFiltered?: boolean): Thunk =>
  async dispatch => {
    await dispatch(loadComicPage(request, isFiltered, operation));
  };

export const getComic = listLoader(API.getComicV3);
export const getComicGuest = listLoader(API.getComicV3GuestMode);

const discoverLoader =
  (operation: Operation) =>
  ({ params, ...payload }: ComicListRequest = {}): Thunk =>
  async dispatch => {
    type Answer = ApiResponseBody<ServerComic[]>;
    // `_is_highlight` comes after the caller's params and so wins over them.
    const ask =
      (isHighlight: 0 | 1): Thunk<Answer> =>
      async () =>
        ownAnswer(
          await operation<Answer>({
            ...payload,
            params: { ...params, _is_highlight: isHighlight },
            failsOn: isServerFault,
          }),
        );
    // The halves are asked for one after the other and stored in one dispatch, so `list` and
    // `highlight` change together or not at all.
    const regular = await dispatch(ask(0));
    const highlighted = await dispatch(ask(1));
    // A refusal may say that there are none.
    if (!isSuccess(regular) || !isSuccess(highlighted)) return;
    const [list, highlight] = [regular, highlighted].map(({ data }) => transformerComicData(data));
    dispatch(setComicDiscover({ list, highlight }));
  };

export const getComicDiscoverV3 = discoverLoader(API.getComicV3);
export const getComicDiscoverV3Guest = discoverLoader(API.getComicV3GuestMode);

/**
 * Asks the list operation with an `_id` and takes the first comic; an empty list gives
 * `undefined`.
 */
const fetchComic = async (id: ComicId) =>
  transformerComicData(await fetchComics(API.getComicV3, { params: { _id: id } })).at(0);

/** Answers whether there is such a comic. */
export const getComicDetailsByID =
  (id: ComicId): Thunk<boolean> =>
  async (dispatch, getState) => {
    const comic = await fetchComic(id);
    if (!comic) return false;
    const { selected } = getState().comic;
    // Another comic's chapters are not this one's.
    const isOther = selected.id !== undefined && !isSameId(selected.id, comic.id);
    // For the same comic, or when none was selected, the fresh record is laid over the old one, so
    // that fields it lacks, such as `chapters`, survive.
    dispatch(setSelectComic(isOther ? comic : { ...selected, ...comic }));
    return true;
  };

/** For a comic that the user may have left by now: another one on show, or a chapter being read, keeps its place. */
export const refreshComic =
  (id: ComicId): Thunk =>
  async (dispatch, getState) => {
    const comic = await fetchComic(id);
    // Read after the answer, so the check below is made against the comic selected now, not the
    // one selected when the request began.
    const { selected, chapter } = getState().comic;
    if (!comic || !isSameId(selected.id, comic.id)) return;
    dispatch(setSelectComic({ ...selected, ...comic }));
    // The chapter taken before `setSelectComic` is put back after it, so selecting the comic again
    // does not disturb what is being read.
    dispatch(setDetailChapter(chapter));
  };

export const getListChapter =
  (payload: RequestPayload & { path: ComicId }): Thunk =>
  async dispatch => {
    const answer = await API.getComic<ApiResponseBody<ComicChapterItem[]>>({ ...payload, failsOn: isServerFault });
    dispatch(setListChapter(dataOf(answer)));
  };

type ChapterRequest = RequestPayload & { path: ComicId; params?: { chapter_id: ComicId } };

/**
 * Leaves the store alone, so that `postLikeComic` can look at a chapter without opening it.
 */
const fetchChapter = async (payload: ChapterRequest) =>
  transformComicChapter(
    dataOf(await API.getDetailChapter<ApiResponseBody<ServerComicChapter>>({ ...payload, failsOn: isServerFault })),
  );

/** Without a `chapter_id` the server picks the chapter to go on with. */
export const getDetailChapter =
  (payload: ChapterRequest): Thunk =>
  async dispatch => {
    dispatch(setDetailChapter(await fetchChapter(payload)));
  };

/** Likes and unlikes: the server turns round what it holds, so that one request too many would take a like back. */
export const postLikeComic = (payload: RequestPayload & { body: { comic_id: ComicId; chapter_id: ComicId } }) =>
  showingFailure<Signal>('comic like', async (dispatch, getState) => {
    const { comic_id: path, chapter_id } = payload.body;
    // Settled before any waiting: the wish is the opposite of what is shown at the press.
    const isWanted = !getState().comic.chapter.is_like;
    // `deed` names the act by direction and chapter, for example `comic like:101`, so a like and
    // an unlike of one chapter are different deeds.
    await dispatch(
      once<true, boolean>({
        deed: `comic ${isWanted ? 'like' : 'unlike'}:${chapter_id}`,
        act: async () => {
          dataOf(await API.postLikeComic({ ...payload, isShowDefaultErrorPopup: false }));
          return true;
        },
        look: async () => Boolean((await fetchChapter({ path, params: { chapter_id } })).is_like),
        // If the server already holds the wanted state this gives `true`; otherwise `false ||
        // undefined` gives `undefined`, meaning that no result was found.
        resultOf: (_, isLiked) => isLiked === isWanted || undefined,
      }),
    );
    // `setLikeComic` carries no value and turns the mark round, so it may run only while the shown
    // state still differs from the wanted one. `Boolean` puts 0, `false` and a missing mark on one
    // footing.
    const { chapter, is_like: isShown } = getState().comic.chapter;
    // The user may have left for another chapter.
    if (chapter?.id === chapter_id && Boolean(isShown) !== isWanted) dispatch(setLikeComic());
    return TRIGGER_SUBMIT_MISSION;
  });

export const postRatingComic = (payload: RequestPayload & { body: { comic_id?: ComicId; rating: number } }) =>
  showingFailure<Signal>(
    'comic rating',
    underCover<Signal>(async dispatch => {
      dataOf(await API.postRatingComic(payload));
      // Without a `comic_id` there is nothing to refresh, and the trigger is returned straight
      // away.
      const { comic_id: id } = payload.body;
      // The rating is stored by now, whatever comes of the fresh figures.
      if (id) await dispatch(briefly(refreshComic(id)));
      return TRIGGER_SUBMIT_MISSION;
    }),
  );

/**
 * Neither the data nor the store is used here; the caller gets just the trigger. Unlike a like or
 * a rating it is not wrapped in `showingFailure`, so handling a failure is left to the caller.
 */
export const getCounterComicRead =
  (payload: RequestPayload & { path: ComicId }): Thunk<Signal> =>
  async () => {
    dataOf(await API.getComicRead({ ...payload, isShowDefaultErrorPopup: false }));
    return TRIGGER_SUBMIT_MISSION;
  };

export const getComicListTag =
  (payload?: RequestPayload): Thunk =>
  async dispatch => {
    const tags = dataOf(await API.getComicListTag<ApiResponseBody<ServerComicTag[]>>(payload));
    dispatch(setComicListTag(transformerDataListTags(tags)));
  };
