import { createSlice } from '../createSlice';

export type FaqCategory = {
  category_id?: string | number;
  category_alias: string;
  /** May hold "&amp;". */
  category_title?: string;
  category_image?: string;
  /** Markup, whose tags may be escaped. */
  category_desc?: string;
  /** The tag by which an answer page has led here. */
  category_name?: string;
};

export type FaqEntry = {
  id?: string | number;
  /** May hold markup. */
  title: string;
  field_faq_alias: string;
  category_alias?: string;
  field_faq_category?: string;
};

export type FaqAnswer = {
  nid: string | number;
  title: string;
  body?: string | null;
  faq_alias: string;
  field_faq_use_chat?: string | boolean | null;
  sub_list?: { list_sub_category_name: string; list_sub_category_alias: string }[];
  category_alias?: string;
  sub_category_alias?: string;
};

export type FaqRatingReasons = {
  note: string;
  title: string;
  image: string;
  lists: { id: string | number; name: string }[] | '';
};

/** 1 helpful, 0 not helpful, nothing while unrated. */
export type FaqUserRating = { action_type?: number | string | null };

/** `current_page` counts from 0. */
export type FaqPager = { count: string | number; current_page: number; items_per_page: number; pages: number };

export type FaqSearchResult = { isSearch: boolean; isLoading: boolean; data: FaqEntry[]; pagers: FaqPager };

type FaqState = {
  config: { min_length?: number | string };
  category: FaqCategory[];
  categoryMenu: FaqCategory[];
  faqDetail: FaqAnswer | null;
  reasonRating: FaqRatingReasons;
  faqDetailCategory: FaqAnswer | null;
  faqDetailGetRating: FaqUserRating | null;
  faqDetailRating: { status?: unknown } | null;
  frequentlyQuestions: FaqEntry[];
  faqCategoryRelated: FaqEntry[];
  faqTransactionHelps: FaqEntry[];
  selectedCategory: Partial<FaqCategory> | null;
  searchResult: FaqSearchResult;
  searchQueryResult: { isLoading: boolean; data: FaqEntry[] };
  searchKeyword: string;
  faqRelatedTopic: FaqEntry[];
  faqSuggestionList: { suggestion?: string }[];
  faqKeywordRecommendation: FaqEntry[];
  selectedKeywordSuggestion: string;
};

const initial: FaqState = {
  config: { min_length: 2 },
  category: [],
  categoryMenu: [],
  faqDetail: null,
  reasonRating: { note: '', title: '', image: '', lists: '' },
  faqDetailCategory: null,
  faqDetailGetRating: null,
  faqDetailRating: null,
  frequentlyQuestions: [],
  faqCategoryRelated: [],
  faqTransactionHelps: [],
  selectedCategory: null,
  searchResult: {
    isSearch: false,
    isLoading: false,
    data: [],
    pagers: { count: '0', current_page: 0, items_per_page: 10, pages: 0 },
  },
  searchQueryResult: { isLoading: false, data: [] },
  searchKeyword: '',
  faqRelatedTopic: [],
  faqSuggestionList: [],
  faqKeywordRecommendation: [],
  selectedKeywordSuggestion: '',
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setFaqConfig = slice.set('FAQ_CONFIG', 'config');
export const setFaqCategory = slice.set('FAQ_SET_CATEGORY', 'category');
export const setFaqCategoryMenu = slice.set('FAQ_SET_CATEGORY_MENU', 'categoryMenu');
export const setFaqFrequentlyQuestions = slice.set('FAQ_FREQUENTLY_QUESTIONS', 'frequentlyQuestions');
export const setFaqCategoryRelated = slice.set('FAQ_CATEGORY_RELATED', 'faqCategoryRelated');
export const changeSelectedCategory = slice.set('FAQ_SELECTED_CATEGORY', 'selectedCategory');
export const setFaqTransactionHelps = slice.set('FAQ_TRANSACTION_HELPS', 'faqTransactionHelps');

export const setFaqDetail = slice.set('FAQ_DETAIL', 'faqDetail');
export const setFaqDetailCategory = slice.set('FAQ_DETAIL_CATEGORY', 'faqDetailCategory');
export const setFaqDetailGetRating = slice.set('FAQ_DETAIL_GET_RATING', 'faqDetailGetRating');
export const setFaqDetailRating = slice.set('FAQ_DETAIL_RATING', 'faqDetailRating');
export const setFaqRatingReason = slice.set('SET_FAQ_RATING_REASON', 'reasonRating');

export const setFaqSearchResult = slice.merge('FAQ_SEARCH_RESULT', 'searchResult');
export const setFaqSearchQueryResult = slice.merge('FAQ_SEARCH_QUERY_RESULT', 'searchQueryResult');
export const changeSearchKeyword = slice.set('FAQ_SEARCH_KEYWORD', 'searchKeyword');
export const setFaqSuggestion = slice.set('FAQ_SUGGESTION', 'faqSuggestionList');
export const setFaqRelatedTopic = slice.set('FAQ_RELATED_TOPIC', 'faqRelatedTopic');
export const setFaqKeywordRecommendation = slice.set('FAQ_KEYWORD_RECOMMENDATION', 'faqKeywordRecommendation');
export const setSelectedKeywordSuggestion = slice.set('FAQ_SELECTED_KEYWORD_SUGGESTION', 'selectedKeywordSuggestion');
