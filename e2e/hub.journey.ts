import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { tryAgain } from './support/loads';

const visitor = 'iframe[title="In-app browser"]';
const tab = (name: string) => `[data-testid="${name}"][role=tab]`;

test('each section fills when its own answer has come, and a failed one can be tried again', async ({
  app,
  page,
  backend,
}) => {
  // No section needs the entry points, which hang when they are asked for once more.
  backend.failOnce('getGlobalConfigs', { cutOff: 'before' });
  backend.hold('getGlobalConfigs');
  await app.signIn();
  const release = backend.hold('getComicV3');
  backend.failOnce('getVideoSection', { httpStatus: 503 });
  await app.go('KTAINMENT');
  await expect(page.getByTestId('Game-star')).toBeVisible();
  await expect(page.getByTestId('KtaimeComic-0')).toHaveCount(0);
  await expect(page.getByTestId('Hub-video').getByTestId('LoadLost')).toBeVisible();
  release();
  await expect(page.getByTestId('KtaimeComic-0')).toBeVisible();

  await tryAgain(page.getByTestId('Hub-video'));
  await expect(page.getByTestId('Hub-video').getByText('Kereta Pagi ke Timur')).toBeVisible();
  await page.getByTestId('chip-discover-Artikel').click();
  await expect(page.getByTestId('KtaimeComic-0')).not.toBeInViewport();
});

test('nothing moves while the sections arrive', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).is_join_vanilla = true;
  await app.signIn();
  const answers = ['getListNonTelco', 'getKstampConfiguration', 'miniGame', 'getComicV3', 'getListReward'] as const;
  const releases = [...answers, 'getVideoSection' as const].map(operation => backend.hold(operation));
  const heights = () =>
    page
      .getByTestId('screen-KTainment')
      .getByTestId(/^Hub-/)
      .evaluateAll(sections => sections.map(section => section.clientHeight));
  await app.go('KTAINMENT');
  await expect(page.getByTestId('Thread-101')).toBeAttached();
  const before = await heights();
  releases.forEach(release => release());
  await expect(page.getByTestId('Game-star')).toBeAttached();
  await expect(page.getByTestId('KtaimeComic-0')).toBeAttached();
  await expect(page.getByTestId('Hub-space').getByTestId('AmountKstamp')).toHaveText('+ 30');
  await expect(page.getByTestId('Hub-reward').getByTestId(/^Reward/)).not.toHaveCount(0);
  const after = await heights();
  expect(after).toHaveLength(7);
  after.forEach((height, at) => expect(Math.abs(height - before[at])).toBeLessThan(5));
});

test('the play tab keeps its place while it loads, and offers what failed once more', async ({
  app,
  page,
  backend,
}) => {
  const tab = page.getByTestId('screen-Entertainment');
  const top = async () => (await page.getByTestId('KelvoBioskop').boundingBox())!.y;
  await app.signIn();
  const restore = (['getPodcasts', 'settingTunevo'] as const).map(operation =>
    backend.fail(operation, { body: { status: 0 } }),
  );
  await app.go('KTAINMENTDETAIL');
  await expect(tab.getByTestId('LoadLost')).toHaveCount(3);

  restore.forEach(end => end());
  const releases = (['getPodcasts', 'getPodcasts', 'settingTunevo'] as const).map(operation => backend.hold(operation));
  await tab.getByTestId('LoadLost').first().getByRole('button').click();
  await expect(tab.getByTestId('LoadLost')).toHaveCount(0);
  const before = await top();
  backend.failOnce('songList', { body: { status: 0 } });
  releases.forEach(release => release());
  await expect(tab.getByTestId(/^ContentPodcast/)).not.toHaveCount(0);
  await expect(tab.getByTestId(/^PoscastItem/)).not.toHaveCount(0);
  await tab.getByTestId('Playbtn').click();
  await expect(tab.getByTestId('NowPlaying')).toContainText('-');
  expect(Math.abs((await top()) - before)).toBeLessThan(5);
});

test('the play tab leaves out what the server has nothing of, with its chip', async ({ app, page, backend }) => {
  for (const operation of ['getPodcasts', 'getVideoSection'] as const) {
    backend.fail(operation, { body: { status: 1, data: [] } });
  }
  backend.hold('settingTunevo');
  await app.signIn();
  await app.go('KTAINMENTDETAIL');
  await expect(page.getByTestId('KelvoBioskop')).toBeVisible();
  await expect(page.getByText(/^(Podcast|Podcast Teratas|Video)$/).filter({ visible: true })).toHaveCount(0);
});

