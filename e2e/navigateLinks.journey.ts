import type { Request } from '@playwright/test';
import { opensByLink, stackRoutes } from '../src/navigation/routes';
import { expect, test } from './support';

// Whoever writes a link writes text, whatever the page expects.
const names = [
  'activeTab addressFromNavigate alias article_id bank campaignType canGoBack categoryId categoryName chapter_id',
  'comic_id content deeplinkType id initial isChangeProfileAddress isEdit isFlashSale isFromNotif isGift isLboCampaign',
  'isNotification isResetBackNavigation isUpdateData lboPackage message onSaveAddress option orderId packageId params',
  'plan planId podcastData podcastId previousSelectedCategory requestID screen selectedHistoryGifting',
  'selectedPickupBooth slug slugType slugValue state submitOrder ticketId title trxId typeRequest uri url',
];
const asText = names
  .join(' ')
  .split(' ')
  .map(name => `&${name}=true`)
  .join('');

// These take the pages above them off the stack, so they come last. The first and the last go on to the user's home.
const homes = ['SPLASHSCREEN', 'DASHBOARD', 'DASHBOARDIJOIN'] as const;
const isHome = (name: string) => homes.some(home => home === name);
const pages = [...stackRoutes.filter(name => opensByLink(name) && !isHome(name)), ...homes];

// So many pages lie over one another, and go on loading while the next ones open.
const HEIGHT = 8;

for (const [kind, params] of [
  ['no parameters', ''],
  ['text for every parameter', asText],
]) {
  test(`a link with ${kind} opens any page it may`, async ({ app, page }) => {
    test.setTimeout(240_000);
    const calls = new Set<Request>();
    page.on('request', request => /fetch|xhr/.test(request.resourceType()) && calls.add(request));
    page.on('requestfinished', request => calls.delete(request));
    page.on('requestfailed', request => calls.delete(request));
    await app.signIn();
    const { id } = (await app.state()).profile;

    for (let at = 0; at < pages.length; at += HEIGHT) {
      const pile = pages.slice(at, at + HEIGHT);
      await test.step(pile.join(), async () => {
        for (const name of pile) {
          await app.call('links.receive', `kelvo://open?type=navigate&page=${name.toLowerCase()}${params}`);
          const shown = async () => [(await app.stack()).at(-1), await app.call('navigation.AppGetCurrentPage')];
          const target = name === 'SPLASHSCREEN' || name === 'DASHBOARDIJOIN' ? 'DASHBOARD' : name;
          await expect.poll(shown, { message: name, intervals: [25, 50, 100] }).toContain(target);
        }
        await expect.poll(() => calls.size, { intervals: [25, 50, 100] }).toBe(0);
        await expect(page.getByTestId('draw-failure')).toHaveCount(0);
        await app.call('navigation.AppRouteNavigate', 'DASHBOARD');
      });
    }
    expect((await app.state()).profile.id).toBe(id);
  });
}
