import sharp from 'sharp';
import { demoNumbers } from '../sandbox/demoAccounts';
import { albums } from '../sandbox/features/music/podcasts';
import { listeningsOf } from '../sandbox/features/music/service';
import { sides } from '../sandbox/features/music/songs';
import { stampsOf } from '../sandbox/features/stamps/ledger';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import type { App } from './support/App';
import { answerPopup } from './support/presses';

const picks = albums.filter(({ isTop }) => !isTop);
const [album, other] = picks;
const titles = (show = album) => show.episodes.map(({ songName }) => songName[0]);
const [first, second] = titles();
const position = (app: App) => app.call<number>('audio.position');
const heading = (app: App, title: string) => app.page.getByTestId('PodcastInfo').last().getByText(title);
const open = (app: App, show = album) => app.page.getByTestId(`PilihPodcastPilihan${show.id}`).click();

test('an album plays with sound, episode after episode, and earns its stamps once', async ({ app, page, backend }) => {
  await app.signIn();
  await app.dispatch('getKstampConfiguration');
  await app.go('PODCASTSELECTION');
  const answer = backend.hold('songStream');
  await open(app);
  await expect(heading(app, first)).toBeVisible();
  await expect(page.getByTestId('Loading')).toBeHidden();
  answer();
  expect(await position(app)).toBe(0);

  await page.route('**/*.wav', route => route.abort());
  await page.getByTestId('PodcastPlayBtn').click();
  await answerPopup(page, texts['popup.title.tunevoError'].id, texts['button.ok'].id);
  await page.unrouteAll();
  await page.getByTestId('PodcastPlayBtn').click();
  await expect.poll(() => position(app)).toBeGreaterThan(0.5);
  await expect(page.getByTestId('PodcastCounters')).not.toContainText('00:00');
  const earned = () => stampsOf(backend.accounts.get(demoNumbers.active)).filter(({ code }) => code === 'M04');
  await expect.poll(earned).toMatchObject([{ itemId: String(album.id) }]);
  await expect.poll(async () => (await app.state()).kstamp.popup.amountStamp).toBe(10);
  await expect.poll(async () => (await app.state()).modal.isShow).toBe(false);

  await page.getByTestId('PausePodcast').click();
  const pausedAt = await position(app);
  await page.getByLabel('PodcastForwardBtn').click();
  await expect.poll(() => position(app)).toBeGreaterThan(pausedAt + 9);

  const next = backend.hold('songStream');
  await app.call('audio.seekTo', 1000);
  await expect(page.getByTestId('PodcastBuffering').first()).toBeVisible();
  next();
  await expect(heading(app, second)).toBeVisible();
  await expect(page.getByTestId('PausePodcast')).toBeVisible();
  expect(backend.requests('submitMission')).toHaveLength(1);

  await app.call('audio.seekTo', 30);
  await expect.poll(() => position(app)).toBeGreaterThan(31);
  await app.call('audio.breakOff');
  const listenings = listeningsOf(backend.world).length;
  await page.getByTestId('PodcastPlayBtn').click();
  await expect(page.getByTestId('PausePodcast'), 'with a new address').toBeVisible();
  expect(listeningsOf(backend.world)).toHaveLength(listenings + 1);
  expect(await position(app), 'at the same place').toBeGreaterThan(31);
  backend.failOnce('songStream', { cutOff: 'before' });
  await page.getByTestId('PodcastNextBtn').click();
  await page.getByTestId('popup').getByRole('button').first().click();
  await expect(heading(app, second)).toBeVisible();
  await page.getByTestId('PodcastPlayBtn').click();
  await expect(page.getByTestId('PausePodcast')).toBeVisible();
  expect(await position(app), 'also after another episode has not come').toBeGreaterThan(31);
  await app.call('audio.stop');
  const { seconds, songId } = album.episodes[1];
  await expect.poll(() => listeningsOf(backend.world).at(-1)).toMatchObject({ songId, rate: expect.any(Number) });
  expect(listeningsOf(backend.world).at(-1)!.rate).toBeGreaterThanOrEqual(Math.round((30 / seconds) * 100));

  await page.getByTestId('PodcastPlayBtn').click();
  await expect.poll(() => position(app)).toBeGreaterThan(0);
  await app.pressBack();
  await app.expectPage('PODCASTSELECTION');
  await expect.poll(() => position(app)).toBe(0);
});

test('an episode that is chosen while the next one hangs can be paused', async ({ app, page }) => {
  await app.signIn();
  await app.go('PODCASTSELECTION');
  await open(app);
  await page.getByTestId('PodcastPlayBtn').click();
  await expect(page.getByTestId('PausePodcast')).toBeVisible();
  await page.route(/tunevo-stream/, () => {}, { times: 1 });
  await app.call('audio.seekTo', 1000);
  await expect(page.getByTestId('PodcastBuffering').first()).toBeVisible();
  await page.getByTestId('PodcastNextBtn').click();
  await expect(heading(app, second)).toBeVisible();
  await expect(page.getByTestId('PausePodcast')).toBeVisible();
});

