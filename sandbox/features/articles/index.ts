/*
 * Answers the discover tab: its sections, the articles of two lists, and the count of their reads.
 * A section carries the address of the feed that lists its articles; both lists are filtered,
 * sorted and cut by one function and then turned into records of different shape. Reads counted
 * through the signed-in calls are kept for each backend and added to an article's own figure, so
 * they affect both the numbers shown and the order by views.
 */
import type {
  ServerArticle,
  ServerPortalArticle,
  ServerDiscoverSection,
} from '../../../src/features/discover/articles/records';
import { keptFor, ok, pathOf, redirect, refuse, serverTime, type Call, type Feature, type World } from '../../kit';
import { pairOf } from '../catalogue/wire';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';
import { hasEarned } from '../stamps/ledger';
import { articles, portal, sections } from './sections';
import { portalArticles } from './texts/games';
import type { Article } from './types';

/**
 * Used twice, and has to stay the same in both: in the relative picture paths of the records and
 * in the page that redirects them to the media address.
 */
const uploads = '/uploads';

/** How often each article was read since the start. */
const readsOf = keptFor((_: World) => ({}) as Record<string, number | undefined>);

/**
 * Leaves out the host, which the app adds itself; `mediaPicture` serves the fields that need an
 * address of their own.
 */
const upload = (name: string) => `${uploads}/${name}.png`;

const withPictures = (call: Call, markup: string) =>
  markup.replace(/src="@([\w-]+)"/g, (_, name) => `src="${mediaPicture(call, name)}"`);

/** Articles come out at seven in the morning. */
const timeOf = ({ daysAgo }: Pick<Article, 'daysAgo'>) =>
  new Date(`${serverTime(Date.now() - daysAgo * DAY).slice(0, 10)}T07:00:00+07:00`);

/**
 * A guest gets an empty mission list. For an account, `Number` turns whether the stamp was earned
 * for this very article into 1 or 0.
 */
const sharedFields = ({ account }: Call, article: Pick<Article, 'id' | 'isHighlight' | 'isForGuests' | 'minutes'>) => ({
  id: article.id,
  is_highlight: article.isHighlight ?? false,
  is_guest_mode_content: article.isForGuests ?? false,
  reading_minute_id: article.minutes,
  reading_minute_en: article.minutes,
  kstamp_mission_flag: account
    ? [{ app_code: 'A01', mission_status: Number(hasEarned(account, 'A01', article.id)) }]
    : [],
});

/**
 * An article with 120 reads of its own that was opened 3 times since the start shows 123.
 */
const readsSince = ({ world }: Call, { id, reads }: Pick<Article, 'id' | 'reads'>) => reads + (readsOf(world)[id] ?? 0);

const articleRecord = (call: Call, article: (typeof articles)[number]): ServerArticle => ({
  ...sharedFields(call, article),
  discover: article.section.id,
  order_article: article.order,
  ...pairOf('article_title_', article.title),
  ...pairOf('article_content_', [withPictures(call, article.content[0]), withPictures(call, article.content[1])]),
  cover_image: upload(article.picture),
  company_logo: upload(`article-logo-${article.section.sign}`),
  company_name: article.section.partner,
  company_cta: `${call.origin}${pathOf('URL_WEBSITE')}`,
  author: article.author,
  published_at: timeOf(article).toISOString(),
  total_read: readsSince(call, article),
});

/**
 * Unlike the other record it has one title and one text instead of pairs, and writes its date in
 * UTC text form rather than ISO.
 */
const portalRecord = (call: Call, article: (typeof portalArticles)[number]): ServerPortalArticle => ({
  ...sharedFields(call, article),
  discover: portal.id,
  title: article.title,
  description: article.content,
  coverImages: mediaPicture(call, article.picture),
  author: article.author,
  pubDate: timeOf(article).toUTCString(),
  total_view: readsSince(call, article),
});

/**
 * What both lists have in common for filtering and sorting. An article without a section matches
 * no query that names one in `discover`.
 */
type Listed = Pick<Article, 'id' | 'daysAgo' | 'isHighlight' | 'reads'> & { section?: { id: string }; order?: number };

