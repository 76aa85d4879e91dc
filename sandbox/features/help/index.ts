/*
 * Answers the app's requests for help content: categories, article lists, details, tags and
 * search. Handlers pick articles from the shared lists, put them in the app's field names and
 * choose the language of the call. Lists carry only the short form from `entryOf`; the app gets
 * the full answer by sending the alias to `faqDetail`. The chat pages and the rating handlers are
 * merged in here, so the whole feature is registered as one object.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { file, ok, pathOf, refuse, type Call, type Feature, type PageCall } from '../../kit';
import { allArticles, articles, categories } from './articles';
import { tags, type Article } from './articles/types';
import { chatPages } from './chatPage';
import { ratings } from './ratings';
import { corrected, findArticles } from './search';

const PAGE_LENGTH = 10;
/**
 * How many articles a category shows when the app doesn't ask for the whole of it.
 */
const RELATED = 5;

/**
 * `hasOwn` rather than `in`, because `in` would also accept inherited names such as `toString`,
 * and the tag lookup would then yield something other than a label.
 */
const isTag = (name: unknown): name is keyof typeof tags => typeof name === 'string' && Object.hasOwn(tags, name);

const entryOf = ({ id, alias, question }: Article, { inLanguage }: Call) => ({
  id: String(id),
  title: inLanguage(...question),
  field_faq_alias: alias,
});

/** As the editor of the content server stores it. */
const escapedMarkup = (text: string) => `&lt;p&gt;${text}&lt;/p&gt;`;

/**
 * `basename` keeps only the last part of the requested name, so directories in it are ignored and
 * the picture is looked up directly in the media folder.
 */
function articlePicture({ params }: PageCall) {
  const stored = path.join(__dirname, '../../media', path.basename(params.name));
  return file('image/png', readFileSync(stored));
}

export const help: Feature = {
  pages: {
    ...chatPages,
    // The app joins two addresses that both bring a slash.
    [`${pathOf('URL_CMS')}//sites/default/files/:name`]: articlePicture,
  },

  guests: {
    ...ratings,

    // The id is the position counted from 1, so reordering the categories changes their ids. The
    // alias is what `faqCategoryRelated` looks for.
    faqCategory: ({ inLanguage }) =>
      ok(
        categories.map(({ alias, picture, title, description }, index) => ({
          category_id: String(index + 1),
          category_alias: alias,
          category_title: inLanguage(...title),
          category_image: `/media/help-${picture}.png`,
          category_desc: escapedMarkup(inLanguage(...description)),
        })),
      ),

    frequentlyQuestions: call =>
      ok(
        articles
          .filter(({ isPopular }) => isPopular)
          .map(article => ({ ...entryOf(article, call), category_alias: article.category })),
      ),

    // An unknown category and one without articles are refused alike. The list is cut to the first
    // five in their stored order, unless the header asks for all or it is the help about a
    // transaction. `slice` with an undefined end returns everything.
    faqCategoryRelated(call) {
      const listed = allArticles.filter(({ category }) => category === call.body.data);
      if (listed.length === 0) return refuse('category not found');
      const isWhole = call.headers.is_by_category === '1' || call.body.data === 'transaction-helps';
      return ok(listed.slice(0, isWhole ? undefined : RELATED).map(article => entryOf(article, call)));
    },

    // Unlike a category, an unknown alias isn't refused but gives an empty list. A found article
    // also comes in a list, of one entry. Without tags, `sub_category_alias` is an empty string
    // and `sub_list` is empty.
    faqDetail({ body, inLanguage }) {
      const article = allArticles.find(({ alias }) => alias === body.data);
      if (!article) return ok([]);
      const { tags: names = [] } = article;
      return ok([
        {
          nid: String(article.id),
          title: inLanguage(...article.question),
          body: inLanguage(...article.answer),
          faq_alias: article.alias,
          field_faq_use_chat: article.offersChat ? '1' : '0',
          category_alias: article.category,
          sub_category_alias: names.join(','),
          sub_list: names.map(name => ({
            list_sub_category_name: inLanguage(...tags[name]),
            list_sub_category_alias: name,
          })),
        },
      ]);
    },

    // Pages count from 0. With 12 tagged articles, page 0 shows ten, page 1 takes positions 10 to
    // 19 and so shows the last two, and `pages` is 2. An unknown tag isn't an error: it gives an
    // empty list with a count of 0. The count is taken before the cut, so it covers all pages.
    faqTagging(call) {
      const { data: name, page } = call.body;
      if (typeof page !== 'number') return refuse('page is missing');
      const tagged = isTag(name) ? articles.filter(article => article.tags?.includes(name)) : [];
      const shown = tagged.slice(page * PAGE_LENGTH, (page + 1) * PAGE_LENGTH);
      return ok(
        shown.map(article => ({ ...entryOf(article, call), field_faq_category: article.category })),
        {
          pagers: {
            count: String(tagged.length),
            current_page: page,
            items_per_page: PAGE_LENGTH,
            pages: Math.ceil(tagged.length / PAGE_LENGTH),
          },
        },
      );
    },

    // A missing or blank keyword holds no words, so nothing scores and the list is empty.
    faqSearchKeywordRecommendation: ({ query, inLanguage }) =>
      ok(
        findArticles(query.q ?? '').map(({ alias, question }) => ({
          title: inLanguage(...question),
          alias,
        })),
      ),

    // `corrected` returns nothing when no word needs changing, and the app then gets an empty list
    // instead of its own keyword back.
    faqSuggestionList({ query }) {
      const suggestion = corrected(query.q ?? '');
      return ok(suggestion ? [{ suggestion }] : []);
    },
  },
};
