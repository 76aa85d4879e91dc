import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { comicsOf, readerOf } from '../sandbox/features/comics';
import { stampsOf } from '../sandbox/features/stamps/ledger';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { tryAgain } from './support/loads';
import { scrollToEnd } from './support/scrolling';

const ROOM_12 = 1;
const FIRST_CHAPTER = 101;

async function openPreview(app: App, page: Page, id = ROOM_12) {
  await app.go('COMICPREVIEW', { comic_id: id });
  await page.getByTestId('itemEpisodePreview--0').waitFor();
}

const header = (page: Page) => page.getByTestId('ComicReaderHeader');

/** The first page's picture, once it has come. */
async function firstPicture(page: Page) {
  const slot = page.getByTestId('ComicPage').first();
  const picture = slot.locator('img[src*="comic-"]');
  await picture.waitFor();
  await expect(slot.getByTestId('ComicPageLoading')).toHaveCount(0);
  return picture;
}

test('the list goes on to its end, narrows to a genre, and shows what a visit has changed', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('DISCOVERALL', { screen: 'COMICLIST' });
  await expect(page.getByTestId('contKomik-0-list')).toContainText('Anak Kos');
  await scrollToEnd(page.getByTestId('ComicShelf'));
  await expect.poll(async () => (await app.state()).comic.list_filtered.length).toBe(12);

  await page.getByTestId('ComicGenre').click();
  await page.getByRole('dialog').getByText('Romansa').click();
  await expect(page.getByTestId('contKomik-0-list')).toContainText('Satu Gerbong');
  await expect(page.getByTestId(/^contKomik-/)).toHaveCount(2);
  await page.getByTestId('ComicLayout').click();
  await page.getByTestId('contKomik-0-grid').click();

  await page.getByTestId('ComicRateBtn').click();
  await page.getByRole('radio').nth(3).click();
  await page.getByTestId('ComicRatingSubmit').click();
  await expect(page.getByTestId('toast')).toContainText(texts['comic_preview.text.success_rating'].id);
  await page.getByTestId('screen-ComicPreview').getByTestId('ArrowBackBtn').click();
  await expect.poll(async () => (await app.state()).comic.list_filtered[0].user_rating).toBe(4);
  expect(backend.requests('getComicV3').at(-1)!.query).toMatchObject({ _start: '0', _limit: '2' });

  // Last, since the site's own tab slows this one down.
  await page.getByTestId('ComicLayout').click();
  await page.getByTestId('ComicCompany-5').click();
  await expect.poll(() => app.call('links.opened')).toEqual([`${app.origin}/site/studio/pojok`]);
  await app.expectPage('COMICLIST');
});

test('a genre that does not load shows no comics of another one', async ({ app, page, backend }) => {
  const first = page.getByTestId('contKomik-0-list');
  await app.signIn();
  await app.go('DISCOVERALL', { screen: 'COMICLIST' });
  await expect(first).toContainText('Anak Kos');
  const lift = backend.fail('getComicV3', { cutOff: 'before' });
  await page.getByTestId('ComicGenre').click();
  await page.getByRole('dialog').getByText('Romansa').click();
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  lift();
  await expect(first).toHaveCount(0);
  await tryAgain(page);
  await expect(first).toContainText('Satu Gerbong');

  await app.go('DASHBOARD');
  backend.failOnce('getComicV3', { cutOff: 'before' });
  await app.go('DISCOVERALL', { screen: 'COMICLIST' });
  await tryAgain(page);
  await expect(first).toContainText('Anak Kos');

  // What is kept from an earlier visit is of its genre, too.
  await app.go('DASHBOARD');
  backend.fail('getComicV3', { delay: 60_000 });
  await app.go('DISCOVERALL', { screen: 'COMICLIST' });
  await expect(first).toContainText('Anak Kos');
  await page.getByTestId('ComicGenre').click();
  await page.getByRole('dialog').getByText('Romansa').click();
  await expect(first).toHaveCount(0);
});

