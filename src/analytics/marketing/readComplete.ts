/*
 * Reports a comic or article read to its end, with the fields that identify it.
 */
import { taggedFields } from './rows';

export const insiderReadComplete = {
  onReadCompleteComic: taggedFields('comic_read', 'comic_id', 'comic_title', 'comic_author', 'comic_chapter'),
  onReadCompleteArticle: taggedFields('article_read', 'id', 'title', 'author'),
};
