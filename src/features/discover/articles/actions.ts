import { isSuccessAsNumberOrText, withoutNulls } from '@/api/answers';
import { API } from '@/api/API';
import { isHttpError, isServerFault, ownAnswer } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import {
  setDiscoverListArticles,
  setDiscoverSection,
  setFilterDataDiscoverSection,
  setListNews,
  setListNewsFiltered,
  setListQuestraFiltered,
  setNewsHighlight,
  type ContentId,
  type DiscoverArticle,
  type DiscoverSection,
} from '@/store/slices/news';
import type { RootState, Thunk } from '@/store/types';
import { DISCOVER_TYPE_TRENDING, TRIGGER_SUBMIT_MISSION } from '@/utils/constants';
import { sortingSection } from '@/utils/lists';
import { handleAsync } from '@/utils/values';
import { FEED_PAGE_SIZE, getDiscoverArticles, getDiscoverHighlight, isPortal, toArticles } from './feeds';
import {
  sortingArticleByHighlightAndOrderId,
  sortingHighlight,
  transformDiscoverData,
  transformDiscoverListArticle,
  transformerArticles,
  transformerArticlesQuestra,
  transformerDataFilterSectionDiscover,
  transformerSectionDiscover,
  type QuestraSectionRef,
  type ServerArticle,
  type ServerDiscoverSection,
} from './records';

type Answer<Item> = ApiResponseBody<Item[] | null | undefined>;

/** How long a cleared list stands empty, so that it starts anew at its top. */
const CLEARED_MS = 300;

/** The sections alone. What is held of one stays until all feeds have answered; the others await their own. */
export const getSections =
  (payload: RequestPayload, isGuest: boolean): Thunk<DiscoverSection[]> =>
  async (dispatch, getState) => {
    const operation = isGuest ? API.discoverSectionV3GuestMode : API.discoverSectionV3;
    const answer = await operation<Answer<ServerDiscoverSection>>({ ...payload, failsOn: isHttpError });
    if (!answer.status) throw answer.data;
    const sections = transformerSectionDiscover(answer.data ?? []);

    const held = getState().news.discoverSection.filter(({ isAwaited, isLost }) => !isAwaited && !isLost);
    const shown = sections.map(section => {
      const known = held.find(({ id }) => id === section.id);
      const { listArticles, hasLostHighlights } = known ?? section;
      return { ...section, listArticles, hasLostHighlights, isAwaited: !known };
    });
    dispatch(setDiscoverSection(shown));
    dispatch(setDiscoverListArticles(transformDiscoverListArticle(sections)));
    const { languagePreference } = getState().profile;
    dispatch(setFilterDataDiscoverSection(transformerDataFilterSectionDiscover(sections, languagePreference)));
    return sections;
  };

const loadFeeds =
  (payload: RequestPayload, isGuest: boolean): Thunk<DiscoverSection[]> =>
  async (dispatch, getState) => {
    const sections = await dispatch(getSections(payload, isGuest));
    const shownOf = (id: ContentId) => getState().news.discoverSection.find(section => section.id === id);
    const change = (id: ContentId, changes: Partial<DiscoverSection>) => {
      const shown = getState().news.discoverSection;
      dispatch(setDiscoverSection(shown.map(section => (section.id === id ? { ...section, ...changes } : section))));
    };
    const readHighlights = async (section: DiscoverSection) => {
      const articles = await getDiscoverHighlight(section);
      if (articles) dispatch(setNewsHighlight(articles));
      change(section.id, { hasLostHighlights: !articles && getState().news.newsHighlight.length === 0 });
    };
    const readArticles = async (section: DiscoverSection) => {
      const articles = await getDiscoverArticles(section, isGuest);
      const [{ listArticles }] = transformDiscoverData([section], articles ?? []);
      if (shownOf(section.id)?.isAwaited) change(section.id, { listArticles, isLost: !articles, isAwaited: false });
      return articles;
    };

    const trending = sections.find(({ discoverType }) => discoverType === DISCOVER_TYPE_TRENDING);
    const [, ...feeds] = await dispatch(() =>
      Promise.all([trending && readHighlights(trending), ...sections.map(readArticles)]),
    );

    // Only a feed that answers may empty its section.
    const articles = sections.flatMap(({ id }, at) => feeds[at] ?? shownOf(id)?.listArticles ?? []);
    dispatch(setListNews([...getState().news.newsHighlight, ...articles].sort(sortingArticleByHighlightAndOrderId)));

    const filled = transformDiscoverData(sections, articles).map((section, at) => ({
      ...section,
      isLost: !feeds[at] && section.listArticles.length === 0,
      hasLostHighlights: shownOf(section.id)?.hasLostHighlights,
    }));
    dispatch(setDiscoverSection(filled));
    return filled;
  };

export const getDiscoverSection = (payload: RequestPayload = {}) => loadFeeds(payload, false);
export const getDiscoverSectionGuest = (payload: RequestPayload = {}) => loadFeeds(payload, true);

/** Answers whether the section has come to its end. */
export const getMoreArticle =
  (payload: RequestPayload & QuestraSectionRef): Thunk<boolean> =>
  async (dispatch, getState) => {
    const request = { ...payload, keepsNulls: true, failsOn: isHttpError };
    const answer = await API.discoverSection<Answer<ServerArticle>>(request);
    if (!answer.status) throw answer;
    const sent = answer.data ?? [];
    const articles = toArticles(withoutNulls(sent), payload);

    const { discoverSection } = getState().news;
    const section = discoverSection.find(({ id }) => id === payload.categoryId);
    if (!section) throw new Error('The section is not loaded');
    const extended = { ...section, listArticles: [...section.listArticles, ...articles] };
    const others = discoverSection.filter(other => other !== section);
    dispatch(setDiscoverSection([...others, extended].sort((a, b) => sortingSection(a, b, 'order'))));
    return sent.length < FEED_PAGE_SIZE;
  };

