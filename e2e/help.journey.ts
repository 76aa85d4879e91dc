import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { simRequestOf, Status } from '../sandbox/features/simRequest/state';
import { expect, test, type App } from './support';
import { tryAgain } from './support/loads';

/** The pages beneath stay mounted. */
const shown = (page: Page, name: string) => page.getByTestId(name).filter({ visible: true });
const question = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const field = (page: Page) => page.getByRole('textbox').filter({ visible: true });

async function openHelp(app: App) {
  await app.signIn();
  await app.go('FAQ');
}

test('typing offers questions after a pause, and takes no sign that the search does not know', async ({
  app,
  page,
  backend,
}) => {
  await openHelp(app);
  const input = page.getByTestId('SearchInputId');
  const asked = () => backend.requests('faqSearchKeywordRecommendation').map(({ query }) => query.q);
  await input.pressSequentially('ku@ota', { delay: 20 });
  await expect(input).toHaveValue('kuota');
  await expect(page.getByTestId('Suggestions')).toContainText('Kok kuotaku cepat habis?');
  expect(asked().length).toBeLessThan(3);

  await input.fill('ku');
  await expect(page.getByTestId('Suggestions')).toBeHidden();
  backend.failOnce('faqSearchKeywordRecommendation', { httpStatus: 500 });
  await input.fill('paket');
  await expect.poll(asked).toContain('paket');
  await input.fill('otp');
  await question(page, /Kode OTP-ku/).click();
  await expect(page.getByTestId('AnswerBody')).toContainText('Kode berlaku 5 menit');
  await field(page).fill('roaming');
  await shown(page, 'Suggestions').getByText('Cara pakai Kelvo di luar negeri').click();
  await expect(shown(page, 'AnswerBody')).toContainText('sebelum berangkat');
  await app.pressBack();
  expect(asked()).not.toContain('ku');
  await app.pressBack();
  await expect(input).toHaveValue('otp');
  await expect(page.getByTestId('Suggestions')).toBeHidden();
});

test('a misspelt word is put right, and each search keeps its own results', async ({ app, page, backend }) => {
  await openHelp(app);
  const release = backend.hold('faqSuggestionList', { cutOff: 'before' });
  await page.getByTestId('SearchInputId').fill('roaming');
  await page.getByTestId('LupId').click();
  await expect(shown(page, 'screen-SearchResult')).toContainText('Menampilkan 2 hasil pencarian');
  release();

  await field(page).fill('kouta');
  await field(page).press('Enter');
  await expect(shown(page, 'screen-SearchResult')).toContainText('Mungkin yang kamu maksud kuota');
  await question(page, 'Kok kuotaku cepat habis?').click();
  await expect(shown(page, 'AnswerBody')).toContainText('hotspot');

  const correct = backend.hold('faqSuggestionList');
  await field(page).fill('plusa');
  await field(page).press('Enter');
  await expect(shown(page, 'screen-SearchResult')).toContainText('"plusa" tidak ditemukan');
  correct();
  await expect(shown(page, 'screen-SearchResult')).toContainText('Mungkin yang kamu maksud pulsa');
  await app.pressBack();
  await app.pressBack();
  await expect(shown(page, 'screen-SearchResult')).toContainText('Pertanyaan terkait "kuota"');
  await expect(question(page, 'Kok kuotaku cepat habis?')).toBeVisible();
});

test('a search that fails is not called empty', async ({ app, page, backend }) => {
  await app.signIn();
  backend.failOnce('faqSearchKeywordRecommendation', { cutOff: 'before' });
  await app.go('SEARCHRESULT', { searchKeywordParam: 'pulsa', searchTypeParam: 'search' });
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  await expect(page.getByText('tidak ditemukan')).toHaveCount(0);
  await tryAgain(page);
  await expect(page.getByText('Hasil pencarian "pulsa"')).toBeVisible();
});

test('what was found stays while the questions for the corrected word hang', async ({ app, page, backend }) => {
  await app.signIn();
  backend.failOnce('faqSuggestionList', { body: { status: 1, data: [{ suggestion: 'kuota' }] } });
  // The search itself is answered, by the same operation.
  backend.failOnce('faqSearchKeywordRecommendation', {});
  backend.hold('faqSearchKeywordRecommendation');
  await app.go('SEARCHRESULT', { searchKeywordParam: 'roaming', searchTypeParam: 'search' });
  await expect(page.getByText('Menampilkan 2 hasil pencarian')).toBeVisible();
});