test('a stored rating counts, also when the fresh figures fail', async ({ app, page, backend }) => {
  await app.signIn();
  await openPreview(app, page);
  await page.getByTestId('ComicRateBtn').click();
  await page.getByRole('radio').nth(4).click();
  backend.failOnce('getComicV3', { httpStatus: 200, body: { status: 0 } });
  await page.getByTestId('ComicRatingSubmit').click();
  await expect(page.getByTestId('toast')).toBeVisible();
  const account = backend.accounts.get(demoNumbers.active);
  expect(readerOf(account).stars[ROOM_12]).toBe(5);
  await expect.poll(() => stampsOf(account)[0]).toMatchObject({ code: 'C01', itemId: String(ROOM_12) });
});

test('reading to the end and liking earn their stamps on the chapter that was read', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.active);
  await app.signIn();
  await openPreview(app, page);
  await page.getByTestId('itemEpisodePreview--2').click();
  await expect(header(page)).toContainText('Kamar Nomor 12');
  await expect(page.getByTestId('ComicLikeStamps')).toBeVisible();
  await firstPicture(page);
  expect(backend.requests('getComicRead')).toEqual([]);

  const answer = backend.hold('submitMission');
  await scrollToEnd(page.getByTestId('ComicPagesDown'));
  await expect.poll(() => backend.requests('submitMission').length).toBe(1);
  await page.getByTestId('ComicPagesDown').evaluate(list => void (list.scrollTop = 0));
  await page.getByTestId('ComicRight').click();
  await expect(header(page)).toContainText('Mi Terakhir');
  answer();
  await expect.poll(() => stampsOf(account)[0]).toMatchObject({ code: 'C02', itemId: String(FIRST_CHAPTER) });
  expect((await app.state()).comic.chapter.isHasSubmitMission).toEqual({ C02: false, C03: false });

  backend.failOnce('postLikeComic', { acts: true, notJson: true, httpStatus: 502 });
  await page.getByTestId('likeBacaKomik').click();
  await expect.poll(() => stampsOf(account)[0]).toMatchObject({ code: 'C03', itemId: String(FIRST_CHAPTER + 1) });
  await expect(page.getByTestId('ComicLikeStamps')).toHaveCount(0);
  await expect(page.getByTestId('ComicLikes')).toHaveText('5101');
  await expect(page.getByTestId('popup')).toHaveCount(0);
});

test('a preview that is slow to load leaves the chapter alone that is being read by then', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await openPreview(app, page);
  await page.getByTestId('itemEpisodePreview--2').click();
  const answer = backend.hold('getComicV3');
  await page.getByTestId('btnBackBacaKomik').click();
  await expect.poll(() => backend.requests('getComicV3').length).toBe(2);
  await page.getByTestId('itemEpisodePreview--1').click();
  await expect(header(page)).toContainText('Mi Terakhir');
  const arrival = page.waitForResponse(/[?&]_id=/);
  answer();
  await arrival;
  await app.dispatch('getComicListTag');
  await expect(header(page)).toContainText('Mi Terakhir');
});

test('a comic that is on show stays when it cannot be loaded once more', async ({ app, page, backend }) => {
  await app.signIn();
  await openPreview(app, page);
  backend.fail('getComic', { cutOff: 'before' });
  await page.getByTestId('itemEpisodePreview--2').click();
  await firstPicture(page);
  await page.getByTestId('btnBackBacaKomik').click();
  await expect.poll(() => backend.requests('getComic').length).toBe(3);
  await expect(page.getByTestId('itemEpisodePreview--2')).toBeVisible();
  await expect(page.getByTestId('popup')).toHaveCount(0);
});

test('a chapter whose pictures are lost counts as read only at its end', async ({ app, page, backend }) => {
  comicsOf(backend.world).pages[FIRST_CHAPTER] = [1, 2].map(at => `${app.origin}/media/lost-${at}.webp`);
  await app.signIn();
  await app.go('COMICDETAIL', { comic_id: ROOM_12, chapter_id: FIRST_CHAPTER });
  const slot = page.getByTestId('ComicPage').first();
  await slot.locator('img:not([src*="lost"])').first().waitFor();
  await expect(slot.getByTestId('ComicPageLoading')).toHaveCount(0);
  await app.dispatch('getComicListTag');
  expect(backend.requests('getComicRead')).toEqual([]);
  await scrollToEnd(page.getByTestId('ComicPagesDown'));
  await expect.poll(() => backend.requests('getComicRead').length).toBe(1);
});

