import { API } from '@/api/API';
import { isHttpError } from '@/api/failures';
import type { ApiResponseBody, Operation } from '@/api/types';
import { logFailure } from '@/components';
import type { DiscoverArticle, DiscoverSection } from '@/store/slices/news';
import { DISCOVER_TYPE_QUESTRA, DISCOVER_TYPE_TRENDING } from '@/utils/constants';
import {
  sortingArticleByHighlightAndOrderId,
  transformerArticles,
  transformerArticlesQuestra,
  type QuestraSectionRef,
  type ServerArticle,
} from './records';

export const FEED_PAGE_SIZE = 20;

/** The games portal's feed address comes without a query, all others with one. */
export const withQuery = (address: string, query: string) => address + (address.includes('?') ? '&' : '?') + query;

export const isPortal = (type?: string) => type?.toLowerCase() === DISCOVER_TYPE_QUESTRA;

export const toArticles = (data: ServerArticle[] | null | undefined, section: QuestraSectionRef) =>
  isPortal(section.type) ? transformerArticlesQuestra(data ?? [], section) : transformerArticles(data ?? []);

async function readFeed(operation: Operation, url: string, section: QuestraSectionRef) {
  try {
    const answer = await operation<ApiResponseBody<ServerArticle[]>>({ url, failsOn: isHttpError });
    if (!answer.status) return undefined;
    return toArticles(answer.data, section).sort(sortingArticleByHighlightAndOrderId);
  } catch (failure) {
    logFailure(failure);
    return undefined;
  }
}

function firstPageQuery({ feedUrl, discoverType }: DiscoverSection) {
  if (feedUrl.includes(DISCOVER_TYPE_QUESTRA)) return `_limit=${FEED_PAGE_SIZE}&_sort=createdAt:DESC`;
  return `_limit=${FEED_PAGE_SIZE}${discoverType === DISCOVER_TYPE_TRENDING ? '&_is_highlight=0' : ''}`;
}

/** The first page of a section's own feed, or nothing when the feed fails. */
export const getDiscoverArticles = async (
  section: DiscoverSection,
  isGuest = false,
): Promise<DiscoverArticle[] | undefined> =>
  section.feedUrl
    ? readFeed(
        isGuest ? API.getDiscoverArticleGuestMode : API.getDiscoverArticle,
        withQuery(section.feedUrl, firstPageQuery(section)),
        section,
      )
    : [];

export const getDiscoverHighlight = async ({ feedUrl }: DiscoverSection): Promise<DiscoverArticle[] | undefined> =>
  feedUrl ? readFeed(API.getDiscoverArticle, withQuery(feedUrl, `_limit=${FEED_PAGE_SIZE}&_is_highlight=1`), {}) : [];
