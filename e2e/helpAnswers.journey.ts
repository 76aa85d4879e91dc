import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { articleRatingsOf } from '../sandbox/features/help/ratings';
import { expect, test, type App } from './support';
import { tryAgain } from './support/loads';

const body = (page: Page) => page.getByTestId('AnswerBody').filter({ visible: true });
const dismissPopup = (page: Page) => page.getByRole('button').filter({ hasText: /^OK/i }).click();

async function openAnswer(app: App, alias: string, setup = {}) {
  await app.signIn(demoNumbers.active, setup);
  await app.go('FAQDETAIL', { alias });
  await body(app.page).waitFor();
}

test('an answer is rated once, and a lost rating can be sent again', async ({ app, page, backend }) => {
  await openAnswer(app, 'cara-isi-pulsa');
  const [happy, sad] = [page.getByTestId('HelpfulBtn'), page.getByTestId('NotHelpfulBtn')];
  backend.failOnce('faqDetailRating', { cutOff: 'before' });
  await happy.click();
  await dismissPopup(page);

  await sad.click();
  await expect(page.getByTestId('SendReasons')).toBeDisabled();
  for (const reason of [3, 1, 3, 2]) await page.getByTestId(`Reason${reason}`).click();
  const release = backend.hold('faqDetailRating');
  await page.getByTestId('SendReasons').click();
  await page.getByRole('tab', { name: 'Akun' }).click();
  await app.expectStack('DASHBOARD', 'FAQDETAIL', 'CATEGORYDETAIL');
  release();
  await expect.poll(() => backend.requests('faqDetailGetRating').length).toBe(3);
  await app.pressBack();
  await expect(happy).toBeDisabled();
  await expect(sad).toHaveAttribute('aria-selected', 'true');
  expect([...articleRatingsOf(backend.world).values()]).toEqual([{ action_type: 0, reasons: ['1', '2'] }]);

  await app.pressBack();
  const letRatingCome = backend.hold('faqDetailGetRating');
  await app.go('FAQDETAIL', { alias: 'cara-isi-pulsa' });
  await expect(body(page)).toContainText('Pulsa masuk dalam beberapa menit');
  await expect(sad).toBeDisabled();
  letRatingCome();
  await expect(sad).toHaveAttribute('aria-selected', 'true');
  await expect(sad).toBeDisabled();
});

test('an answer whose rating does not load is there to read, and one that does not load offers another try', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  backend.failOnce('faqDetailGetRating', { body: { status: 0 } });
  backend.failOnce('faqDetail', { body: { status: 0, data: [] } });
  await app.go('FAQDETAIL', { alias: 'cara-isi-pulsa' });
  await expect(page.getByTestId('HelpfulBtn')).toHaveCount(0);
  await tryAgain(page);
  await expect(body(page)).toContainText('Pulsa masuk dalam beberapa menit');
  await expect(page.getByTestId('HelpfulBtn')).toBeEnabled();
});

