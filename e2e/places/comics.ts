import type { AppPlace, Fixtures, Places } from '../support/places';

const preview = { route: 'COMICPREVIEW', params: { comic_id: 1 }, shows: 'itemEpisodePreview--0' } satisfies AppPlace;
const reader = { route: 'COMICDETAIL', params: { comic_id: 1, chapter_id: 101 } } satisfies Partial<AppPlace>;

const inReader = async ({ app, page }: Fixtures) => {
  await app.go('COMICDETAIL', reader.params);
  await page.getByTestId('ComicPage').first().waitFor();
};

export const places: Places = {
  list: { route: 'COMICLIST', host: 'DISCOVERALL', shows: 'contKomik-0-list' },
  grid: {
    route: 'COMICLIST',
    host: 'DISCOVERALL',
    before: async ({ app, page }) => {
      await app.go('DISCOVERALL', { screen: 'COMICLIST' });
      await page.getByTestId('contKomik-0-list').waitFor();
    },
    open: ({ page }) => page.getByTestId('ComicLayout').click(),
    shows: 'contKomik-0-grid',
  },
  preview: { ...preview, isLong: true },
  rating: {
    ...preview,
    before: async ({ app, page }) => {
      await app.go('COMICPREVIEW', preview.params);
      await page.getByTestId(preview.shows).waitFor();
    },
    open: ({ page }) => page.getByTestId('ComicRateBtn').click(),
    leave: ({ page }) => page.getByTestId('ComicRatingClose').click(),
    shows: 'ComicRatingSubmit',
  },
  reader: { ...reader, shows: 'ComicPage' },
  across: {
    ...reader,
    before: async fixtures => {
      await inReader(fixtures);
      await fixtures.page.getByTestId('ComicModeBtn').click();
    },
    open: ({ page }) => page.getByTestId('txtModeBacaHorizontal-1').click(),
    shows: 'ComicPagesAcross',
  },
  chapters: {
    ...reader,
    before: inReader,
    open: ({ page }) => page.getByTestId('daftarChapterBacaKomik').click(),
    shows: 'listDaftarChapter-0',
  },
};
