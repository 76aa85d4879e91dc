import { demoNumbers } from '../sandbox/demoAccounts';
import { transactionsOf } from '../sandbox/features/history';
import { pastOf } from '../sandbox/features/history/past';
import { lineOf } from '../sandbox/features/line/state';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { selectTransaction } from './support/history';
import { tryAgain } from './support/loads';
import { payWith } from './support/methods';
import { payAway } from './support/paying';
import { watchRedraws } from './support/redraws';
import { scrollToEnd } from './support/scrolling';

const months = ({ page }: App) => page.getByTestId('TransactionMonths');
const cards = (app: App) => months(app).getByTestId(/^Transaction(KV-)?\d+$/);
const summary = ({ page }: App) => page.getByTestId('TransactionSummary');
const countOf = ({ accounts }: Backend) => transactionsOf(accounts.get(demoNumbers.active)).length;
const dismissPopup = ({ page }: App) => page.getByRole('button').filter({ hasText: /^OK/i }).click();

async function openHistory(app: App) {
  await app.signIn();
  await app.go('LASTACTIVITY');
}

test('a purchase is bought again from its card, and then heads the history', async ({ app, page, backend }) => {
  await openHistory(app);
  const withVoucher = cards(app).filter({ hasText: 'Promo Gajian, Topping Medsos' });
  await expect(async () => {
    await months(app).evaluate(list => list.scrollBy(0, 400));
    await expect(withVoucher).toBeAttached({ timeout: 300 });
  }).toPass();
  await withVoucher.getByTestId('TransactionRepeat').dblclick();
  await app.expectStack('DASHBOARD', 'LASTACTIVITY', 'PAYMENTVODAZO');
  await payWith(app, 'vabca');
  await payAway(backend);
  expect(backend.requests('createOrder')).toHaveLength(1);
  expect(lineOf(backend.accounts.get(demoNumbers.active)).history[0].total).toBe(70_000);

  await app.call('navigation.AppRouteReset', { routes: [{ name: 'DASHBOARD' }, { name: 'TRANSACTIONLIST' }] });
  await expect(cards(app).first()).toContainText(/Berhasil.*Promo Gajian, Topping Medsos.*70\.000/);
  await cards(app).first().click();
  await expect(page.getByTestId('screen-TransactionDetail')).toContainText(/BCA.*\+70/);
});

test('a page that failed is asked for again, and the last one ends the list', async ({ app, page, backend }) => {
  await openHistory(app);
  await expect(summary(app)).toHaveText('Transaksi Terakhir');
  const reachEnd = (requests: number) =>
    expect(async () => {
      await scrollToEnd(months(app));
      expect(backend.requests('transactionHistory')).toHaveLength(requests);
    }).toPass({ intervals: [100] });

  const release = backend.hold('transactionHistory', { body: { status: 1, data: {} } });
  await reachEnd(2);
  await expect(months(app).getByTestId('loading-more')).toBeVisible();
  await expect(page.getByTestId('Loading')).toBeHidden();
  release();
  await dismissPopup(app);
  await months(app).evaluate(list => list.scrollBy(0, -600));
  await page.waitForTimeout(200);
  await reachEnd(3);
  await expect(summary(app)).toContainText(`${countOf(backend)} transaksi`);
  await expect(async () => {
    await scrollToEnd(months(app));
    await expect(page.getByText('Udah semua, nih')).toBeInViewport({ timeout: 200 });
  }).toPass();
  expect(backend.requests('transactionHistory').map(({ query }) => query.page)).toEqual(['1', '2', '2']);
});

test('a history that did not load is not called empty', async ({ app, page, backend }) => {
  const lift = backend.fail('transactionHistory', { body: { status: 1, data: {} } });
  await openHistory(app);
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  lift();
  await tryAgain(page);
  await expect(cards(app).first()).toBeVisible();

  await app.pressBack();
  backend.failOnce('transactionHistory', { body: { status: 0 } });
  await app.go('LASTACTIVITY');
  await tryAgain(page);
  await expect(cards(app).first()).toBeVisible();
});

test('of a thousand rows only those near the view are drawn, and a new page redraws none', async ({ app, backend }) => {
  const past = pastOf(backend.accounts.get(demoNumbers.active));
  const oldest = past[past.length - 1];
  for (let row = 1; row <= 1000; row++) past.push({ ...oldest, orderId: `KV-${row}`, at: oldest.at - row * 60_000 });
  const redrawnBy = await watchRedraws(app.page);
  const loaded = async () => (await app.state()).transaction.history?.total;
  await openHistory(app);
  const newest = await cards(app).first().getAttribute('data-testid');
  const ofNewest = async (step: () => Promise<unknown>) =>
    (await redrawnBy(step)).filter(({ within }) => within.includes(String(newest)));
  await expect.poll(() => ofNewest(() => app.page.waitForTimeout(400))).toEqual([]);
  const redrawn = await ofNewest(async () => {
    await app.dispatch('getTransactionHistory', { params: { per_page: 20, page: 2 } });
    await expect.poll(loaded).toBe(40);
  });
  expect(redrawn).toEqual([]);

  await app.dispatch('getTransactionHistory', { params: { per_page: 2000, page: 1 } });
  await expect.poll(loaded).toBe(countOf(backend));

  for (let step = 0; step < 8; step++) {
    await months(app).evaluate(list => list.scrollBy(0, 1500));
    await app.page.waitForTimeout(100);
  }
  await expect(app.page.getByTestId('TransactionKV-1000')).toHaveCount(0);
  expect(await cards(app).count()).toBeLessThan(80);
});

test('a failed payment leads to help, whose chat gets the transaction', async ({ app, page, backend }) => {
  await app.signIn();
  const { invoice } = await selectTransaction(app, ({ status }) => status === 'failed');
  await app.go('TRANSACTIONDETAIL');
  await page.getByTestId('TransactionAction').click();
  const [answer, chat] = [page.getByTestId('HelpAnswer'), page.getByTestId('HelpChat')];
  async function choose(topic: string) {
    await page.getByTestId('ProblemPicker').click();
    await page
      .getByTestId(/^Problem\d/)
      .filter({ hasText: topic })
      .click();
  }

  await choose('masih menunggu');
  await expect(answer).toContainText('belum sampai ke kami');
  await expect(chat).toHaveCount(0);
  await choose('dua kali');
  await expect(chat).toBeVisible();

  backend.failOnce('faqDetail', { body: { status: 1, data: [] } });
  await choose('saldo terpotong');
  await dismissPopup(app);
  await expect(answer).toBeEmpty();
  await expect(chat).toHaveCount(0);

  await choose('saldo terpotong');
  await chat.click();
  await app.expectPage('LIVECHAT');
  expect(Object.fromEntries(new URL((await app.state()).livechat.uri).searchParams)).toMatchObject({
    entrypoint: '1',
    'kv-transaction-id': invoice,
    'kv-transaction-issue': 'transaksi-gagal-saldo-terpotong',
    'kv-transaction-price': '25000',
    'kv-plan-name': 'Isi-Pulsa',
    'kv-plan-type': 'credit',
  });
});
