import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { loyaltyOf } from '../sandbox/features/loyalty/members';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { skipSeconds } from './support/codes';
import { tryAgain } from './support/loads';
import { fillCart } from './support/orders';
import { answerPopup } from './support/presses';
import { watchRedraws } from './support/redraws';
import { pullToRefresh } from './support/scrolling';
import { serveCards } from './support/updates';

const firstVisit = { isFirstVisit: true };
const tab = ({ page }: App) => page.getByTestId('screen-TheLatest');
const cards = ({ page }: App) => page.getByTestId('UpdatesInsights').getByRole('button');

test('the greetings come one at a time, and stay away once answered', async ({ app, page, backend }) => {
  const whatsNew = page.getByTestId('whatsNew');
  const level = page.getByTestId('ModalLevelUp');
  await app.signIn(undefined, firstVisit);
  await expect(whatsNew).toBeVisible();
  await expect(level.or(page.getByTestId('popup'))).toBeHidden();

  await whatsNew.getByText('Oke').click();
  await expect(level).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  await page.getByTestId('PerkoraOkeBtn').click();
  await answerPopup(page, 'Aktivasi fitur lokasi', 'Nanti Deh');

  await app.call('storage.setPerkoraLv', '3');
  await pullToRefresh(tab(app));
  await expect(level).toContainText('naik level');
  await page.getByTestId('PerkoraBenefitBtn').click();
  await app.expectStack('DASHBOARD', 'PROFILE', 'LOYALTYSTATUS', 'MEMBERSHIPSTATUS');

  await page.reload();
  await expect(page.getByTestId('UpdatesForYou')).toBeVisible();
  await expect(page.getByTestId('UpdatesLevel')).toBeVisible();
  await expect(whatsNew.or(level).or(page.getByTestId('popup'))).toBeHidden();
  expect(backend.requests('getLboCampaignVodazo')).toEqual([]);
});

test('a version without news greets nobody with them', async ({ app, page, backend }) => {
  backend.fail('getStatus', { without: ['data.version.*.changelog_id'] });
  await app.signIn(undefined, firstVisit);
  await expect(page.getByTestId('ModalLevelUp')).toBeVisible();
  await expect(page.getByTestId('whatsNew')).toBeHidden();
});

