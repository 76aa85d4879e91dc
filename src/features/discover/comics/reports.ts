import type { ComicChapter, SelectedComic } from '@/store/slices/comic';

export const comicReport = ({ id = '', title = '', company }: SelectedComic) => ({
  comic_id: id,
  comic_title: title,
  comic_author: company?.name ?? '',
});

export const chapterReport = (comic: SelectedComic, chapterName = '') => ({
  ...comicReport(comic),
  comic_chapter: chapterName,
});

export const readReport = (comic: SelectedComic, { chapter }: Partial<ComicChapter>) =>
  chapterReport(comic, chapter?.name);
