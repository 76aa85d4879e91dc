import { opensByLink } from '../src/features/notifications/links/openRoutes';
import { stackRoutes } from '../src/navigation/routes';
import { expect, test } from './support';

// Whoever writes a link writes text, whatever the page expects.
const names = [
  'activeTab alias article_id campaignType canGoBack categoryId categoryName chapter_id comic_id content',
  'deeplinkType id isEdit isFlashSale isFromNotif isGift isLboCampaign isNotification isResetBackNavigation',
  'isUpdateData lboPackage message option orderId packageId params plan planId podcastId requestID screen',
  'selectedHistoryGifting slug slugType slugValue submitOrder ticketId title trxId typeRequest uri url voucherInboxParams',
];
const asText = names
  .join(' ')
  .split(' ')
  .map(name => `&${name}=true`)
  .join('');

const pages = stackRoutes.filter(opensByLink);
const SHARES = 6;

for (let share = 0; share < SHARES; share++) {
  test(`a link opens any page it may, ${share + 1} of ${SHARES}`, async ({ app, page }) => {
    test.setTimeout(240_000);
    await app.signIn();
    for (const name of pages.filter((_, at) => at % SHARES === share)) {
      for (const params of ['', asText]) {
        await test.step(`${name} ${params && 'with text'}`, async () => {
          await app.call('links.receive', `kelvo://open?type=navigate&page=${name.toLowerCase()}${params}`);
          await expect.poll(async () => (await app.state()).deeplink.url).toBe('');
          await page.waitForTimeout(300);
          await expect(page.getByTestId('draw-failure')).toHaveCount(0);
          await app.call('navigation.AppRouteReset', { routes: [{ name: 'DASHBOARD' }] });
        });
      }
    }
  });
}
