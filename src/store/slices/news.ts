/*
 * Holds the articles and sections of the discover feed, along with the lists, filters and
 * selections made from them. Sections are held both as an ordered list and as a record, and
 * articles appear in several lists, so the same article can be present more than once and a change
 * to one copy does not reach the others. Most fields are replaced whole, while list and insight
 * are merged. clearNewsState goes through the slice's reset.
 */
import { createSlice } from '../createSlice';
import type { Bilingual } from '../shapes';

export type ContentId = string | number;

export type SelectedNews = { id?: ContentId; categoryId?: ContentId; type?: string; source?: string };

export type DiscoverArticle = Record<'id' | 'categoryId', ContentId> &
  Record<'type' | 'logo' | 'image' | 'author' | 'authorName' | 'website' | 'published_date', string> &
  /** The content is markup. */
  Record<'title' | 'content' | 'reading_time', Bilingual> &
  Record<'isHighlight' | 'isGuestModeContent', boolean> & {
    /**
     * May be text, and text compares by character ("10" sorts before "9"), so convert before
     * sorting.
     */
    order: number | string;
    views: number | string;
    /** The stamp missions already earned on it, by app code. */
    isHasSubmitMission: Partial<Record<string, boolean>>;
  };

export type DiscoverSection = Record<'type' | 'discoverType' | 'cardingType' | 'feedUrl' | 'contentSharing', string> &
  Record<'sectionImage' | 'partnerLink' | 'partnerLogo', string> &
  Record<'sectionName' | 'sectionSubtitle', Bilingual> &
  Record<'isGuestModeContent' | 'isNew', boolean> & {
    id: ContentId;
    /**
     * An empty string stands for no order. Arithmetic turns it into 0, so a numeric sort would
     * place such a section as if its order were 0.
     */
    order: number | '';
    listArticles: DiscoverArticle[];
    /** Its feed is on its way, and no articles are held from before. */
    isAwaited?: boolean;
    /** Its feed has failed, and no articles are held from before. */
    isLost?: boolean;
    /** The highlights, which the panel on top of the feed shows, have failed. Not known until they have been asked for. */
    hasLostHighlights?: boolean;
  };

export type DiscoverSectionFilterItem = { id: ContentId; label: string; url: string; type: string };

type NewsState = {
  list: Record<string, DiscoverArticle[]>;
  insight: Partial<DiscoverArticle> | null;
  selectedNews: SelectedNews;
  discoverSection: DiscoverSection[];
  discoverListArticles: Record<string, DiscoverSection>;
  listNews: DiscoverArticle[];
  newsHighlight: DiscoverArticle[];
  listNewsFiltered: DiscoverArticle[];
  listQuestraFiltered: DiscoverArticle[];
  selectedNewsPartner: ContentId | null;
  discoverSectionFilter: DiscoverSectionFilterItem[];
  /**
   * Undefined before the first article and null after clearCurrentArticle; readers meet both.
   */
  currentArticle?: DiscoverArticle | null;
  newsBanner?: Partial<DiscoverArticle>;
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

// Every article tells what this user has earned on it.
const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setDiscoverSection = slice.set('SET_DISCOVER_SECTION', 'discoverSection');
/**
 * Names discoverSection alone: the sections in discoverListArticles stay.
 */
export const clearDiscoverSection = slice.clear('CLEAR_DISCOVER_SECTION', 'discoverSection');
export const setDiscoverListArticles = slice.set('SET_DISCOVER_LIST_ARTICLES', 'discoverListArticles');
export const setFilterDataDiscoverSection = slice.set('SET_DISCOVER_SECTION_FILTER', 'discoverSectionFilter');
export const setNewsHighlight = slice.set('SET_NEWS_HIGHLIGHT', 'newsHighlight');
export const setListNews = slice.set('SET_LIST_NEWS', 'listNews');
export const setListNewsFiltered = slice.set('SET_LIST_NEWS_FILTERED', 'listNewsFiltered');
export const setListQuestraFiltered = slice.set('SET_LIST_QUESTRA_FILTERED', 'listQuestraFiltered');
/**
 * Merged, so that lists stored earlier under other keys are kept.
 */
export const setNews = slice.merge('SET_NEWS', 'list');
export const setNewsInsight = slice.merge('SET_NEWS_INSIGHT', 'insight');
/**
 * Replaces the whole selection, so a source or type left out does not linger from the article
 * before.
 */
export const setSelectedIDNews = slice.set('SET_SELECTED_ID_NEWS', 'selectedNews');
export const setSelectedNewsPartner = slice.set('SET_SELECTED_NEWS_PARTNER', 'selectedNewsPartner');
export const setCurrentArticle = slice.set('SET_CURRENT_ARTICLE', 'currentArticle');
/**
 * Writes an explicit null, because initial has no currentArticle to go back to.
 */
export const clearCurrentArticle = slice.onSignal('CLEAR_CURRENT_ARTICLE', state => ({
  ...state,
  currentArticle: null,
}));
export const setNewsBanner = slice.set('SET_NEWS_BANNER', 'newsBanner');
export const clearNewsState = slice.reset('CLEAR_NEWS_STATE');
