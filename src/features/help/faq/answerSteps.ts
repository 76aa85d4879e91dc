import { Analytic } from '@/analytics/Analytic';
import type { FaqAnswer, FaqEntry, FaqUserRating } from '@/store/slices/faq';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';
import { faqCategoryRelated, faqDetail, faqDetailGetRating, faqDetailRating, faqGetCategory } from './actions';

export type ShownAnswer = { answer: FaqAnswer; rating?: FaqUserRating };
export type AnswerPage = ShownAnswer & { related: FaqEntry[] };

/** Without its rating the answer counts as unrated. */
export const readQuestion =
  ({ field_faq_alias: alias, id }: Pick<FaqEntry, 'field_faq_alias' | 'id'>): Thunk<ShownAnswer> =>
  async (dispatch, getState) => {
    const { languagePreference: lang, id: user_id } = getState().profile;
    const answer = await dispatch(faqDetail({ headers: { lang }, body: { data: alias } }));
    const params = { user_id, article_id: id ?? answer.nid };
    const [rating] = await handleAsync(dispatch(faqDetailGetRating({ params })));
    return { answer, rating };
  };

export const openAnswerPage =
  (alias: string): Thunk<AnswerPage> =>
  async (dispatch, getState) => {
    const shown = await dispatch(readQuestion({ field_faq_alias: alias }));
    const { nid, title, sub_category_alias, category_alias } = shown.answer;
    Analytic.onLoadHelpArticle({ article_id: nid, article_title: title, aricle_tags: sub_category_alias });

    const { faq, profile } = getState();
    const data = faq.selectedCategory?.category_alias || category_alias;
    const [related = []] = await handleAsync(
      dispatch(faqCategoryRelated({ headers: { lang: profile.languagePreference }, body: { data } })),
    );
    if (faq.category.length === 0) await handleAsync(dispatch(faqGetCategory()));
    return { ...shown, related };
  };

/** Resolves with the rating as the server has it now. */
export const rateAnswer =
  ({ nid: article_id }: FaqAnswer, action_type: 0 | 1, reasons: (string | number)[] = []): Thunk<FaqUserRating> =>
  async (dispatch, getState) => {
    if (action_type) Analytic.onClickHelpfulArticle({ article_id });
    else Analytic.onClickNothelpfulArticle({ article_id });
    const article = { user_id: getState().profile.id, article_id };
    const reason = action_type === 0 && { reason_id: reasons.join(',') };
    await dispatch(faqDetailRating({ params: { ...article, action_type, ...reason }, body: { action_type } }));
    return dispatch(faqDetailGetRating({ params: article }));
  };
