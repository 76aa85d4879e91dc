import { Analytic } from '@/analytics/Analytic';
import { changeSelectedCategory, type FaqEntry, type FaqPager } from '@/store/slices/faq';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { orAfter } from '@/utils/values';
import { correctionIn, faqGetSuggestionList, faqSearchQuery, faqTagging } from './actions';

export type Search = {
  kind: 'search' | 'tag';
  keyword: string;
  /** What the heading calls a tag that has questions. */
  tagName?: string;
  /** The page of a tag's questions, from 0. */
  page: number;
};

export type Found = Pick<Search, 'kind'> & {
  keyword: string;
  results: FaqEntry[];
  pagers?: FaqPager;
  /** The keyword as the server would correct it. */
  suggestion: string;
  /** Brings it later, where nothing else was found. */
  lateSuggestion?: Thunk<string>;
};

const findTagged =
  ({ kind, keyword, tagName, page }: Search): Thunk<Found> =>
  async (dispatch, getState) => {
    const lang = getState().profile.languagePreference;
    const { data, pagers } = await dispatch(faqTagging({ headers: { lang }, body: { data: keyword, page } }));
    const first = data.at(0);
    if (first) dispatch(changeSelectedCategory({ ...first, category_alias: first.field_faq_category }));
    return { kind, keyword: (first && tagName) || keyword, results: data, pagers, suggestion: '' };
  };

const CORRECTION_WAIT = 1000;

const findByKeyword =
  ({ kind, keyword }: Search): Thunk<Found> =>
  async dispatch => {
    const params = { q: keyword };
    const correction = dispatch(inSilence(faqGetSuggestionList({ params }))).then(correctionIn, () => '');
    const { data: results } = await dispatch(faqSearchQuery({ params }));
    if (results.length === 0) return { kind, keyword, results, suggestion: '', lateSuggestion: () => correction };
    return { kind, keyword, results, suggestion: await orAfter(CORRECTION_WAIT, '', correction) };
  };

export const findQuestions =
  (search: Search): Thunk<Found> =>
  async dispatch => {
    const found = await dispatch(search.kind === 'tag' ? findTagged(search) : findByKeyword(search));
    if (found.results.length === 0 && search.page === 0) Analytic.onLoadHelpNoSearchResult({ query: search.keyword });
    return found;
  };
