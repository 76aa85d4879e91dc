import { CONST } from '@/config/CONST';
import { transformMissionFlag, type ServerMissionFlag } from '@/features/stamps/missions';
import type { Language } from '@/languages/types';
import type { Bilingual } from '@/store/shapes';
import type { ContentId, DiscoverArticle, DiscoverSection, DiscoverSectionFilterItem } from '@/store/slices/news';
import {
  CARDING_TYPE_SMALL,
  DISCOVER_AUTHOR_QUESTRA,
  DISCOVER_TYPE_ARTICLE,
  DISCOVER_TYPE_COMIC,
} from '@/utils/constants';
import { parseTime } from '@/utils/time';
import { getBooleanValue } from '@/utils/values';

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
type InLanguages<Name extends string> = `${Name}_${'id' | 'en'}`;
type Flag = boolean | number;

export type ServerDiscoverSection = Sent<
  Record<InLanguages<'name_discover' | 'section_subtitle'> | 'section_image' | 'feed_url', string> &
    Record<'partner_name' | 'partner_link' | 'partner_logo' | 'content_sharing', string> &
    Record<'discover_type' | 'carding_type', string> &
    Record<'is_guest_mode_content' | 'is_new', Flag> & { id: ContentId; order_discover: number }
>;

type ServerContent = Record<'id' | 'discover', ContentId> &
  Record<'published_at' | 'published_date' | 'pubDate' | 'author', string> &
  Record<InLanguages<'reading_minute'>, number | string> &
  Record<'is_highlight' | 'is_guest_mode_content', Flag> & { kstamp_mission_flag: ServerMissionFlag[] };

export type ServerArticle = Sent<
  ServerContent &
    Record<InLanguages<'article_title' | 'article_content'>, string> &
    Record<'company_logo' | 'company_name' | 'company_cta' | 'cover_image', string> & {
      order_article: number | string;
      total_read: number | string;
    }
>;

/** The games portal writes in one language only. */
export type ServerPortalArticle = Sent<
  ServerContent & Record<'title' | 'description' | 'coverImages', string> & { total_view: number | string }
>;

export type QuestraSectionRef = Partial<Pick<DiscoverSection, 'type' | 'partnerLogo' | 'partnerLink'>> & {
  categoryId?: ContentId;
};

const stored = (path?: string | null) => (path ? CONST.strapiCMS.url + path : '');
const inBoth = (text?: string | null): Bilingual => ({ id: text ?? '', en: text ?? '' });

export const transformerSectionDiscover = (sections: ServerDiscoverSection[]): DiscoverSection[] =>
  sections.map(section => ({
    id: section.id || '',
    sectionName: { id: section.name_discover_id || '', en: section.name_discover_en || '' },
    sectionSubtitle: { id: section.section_subtitle_id || '', en: section.section_subtitle_en || '' },
    sectionImage: stored(section.section_image),
    type: section.partner_name || '',
    order: section.order_discover || '',
    feedUrl: section.feed_url || '',
    listArticles: [],
    partnerLink: section.partner_link || '',
    partnerLogo: section.partner_logo || '',
    contentSharing: section.content_sharing || '',
    isGuestModeContent: getBooleanValue(section.is_guest_mode_content),
    discoverType:
      section.discover_type ||
      (section.partner_name === DISCOVER_TYPE_COMIC ? DISCOVER_TYPE_COMIC : DISCOVER_TYPE_ARTICLE),
    cardingType: section.carding_type || CARDING_TYPE_SMALL,
    isNew: getBooleanValue(section.is_new),
  }));

export const getPublishedDate = ({ published_at, published_date, pubDate }: Sent<ServerContent>) =>
  [published_at, published_date, pubDate].find(date => parseTime(date).isValid()) ?? '';

const sharedFields = (article: Sent<ServerContent>) => ({
  id: article.id ?? '',
  categoryId: article.discover ?? '',
  authorName: article.author ?? '',
  published_date: getPublishedDate(article),
  isHighlight: getBooleanValue(article.is_highlight),
  isGuestModeContent: getBooleanValue(article.is_guest_mode_content),
  reading_time: { id: String(article.reading_minute_id ?? '1'), en: String(article.reading_minute_en ?? '1') },
  isHasSubmitMission: transformMissionFlag(article.kstamp_mission_flag),
});

export const transformerArticles = (articles: ServerArticle[]): DiscoverArticle[] =>
  articles.map(article => ({
    ...sharedFields(article),
    logo: stored(article.company_logo),
    type: article.company_name ?? '',
    order: article.order_article ?? '',
    title: { id: article.article_title_id ?? '', en: article.article_title_en ?? '' },
    content: { id: article.article_content_id ?? '', en: article.article_content_en ?? '' },
    image: stored(article.cover_image),
    author: article.company_name ?? '',
    website: article.company_cta ?? '',
    views: article.total_read ?? '0',
  }));

export const transformerArticlesQuestra = (
  articles: ServerPortalArticle[],
  section: QuestraSectionRef,
): DiscoverArticle[] =>
  articles.map(article => ({
    ...sharedFields(article),
    logo: stored(section.partnerLogo),
    type: (section.type ?? '').toLowerCase(),
    order: '',
    title: inBoth(article.title),
    content: inBoth(article.description),
    image: article.coverImages ?? '',
    author: DISCOVER_AUTHOR_QUESTRA,
    website: section.partnerLink ?? '',
    views: article.total_view ?? '0',
  }));

export const sortingHighlight = (a: DiscoverArticle, b: DiscoverArticle) =>
  Number(b.isHighlight) - Number(a.isHighlight);

export const sortingArticleByHighlightAndOrderId = (a: DiscoverArticle, b: DiscoverArticle) =>
  sortingHighlight(a, b) || Number(a.order) - Number(b.order) || 0;

export const transformDiscoverData = (sections: DiscoverSection[], articles: DiscoverArticle[]): DiscoverSection[] =>
  sections.map(section => ({
    ...section,
    listArticles: articles.filter(({ categoryId }) => categoryId === section.id),
  }));

const isComic = ({ discoverType }: DiscoverSection) => discoverType === DISCOVER_TYPE_COMIC;

/** By section id; the last comic section is found under "comic". */
export const transformDiscoverListArticle = (sections: DiscoverSection[]): Record<string, DiscoverSection> =>
  Object.fromEntries(sections.map(section => [isComic(section) ? DISCOVER_TYPE_COMIC : section.id, section]));

export const transformerDataFilterSectionDiscover = (
  sections: DiscoverSection[],
  language: Language,
): DiscoverSectionFilterItem[] =>
  sections
    .filter(section => !isComic(section))
    .map(({ id, sectionName, feedUrl, type }) => ({ id, label: sectionName[language], url: feedUrl, type }));
