import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import type { DiscoverSectionFilterItem } from '@/store/slices/news';
import { FEED_PAGE_SIZE, isPortal, withQuery } from './feeds';

export type ArticleCategory = Pick<DiscoverSectionFilterItem, 'id' | 'url' | 'type'>;
export type ArticleSort = 'new' | 'populer';

const ALL = 'ALL';

export const allArticles: ArticleCategory = {
  id: ALL,
  type: ALL,
  url: `${CONST.strapiCMS.url}/${build.ENDPOINT_STRAPI_ARTICLE_LIST_V3}`,
};

/** Which of the two lists a category shows: the content service's, the games portal's, or one after the other. */
export const listsOf = ({ id, type }: ArticleCategory) => ({
  hasNews: !isPortal(type),
  hasPortal: id === ALL || isPortal(type),
});

/** The service counts from 1 when asked for a further page. */
export function pageAddress({ url, type }: ArticleCategory, sort: ArticleSort, loaded: number, limit = FEED_PAGE_SIZE) {
  const newest = isPortal(type) ? 'pubDate' : 'published_at';
  const order = sort === 'populer' ? 'views_count' : newest;
  // A partner's feed names an order of its own.
  const feed = url.replace('&_sort=order_article:ASC', '');
  return withQuery(feed, `_start=${loaded && loaded + 1}&_limit=${limit}&_sort=${order}:DESC`);
}