test('the first visit has a tour, which comes back until it has been seen', async ({ app, page }) => {
  await app.signIn(demoNumbers.active, { isFirstVisit: true });
  await app.go('KTAINMENT');
  await expect(page.getByTestId('tootlipStep')).toHaveText('1/3');
  await app.go('PROFILE');
  await expect(page.getByTestId('tooltip')).toBeHidden();
  await app.pressBack();
  await expect(page.getByTestId('tootlipStep')).toHaveText('1/3');

  await page.getByRole('button', { name: 'Lanjut' }).click();
  await expect(page.getByTestId('stepDescription')).toContainText('200');
  await page.getByRole('button', { name: 'Lanjut' }).click();
  await page.getByRole('button', { name: 'Selesai' }).click();
  await expect(page.getByTestId('tooltip')).toBeHidden();
  await page.locator(tab('UpdatesId')).click();
  await app.expectPage('THELATEST');
  await page.locator(tab('KtainmentId')).click();
  await app.expectPage('KTAINMENT');
  await page.getByTestId('ktainmentDetail.tab.discoverId').click();
  await app.expectPage('DISCOVER');
});

test('a press that comes before the tour counts, and the tour follows at the next visit', async ({ app, page }) => {
  await app.signIn(demoNumbers.active, { isFirstVisit: true });
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 2000);
  await app.go('KTAINMENT');
  await page.getByTestId('ktainmentDetail.tab.discoverId').click();
  await app.expectPage('DISCOVER');
  await page.clock.resume();
  await app.go('DASHBOARD');
  await expect(page.getByTestId('tootlipStep')).toHaveText('1/3');
});

test('without stamps there is no tour, and the tab bar stays alive', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).switches.KSTAMP_MISSION = false;
  await app.signIn(demoNumbers.active, { isFirstVisit: true });
  await app.go('KTAINMENT');
  await expect(page.getByTestId('Game-star')).toBeVisible();
  await expect(page.getByTestId('HubKstamp')).toHaveCount(0);
  await page.locator(tab('UpdatesId')).click();
  await app.expectPage('THELATEST');
});

test('a hub that cannot be drawn leaves the tab bar alive', async ({ app, page, backend, faults }) => {
  await app.signIn();
  backend.hold('getMiniGamesList');
  await app.call('store.dispatch', { type: 'SET_GAME_LIST', value: [{}] });
  await app.go('KTAINMENT');
  await expect(page.getByTestId('draw-failure')).toBeVisible();
  await page.locator(tab('UpdatesId')).click();
  await app.expectPage('THELATEST');
  faults.clear();
});

test('the community opens once its terms are accepted, and a trending thread earns its stamps', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('KTAINMENT');
  await page.getByTestId('ktainmentDetail.tab.spaceId').click();
  await page.getByTestId('CommunityAgree').click();
  expect(backend.requests('getProfileVanilla')).toEqual([]);
  await page.getByTestId('CommunityContinue').click();
  await app.expectPage('KELVOSPACE');

  await app.pressBack();
  await app.pressBack();
  await app.expectPage('KTAINMENT');
  await page.getByTestId('Hub-space').getByTestId('Thread-101').click();
  await expect(page.frameLocator(visitor).getByText('Hai, Sari Wulandari!')).toBeVisible();
  await app.call('inAppBrowser.close');
  await expect.poll(async () => (await app.state()).kelvospace.threadTrending[0]?.missionStatus).toBe(1);
  expect(backend.requests('submitMission')[0].body).toMatchObject({ content_id: '101', category: 'space' });
});

test('every card and every "see all" leads to its page', async ({ app, page }) => {
  const visits: [target: string, page: string][] = [
    ['HubKstamp', 'REDEEMKSTAMP'],
    ['KtaintmentDetailBtn-non_telco', 'NONTELCOSHOP'],
    ['KtaintmentDetailBtn-mixtape', 'ENTERTAINMENT'],
    ['KtaimeComic-0', 'COMICPREVIEW'],
    ['KtaintmentDetailBtn-discover', 'DISCOVER'],
    ['KtaintmentDetailBtn-video', 'VIDEO'],
    ['KtaintmentDetailBtn-reward', 'LOYALTYREWARDLIST'],
  ];
  await app.signIn();
  await app.go('KTAINMENT');
  const hub = page.getByTestId('screen-KTainment');
  for (const [target, expected] of visits) {
    await hub.getByTestId(target).click();
    await app.expectPage(expected);
    await app.go('DASHBOARD', { screen: 'KTAINMENT' });
    await app.expectStack('DASHBOARD');
  }
  await hub.getByTestId('chip-mixtape-Podcast').click();
  await hub
    .getByTestId(/^ContentPodcastKTainment/)
    .first()
    .click();
  await app.expectPage('PODCAST');
});

