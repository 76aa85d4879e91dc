import { CONST } from '@/config/CONST';
import type { FaqAnswer, FaqCategory } from '@/store/slices/faq';
import { isEmpty } from '@/utils/values';

const DEFAULT_MIN_LENGTH = 2;

/** The category that stands for the speed test. */
export const isNetworkCheck = ({ category_alias }: FaqCategory) => category_alias === 'cek-jaringan';

/** The server says no with the text "0". */
export const offersChat = (answer: FaqAnswer) => !isEmpty(answer.field_faq_use_chat);

export const categoryPicture = ({ category_image }: FaqCategory) => ({
  uri: `${CONST.url.cms}${category_image ?? ''}`,
});

/** Long enough for the panel of suggestions under a search field. */
export const isLongEnough = (text: string, minLength: number | string = DEFAULT_MIN_LENGTH) =>
  text !== '' && text.length >= Number(minLength);

export const wordsOf = (keyword?: unknown) => (typeof keyword === 'string' ? keyword.split(' ') : []);

const ESCAPED_MARKS = ['p', 'b', 'amp', 'span', 'strong'].flatMap(tag => [`&lt;${tag}&gt;`, `&lt;/${tag}&gt;`]);

/** A description arrives with escaped tags, each of which goes once. */
export const readableDescription = ({ category_desc }: Pick<FaqCategory, 'category_desc'>) =>
  ESCAPED_MARKS.reduce((text, mark) => text.replace(mark, ''), category_desc ?? '');

/** A place in a grid of categories, which may be blank. */
export type Tile = FaqCategory | undefined;

const ROW = 4;

export const tileRows = (tiles: readonly Tile[]) =>
  Array.from({ length: Math.ceil(tiles.length / ROW) }, (_, row) => tiles.slice(row * ROW, (row + 1) * ROW));

const withBlanks = (categories: readonly FaqCategory[], count: number): Tile[] => [
  ...categories,
  ...Array.from({ length: count }, () => undefined),
];

/** Each tile of a short last row keeps its column. */
export const menuTiles = (menu: readonly FaqCategory[]) =>
  menu.length > 1 ? withBlanks(menu, (ROW - (menu.length % ROW)) % ROW) : withBlanks([], 3);

/** A last row is spread with as many blanks as it has categories. */
export const topicTiles = (categories: readonly FaqCategory[]) => withBlanks(categories, categories.length % ROW);