test('an answer needs nothing of what is beside it, nor do the questions of its tags', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  for (const beside of ['faqCategory', 'faqCategoryRelated', 'faqDetailGetRating'] as const)
    backend.fail(beside, { httpStatus: 503 });
  await app.go('FAQDETAIL', { alias: 'cara-isi-pulsa' });
  await expect(body(page)).toContainText('Pulsa masuk dalam beberapa menit');
  await expect(page.getByTestId('HelpfulBtn')).toBeEnabled();
  await page.getByRole('button', { name: 'Panduan', exact: true }).click();
  await page.getByText('Cara mengatur APN Kelvo').click();
  await expect(body(page)).toContainText('APN: kelvo');
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('an article that was taken away offers no other try', async ({ app, page }) => {
  await app.signIn();
  await app.go('FAQDETAIL', { alias: 'promo-tahun-lalu' });
  await expect(page.getByTestId('LoadEmpty')).toContainText('udah gak ada');
  await expect(page.getByTestId('LoadLost')).toBeHidden();
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('a related question takes the place of the answer, from its top', async ({ app, page, backend }) => {
  await openAnswer(app, 'internet-lambat');
  const related = page.getByTestId('FaqList');
  const next = related.getByText('Cara mengatur APN Kelvo');
  backend.failOnce('faqDetail', { body: { status: 0 } });
  await next.click();
  await dismissPopup(page);
  await app.leaveAndReturn();
  await expect(body(page)).toContainText('mode pesawat');

  await next.scrollIntoViewIfNeeded();
  await next.click();
  await expect(body(page)).toContainText('APN: kelvo');
  // Nothing took its place before it was pressed again.
  expect(backend.requests('faqDetail')).toHaveLength(3);
  await expect(page.getByRole('textbox')).toBeInViewport();
  await expect(related).toContainText('Internetku lambat');
  await expect(related).not.toContainText('Cara mengatur APN Kelvo');

  const release = backend.hold('faqDetail');
  await related.getByText('Kenapa gak ada sinyal sama sekali?').click();
  await page.getByRole('tab', { name: 'Akun' }).click();
  await app.expectStack('DASHBOARD', 'FAQDETAIL', 'CATEGORYDETAIL');
  release();
  await expect(page.getByTestId('screen-CategoryDetail')).toContainText('Cara ganti bahasa aplikasi');
  await app.pressBack();
  await expect(body(page)).toContainText('Pasang lagi', { ignoreCase: true });
});

test("an answer's picture is saved over mobile data only, and its links open", async ({
  app,
  page,
  context,
  backend,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAnswer(app, 'cara-aktivasi-sim');
  const choose = async (choice: string) => {
    await page.getByRole('img', { name: 'SIM Card, KTP, dan ponsel' }).click({ delay: 800 });
    await page.getByRole('button', { name: choice }).click();
  };
  await choose('Copy Image');
  await expect(page.getByText('copied to clipboard')).toBeVisible();
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe('/sites/default/files/help-activation.png');

  const saved: string[] = [];
  page.on('download', download => saved.push(download.suggestedFilename()));
  await choose('Save Image');
  await expect(page.getByText('Matikan Wi-Fi')).toBeVisible();
  await app.call('connection.set', { type: 'cellular' });
  await choose('Save Image');
  await expect(page.getByText('image downloaded')).toBeVisible();
  await expect.poll(() => saved).toEqual(['help-activation.png']);

  expect(backend.requests('getRereveContent')).toEqual([]);
  await page.getByTestId('FaqList').getByText('Cara unreg SIM Card').click();
  await expect.poll(() => backend.requests('getRereveContent')).toHaveLength(1);
  await body(page).getByText('Buka panduan unreg').click();
  await expect.poll(() => app.call('links.opened')).toEqual(['kelvo://deeplink?type=navigate&page=unregguide']);
  await app.expectStack('DASHBOARD', 'FAQDETAIL', 'UNREGGUIDE');
});

test('the chat hears what the user was reading, and starts anew at each visit', async ({ app, page }) => {
  await openAnswer(app, 'internet-lambat');
  const chat = page.getByTestId('Chat').contentFrame();
  const visits = async () =>
    (await app.call<string[]>('webView.reached')).filter(address => address.includes('/widget-page/'));

  await page.getByTestId('FaqList').getByText('Kenapa gak ada sinyal sama sekali?').click();
  await expect(body(page)).toContainText('Pasang lagi', { ignoreCase: true });
  await page.getByTestId('AnswerChat').click();
  await expect(chat.locator('#talk')).toContainText(
    'Hai, Sari Wulandari! Kamu lagi baca “Kenapa gak ada sinyal sama sekali?”',
  );
  await chat.getByRole('textbox').fill('unreg');
  await chat.getByRole('button').click();
  await expect(chat.locator('#talk')).toContainText('Nomornya gak bisa dipakai lagi');

  await app.go('TOPIC');
  await app.dispatch('setUriLiveChat', { code: 16, payload: { page: 'FAQ' } });
  await app.pressBack();
  await expect(chat.locator('#handed')).toContainText('entrypoint16');
  expect(new Set(await visits()).size).toBe(2);
});

test('the chat opens for a guest, and for a page that has handed nothing over', async ({ app, page }) => {
  await app.start();
  await page.getByRole('button', { name: 'Lihat-Lihat Dulu' }).click();
  await app.expectPage('THELATESTGUEST');
  await app.dispatch('toggleLiveChat');
  await expect(page.getByTestId('Chat').contentFrame().locator('#talk')).toContainText(
    'Hai, Guest Mode! Ada yang bisa kubantu?',
  );
});

test("the chat's own news is announced only to those who are elsewhere", async ({ app, page }) => {
  const news = { title: 'Miora', body: 'Ada balasan buat kamu', data: { deepLink: 'kelvo://open?type=livechat' } };
  const announced = () => app.call<unknown[]>('localNotifications.shown').then(shown => shown.length);
  await app.signIn();
  await app.dispatch('toggleLiveChat');
  await page.getByTestId('Chat').waitFor();
  await app.call('push.receive', news);
  expect(await announced()).toBe(0);
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  await app.call('push.receive', news);
  await expect.poll(announced).toBe(1);
});
