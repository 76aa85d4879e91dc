import { ok, refuse, type Feature } from '../../kit';
import { articles } from './articles';
import { chatPages } from './chatPage';

export const help: Feature = {
  pages: chatPages,
  guests: {
    faqCategoryRelated({ body, inLanguage }) {
      const listed = articles.filter(({ category }) => category === body.data);
      if (listed.length === 0) return refuse('category not found');
      return ok(
        listed.map(({ id, alias, question }) => ({
          id: String(id),
          title: inLanguage(...question),
          field_faq_alias: alias,
        })),
      );
    },

    faqDetail({ body, inLanguage }) {
      const article = articles.find(({ alias }) => alias === body.data);
      if (!article) return refuse('article not found', { data: [] });
      return ok([
        {
          nid: String(article.id),
          title: inLanguage(...article.question),
          body: inLanguage(...article.answer),
          faq_alias: article.alias,
          field_faq_use_chat: article.offersChat ? '1' : '0',
          category_alias: article.category,
          sub_category_alias: '',
          sub_list: [],
        },
      ]);
    },
  },
};
