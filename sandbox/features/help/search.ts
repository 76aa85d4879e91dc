import type { Words } from '../catalogue/types';
import { articles, categories } from './articles';
import { tags } from './articles/types';

const wordsIn = (text: string) =>
  text
    .replace(/<[^>]*>/g, ' ')
    .toLowerCase()
    .match(/[\p{L}\d]+/gu) ?? [];

/** With "quota" for "kuota", since the search field gives it as an example in English. */
const vocabularyOf = (texts: readonly Words[]) =>
  texts.flat().flatMap(text => wordsIn(text).flatMap(word => [word, word.replace(/^kuota/, 'quota')]));

/** The articles that hold a word of the keyword, those that ask about it first. Users mix the languages. */
export function findArticles(keyword: string) {
  const wanted = wordsIn(keyword);
  const hits = (texts: Words) => {
    const words = vocabularyOf([texts]);
    return wanted.filter(word => words.some(each => each.startsWith(word))).length;
  };
  return articles
    .map(article => ({ article, score: 10 * hits(article.question) + hits(article.answer) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map(({ article }) => article);
}

/** How many letters must change, two swapped neighbours counting as one. */
function distance(a: string, b: string) {
  const rows = [Array.from({ length: b.length + 1 }, (_, at) => at)];
  for (let i = 1; i <= a.length; i++) {
    rows[i] = [i];
    for (let j = 1; j <= b.length; j++) {
      const change = rows[i - 1][j - 1] + (a[i - 1] === b[j - 1] ? 0 : 1);
      rows[i][j] = Math.min(change, rows[i - 1][j] + 1, rows[i][j - 1] + 1);
      if (a[i - 1] === b[j - 2] && a[i - 2] === b[j - 1]) rows[i][j] = Math.min(rows[i][j], rows[i - 2][j - 2] + 1);
    }
  }
  return rows[a.length][b.length];
}

const headings = [
  ...articles.map(({ question }) => question),
  ...categories.map(({ title }) => title),
  ...Object.values<Words>(tags),
];
const spellings = [...new Set(vocabularyOf(headings))].filter(word => word.length > 3);
const allWords = [...spellings, ...vocabularyOf(articles.map(({ answer }) => answer))];

/** The keyword with its misspelt words put right, or nothing when there are none. */
export function corrected(keyword: string) {
  const given = wordsIn(keyword);
  const right = given.map(word => {
    if (word.length < 4 || allWords.some(each => each.startsWith(word))) return word;
    const nearest = spellings.map(each => ({ each, far: distance(word, each) })).sort((a, b) => a.far - b.far)[0];
    return nearest.far <= word.length / 4 ? nearest.each : word;
  });
  return right.join(' ') === given.join(' ') ? undefined : right.join(' ');
}