test('a favourite stays, and an episode is shared with a picture of its card', async ({ app, page }) => {
  await app.signIn();
  await app.go('PODCASTSELECTION');
  await open(app);
  await page.getByTestId('FavPodcast').click();
  await page.getByTestId('PodcastNextBtn').click();
  await expect(heading(app, second)).toBeVisible();
  await expect(page.getByTestId('FavPodcast')).toBeVisible();
  await page.getByTestId('PodcastPreviousBtn').click();
  await expect(page.getByTestId('CancelFavPodcast')).toBeVisible();

  await page.getByTestId('PodcastEpisode').nth(2).getByTestId('PodcastOption').click();
  type Shared = { url: string; title: string; message: string };
  const offered = () => app.call<Shared[]>('share.offered');
  await expect.poll(offered).toHaveLength(1);
  const [{ url, title, message }] = await offered();
  expect(title).toBe(titles()[2]);
  expect(message).toContain('https://link.kelvo.example/podcast');
  const card = sharp(Buffer.from(url.split(',')[1], 'base64'));
  const { data, info } = await card.raw().toBuffer({ resolveWithObject: true });
  const [red, , blue] = data.subarray(info.channels * (Math.round(info.height / 4) * info.width + info.width / 2));
  expect(blue - red, 'the blue cover has been drawn').toBeGreaterThan(60);
});

test('another album shows nothing of the one before, and loads again at a press', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('PODCASTSELECTION');
  await open(app);
  await expect(heading(app, first)).toBeVisible();
  await app.pressBack();

  backend.failOnce('songList', { body: { status: 0 } });
  await open(app, other);
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  await expect(page.getByText(first)).toHaveCount(0);
  await page.getByTestId('PodcastPlayBtn').click();
  await expect(heading(app, titles(other)[0])).toBeVisible();
});

test('a linked album opens before any music was loaded, and plays on when its link is followed again', async ({
  app,
  page,
}) => {
  const follow = () => app.call('links.receive', `kelvo://deeplink?type=podcastdetail&id=${other.id}`);
  await app.signIn();
  await follow();
  await expect(heading(app, titles(other)[0])).toBeVisible();
  await page.getByTestId('PodcastPlayBtn').click();
  await expect.poll(() => position(app)).toBeGreaterThan(1);
  const before = await position(app);
  await follow();
  await expect.poll(() => position(app)).toBeGreaterThan(before);

  await app.pressBack();
  await app.go('PODCAST', { podcastId: '999' });
  await expect(page.getByText(texts['popup.title.default'].id)).toBeVisible();
});

test('a side takes the player from an open podcast, which goes on later where it stood', async ({ app, page }) => {
  await app.signIn();
  await app.go('PODCASTSELECTION');
  await open(app);
  await expect(heading(app, first)).toBeVisible();
  await page.getByTestId('PodcastPlayBtn').click();
  await expect.poll(() => position(app)).toBeGreaterThan(0);
  await app.call('audio.seekTo', 20);
  await expect.poll(() => position(app)).toBeGreaterThan(21.5);

  await app.call('links.receive', 'kelvo://deeplink?type=mixtape&playlistSide=B');
  const strip = page.getByTestId('NowPlaying').filter({ visible: true });
  await expect(strip).toContainText(sides[1].songs[0].songName[0]);
  await app.call('audio.seekTo', 1000);
  await expect(strip).toContainText(sides[1].songs[1].songName[0]);

  await app.pressBack();
  await expect(heading(app, first)).toBeVisible();
  await page.getByTestId('PodcastPlayBtn').click();
  await expect(page.getByTestId('PausePodcast')).toBeVisible();
  await expect.poll(() => position(app)).toBeGreaterThan(20);
});

test('a link opens another episode of the open album, and leaves the one alone that it names', async ({
  app,
  page,
}) => {
  const follow = (at: number) => {
    const { playlistId, episodes } = album;
    return app.call(
      'links.receive',
      `kelvo://deeplink?type=podcast&playlistId=${playlistId}&songId=${episodes[at].songId}`,
    );
  };
  await app.signIn();
  await app.go('PODCASTSELECTION');
  await open(app);
  await expect(heading(app, first)).toBeVisible();
  for (let turn = 1; turn <= 2; turn += 1) {
    await follow(2);
    await expect(heading(app, titles()[2])).toBeVisible();
    await page.getByTestId('PodcastPlayBtn').click();
    await expect.poll(() => position(app)).toBeGreaterThan(1);
    const before = await position(app);
    await follow(2);
    await app.expectPage('PODCAST');
    await expect.poll(() => position(app)).toBeGreaterThan(before);
    await page.getByTestId('PodcastPreviousBtn').click();
    await expect(heading(app, second)).toBeVisible();
  }
});

test('a guest hears open albums, and is asked to join for the others', async ({ app, page }) => {
  await app.start({ device: { language: 'id' } });
  await page.getByRole('button', { name: texts['guestMode.button.try'].id, exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('PODCASTSELECTION', { isGuestMode: true });
  await open(
    app,
    picks.find(({ isForGuests }) => !isForGuests),
  );
  await expect(page.getByText(texts['guestMode.popup.title'].id)).toBeVisible();
  await app.pressBack();
  await open(app);
  await page.getByTestId('PodcastPlayBtn').click();
  await expect.poll(() => position(app)).toBeGreaterThan(0);
});
