import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { loyaltyOf } from '../sandbox/features/loyalty/members';
import { completeMission } from '../sandbox/features/stamps/ledger';
import { merchandiseOf } from '../sandbox/features/stamps/merchandise';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { tryAgain } from './support/loads';
import { selectHeldOrder } from './support/orders';
import { answerPopup } from './support/presses';
import { scrollToEnd } from './support/scrolling';

test('a trade needs the terms, holds the screen, and shows in the history', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('KSTAMP');
  await expect(page.getByTestId('Trade-skateboard')).toBeDisabled();
  await page.getByTestId('Trade-shirt').click();
  await expect(page.getByTestId('TradeConfirmBtn')).toBeDisabled();
  await page.getByTestId('TradeTermsBox').click();

  const release = backend.hold('redeemMerchandise');
  await page.getByTestId('TradeConfirmBtn').dblclick();
  await expect(page.getByTestId('TradeSheet')).toBeHidden();
  await app.pressBack();
  release();
  await expect(page.getByTestId('KstampTotal')).toHaveText('350');
  await expect(page.getByTestId('Merchandise-shirt')).toContainText('Sisa 40 Stok');
  await answerPopup(page, 'berhasil menukarkan', 'Lihat History');
  await app.expectStack('DASHBOARD', 'KSTAMP', 'KSTAMPHISTORY');
  await expect(page.getByTestId('KstampEntry').first()).toContainText(/Studio Senja.*- 900/);
  expect(backend.requests('redeemMerchandise')).toHaveLength(1);
});

test('an item is too dear, and another runs out meanwhile', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('KSTAMP');
  await page.getByTestId('Trade-headphones').click();
  await page.getByTestId('TradeTermsBox').click();
  await expect(page.getByTestId('TradeTermsBox')).toHaveAttribute('aria-checked', 'true');
  await expect(page.getByTestId('TradeConfirmBtn')).toBeDisabled();
  await page.getByTestId('TradeCloseBtn').click();

  await page.getByTestId('Trade-backpack').click();
  await expect(page.getByTestId('TradeConfirmBtn')).toBeDisabled();
  merchandiseOf(backend.world).find(({ id }) => id === 'backpack')!.left = 0;
  await page.getByTestId('TradeTermsBox').click();
  await page.getByTestId('TradeConfirmBtn').click();
  await answerPopup(page, 'kehabisan', 'Lihat Item Lainnya');
  await expect(page.getByTestId('Trade-backpack')).toHaveText('Habis');
});

test('the server alone decides about a trade while the balance is unknown', async ({ app, page, backend }) => {
  backend.fail('getKstampProfile', { body: { status: 0 } });
  await app.signIn();
  await app.go('KSTAMP');
  await page.getByTestId('Trade-backpack').click();
  await expect(page.getByTestId('TradeSheet')).toContainText('kStamp Saya: -');
  await page.getByTestId('TradeTermsBox').click();
  await expect(page.getByTestId('TradeConfirmBtn')).toBeEnabled();
});

test('a member short of coins is led to the packages', async ({ app, page, backend }) => {
  loyaltyOf(backend.accounts.get(demoNumbers.active)).kcoin = 40;
  await app.signIn();
  await app.go('KSTAMP');
  await page.getByTestId('Trade-backpack').click();
  await page.getByTestId('TradeTermsBox').click();
  await expect(page.getByTestId('TradeConfirmBtn')).toBeDisabled();
  await page.getByTestId('KstampTerms-insufficient').click();
  await expect(page.getByTestId('ShortfallSheet')).toContainText(/60 kCoin.*Rp\s60\.000/);
  await page.getByTestId('ShortfallBuyBtn').click();
  await app.expectPage('VODAZOPACKAGE');
});

test('the games get the sealed token, and what was earned there shows afterwards', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).switches.KSTAMP_REDEEM = false;
  await app.signIn();
  await app.go('KSTAMP');
  await page.getByTestId('Trade-backpack').click();
  await answerPopup(page, 'belom bisa ditukar', 'Mengerti');

  await page.getByTestId('KelvoDiscoverComicBtn').click();
  const release = backend.hold('miniGame');
  await page.getByTestId('Start-games').click();
  await expect(page.getByTestId('Loading')).toBeVisible();
  release();
  await expect(page.getByTitle('In-app browser')).toHaveAttribute('src', /\/games\?v2code=.+/);
  const earn = (code: string, item: string) =>
    completeMission(backend.world, backend.accounts.get(demoNumbers.active), code, item);
  earn('G02', 'cat');
  earn('G02', 'kite');
  earn('G01', 'kite');
  await app.call('inAppBrowser.close');
  await expect(page.getByTestId('KstampTotal')).toHaveText('1.310');
  await expect(page.getByTestId('Start-games')).toHaveText('Selesai');
});

