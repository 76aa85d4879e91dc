import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { tryAgain } from './support/loads';

const opened = (app: App) => app.call<string[]>('inAppBrowser.opened');

test('a linked video opens once, plays, and the sections stand in their own order', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('VIDEO', { slug: 'kopi-tubruk' });
  const film = page.frameLocator('iframe[title="In-app browser"]');
  await film.getByRole('button').click();
  await expect.poll(() => film.getByRole('slider').inputValue().then(Number)).toBeGreaterThan(0.3);
  await app.call('inAppBrowser.close');

  await expect(page.getByTestId('VideoSections').getByRole('heading')).toHaveText([
    'Lagi Ramai',
    'Masak di Kos',
    'Jalan Pelan-Pelan',
    'Pintar Sebentar',
  ]);
  await app.dispatch('getListVideo');
  expect(backend.requests('getVideoSection')).toHaveLength(2);
  expect(await opened(app)).toEqual([`${app.origin}/watch/kopi-tubruk?lang=id`]);

  await page.getByTestId('VideoBannerPlay').first().click();
  await expect.poll(() => opened(app)).toHaveLength(2);
  expect((await app.state()).video.selectedVideo?.slug).toBe('perahu-sore');
});

test('a guest watches what is open to all, and is asked to join for the rest', async ({ app, page }) => {
  await app.start({ device: { language: 'id' } });
  await page.getByRole('button', { name: texts['guestMode.button.try'].id, exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('VIDEO', { isGuestMode: true });
  const firstOfSections = page.getByTestId('VideoSections').getByTestId('contVideoKTainment-0');
  await firstOfSections.first().click();
  await expect.poll(() => opened(app)).toEqual([`${app.origin}/watch/kereta-pagi?lang=id`]);
  await app.call('inAppBrowser.close');

  // The last section is drawn after the others.
  await expect(firstOfSections).toHaveCount(4);
  await firstOfSections.last().click();
  await expect(page.getByText(texts['guestMode.popup.title'].id)).toBeVisible();
  expect(await opened(app)).toHaveLength(1);
});

test('a failed load can be tried again', async ({ app, page, backend }) => {
  await app.signIn();
  backend.failOnce('getVideoSection', { body: { status: 0 } });
  await app.go('VIDEO');
  await tryAgain(page);
  await expect(page.getByTestId('VideoBannerDot')).toHaveCount(3);
});
