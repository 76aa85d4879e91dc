import { Analytic } from '@/analytics/Analytic';
import { logFailure, showingFailure } from '@/components';
import type { FaqAnswer, FaqEntry, FaqUserRating } from '@/store/slices/faq';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { handleAsync } from '@/utils/values';
import {
  faqCategoryRelated,
  faqDetail,
  faqDetailGetRating,
  faqDetailRating,
  faqGetCategory,
  isWithoutArticle,
} from './actions';

export type ShownAnswer = { answer: FaqAnswer; articleId: string | number };

export const readQuestion =
  ({ field_faq_alias: alias, id }: Pick<FaqEntry, 'field_faq_alias' | 'id'>): Thunk<ShownAnswer> =>
  async (dispatch, getState) => {
    const lang = getState().profile.languagePreference;
    const answer = await dispatch(faqDetail({ headers: { lang }, body: { data: alias } }));
    return { answer, articleId: id ?? answer.nid };
  };

/** Resolves with null when the server has no such article any more. */
export const openAnswerPage = (alias: string): Thunk<ShownAnswer | null> =>
  inSilence(async dispatch => {
    const [shown, failure] = await handleAsync(dispatch(readQuestion({ field_faq_alias: alias })));
    if (isWithoutArticle(failure)) return null;
    if (!shown) throw failure;
    const { nid, title, sub_category_alias } = shown.answer;
    Analytic.onLoadHelpArticle({ article_id: nid, article_title: title, aricle_tags: sub_category_alias });
    return shown;
  });

export const readRating =
  (article_id?: string | number): Thunk<FaqUserRating> =>
  (dispatch, getState) =>
    dispatch(faqDetailGetRating({ params: { user_id: getState().profile.id, article_id } }));

/** Also sees to the categories above the answer, which a link finds empty. */
export const readRelated =
  (answer?: FaqAnswer): Thunk<FaqEntry[]> =>
  async (dispatch, getState) => {
    const { faq, profile } = getState();
    const data = faq.selectedCategory?.category_alias || answer?.category_alias;
    if (faq.category.length === 0) dispatch(faqGetCategory()).catch(logFailure);
    return dispatch(faqCategoryRelated({ headers: { lang: profile.languagePreference }, body: { data } }));
  };

export const ratedValue = ({ action_type: value }: FaqUserRating = {}) =>
  value === undefined || value === null || value === '' ? undefined : Number(value);

/** Resolves with the rating as the server has it now. */
export const rateAnswer = (
  { nid: article_id }: FaqAnswer,
  action_type: 0 | 1,
  reasons: (string | number)[] = [],
): Thunk<FaqUserRating> =>
  showingFailure('rating an answer', async (dispatch, getState) => {
    if (action_type) Analytic.onClickHelpfulArticle({ article_id });
    else Analytic.onClickNothelpfulArticle({ article_id });
    const article = { user_id: getState().profile.id, article_id };
    const reason = action_type === 0 && { reason_id: reasons.join(',') };
    const rate = faqDetailRating({ params: { ...article, action_type, ...reason }, body: { action_type } });
    const [isTaken, failure] = await handleAsync(dispatch(rate));
    // An article is rated once, so one whose answer was lost could never be rated again.
    const look = faqDetailGetRating({ params: article, isShowDefaultErrorPopup: false });
    const [rating] = await handleAsync(dispatch(look));
    if (rating && ratedValue(rating) !== undefined) return rating;
    if (!isTaken) throw failure;
    return { action_type };
  });