test('the history asks again for a refused page, and joins a month across pages', async ({ app, page, backend }) => {
  await app.signIn();
  backend.failOnce('getKstampHistory', { body: { status: 0 } });
  await app.go('KSTAMPHISTORY');
  await tryAgain(page);
  const [list, footer] = [page.getByTestId('KstampHistory'), page.getByTestId('KstampHistoryFooter')];
  await expect(page.getByTestId('KstampEntry')).toHaveCount(10);
  backend.failOnce('getKstampHistory', { body: { status: 0 } });
  await scrollToEnd(list);
  await expect.poll(() => backend.requests('getKstampHistory').length).toBeGreaterThan(2);
  await expect(async () => {
    await footer.dispatchEvent('click');
    await expect(footer).toHaveText('Ooopss.. Sudah Mentok', { timeout: 200 });
  }).toPass({ intervals: [50] });

  expect(backend.requests('getKstampHistory').map(({ query }) => query.position)).toEqual(['1', '1', '2', '2', '3']);
  await expect(page.getByTestId('KstampEntry')).toHaveCount(24);
  const months = await list.getByRole('heading').allTextContents();
  expect(months).toEqual([...new Set(months)]);
});

test('the last mission of a category plays its stamp and sound, and leads to the trade', async ({
  app,
  page,
  backend,
}) => {
  for (const thread of [1, 2]) completeMission(backend.world, backend.accounts.get(demoNumbers.active), 'S01', thread);
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.signIn();
  await app.dispatch('getKstampConfiguration');
  await app.dispatch('earnStamps', { appCode: 'S02', contentId: 3, isDue: true });
  await expect(page.getByTestId('MissionAnimation').locator('svg')).toBeVisible();
  await expect(page.getByTestId('MissionDone')).toContainText(/baca Thread.*1\.280/);
  expect(await app.call('sound.played')).toBe(1);
  await page.getByTestId('MissionRedeemBtn').click();
  await app.expectPage('REDEEMKSTAMP');
});

test('a video does not follow a member who has gone on to another page', async ({ app, page, backend }) => {
  Object.assign(appSettingsOf(backend.world).switches, { ZOZE_MISSION: true });
  await app.signIn(demoNumbers.active, { offerwall: { seconds: 60 } });
  await app.go('KTAINMENT');
  const release = backend.hold('zozeCheckKcoin');
  await page.getByTestId('ZozeBtn').click();
  await expect(page.getByTestId('ZozeBtn')).toHaveText('Tunggu sebentar…');
  await app.go('TOPUPPAGE');
  release();
  await expect(page.getByTestId('ZozeBtn')).toHaveText('Lihat Video');
  await expect(page.getByTestId('PartnerScreen')).toHaveCount(0);
});

test('a video that breaks off is tried again, and earns nothing when it is closed', async ({ app, page, backend }) => {
  Object.assign(appSettingsOf(backend.world).switches, { ZOZE_REWARDED_VIDEO: true, NET_PROMOTOR_SCORE: false });
  await app.signIn(demoNumbers.active, { offerwall: { seconds: 60 } });
  await selectHeldOrder(app, backend, { state: 'paid' });
  await app.go('PAYMENTCONFIRMATION');
  await answerPopup(page, 'Nonton video', 'Lihat Video');
  const video = page.getByTestId('PartnerScreen');
  await video.waitFor();
  await app.call('offerwall.fail');
  await answerPopup(page, 'terjadi kesalahan', texts['button.tryAgain'].id);
  await video.getByLabel('Close').click();
  await expect(video).toBeHidden();
  expect((await app.state()).popup.isShow).toBe(false);
  expect(backend.requests('zozeSaveStatus').filter(({ body }) => body.add_kcoin)).toEqual([]);
});
