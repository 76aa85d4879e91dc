/*
 * Defines what a help article consists of and the helpers that write its bilingual content.
 * Article lists call `inCategory` to number their entries, and build the answers from `text`,
 * `steps`, `points`, `picture` and `video`, which all return plain HTML strings that can be
 * joined.
 */
import type { Words } from '../../catalogue/types';

/**
 * `satisfies` checks that each label is a pair of texts but keeps the literal keys, so an article
 * with a misspelt tag doesn't compile.
 */
export const tags = {
  panduan: ['Panduan', 'How-to'],
  kuota: ['Kuota', 'Data'],
  'isi-pulsa': ['Pulsa', 'Credit'],
  bayar: ['Pembayaran', 'Paying'],
  aktivasi: ['Aktivasi', 'Activation'],
  aman: ['Tips aman', 'Staying safe'],
  promo: ['Promo', 'Deals'],
} satisfies Record<string, Words>;

export interface Article {
  id: number;
  alias: string;
  category: string;
  /**
   * Indonesian first, then English. The search weighs a hit here ten times as much as one in the
   * answer.
   */
  question: Words;
  /** Markup. */
  answer: Words;
  /**
   * Keys of `tags`, not labels. An article without tags is left out of every tag listing.
   */
  tags?: (keyof typeof tags)[];
  offersChat?: boolean;
  isPopular?: boolean;
}

/**
 * With a first number of 601, the third article gets 603. The id and category come after the
 * spread, so they win over anything the entry itself carries.
 */
export const inCategory = (category: string, firstId: number, articles: Omit<Article, 'id' | 'category'>[]) =>
  articles.map((article, index): Article => ({ ...article, id: firstId + index, category }));

/**
 * Paragraphs go in unescaped, which lets articles use `<b>` inside them. A literal `<` or `&` must
 * therefore be written as an entity. The same holds for list entries.
 */
export const text = (...paragraphs: string[]) => paragraphs.map(paragraph => `<p>${paragraph}</p>`).join('');
const items = (entries: string[]) => entries.map(entry => `<li>${entry}</li>`).join('');
export const steps = (...entries: string[]) => `<ol>${items(entries)}</ol>`;
export const points = (...entries: string[]) => `<ul>${items(entries)}</ul>`;

/** The content server writes the addresses of its own pictures without its host. */
export const picture = (name: string, alt: string) => `<img src="/sites/default/files/${name}.png" alt="${alt}">`;

export const video = (id: string) => `<iframe src="https://www.youtube.com/embed/${id}"></iframe>`;
