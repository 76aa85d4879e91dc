import { demoNumbers } from '../sandbox/demoAccounts';
import { listeningsOf } from '../sandbox/features/music/service';
import { sides } from '../sandbox/features/music/songs';
import { stampsOf } from '../sandbox/features/stamps/ledger';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import type { App } from './support/App';
import { answerPopup } from './support/presses';
import { watchRedraws } from './support/redraws';

const [sideA, sideB] = sides.map(({ songs }) => songs);
const position = (app: App) => app.call<number>('audio.position');
const openPlayTab = (app: App) => app.go('KTAINMENTDETAIL', { screen: 'ENTERTAINMENT' });
const strip = (app: App) => app.page.getByTestId('MixtapePlayer').getByTestId('NowPlaying');

test('a side plays with sound, tells who sings, earns its stamps, and is resumed on the next visit', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await page.route('**/*.wav', route => route.abort());
  await openPlayTab(app);
  await page.getByTestId('Playbtn').click();
  await answerPopup(page, texts['popup.title.tunevoError'].id, texts['button.ok'].id);
  await page.unrouteAll();
  await page.getByTestId('Playbtn').dblclick();
  await expect.poll(() => position(app)).toBeGreaterThan(0.5);
  await expect(strip(app)).toContainText(`${sideA[0].songName[0]} - ${sideA[0].artistName}`);
  const earned = () => stampsOf(backend.accounts.get(demoNumbers.active)).filter(({ itemId }) => itemId === '301');
  await expect.poll(earned).toHaveLength(1);

  await app.call('audio.seekTo', 20);
  await expect.poll(() => position(app)).toBeGreaterThan(21.5);
  await app.call('audio.seekTo', 1000);
  await expect(strip(app)).toContainText(sideA[1].songName[0]);
  await expect.poll(() => listeningsOf(backend.world).find(({ rate }) => rate)?.rate).toBeGreaterThan(60);

  await app.pressBack();
  const before = await position(app);
  await expect.poll(() => position(app), 'it plays on').toBeGreaterThan(before);
  await openPlayTab(app);
  await expect(strip(app)).toContainText(sideA[1].songName[0]);
  await page.getByTestId('Pausebtn').click();
  await expect(strip(app)).toHaveText('Mainkan Sekarang');
});

test('a tick redraws the progress alone', async ({ app, page }) => {
  const redrawsDuring = await watchRedraws(page);
  await app.signIn();
  await openPlayTab(app);
  await page.getByTestId('Playbtn').click();
  await expect(strip(app)).toContainText(sideA[0].songName[0]);
  await expect.poll(async () => (await app.state()).modal.isShow).toBe(false);

  const start = await position(app);
  const redraws = await redrawsDuring(() => expect.poll(() => position(app)).toBeGreaterThan(start + 2.5));
  const shown = await strip(app).textContent();
  // The home page beneath has a clock of its own.
  const onThisPage = redraws.filter(({ within }) => !within.includes('screen-Dashboard'));
  expect(onThisPage.length).toBeGreaterThan(1);
  expect(onThisPage.filter(({ text }) => text && text !== shown)).toEqual([]);
});

test('a link starts side B on the play tab, and a side is shared with its own picture', async ({ app, page }) => {
  await app.signIn();
  await app.go('KTAINMENT');
  await expect(page.getByTestId('CardMixTape')).toContainText('Tunevo');
  await app.call('links.receive', 'kelvo://deeplink?type=mixtape&playlistSide=B');
  await expect.poll(() => position(app)).toBeGreaterThan(0);
  await expect(strip(app)).toContainText(sideB[0].songName[0]);

  await page.getByTestId('ShareBbtn').click();
  type Shared = { url: string; message: string };
  await expect
    .poll(() => app.call<Shared[]>('share.offered'))
    .toMatchObject([{ url: expect.stringContaining('side-b'), message: expect.stringContaining('/mixtape') }]);
  await expect(page.getByTestId('Pausebtn'), 'sharing leaves the music alone').toBeEnabled();
});

test('while the song of one side hangs, the other side plays', async ({ app, page, backend }) => {
  await app.signIn();
  backend.hold('songStream');
  await openPlayTab(app);
  await page.getByTestId('PlayBbtn').dblclick();
  await expect(strip(app)).toContainText(sideB[0].songName[0]);
  await expect.poll(() => position(app)).toBeGreaterThan(0);
});

test('a guest hears side A, and is asked to join for side B', async ({ app, page }) => {
  await app.start({ device: { language: 'id' } });
  await page.getByRole('button', { name: texts['guestMode.button.try'].id, exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('KTAINMENTDETAILGUEST', { screen: 'ENTERTAINMENTGUEST' });
  await page.getByTestId('Playbtn').click();
  await expect.poll(() => position(app)).toBeGreaterThan(0);
  await page.getByTestId('PlayBbtn').click();
  await expect(page.getByText(texts['guestMode.popup.title'].id)).toBeVisible();
  await expect.poll(() => position(app)).toBe(0);
});