/** The app counts from 1 when it asks for a further page, and from 0 for the first. */
function listed<Item extends Listed>(call: Call, all: Item[]) {
  // Query values are strings, so the defaults are too, and `Number` converts them where they are
  // used.
  const { id, discover, _is_highlight: highlight, _sort = '', _start = '0', _limit = '20' } = call.query;
  const [field] = _sort.split(':');
  const wanted = all.filter(
    article =>
      (!id || article.id === id) &&
      (!discover || article.section?.id === discover) &&
      (!highlight || Number(article.isHighlight ?? false) === Number(highlight)),
  );
  // `filter` has made a new array, so sorting in place leaves the shared list alone. The direction
  // after the colon is ignored: views run from most to least, `order_article` keeps the order of
  // the source, and anything else puts the newest first.
  if (field === 'views_count') wanted.sort((a, b) => readsSince(call, b) - readsSince(call, a));
  else if (field !== 'order_article') wanted.sort((a, b) => a.daysAgo - b.daysAgo);
  // Both 0 and 1 start at the first article. With `_start` 21 and `_limit` 20 the slice runs from
  // index 20 up to 40, so no article is repeated or skipped.
  const first = Math.max(Number(_start) - 1, 0);
  return wanted.slice(first, first + Number(_limit));
}

const listArticles = (call: Call) => ok(listed(call, articles).map(article => articleRecord(call, article)));
const listPortal = (call: Call) => ok(listed(call, portalArticles).map(article => portalRecord(call, article)));

/**
 * Guests get the same sections and differ only in the feed addresses. The order number is taken
 * from the full list, so a section asked for by id keeps its place.
 */
const listSections = (isGuest: boolean) => (call: Call) => {
  const feed = call.addressOf(isGuest ? 'getDiscoverArticleV3GuestMode' : 'getDiscoverArticleV3');
  const portalFeed = call.addressOf(isGuest ? 'getDiscoverArticleQuestraV3GuestMode' : 'getDiscoverArticleQuestraV3');
  const wanted = sections.filter(({ id }) => !call.query.id || id === call.query.id);
  return ok(
    wanted.map((section): ServerDiscoverSection => {
      // A comic section has no feed of its own. The portal's feed is chosen further down and
      // replaces whatever is built here.
      const ownFeed = section.kind === 'comic' ? '' : `${feed}?discover=${section.id}&_sort=order_article:ASC`;
      return {
        id: section.id,
        ...pairOf('name_discover_', section.name),
        ...pairOf('section_subtitle_', section.subtitle),
        section_image: upload(`article-share-${section.sign}`),
        partner_name: section.partner,
        partner_link: `${call.origin}${pathOf('URL_WEBSITE')}`,
        partner_logo: upload(`article-logo-${section.sign}`),
        content_sharing: mediaPicture(call, `article-share-${section.sign}`),
        order_discover: sections.indexOf(section) + 1,
        feed_url: section === portal ? portalFeed : ownFeed,
        is_guest_mode_content: true,
        discover_type: section.kind ?? 'article',
        carding_type: section.cards,
        is_new: section.isNew ?? false,
      };
    }),
  );
};

/**
 * The article's id is the rest of the called path. Unknown ids are refused before anything is
 * counted, so the counts hold only real articles. Both lists count into the same object, so their
 * ids must not overlap.
 */
const countRead = (all: Pick<Article, 'id'>[]) => (call: Call) => {
  if (!all.some(({ id }) => id === call.path)) return refuse('article not found');
  const reads = readsOf(call.world);
  reads[call.path] = (reads[call.path] ?? 0) + 1;
  return ok();
};

export const discover: Feature = {
  guests: {
    discoverSectionV3: listSections(false),
    discoverSectionV3GuestMode: listSections(true),
    getDiscoverArticleV3: listArticles,
    getDiscoverArticleV3GuestMode: listArticles,
    getDiscoverArticleQuestraV3: listPortal,
    getDiscoverArticleQuestraV3GuestMode: listPortal,
  },
  signedIn: {
    getCounterReadingView: countRead(articles),
    getCounterReadingViewQuestra: countRead(portalArticles),
  },
  pages: {
    // The app puts the content server's own address before the path of an upload.
    [`${pathOf('STRAPI_URL')}${uploads}/:name`]: ({ origin, params }) => redirect(`${origin}/media/${params.name}`),
  },
};