test('a long chapter shows its first page while the others are on their way, and turns across', async ({
  app,
  page,
  backend,
}) => {
  comicsOf(backend.world).pages[FIRST_CHAPTER] = Array.from(
    { length: 60 },
    (_, at) => `${app.origin}/media/comic-anak-kos-1-1-id.webp?page=${at}`,
  );
  let asked = 0;
  await page.route(/\?page=(?!0$)/, () => void asked++);
  await app.signIn();
  await app.go('COMICDETAIL', { comic_id: ROOM_12, chapter_id: FIRST_CHAPTER });
  await firstPicture(page);
  expect(await page.getByTestId('ComicPage').count()).toBeLessThan(6);
  expect(asked).toBeLessThan(6);

  await page.getByTestId('ComicPage').first().click();
  await expect(header(page)).toHaveCount(0);
  await page.getByTestId('ComicPage').first().click();
  await page.getByTestId('ComicModeBtn').click();
  await page.getByTestId('txtModeBacaHorizontal-1').click();
  await expect(page.getByTestId('ComicPagesAcross')).toBeVisible();
  await expect(page.getByTestId('ComicLeft')).toHaveCount(0);
  await page.getByTestId('ComicRight').click();
  await expect(page.getByTestId('ComicLeft')).toBeVisible();
  expect(await page.getByTestId('ComicPage').count()).toBeLessThan(4);
  expect(backend.requests('getComicRead')).toEqual([]);
});

test('a link to a comic opens it above the list, and the list above the hub', async ({ app, page }) => {
  await app.signIn();
  await app.call('links.receive', 'kelvo://deeplink?type=comic&comicId=3');
  await expect(page.getByTestId('screen-ComicPreview')).toContainText('Kucing Pak RT');
  await app.expectStack('DASHBOARD', 'DISCOVERALL', 'COMICPREVIEW');
  await page.getByTestId('screen-ComicPreview').getByTestId('ArrowBackBtn').click();
  await expect(page.getByTestId('contKomik-2-list')).toContainText('Kucing Pak RT');
  await app.expectPage('COMICLIST');

  // Not among the first ones of the list.
  await app.call('links.receive', 'kelvo://deeplink?type=comic&comicId=12');
  await expect(page.getByTestId('screen-ComicPreview')).toContainText('Detektif Lampu Merah');
});

test('a linked comic opens only while the comics are in front', async ({ app, page, backend }) => {
  await app.signIn();
  backend.fail('getComicV3', { delay: 2000 });
  await app.call('links.receive', 'kelvo://deeplink?type=comic&comicId=3');
  await app.expectPage('COMICLIST');
  const tabs = page.getByTestId('KelvoDiscoverComicBtn');
  await tabs.first().click();
  await expect.poll(async () => (await app.state()).comic.list_filtered.length).toBeGreaterThan(0);
  await tabs.last().click();
  await expect(page.getByTestId('contKomik-0-list')).toBeInViewport();
  await app.expectStack('DASHBOARD', 'DISCOVERALL');
});

test('the genres load with the comics, and once more when they are wanted', async ({ app, page, backend }) => {
  await app.signIn();
  const lift = backend.fail('getComicListTag', { cutOff: 'before' });
  await app.go('DISCOVERALL');
  await expect(page.getByTestId('Article-1101')).toBeVisible();
  expect(backend.requests('getComicListTag')).toEqual([]);
  await page.getByTestId('KelvoDiscoverComicBtn').last().click();
  await expect.poll(() => backend.requests('getComicListTag').length).toBe(1);
  await expect(page.getByTestId('popup')).toHaveCount(0);
  await page.getByTestId('ComicGenre').click();
  await expect(page.getByTestId('popup')).toBeVisible();
  await app.pressBack();
  lift();
  await page.getByTestId('ComicGenre').click();
  await expect(page.getByRole('dialog').getByText('Romansa')).toBeVisible();
});

