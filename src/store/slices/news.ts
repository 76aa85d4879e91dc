import { createSlice } from '../createSlice';
import type { Bilingual, OpenRecord } from '../shapes';

export type SelectedNews = { id?: string | number; categoryId?: string | number; type?: string; source?: string };

export type DiscoverSection = Record<'type' | 'discoverType' | 'cardingType' | 'feedUrl' | 'contentSharing', string> &
  Record<'sectionImage' | 'partnerLink' | 'partnerLogo', string> &
  Record<'sectionName' | 'sectionSubtitle', Bilingual> &
  Record<'isGuestModeContent' | 'isNew', boolean> & {
    id: string | number;
    order: number | '';
    listArticles: OpenRecord[];
  };

type NewsState = {
  list: OpenRecord;
  insight: OpenRecord | null;
  selectedNews: SelectedNews;
  discoverSection: DiscoverSection[];
  discoverListArticles: OpenRecord;
  listNews: OpenRecord[];
  newsHighlight: OpenRecord[];
  listNewsFiltered: OpenRecord[];
  listQuestraFiltered: OpenRecord[];
  selectedNewsPartner: string | null;
  discoverSectionFilter: OpenRecord[];
  currentArticle?: OpenRecord | null;
  newsBanner?: OpenRecord;
};

const initial: NewsState = {
  list: {},
  insight: null,
  selectedNews: {},
  discoverSection: [],
  discoverListArticles: {},
  listNews: [],
  newsHighlight: [],
  listNewsFiltered: [],
  listQuestraFiltered: [],
  selectedNewsPartner: null,
  discoverSectionFilter: [],
};

const slice = createSlice(initial, {
  onLogout: 'keep',
  personal: ['selectedNews', 'selectedNewsPartner', 'currentArticle'],
});
export default slice;

export const setDiscoverSection = slice.set('SET_DISCOVER_SECTION', 'discoverSection');
export const clearDiscoverSection = slice.clear('CLEAR_DISCOVER_SECTION', 'discoverSection');
export const setDiscoverListArticles = slice.set('SET_DISCOVER_LIST_ARTICLES', 'discoverListArticles');
export const setFilterDataDiscoverSection = slice.set('SET_DISCOVER_SECTION_FILTER', 'discoverSectionFilter');
export const setNewsHighlight = slice.set('SET_NEWS_HIGHLIGHT', 'newsHighlight');
export const setListNews = slice.set('SET_LIST_NEWS', 'listNews');
export const setListNewsFiltered = slice.set('SET_LIST_NEWS_FILTERED', 'listNewsFiltered');
export const setListQuestraFiltered = slice.set('SET_LIST_QUESTRA_FILTERED', 'listQuestraFiltered');
export const setNews = slice.merge('SET_NEWS', 'list');
export const setNewsInsight = slice.merge('SET_NEWS_INSIGHT', 'insight');
export const setSelectedIDNews = slice.set('SET_SELECTED_ID_NEWS', 'selectedNews');
export const setSelectedNewsPartner = slice.set('SET_SELECTED_NEWS_PARTNER', 'selectedNewsPartner');
export const setCurrentArticle = slice.set('SET_CURRENT_ARTICLE', 'currentArticle');
export const clearCurrentArticle = slice.onSignal('CLEAR_CURRENT_ARTICLE', state => ({
  ...state,
  currentArticle: null,
}));
export const setNewsBanner = slice.set('SET_NEWS_BANNER', 'newsBanner');
export const clearNewsState = slice.reset('CLEAR_NEWS_STATE');
