import { demoNumbers } from '../sandbox/demoAccounts';
import { articles } from '../sandbox/features/articles/sections';
import { stampsOf } from '../sandbox/features/stamps/ledger';
import { ok } from '../sandbox/kit';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { skipSeconds } from './support/codes';
import { tryAgain } from './support/loads';
import { watchRequests } from './support/places';
import { answerPopup, button } from './support/presses';
import { scrollToEnd } from './support/scrolling';

const titleOf = (id: string) => articles.find(article => article.id === id)!.title[0];
const heading = (app: App) => app.page.getByTestId('ArticlePage').getByRole('heading').first();
const readToEnd = (app: App) => scrollToEnd(app.page.getByTestId('ArticlePage'));
async function seeStampsArrive({ page }: App) {
  await expect(page.getByTestId('MissionAnimation')).toBeVisible();
  await expect(page.getByTestId('MissionAnimation')).toBeHidden();
}
const openFeed = (app: App) => app.go('KTAINMENTDETAIL', { screen: 'DISCOVER' });

const earnedOn = (backend: Backend) =>
  stampsOf(backend.accounts.get(demoNumbers.active))
    .filter(({ code, itemId }) => code === 'A01' && articles.some(({ id }) => id === itemId))
    .map(({ itemId }) => itemId);

test('each article that is read to its end pays once, also when the next one opens in its place', async ({
  app,
  page,
  backend,
}) => {
  const note = page.getByTestId('ArticleStampNote');
  await app.signIn();
  await openFeed(app);
  await page.getByTestId('Discovernews-2-0').click();
  await expect(heading(app)).toHaveText(titleOf('1103'));
  await expect(note).toContainText('Baca sampai selesai');
  expect(backend.requests('getCounterReadingView')).toEqual([]);

  await readToEnd(app);
  await seeStampsArrive(app);
  await page.getByTestId('ArticleToTop').click();
  await expect(note).toContainText('Kamu sudah dapat');
  await readToEnd(app);

  await page.getByTestId('ArticleRelated').getByTestId('Article-1104').click();
  await expect(heading(app)).toHaveText(titleOf('1104'));
  await expect(heading(app)).toBeInViewport();
  await expect(note).toContainText('Baca sampai selesai');
  await readToEnd(app);
  await seeStampsArrive(app);
  expect(earnedOn(backend)).toEqual(['1104', '1103']);
  expect(backend.requests('getCounterReadingView')).toHaveLength(2);

  await app.pressBack();
  await app.expectStack('DASHBOARD', 'KTAINMENTDETAIL');
});

test('stamps still arrive for an article that has been left, without their popup', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('DISCOVERDETAIL', { article_id: '1101' });
  await expect(page.getByTestId('ArticleStampNote')).toBeVisible();
  const release = backend.hold('getCounterReadingView');
  await readToEnd(app);
  await expect.poll(() => backend.requests('getCounterReadingView')).toHaveLength(1);
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  release();
  await expect.poll(() => earnedOn(backend)).toEqual(['1101']);
  await expect.poll(async () => (await app.state()).kstamp.profile.totalKstamp).toBe(1260);
  expect((await app.state()).modal.isShow).toBe(false);
});

test('the list of all goes on without a gap, and shows one category at a time', async ({ app, page, backend }) => {
  const list = page.getByTestId('ArticleList');
  await app.signIn();
  await app.go('DISCOVERALL');
  await expect(list.getByTestId('Article-1101')).toBeVisible();
  await expect(async () => {
    await scrollToEnd(list);
    await expect(list.getByTestId('Article-1604')).toBeVisible({ timeout: 1000 });
    await expect(list).toContainText(texts['text.noLoadMore'].id, { timeout: 1000 });
  }).toPass();
  const { news } = await app.state();
  expect(news.listNewsFiltered.map(({ id }) => id).sort()).toEqual(articles.map(({ id }) => id).sort());

  await page.getByTestId('ArticleCategory').click();
  await page.getByTestId('106-5').click();
  await expect(list.getByTestId(/^Article-/)).toHaveCount(4);
  await page.getByTestId('ArticleSort').click();
  await page.getByTestId('txtTerpopularFilterArtikel-1').click();
  await expect(list.getByTestId(/^Article-/).first()).toContainText('Mi instan');

  backend.fail('getDiscoverArticleQuestraV3', { body: { status: 0 } });
  await page.getByTestId('ArticleCategory').click();
  await page.getByTestId('107-6').click();
  await expect(page.getByTestId('LoadLost')).toBeVisible();
});