test('a tag lists its questions page by page', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('FAQDETAIL', { alias: 'cara-isi-pulsa' });
  await question(page, 'Panduan').click();
  const results = shown(page, 'screen-SearchResult');
  await expect(results).toContainText('Tag: Panduan');
  await expect(results).toContainText('Cara mengatur APN Kelvo');

  backend.failOnce('faqTagging', { cutOff: 'before' });
  const second = results.getByRole('navigation').getByText('2');
  await second.click();
  await page.getByRole('button').filter({ hasText: /^OK/i }).click();
  await expect(results).toContainText('Cara mengatur APN Kelvo');
  backend.failOnce('faqSearchKeywordRecommendation', { cutOff: 'before' });
  await field(page).fill('roaming');
  await field(page).press('Enter');
  await page.getByRole('button').filter({ hasText: /^OK/i }).click();
  await second.click();
  await expect(results).toContainText('Cara ganti bahasa aplikasi');
  expect(backend.requests('faqTagging').map(({ body }) => body)).toEqual(
    [0, 1, 1].map(number => ({ data: 'panduan', page: number })),
  );
  await question(page, 'Cara ganti bahasa aplikasi').click();
  await expect(shown(page, 'AnswerBody')).toContainText('pilih ID atau EN');
});

test('a category keeps its title and its questions whatever is opened above it', async ({ app, page }) => {
  await openHelp(app);
  await page.getByTestId('AllTopics').click();
  await shown(page, 'ID-sim-card').click();
  const category = shown(page, 'screen-CategoryDetail');
  await expect(category).toContainText('Aktivasi, ganti, dan unreg SIM Card.');
  await question(page, 'Cara aktivasi SIM Card').click();
  await shown(page, 'AnswerBody').waitFor();

  await page.getByRole('tab', { name: 'Akun' }).filter({ visible: true }).click();
  await expect(category).toContainText('Cara ganti bahasa aplikasi');
  await page.getByRole('tab', { name: 'Pulsa' }).filter({ visible: true }).click();
  await expect(category).toContainText('Cara isi pulsa');
  await expect(category).not.toContainText('Cara ganti bahasa aplikasi');

  await app.pressBack();
  await app.pressBack();
  await expect(category).toContainText('Aktivasi, ganti, dan unreg SIM Card.');
  await expect(category).toContainText('Cara aktivasi SIM Card');
  await expect(category).not.toContainText('Cara isi pulsa');

  await app.pressBack();
  await app.pressBack();
  await page.getByTestId('SearchInputId').fill('roaming');
  await shown(page, 'Suggestions').getByText('Cara pakai Kelvo di luar negeri').click();
  await expect(shown(page, 'FaqList')).toContainText('Roaming Kelvo berlaku di negara mana aja?');
});

test('the help page leads to tickets, past transactions and the network check', async ({ app, page, backend }) => {
  const release = backend.hold('lastThreeTransaction');
  await openHelp(app);
  await expect(page.getByTestId('ID-akun')).toBeVisible();
  release();
  for (const [name, route] of [
    ['TicketBanner', 'TICKETLIST'],
    ['PopularBanner', 'POPULARFAQ'],
    ['ID-cek-jaringan', 'SPEEDTEST'],
    ['NetworkCheckCard', 'SPEEDTEST'],
    ['ChangeSimCard', 'STATUSREQUEST'],
  ]) {
    await page.getByTestId(name).click();
    await app.expectStack('DASHBOARD', 'FAQ', route);
    await app.pressBack();
    await app.expectStack('DASHBOARD', 'FAQ');
  }
  await page.getByTestId('HelpTransactions').getByText('Topping Video').click();
  await app.expectStack('DASHBOARD', 'FAQ', 'TRANSACTIONHELP');
});

test('while the SIM is being replaced the help page offers only answers and the chat', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('PROFILE');
  simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.approved;
  await app.dispatch('getStatusReqSimCard');
  await app.go('FAQ');
  await expect(page.getByTestId('ID-akun')).toBeVisible();
  for (const name of ['HelpTransactions', 'NetworkCheckCard', 'ChangeSimCard'])
    await expect(page.getByTestId(name)).toHaveCount(0);
});
