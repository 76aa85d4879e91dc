/*
 * Builds the article catalogue from text lists that hold no knowledge of their section. Each
 * section object takes one imported list, or an empty one, and adds the shared facts around it:
 * names, partner, picture sign and card style. From that table two more values are derived once,
 * when the module loads: a flat list in which each article carries its section and its place in
 * it, and a direct reference to the portal's section. The table must therefore stand above both,
 * and a list changed later would not show up in the flat one.
 */
import type { Words } from '../catalogue/types';
import { kitchenArticles } from './texts/kitchen';
import { moneyArticles } from './texts/money';
import { peopleArticles } from './texts/people';
import { phoneArticles } from './texts/phone';
import { tripArticles } from './texts/trips';
import type { Article } from './types';

/**
 * Describes a group of articles that share a partner and a look. The link runs downwards here,
 * from section to articles; the way back from an article to its section exists only on the copies
 * made for the flat list below.
 */
interface Section {
  /**
   * Cannot be worked out from article ids. The money texts are numbered 1201 to 1205 but sit in
   * section 104, and the kitchen texts 1401 to 1404 sit in 106, so go through the section object
   * instead of cutting digits off an id.
   */
  id: string;
  /**
   * A pair with Indonesian first and English second. Swapping the two still compiles, but shows
   * the wrong language.
   */
  name: Words;
  subtitle: Words;
  /**
   * A single string, so it reads the same in both languages. It is not a unique key: 'Kelvo'
   * stands in sections 101 and 105. The portal lookup at the end works because just one section
   * carries that value.
   */
  partner: string;
  /** The name of its logo and of its share picture in `sandbox/media`, behind "article-". */
  sign: string;
  /**
   * Left out by sections that need no special treatment, such as 103 and 104, so code that reads
   * it has to cope with undefined as well as with the three values.
   */
  kind?: 'article_trending' | 'article_anak_kelvo' | 'comic';
  /**
   * Required, unlike the kind, and independent of it: 101 and 105 both have a kind but use small
   * and large cards, while 103 has large cards and no kind.
   */
  cards: 'small_carding' | 'large_carding' | 'thumbnail';
  /**
   * Only section 105 sets it. Elsewhere it is undefined, which counts as false in a condition but
   * is not equal to false.
   */
  isNew?: boolean;
  /**
   * Holds the imported array itself, in display order, not a copy. It may be empty, as for the
   * comics and the portal, so do not read the first element without a check.
   */
  articles: Article[];
}

/**
 * Used both to label section 107 and to find it again below. Sharing the constant keeps the two in
 * step when the value changes; a literal in either place could make the lookup come back empty.
 */
const PORTAL = 'questra';

/**
 * The order here carries over to the flat list: phone texts come first, then trips, money, people
 * and kitchen. Moving a section moves its whole block of articles, but leaves their order numbers
 * alone, since those count within a section.
 */
export const sections: Section[] = [
  {
    id: '101',
    name: ['Lagi Ramai', 'Trending'],
    subtitle: ['Biar HP kamu makin berguna', 'Get more out of your phone'],
    partner: 'Kelvo',
    sign: 'kelvo',
    kind: 'article_trending',
    cards: 'small_carding',
    articles: phoneArticles,
  },
  {
    id: '102',
    name: ['Komik Populer', 'Popular Comics'],
    subtitle: ['Bab baru tiap minggu', 'New chapters every week'],
    partner: 'comic',
    sign: 'kelvo',
    kind: 'comic',
    cards: 'small_carding',
    articles: [],
  },
  {
    id: '103',
    name: ['Jalan Dulu', 'Off We Go'],
    subtitle: ['Dekat, murah, dan bikin segar', 'Close by, cheap and refreshing'],
    partner: 'Kaki Ringan',
    sign: 'trips',
    cards: 'large_carding',
    articles: tripArticles,
  },
  {
    id: '104',
    name: ['Uang Saku', 'Pocket Money'],
    subtitle: ['Hemat tanpa sengsara', 'Save without suffering'],
    partner: 'Dompet Muda',
    sign: 'money',
    cards: 'small_carding',
    articles: moneyArticles,
  },
  {
    id: '105',
    name: ['Anak Kelvo', 'Kelvo People'],
    subtitle: ['Cerita dari kalian', 'Stories from you'],
    partner: 'Kelvo',
    sign: 'people',
    kind: 'article_anak_kelvo',
    cards: 'large_carding',
    isNew: true,
    articles: peopleArticles,
  },
  {
    id: '106',
    name: ['Dapur Kos', 'Small Kitchen'],
    subtitle: ['Satu wajan, banyak rasa', 'One pan, lots of taste'],
    partner: 'Sendok Garpu',
    sign: 'kitchen',
    cards: 'small_carding',
    articles: kitchenArticles,
  },
  {
    id: '107',
    name: ['Kabar Game', 'Game News'],
    subtitle: ['Trik, ulasan, dan turnamen', 'Tricks, reviews and tournaments'],
    partner: PORTAL,
    sign: 'games',
    cards: 'thumbnail',
    articles: [],
  },
];

/**
 * Copies each article and adds its section and a position that starts at 1 in each section.
 * Article 1201 is at index 0 of the money list and gets order 1, and 1205 gets order 5. Article
 * 1101 also has order 1, so the number means nothing without its section. Empty sections add no
 * entries. The originals stay untouched, which avoids a loop: the attached section leads to plain
 * articles that have no section of their own. The copies are shallow, so title and content pairs
 * are shared with the originals.
 */
export const articles = sections.flatMap(section =>
  section.articles.map((article, index) => ({ ...article, section, order: index + 1 })),
);

/**
 * Gives the same object that stands in the table, not a copy. The exclamation mark only quiets the
 * compiler: if no section had this partner, the value would be undefined and the error would
 * surface later, where a property is read. With two matches, the first would win.
 */
export const portal = sections.find(({ partner }) => partner === PORTAL)!;