export type ArticleListQuery = {
  payload: RequestPayload & { url: string };
  isLoadMore?: boolean;
  /** Shows an empty list for a moment before a first page. */
  isForceClear?: boolean;
  /** How many the address asks for. */
  limit?: number;
  questra?: QuestraSectionRef;
};

const loadPage =
  (
    { payload, isLoadMore, isForceClear, limit = isLoadMore ? FEED_PAGE_SIZE : 0 }: ArticleListQuery,
    transform: (data: ServerArticle[]) => DiscoverArticle[],
    listIn: (state: RootState['news']) => DiscoverArticle[],
    keep: typeof setListNewsFiltered,
    order: (articles: DiscoverArticle[]) => DiscoverArticle[] = articles => articles,
  ): Thunk<boolean> =>
  async (dispatch, getState) => {
    const answer = await API.getDiscoverArticle<Answer<ServerArticle>>({ ...payload, keepsNulls: true });
    if (!isSuccessAsNumberOrText(answer)) throw answer;
    const sent = answer.data ?? [];
    const page = transform(withoutNulls(sent));
    const hasEnded = sent.length < limit;

    if (isLoadMore) {
      dispatch(keep(order([...listIn(getState().news), ...page])));
      return hasEnded;
    }
    if (isForceClear) {
      dispatch(keep([]));
      await new Promise(resolve => setTimeout(resolve, CLEARED_MS));
    }
    dispatch(keep(order(page)));
    return hasEnded;
  };

/** Both answer whether the last page was reached, which a first page tells only by its `limit`. */
export const getArticleV3Filtered = (query: ArticleListQuery) =>
  loadPage(query, transformerArticles, ({ listNewsFiltered }) => listNewsFiltered, setListNewsFiltered);

export const getArticleQuestraFiltered = (query: ArticleListQuery) =>
  loadPage(
    query,
    data => transformerArticlesQuestra(data, query.questra ?? {}),
    ({ listQuestraFiltered }) => listQuestraFiltered,
    setListQuestraFiltered,
    articles => [...articles].sort(sortingHighlight),
  );

export type FoundArticle = {
  /** Null when the server has no answer for it, or no section that it stands in. */
  article: DiscoverArticle | null;
  /** Null when the section was lost on its way. */
  discover: DiscoverSection | null;
};

export const ARTICLE_NOT_FOUND = 'ARTICLE_NOT_FOUND';

const firstOf = <Item>({ data }: Answer<Item>) => (Array.isArray(data) ? data[0] : undefined);

/** Rejects with "ARTICLE_NOT_FOUND" when neither the content service nor the games portal has it. */
export const findArticle =
  (id: ContentId, isGuest: boolean): Thunk<FoundArticle> =>
  async dispatch => {
    const nothing: FoundArticle = { article: null, discover: null };
    const operations = isGuest
      ? [API.getDiscoverArticleV3GuestMode, API.getDiscoverArticleQuestraV3GuestMode, API.discoverSectionV3GuestMode]
      : [API.getDiscoverArticleV3, API.getDiscoverArticleQuestraV3, API.discoverSectionV3];
    const [askArticles, askPortal, askSections] = operations;
    const request = { params: { id }, failsOn: isServerFault };

    let answer = ownAnswer(await askArticles<Answer<ServerArticle>>(request));
    const isFromPortal = !firstOf(answer);
    if (isFromPortal) answer = ownAnswer(await dispatch(() => askPortal<Answer<ServerArticle>>(request)));
    if (!isSuccessAsNumberOrText(answer)) return nothing;
    const found = firstOf(answer);
    if (!found) throw ARTICLE_NOT_FOUND;

    const [sections, failure] = await handleAsync(
      dispatch(() =>
        askSections<Answer<ServerDiscoverSection>>({
          params: { id: found.discover ?? '' },
          failsOn: isServerFault,
          isShowDefaultErrorPopup: false,
        }),
      ).then(ownAnswer),
    );
    if (!sections) {
      // Only an article of the portal takes more from its section than what stands around it.
      if (isFromPortal) throw failure;
      return { ...nothing, article: transformerArticles([found])[0] };
    }
    const section = firstOf(sections);
    if (!isSuccessAsNumberOrText(sections) || !section) return nothing;
    const [discover] = transformerSectionDiscover([section]);
    const [article] = isFromPortal ? transformerArticlesQuestra([found], discover) : transformerArticles([found]);
    return { article, discover };
  };

/** What stands in the same section. A feed that fails has nothing. */
export const findRelated =
  (section: DiscoverSection | null, isGuest: boolean): Thunk<DiscoverArticle[]> =>
  async () => {
    const articles = (section && (await getDiscoverArticles(section, isGuest))) ?? [];
    return articles.filter(({ id }, place) => articles.findIndex(other => other.id === id) === place);
  };

/** Tells the server that the article `path` has been read. */
export const getCounterReadingView =
  ({ path, type }: { path: ContentId; type?: string }): Thunk<typeof TRIGGER_SUBMIT_MISSION> =>
  async () => {
    const operation = isPortal(type) ? API.getCounterReadingViewQuestra : API.getCounterReadingView;
    const answer = await operation({ path, isShowDefaultErrorPopup: false });
    if (!isSuccessAsNumberOrText(answer)) throw answer;
    return TRIGGER_SUBMIT_MISSION;
  };