test('a second link opens its own chapter, and one to a comic that has gone leads back', async ({ app, page }) => {
  await app.signIn();
  await app.go('COMICDETAIL', { comic_id: '1', chapter_id: '101' });
  await expect(header(page)).toContainText('Kamar Nomor 12');
  await app.go('COMICDETAIL', { comic_id: '2', chapter_id: '202' });
  await expect(header(page)).toContainText('Menara di Bukit');

  await app.go('COMICDETAIL', { comic_id: '999' });
  await expect(page.getByText(texts['popup.title.default'].id)).toBeVisible();
  await expect(page.getByTestId('ComicPage')).toHaveCount(0);
  await page.getByRole('button', { name: texts['button.ok'].id }).click();
  await app.expectStack('DASHBOARD');
});

test('a chapter whose reading was not counted counts when its end is reached again', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('COMICDETAIL', { comic_id: ROOM_12, chapter_id: FIRST_CHAPTER });
  await firstPicture(page);
  const pages = page.getByTestId('ComicPagesDown');
  async function readAgain() {
    await pages.evaluate(list => void (list.scrollTop = 0));
    await expect(page.getByTestId('ComicReaderHeader')).toBeVisible();
    await scrollToEnd(pages);
  }
  const lift = backend.fail('getComicRead', { cutOff: 'before' });
  await scrollToEnd(pages);
  await expect(page.getByTestId('popup')).toBeVisible();
  await app.pressBack();
  await readAgain();
  // One scroll may reach the end twice.
  await expect.poll(() => backend.requests('getComicRead').length).toBeGreaterThan(1);
  lift();
  await readAgain();
  await expect(page.getByTestId('popup')).toBeHidden();
  const account = backend.accounts.get(demoNumbers.active);
  await expect.poll(() => stampsOf(account)[0]).toMatchObject({ code: 'C02', itemId: String(FIRST_CHAPTER) });
});

test('two fingers enlarge a page, and the card is shared as a picture', async ({ app, page }) => {
  await app.signIn(undefined, { share: { outcome: 'shared' } });
  await openPreview(app, page);
  await page.getByTestId('ComicContinueBtn').click();
  const picture = await firstPicture(page);
  const before = (await picture.boundingBox())!;

  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', reach: number) =>
    screen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: reach ? [-reach, reach].map((by, id) => ({ x: 195 + by, y: 300, id })) : [],
    });
  await touch('touchStart', 30);
  for (const reach of [40, 55, 70, 90]) await touch('touchMove', reach);
  await touch('touchEnd', 0);
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeGreaterThan(before.width * 1.5);

  await page.getByTestId('shareBacaKomik').click();
  const shared = () => app.call<{ url: string; filename: string }[]>('share.offered');
  await expect.poll(async () => (await shared()).length).toBe(1);
  expect((await shared())[0]).toMatchObject({
    url: expect.stringMatching(/^data:image\/jpeg/),
    filename: 'comic-1',
  });

  await page.getByTestId('ComicLeft').click();
  await expect(header(page)).toContainText('Mi Terakhir');
  await firstPicture(page);
  await page.mouse.move(195, 400);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 200);
      return page.getByTestId('ComicPagesDown').evaluate(list => list.scrollTop);
    })
    .toBeGreaterThan(0);
});

test('a guest who comes by the list is asked to join for a rating and for a like', async ({ app, page }) => {
  const invitation = page.getByText(texts['guestMode.popup.title'].id);
  await app.start({ device: { language: 'id' } });
  await page.getByRole('button', { name: texts['guestMode.button.try'].id, exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('DISCOVERALL', { screen: 'COMICLIST' });
  await page.getByTestId('contKomik-0-list').click();
  await page.getByTestId('ComicRateBtn').click();
  await expect(invitation).toBeVisible();
  await app.pressBack();
  await page.getByTestId('itemEpisodePreview--1').click();
  await page.getByTestId('likeBacaKomik').click();
  await expect(invitation).toBeVisible();
});