test("who refuses the phone's question after the popup is left in peace", async ({ app, page, backend }) => {
  await app.signIn(undefined, { permissions: { location: 'denied' } });
  await app.call('storage.setNextLBOPopupShowTimeVodazo', '0');
  await pullToRefresh(tab(app));
  await answerPopup(page, 'Aktivasi fitur lokasi', 'Aktifkan');
  await expect.poll(() => app.call('permissions.asked')).toContain('location');

  const loads = backend.requests('getDataUpdate').length;
  await pullToRefresh(tab(app));
  await expect.poll(() => backend.requests('getDataUpdate').length).toBeGreaterThan(loads);
  await page.waitForTimeout(500);
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('a level reached by a purchase is celebrated when the tab next comes into view', async ({ app, page }) => {
  await app.signIn();
  await page.getByTestId('UpdatesLevel').waitFor();
  await app.call('storage.setPerkoraLv', '3');
  await app.call('navigation.AppRouteReplace', 'DASHBOARD', { screen: 'USAGEPLAN' });
  await expect.poll(() => app.call('storage.getPerkoraLv')).toBe('4');
  await expect(page.getByTestId('screen-Dashboard')).toHaveCount(1);
  await expect(page.getByTestId('ModalLevelUp')).toBeHidden();
  await page.getByTestId('UpdatesId').click();
  await expect(page.getByTestId('ModalLevelUp')).toContainText('naik level');
});

test('sharing the position brings the offers nearby, which open the shop', async ({ app, page }) => {
  await app.signIn();
  await tab(app).getByTestId('RoduzPackageLBOBtn').click();
  const offers = tab(app).getByTestId('LboSection');
  await expect(offers).toContainText('Jakarta');
  await offers.getByRole('button').first().click();
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');
  await expect(page.getByTestId('FooterTotal')).toBeVisible();
});

test('a mocked position is told, shows no offers, and is not told again on an open page', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(undefined, { permissions: { location: 'granted' }, position: { mocked: true } });
  await answerPopup(page, 'Fake GPS', 'Oke');
  await expect(page.getByTestId('LboSection')).toBeHidden();

  await app.go('LOYALTYREWARDLIST');
  await answerPopup(page, 'Fake GPS', 'Oke');
  const loads = backend.requests('getListReward').length;
  await skipSeconds(page, backend, 24 * 3600);
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getListReward').length).toBeGreaterThan(loads);
  await page.waitForTimeout(500);
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('a campaign is read first, and its button orders that product alone', async ({ app, page, backend }) => {
  const { promo, shirt, weekly } = demoProducts;
  serveCards(backend, [
    { type: 'package_promo', plan_id: 999 },
    { type: 'package_promo', plan_id: Number(promo), title: 'Gajian', campaign_desc: '<p>Cuma minggu ini</p>' },
  ]);
  await app.signIn();
  await expect(cards(app)).toHaveCount(1);
  await fillCart(app, [weekly, shirt]);
  await cards(app).click();
  await expect(page.getByTestId('screen-CampaignDetail')).toContainText('Cuma minggu ini');
  await page.getByTestId('CampaignContinue').dblclick();
  await app.expectPage('PAYMENTVODAZO');
  await expect.poll(async () => (await app.state()).order.detail?.payment_amount).toBe(60_000);
  expect(backend.requests('createOrder')).toHaveLength(1);
});

test('offers outlast a pull without an answer, and those that have never come are asked for again', async ({
  app,
  page,
  backend,
}) => {
  serveCards(backend, [{ type: 'package_promo', plan_id: Number(demoProducts.promo), title: 'Gajian' }]);
  backend.failOnce('getPromoPackages', { cutOff: 'before' });
  await app.signIn();
  await expect.poll(() => backend.requests('getPromoPackages').length).toBe(1);
  await expect(cards(app)).toHaveCount(0);
  await page.getByTestId('Notificationid').click();
  await app.pressBack();
  await expect(cards(app)).toHaveCount(1);

  backend.failOnce('getPromoPackages', { cutOff: 'before' });
  await pullToRefresh(tab(app));
  await expect(page.getByTestId('toast')).toContainText('Belum bisa diperbarui');
  await expect(cards(app)).toHaveCount(1);
});

test('the loyalty link of a card opens the membership once, not again at a refresh', async ({ app, backend }) => {
  serveCards(backend, [{ type: 'deeplink', title: 'Cek levelmu', destination: 'kelvo://deeplink?type=loyalty' }]);
  await app.signIn();
  await cards(app).click();
  await app.expectStack('DASHBOARD', 'LOYALTYSTATUS', 'MEMBERSHIPSTATUS');
  await app.go('DASHBOARD');
  await app.expectStack('DASHBOARD');

  const kcoin = tab(app).getByTestId('UpdatesKcoin');
  loyaltyOf(backend.accounts.get(demoNumbers.active)).kcoin = 777;
  await pullToRefresh(tab(app));
  await expect(kcoin).toContainText('777');
  await app.expectStack('DASHBOARD');
  await cards(app).click();
  await app.expectStack('DASHBOARD', 'LOYALTYSTATUS', 'MEMBERSHIPSTATUS');
});

test('the cards are asked for twice, can be tried again, and outlast a failed refresh', async ({
  app,
  page,
  backend,
}) => {
  const refusal = { body: { status: 0 } };
  const lift = backend.fail('getDataUpdate', refusal);
  await app.signIn();
  await expect(tab(app).getByTestId('LoadLost')).toBeVisible();
  expect(backend.requests('getDataUpdate')).toHaveLength(2);
  await expect(tab(app).getByTestId('UpdatesKcoin'), 'the coins do not need them').toContainText('480');
  lift();
  await tryAgain(tab(app));
  await expect(cards(app)).toHaveCount(3);

  backend.fail('getDataUpdate', refusal);
  await pullToRefresh(tab(app));
  await expect.poll(() => backend.requests('getDataUpdate').length).toBe(5);
  await expect(cards(app)).toHaveCount(3);
});

test('a closed shop is told before any greeting, and leads to the entertainment', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).maintenanceCode = '10101';
  await app.signIn(undefined, firstVisit);
  await expect(page.getByTestId('UpdatesInsights')).toBeVisible();
  await page.getByTestId('partialMaintenance').getByRole('button').click();
  await app.expectPage('KTAINMENT');
  await expect(page.getByTestId('whatsNew')).toBeHidden();
});

test("a tick redraws the sale's clock alone", async ({ app, page }) => {
  const redrawsDuring = await watchRedraws(page);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.signIn();
  await page.getByTestId('UpdatesForYou').waitFor();
  const shown = () => tab(app).getByTestId('BannerFlash_id').innerText();
  const tick = async () => expect.poll(shown).not.toBe(await shown());
  await tick();
  const strangers = async () => (await redrawsDuring(tick)).filter(({ text }) => !/^[\d:\s]+$/.test(text));
  // The first seconds belong to the loads and the pictures.
  await expect.poll(strangers, { timeout: 15_000 }).toEqual([]);
});

test('a guest is shown round once, and then meets the invitation to join', async ({ app, page }) => {
  const tooltip = page.getByTestId('tooltip');
  const guestTab = page.getByTestId('screen-TheLatestGuest');
  await app.start(firstVisit);
  await app.go('DASHBOARDGUEST');
  for (const [step, answer] of [
    ['1/3', 'Lanjut'],
    ['2/3', 'Lanjut'],
    ['3/3', 'Selesai'],
  ]) {
    await tooltip.filter({ hasText: step }).getByText(answer, { exact: true }).click();
  }
  await expect(tooltip).toBeHidden();
  expect(await app.call('storage.getCoachMarkGuestUpdates')).toBe('true');
  await expect(guestTab).toHaveCSS('overflow-y', 'auto');

  await cards(app).first().click();
  await expect(page.getByTestId('popup')).toBeVisible();
  expect((await app.state()).popup.type).toBe('guest');
});
