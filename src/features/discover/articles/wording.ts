import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { DiscoverArticle } from '@/store/slices/news';
import { removeTagsHTML } from '@/utils/html';
import { abbreviateNumber } from '@/utils/numbers';
import { formatTime } from '@/utils/time';

export const SEPARATOR = '  ·  ';

export const readingTimeOf = ({ reading_time }: DiscoverArticle, lang: Language) =>
  transformText('article.text.total_read', lang, { minutes: reading_time[lang] || 1 });

/** An article without a date has no separator either. */
export const datedLine = ({ published_date }: DiscoverArticle, pattern: string, lang: Language, ...more: string[]) =>
  [formatTime(published_date, pattern, lang), ...more].filter(Boolean).join(SEPARATOR);

export const shortCount = (views: DiscoverArticle['views']) => abbreviateNumber(Number(views) || 0);

const BLOCK = /<\/?(?:p|div|h\d|[uo]l|li|br|figure|figcaption|blockquote|table|t[rhd])\b/gi;

/** The first words of a body, for a card. The end of a paragraph or an item also ends a word. */
export const excerptOf = (markup: string) =>
  removeTagsHTML(markup.replace(BLOCK, ' $&')).replaceAll('&nbsp;', ' ').replace(/\s+/g, ' ').trimStart();
