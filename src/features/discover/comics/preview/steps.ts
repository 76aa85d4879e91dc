import { isServersOwn } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { aside, showPopup } from '@/components';
import type { ComicChapterItem, SelectedComic } from '@/store/slices/comic';
import { showToast } from '@/store/slices/toast';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { APP_CODE_COMIC_RATING } from '@/utils/constants';
import { earnByDeed } from '../../missions';
import { getComicDetailsByID, getDetailChapter, getListChapter, postRatingComic, refreshComic } from '../actions';
import type { ComicId } from '../records';

/**
 * What the server does not have leaves a page without content nothing to show: the popup's only way on is the way out.
 * The page itself tells of a lost line.
 */
export const orLeave =
  <Result>(load: Thunk<Result>, { hasContent, leave }: { hasContent: boolean; leave: () => unknown }): Thunk<Result> =>
  async dispatch => {
    if (hasContent) return dispatch(inSilence(load));
    try {
      return await dispatch(load);
    } catch (failure) {
      if (isServersOwn(failure)) dispatch(showPopup({ cause: 'comic', failure, onPressLeft: leave }));
      throw failure;
    }
  };

const NO_COMIC = { status: 0, message: 'There is no such comic' };

export const loadComic =
  (id: ComicId): Thunk =>
  async dispatch => {
    // A link may have come without an id, and the server takes an empty one for any comic.
    if (id === '' || !(await dispatch(getComicDetailsByID(id)))) throw NO_COMIC;
    await dispatch(getListChapter({ path: id }));
  };

/** Without a chapter the server picks the one to go on with. */
export const openChapter =
  (comic: SelectedComic, chapter?: ComicChapterItem): Thunk =>
  async dispatch => {
    if (!comic.chapters || comic.id === undefined) throw new Error('The chapters are still on their way');
    const params = chapter && { chapter_id: chapter.id };
    await dispatch(underCover(getDetailChapter({ path: comic.id, params })));
  };

const thanks = {
  title: 'comic_preview.text.success_rating',
  desc: 'comic_preview.text.success_rating_desc',
  translate: true,
  descTranslate: true,
  iconLeft: 'kv-info',
  duration: 3000,
};

/** The user is thanked before the stamps are asked for. */
export const rateComic =
  (comic: SelectedComic, rating: number): Thunk =>
  async dispatch => {
    const { id = '' } = comic;
    const hasEarned = await dispatch(
      earnByDeed({
        appCode: APP_CODE_COMIC_RATING,
        contentId: id,
        isDue: !comic.isHasSubmitMission?.[APP_CODE_COMIC_RATING],
        async count(dispatch, _, visit) {
          const signal = await dispatch(postRatingComic({ body: { comic_id: id, rating } }));
          if (visit.isHere()) dispatch(showToast(thanks));
          return signal;
        },
      }),
    );
    if (hasEarned) await dispatch(aside(refreshComic(id)));
  };