test('whoever comes back from an article, or a day later, finds the same place in the list', async ({
  app,
  page,
  backend,
}) => {
  const list = page.getByTestId('ArticleList');
  const quiet = watchRequests(page);
  const last = list.getByTestId(`Article-${[...articles].sort((a, b) => b.daysAgo - a.daysAgo)[0].id}`);
  await app.signIn();
  await app.go('DISCOVERALL');
  await expect(list.getByTestId('Article-1101')).toBeVisible();
  await expect(async () => {
    await scrollToEnd(list);
    await expect(last).toBeVisible({ timeout: 1000 });
  }).toPass();
  async function readIt() {
    await last.click();
    await app.expectPage('DISCOVERDETAIL');
    await app.pressBack();
  }
  async function beAwayForADay() {
    await skipSeconds(page, backend, 24 * 3600);
    await app.leaveAndReturn();
  }
  for (const leave of [readIt, beAwayForADay]) {
    const row = await last.elementHandle();
    const asked = backend.requests('getDiscoverArticleV3').length;
    await leave();
    await expect.poll(() => backend.requests('getDiscoverArticleV3').length).toBeGreaterThan(asked);
    await expect(last).toBeInViewport();
    await expect.poll(async () => (await app.state()).news.listNewsFiltered.length).toBe(articles.length);
    await quiet();
    expect(await row?.isVisible(), 'it has never left the list').toBe(true);
  }
  // The games portal's follow once these have ended.
  await expect(async () => {
    await scrollToEnd(list);
    await expect(list.getByTestId('Article-1604')).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test('the list of all asks again for the sections and the games that it lacks', async ({ app, page, backend }) => {
  const list = page.getByTestId('ArticleList');
  const lifts = (['discoverSectionV3', 'getDiscoverArticleQuestraV3'] as const).map(operation =>
    backend.fail(operation, { cutOff: 'before' }),
  );
  await app.signIn();
  await app.go('DISCOVERALL');
  await expect(list.getByTestId('Article-1101')).toBeVisible();
  await page.getByTestId('ArticleCategory').click();
  await answerPopup(page, texts['popup.title.default'].id, texts['button.ok'].id);
  lifts[0]();
  await page.getByTestId('ArticleCategory').click();
  await page.getByTestId('ALL-0').click();
  await expect(async () => {
    await scrollToEnd(list);
    await expect(list.getByTestId('LoadLost')).toBeVisible({ timeout: 1000 });
  }).toPass();
  lifts[1]();
  await tryAgain(list);
  await expect(list.getByTestId(/^Article-16/).first()).toBeVisible();
});

test('a link opens an article newer than the feed, a second one replaces it, and one to nothing leads back', async ({
  app,
  page,
  backend,
}) => {
  const follow = (query: string) => app.call('links.receive', `kelvo://deeplink?${query}`);
  await app.signIn();
  const publish = backend.fail('getDiscoverArticleV3', { body: ok([]) });
  await openFeed(app);
  await expect(page.getByTestId('DiscoverSections').getByText('Questra').first()).toBeVisible();
  publish();
  await app.go('DASHBOARD');
  await follow('type=discover&articleId=1301');
  await expect(heading(app)).toHaveText(titleOf('1301'));
  await app.pressBack();
  await app.expectStack('DASHBOARD', 'KTAINMENTDETAIL');
  await expect(page.getByTestId('Discovernews-2-0')).toBeVisible();

  await follow('type=article_detail&id=1102');
  await expect(heading(app)).toHaveText(titleOf('1102'));
  await follow('type=article_detail&id=1201');
  await expect(heading(app)).toHaveText(titleOf('1201'));
  await page.getByTestId('ArticleRelated').getByTestId('Article-1202').click();
  await expect(heading(app)).toHaveText(titleOf('1202'));
  await follow('type=article_detail&id=1201');
  await expect(heading(app)).toHaveText(titleOf('1201'));
  for (const nothing of ['type=article_detail&id=gone', 'type=article_detail']) {
    await follow(nothing);
    await answerPopup(page, texts['popup.title.default'].id, texts['button.ok'].id);
    await app.expectStack('DASHBOARD', 'KTAINMENTDETAIL');
  }
});

test('an article stays open while the next one is lost, which comes at another tap or link', async ({
  app,
  page,
  backend,
}) => {
  const follow = (id: string) => app.call('links.receive', `kelvo://deeplink?type=article_detail&id=${id}`);
  const next = page.getByTestId('ArticleRelated').getByTestId('Article-1104');
  await app.signIn();
  let lift = backend.fail('getDiscoverArticleV3', { cutOff: 'before' });
  await follow('1103');
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  lift();
  await follow('1103');
  await expect(heading(app)).toHaveText(titleOf('1103'));
  await expect(next).toBeVisible();

  lift = backend.fail('getDiscoverArticleV3', { cutOff: 'before' });
  await next.click();
  await answerPopup(page, texts['popup.title.default'].id, texts['button.ok'].id);
  await app.leaveAndReturn();
  await expect(heading(app)).toHaveText(titleOf('1103'));
  await expect(page.getByTestId('popup')).toBeHidden();
  lift();
  backend.fail('discoverSectionV3', { cutOff: 'before' });
  await next.click();
  await expect(heading(app)).toHaveText(titleOf('1104'));
  await expect(page.getByTestId('ArticleRelated')).toBeHidden();

  await page.getByTestId('screen-DiscoverDetail').getByTestId('Notificationid').click();
  await expect
    .poll(() => app.call('share.offered'))
    .toEqual([{ message: expect.stringMatching(/deeplink\?type=article_detail&id=1104$/) }]);
});

test('the panel on top says when its articles alone are lost, while another feed hangs', async ({
  app,
  page,
  backend,
}) => {
  backend.hold('getDiscoverArticleQuestraV3');
  await page.route(/_limit=20&_is_highlight=1/, route => route.abort());
  await app.signIn();
  await openFeed(app);
  const panel = page.getByTestId('DiscoverSections');
  await expect(panel.getByTestId('LoadLost')).toHaveCount(1);
  await page.unrouteAll();
  await panel.getByTestId('LoadLost').getByRole('button').click();
  await expect(panel.getByTestId('LoadLost')).toHaveCount(0);
});

test('an article that fits on the screen can be read to its end too', async ({ app, page, backend }) => {
  const article = {
    id: '1301',
    discover: 101,
    article_title_id: 'Kabar singkat',
    article_content_id: '<p>Sekian.</p>',
  };
  backend.fail('getDiscoverArticleV3', { body: ok([article]) });
  backend.fail('getDiscoverArticle', { body: ok([]) });
  await app.signIn();
  await app.go('DISCOVERDETAIL', { article_id: '1301' });
  await expect(page.getByText('Sekian.')).toBeVisible();
  await readToEnd(app);
  await expect.poll(() => backend.requests('getCounterReadingView')).toHaveLength(1);
});

test('an article opens before its related ones, and is shared with its picture and a link', async ({ app, page }) => {
  await app.signIn();
  let release = () => {};
  const gate = new Promise<void>(resolve => (release = resolve));
  await page.route(/_limit=20/, route => gate.then(() => route.continue()));
  await app.go('DISCOVERDETAIL', { article_id: '1301' });
  await expect(heading(app)).toHaveText(titleOf('1301'));
  release();
  await expect(page.getByTestId('ArticleRelated')).toBeVisible();
  await page.getByTestId('screen-DiscoverDetail').getByTestId('Notificationid').click();
  await expect
    .poll(() => app.call('share.offered'))
    .toEqual([
      expect.objectContaining({
        url: expect.stringContaining('article-share-trips.png'),
        message: expect.stringMatching(/^Sehari di Bandung.*deeplink\?type=article_detail&id=1301$/),
      }),
    ]);
});

test('a guest reads what is marked for guests, uncounted, and is asked to join for the rest', async ({
  app,
  page,
  backend,
}) => {
  const invitation = page.getByText(texts['guestMode.popup.title'].id);
  await app.start({ device: { language: 'id' } });
  await button(page, texts['guestMode.button.try'].id).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('KTAINMENTGUEST');
  await page.getByText(texts['article.navbar'].id, { exact: true }).click();
  await page.getByTestId('Article-1301').click();
  await expect(heading(app)).toHaveText(titleOf('1301'));
  await readToEnd(app);
  await app.pressBack();

  await app.go('KTAINMENTDETAILGUEST', { screen: 'DISCOVERGUEST' });
  await page.getByTestId('Discovernews-2-1').click();
  await expect(invitation).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(invitation).toBeHidden();

  await page.getByTestId('Discovernews-2-0').click();
  await expect(heading(app)).toHaveText(titleOf('1103'));
  await readToEnd(app);
  await page.getByTestId('ArticleRelated').getByTestId('Article-1104').click();
  await expect(invitation).toBeVisible();
  await app.expectStack('ONBOARDING', 'DASHBOARDGUEST', 'KTAINMENTDETAILGUEST');
  expect(backend.requests('getCounterReadingView')).toEqual([]);
});