test('what was lost on its way can be tried again, without a popup over it', async ({ app, page, backend }) => {
  const pages = [
    ['COMICPREVIEW', { comic_id: 2 }, 'getComic', 'itemEpisodePreview--0'],
    ['COMICDETAIL', { comic_id: 1, chapter_id: 101 }, 'getDetailChapter', 'ComicPage'],
  ] as const;
  await app.signIn();
  for (const [route, params, operation, content] of pages) {
    const lift = backend.fail(operation, { cutOff: 'before' });
    await app.go(route, params);
    await expect(page.getByTestId('LoadLost')).toBeVisible();
    await expect(page.getByTestId('popup')).toHaveCount(0);
    lift();
    await tryAgain(page);
    await expect(page.getByTestId(content).first()).toBeVisible();
    await app.go('DASHBOARD');
  }
});

test('links find their content on the play tab, also while it is open, and end with it', async ({
  app,
  page,
  backend,
}) => {
  const receive = (query: string) => app.call('links.receive', `${app.origin}/deeplink?type=${query}`);
  const pending = async () => (await app.state()).deeplink.url;
  await app.signIn();
  await receive('kelvoskop&url=nowhere');
  await app.expectPage('ENTERTAINMENT');
  await expect(page.getByTestId('KelvoBioskop')).toBeAttached();
  expect(await pending()).toContain('nowhere');
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  await expect.poll(pending).toBe('');

  await app.go('KTAINMENTDETAIL', { screen: 'DISCOVER' });
  await receive(`minigame&gameUrl=${app.origin}/games/play/kite`);
  await expect(page.frameLocator(visitor).getByRole('heading')).toHaveText('Layangan Putus');
  await app.call('inAppBrowser.close');
  await expect.poll(async () => (await app.state()).modal.content).toBe('PopupMission');
  expect(backend.requests('submitMission')[0].body).toMatchObject({ content_id: 'kite' });
  await app.dispatch('setModalMission', false);
  await app.expectStack('DASHBOARD', 'KTAINMENTDETAIL');

  const { albumList, topPodcast } = (await app.state()).podcast;
  const top = topPodcast.find(({ playlistId }) => albumList.every(album => album.playlistId !== playlistId));
  for (const album of [albumList[0], top]) {
    await receive(`podcast&playlistId=${album?.playlistId}`);
    await app.expectPage('PODCAST');
    expect(await pending()).toBe('');
    await app.pressBack();
  }

  await app.go('DASHBOARD');
  await receive('podcast');
  await expect(page.getByRole('heading', { name: 'Podcast Teratas' })).toBeInViewport();
});

test('the link that opened the app waits for the list of sections, also when the start loses it', async ({
  app,
  page,
  backend,
}) => {
  await app.storeSession();
  backend.failOnce('getSettingPage', { cutOff: 'before' });
  const release = backend.hold('getSettingPage');
  await app.start({ links: { launchLink: 'kelvo://deeplink?type=minigame&gameUrl=/games/play/kite' } });
  await expect.poll(async () => (await app.state()).game.gameUrl).not.toBe('');
  expect(await app.call('inAppBrowser.opened')).toEqual([]);
  release();
  await expect(page.locator(visitor)).toBeVisible();
});

test('the play tab shares a picture, and the shared link leads to the films', async ({ app, page }) => {
  await app.signIn(demoNumbers.active, { share: { outcome: 'shared' } });
  await app.go('KTAINMENTDETAIL');
  await page.getByTestId('MovieShare').click();
  const shared = () => app.call<{ url: string; message: string }[]>('share.offered');
  await expect.poll(async () => (await shared()).length).toBe(1);
  const [{ url, message }] = await shared();
  expect(url).toContain('hub-share-film.png');

  await app.pressBack();
  await app.expectStack('DASHBOARD');
  await app.call('links.receive', /https?:\S+$/.exec(message)?.[0]);
  await expect(page.getByTestId('MovieNowPlaying')).toBeInViewport();
  await page.getByTestId('MovieNowPlaying').click();
  await page.getByRole('button', { name: texts['movie.watchNow'].id }).click();
  await expect.poll(() => app.call('inAppBrowser.opened')).toHaveLength(1);
});

test('a guest opens what is open to guests, and is asked to join for the rest', async ({ app, page }) => {
  await app.start({ device: { language: 'id' } });
  await page.getByRole('button', { name: texts['guestMode.button.try'].id, exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('KTAINMENTGUEST');
  await page.getByTestId('Game-star').click();
  await expect(page.getByText(texts['guestMode.popup.title'].id)).toBeVisible();
  await page.getByTestId('popup-close').click();

  await page.getByTestId('Hub-video').getByText('Kereta Pagi ke Timur').click();
  await expect.poll(() => app.call('inAppBrowser.opened')).toHaveLength(1);
  await expect(page.getByText(texts['guestMode.popup.title'].id)).toBeHidden();
});
