import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { setFlagMissionChapterComic, type ComicChapter, type SelectedComic } from '@/store/slices/comic';
import type { Thunk } from '@/store/types';
import { APP_CODE_COMIC_LIKE, APP_CODE_COMIC_READ } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import { earnByDeed } from '../../missions';
import { getCounterComicRead, getDetailChapter, getListChapter, postLikeComic } from '../actions';
import { loadComic } from '../preview/steps';
import { isSameId, type ComicId } from '../records';
import { readReport } from '../reports';

export interface ChapterLink {
  comicId: ComicId;
  chapterId?: ComicId;
}

/** What the reader opens with: a linked chapter, or the list around the one that the preview has loaded. */
export const loadReader =
  (link?: ChapterLink): Thunk<boolean> =>
  async (dispatch, getState) => {
    if (!link) {
      const { id } = getState().comic.selected;
      if (id !== undefined) await dispatch(getListChapter({ path: id }));
      return true;
    }
    const { comicId, chapterId } = link;
    await dispatch(loadComic(comicId));
    await dispatch(getDetailChapter({ path: comicId, params: chapterId ? { chapter_id: chapterId } : undefined }));
    return true;
  };

export interface OpenChapter {
  comic: SelectedComic;
  chapter: Partial<ComicChapter>;
  isGuest: boolean;
}

type ChapterMission = typeof APP_CODE_COMIC_READ | typeof APP_CODE_COMIC_LIKE;

/** A chapter without a single mission mark takes part in none. */
export const isMissionDue = (appCode: ChapterMission, { isHasSubmitMission: earned }: Partial<ComicChapter>) =>
  !isEmpty(earned) && !earned?.[appCode];

const earnOnChapter =
  (appCode: ChapterMission, { chapter, isGuest }: OpenChapter, count: Thunk<unknown>, isDue = true): Thunk =>
  async (dispatch, getState) => {
    const id = chapter.chapter?.id ?? '';
    const isOpen = isDue && !isGuest && isMissionDue(appCode, chapter);
    const hasEarned = await dispatch(earnByDeed({ appCode, contentId: id, isDue: isOpen, count }));
    // Another chapter may be open by now.
    if (hasEarned && isSameId(getState().comic.chapter.chapter?.id, id)) {
      dispatch(setFlagMissionChapterComic({ [appCode]: true }));
    }
  };

export function finishChapter(open: OpenChapter, onFail: (failure: unknown) => Thunk): Thunk {
  const report = readReport(open.comic, open.chapter);
  insider.onReadCompleteComic(report);
  Analytic.onReadCompleteComic(report);
  const count = earnOnChapter(APP_CODE_COMIC_READ, open, getCounterComicRead({ path: open.comic.id ?? '' }));
  return async dispatch => {
    try {
      await dispatch(count);
    } catch (failure) {
      await dispatch(onFail(failure));
      throw failure;
    }
  };
}

/** Only a like earns, never taking it back. */
export const likeChapter =
  (open: OpenChapter): Thunk =>
  dispatch => {
    const { comic, chapter } = open;
    Analytic.onClickComicLike(readReport(comic, chapter));
    const body = { comic_id: comic.id ?? '', chapter_id: chapter.chapter?.id ?? '' };
    return dispatch(earnOnChapter(APP_CODE_COMIC_LIKE, open, postLikeComic({ body }), !chapter.is_like));
  };

/** The neighbours of a chapter in a list that starts with the newest. */
export function neighboursOf(chapters: SelectedComic['chapters'] = [], id?: ComicId) {
  const place = chapters.findIndex(entry => isSameId(entry.id, id));
  return { older: chapters.at(place + 1), newer: place > 0 ? chapters[place - 1] : undefined };
}
