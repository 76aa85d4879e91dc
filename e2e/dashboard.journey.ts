import { inboxOf } from '../sandbox/features/notifications';
import { holdOrder } from '../sandbox/features/orders/held';
import { demoNumbers } from '../sandbox/kit';
import { expect, test } from './support';
import { receiveCommunityLink } from './support/community';
import { pullToRefresh } from './support/scrolling';

test('the bar shows who is in, and leads through the tabs and to the inbox', async ({ app, page }) => {
  await app.signIn();
  await expect(page.getByText('0851 0000 0001')).toBeVisible();
  await expect(page.getByTestId('UnreadDot')).toBeVisible();

  for (const [title, route] of [
    ['KtainmentId', 'KTAINMENT'],
    ['ZavezId', 'USAGEPLAN'],
    ['UpdatesId', 'THELATEST'],
  ]) {
    await page.getByTestId(title).click();
    await app.expectPage(route);
    await expect(page.getByTestId(title)).toHaveAttribute('aria-selected', 'true');
  }
  await page.getByTestId('Notificationid').click();
  await app.expectStack('DASHBOARD', 'NOTIFICATION');
});

test('the quota waits for no other answer of the home page, and the sale not for long', async ({
  app,
  page,
  backend,
}) => {
  backend.hold('getOrderDetail');
  backend.hold('getDataUpdate');
  await app.storeSession();
  await app.start();
  await expect(page.getByTestId('UpdatesQuota')).toContainText('GB');
  await expect(page.getByTestId('BannerFlash_id').first()).toBeVisible();
});

test('at a start on a slow line no card moves another one', async ({ app, page, backend }) => {
  holdOrder(backend.world, { state: 'pending' });
  backend.fail('notifPendingTrx', { delay: 1000 });
  backend.failAll({ delay: 200 });
  await app.storeSession();
  await app.start({ permissions: { location: 'granted' } });
  const tops = () =>
    page.evaluate(() => {
      const parts = ['UpdatesPromos', 'UpdatesInsights', 'UpdatesSeeAll'].map(id => `[data-testid=${id}]`);
      const seen = [...document.querySelectorAll(parts.join())];
      return seen.map(part => [part.getAttribute('data-testid'), Math.round(part.getBoundingClientRect().top)]);
    });
  const places = new Set<string>();
  await expect(async () => {
    (await tops()).forEach(place => places.add(String(place)));
    await expect(page.getByTestId('UpdatesForYou')).toBeVisible({ timeout: 1 });
  }).toPass({ intervals: [20] });
  await page.waitForTimeout(1000);
  (await tops()).forEach(place => places.add(String(place)));
  await expect(page.getByTestId('UpdatesPendingPayment')).toBeVisible();
  expect([...places]).toHaveLength(3);
});

test('a flash sale that was lost is asked for again on coming back and on a pull', async ({ app, page, backend }) => {
  const sale = page.getByTestId('BannerFlash_id').first();
  const asked = () => backend.requests('getCampaignFlashSale').length;
  const restore = backend.fail('getCampaignFlashSale', { cutOff: 'before' });
  await app.signIn();
  await expect.poll(asked).toBe(1);
  await page.getByTestId('Notificationid').click();
  await app.pressBack();
  await expect.poll(asked).toBe(2);
  restore();
  await pullToRefresh(page.getByTestId('screen-TheLatest'));
  await expect(sale).toBeVisible();

  await page.getByTestId('Notificationid').click();
  await app.pressBack();
  await app.expectPage('THELATEST');
  expect(asked()).toBe(3);
});

test('a lost inbox is told in the inbox, not on the home page', async ({ app, page, backend }) => {
  backend.fail('notificationInbox', { cutOff: 'before' });
  backend.fail('notifPendingTrx', { cutOff: 'before' });
  await app.signIn();
  await page.waitForTimeout(500);
  await expect(page.getByTestId('popup')).toBeHidden();
  await page.getByTestId('Notificationid').click();
  await expect(page.getByTestId('popup').or(page.getByTestId('LoadLost')).first()).toBeVisible();
});

test('missing identity numbers leave no way but the form', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).is_complete_niknokk = false;
  await app.signIn(undefined, { isFirstVisit: true });
  const prompt = page.getByTestId('ModalUpdateNikNokk');
  await expect(prompt).toContainText('Sari');
  await page.getByTestId('UpdatesLevel').waitFor();
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await app.pressBack();
  await prompt.getByRole('button').click();
  await app.expectStack('PREPAIDREGISTRATION', 'IDENTITYREGISTRATION');
  await expect(prompt).toBeHidden();
});

test('a community link leads over the terms to its thread, also under another screen', async ({ app, page }) => {
  const thread = `${app.origin}/forum/discussion/102`;
  const opened = () => app.call<string[]>('inAppBrowser.opened');
  await app.signIn();
  // The dashboard that goes must not take the new one's listener with it.
  await app.call('navigation.AppRouteReplace', 'DASHBOARD');
  await expect(page.getByTestId('screen-Dashboard')).toHaveCount(1);
  await app.go('PROFILE');

  await receiveCommunityLink(app, thread);
  await expect(page.getByTestId('CommunityContinue')).toBeDisabled();
  await page.getByTestId('CommunityAgree').click();
  await page.getByTestId('CommunityTermsLink').click();
  await expect(page.getByTestId('CommunityTerms')).toBeHidden();
  await app.pressBack();
  await page.getByTestId('CommunityContinue').click();
  await expect(page.frameLocator('iframe[title="In-app browser"]').getByText('Kopdar anak Kelvo')).toBeVisible();
  await app.call('inAppBrowser.close');

  await receiveCommunityLink(app, 'https://evil.example/login');
  await expect.poll(async () => (await opened()).length).toBe(2);
  expect((await opened())[1]).not.toContain('target');
});

test('a community link lets a member in without the terms', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).is_join_vanilla = true;
  backend.fail('getTnCKelvoSpace', { cutOff: 'before' });
  await app.signIn();
  await receiveCommunityLink(app, `${app.origin}/forum/discussion/102`);
  await expect(page.frameLocator('iframe[title="In-app browser"]').getByText('Kopdar anak Kelvo')).toBeVisible();
});

test('a community link asks a user without an e-mail address to link an account', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).email = '';
  await app.signIn();
  await receiveCommunityLink(app);
  await page.getByTestId('socialBinding').getByRole('button', { name: 'Google' }).click();
  await app.expectStack('DASHBOARD', 'EDITPROFILE');
});

test('a birthday greeting waits for a start that ends on the home page', async ({ app, page, backend }) => {
  const { account } = await app.storeSession();
  inboxOf(account)[0].isBirthday = true;
  const greeting = page.getByTestId('PopupBirthday');
  await app.open({ links: { launchLink: 'https://kelvo.example/deeplink?type=navigate&page=faq' } });
  await app.expectStack('DASHBOARD', 'FAQ');
  await expect.poll(() => backend.requests('notificationInbox').length).toBeGreaterThan(0);
  await page.waitForTimeout(500);
  await expect(greeting).toBeHidden();
  await app.open({ links: {} });
  await expect(greeting).toBeVisible();
});
