import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { inboxOf, notify } from '../sandbox/features/notifications';
import { holdOrder } from '../sandbox/features/orders/held';
import { letExpire, pay } from '../sandbox/features/payments/bank';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { watchRequests } from './support/places';
import { answerPopup } from './support/presses';
import { pullToRefresh, scrollToEnd } from './support/scrolling';

const inEnglish = { device: { language: 'en' } };
const updates = { screen: 'NOTIFICATIONUPDATE' };

test.beforeEach(({ backend }) => {
  backend.accounts.get(demoNumbers.active).language_setting = 'en';
});

test('news is read, pages to its end, and leads to its page', async ({ app, page, backend }) => {
  const messages = inboxOf(backend.accounts.get(demoNumbers.active));
  messages.slice(1).forEach(message => (message.isRead = true));
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('NOTIFICATION');
  await expect(page.getByTestId('UpdateId')).toHaveText('Updates (1)');

  const list = page.getByTestId('InboxUpdates');
  await scrollToEnd(list);
  await expect(list.getByText("That's everything")).toBeVisible();
  expect(backend.requests('notificationInbox').at(-1)?.query).toMatchObject({ page: '2', per_page: '10' });

  await page.getByTestId('Inbox-2').click();
  await app.expectStack('DASHBOARD', 'NOTIFICATION', 'REFERRALENTRY');
  await app.pressBack();
  await page.getByTestId('Inbox-3').click();
  await app.expectStack('DASHBOARD', 'NOTIFICATION', 'TOPUPPAGE', 'VODAZOFLASHSALE');
  expect(messages[0].isRead).toBe(true);
  await app.pressBack();
  await app.pressBack();
  await expect(page.getByTestId('UpdateId')).toHaveText('Updates');
  expect((await app.state()).notification.isUnreadNotification).toBe(false);

  notify(backend.accounts.get(demoNumbers.active), {
    link: 'voucher&voucherCode=SEDUH50&title=Dari%20tautan',
    title: ['Voucher', 'A coffee on us'],
    content: ['Isi', 'Show the code at the till.'],
  });
  await pullToRefresh(list);
  await page.getByText('A coffee on us').click();
  await app.expectPage('VOUCHERINBOXDETAIL');
  await expect(page.getByText('Show the code at the till.').last()).toBeVisible();
  await page.getByTestId('CopyVoucherCode').click();
  await expect(page.getByText('Copied to clipboard')).toBeVisible();

  await app.pressBack();
  await page.getByText('Kopi susu Seduh Sore').filter({ visible: true }).click();
  await app.expectStack('DASHBOARD', 'LOYALTYREWARDLIST');
});

test('a failed first page can be tried again, and a failed next page is asked for anew', async ({
  app,
  page,
  backend,
}) => {
  const quiet = watchRequests(page);
  await app.signIn(demoNumbers.active, inEnglish);
  // The home page asks for the messages, too.
  await expect.poll(() => backend.requests('notificationInbox').length).toBe(1);
  await quiet();
  await app.dispatch('setNotificationData', { data: [] });
  backend.failOnce('notificationInbox', { httpStatus: 500 });
  await app.go('NOTIFICATION', updates);
  await page.getByTestId('InboxUpdates').getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('Inbox-3')).toBeVisible();

  const lift = backend.fail('notificationInbox', { body: { status: 0 } });
  const secondPages = () => backend.requests('notificationInbox').filter(({ query }) => query.page === '2').length;
  await scrollToEnd(page.getByTestId('InboxUpdates'));
  await expect.poll(secondPages).toBeGreaterThan(0);
  lift();
  // The list may ask again by itself.
  await expect(async () => {
    const more = page.getByText('Load more');
    if (await more.isVisible()) await more.click({ timeout: 1000 });
    await expect(page.getByText("That's everything")).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(page.getByTestId('Inbox-92')).toBeVisible();
});

test('a pending order leads to its payment, and a lapsed one says so', async ({ app, page, backend }) => {
  const lapsed = holdOrder(backend.world, { state: 'pending', method: 'vabca' });
  letExpire(backend.world);
  const order = holdOrder(backend.world, { state: 'pending', method: 'vabca' });
  const paid = holdOrder(backend.world, { state: 'pending', method: 'vabca' });
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('DASHBOARD', { screen: 'THELATEST' });
  await app.call('links.receive', 'kelvo://open?type=pendingPayment');
  await app.expectPage('NOTIFICATIONTRANSACTION');
  await expect(page.getByTestId(`InboxOrder-${order.orderId}`)).toContainText('Waiting for payment');
  pay(backend.world);
  await app.leaveAndReturn();
  await expect(page.getByTestId(`InboxOrder-${paid.orderId}`)).toHaveCount(0);

  await page.getByTestId(`InboxOrder-${lapsed.orderId}`).click();
  await answerPopup(page, texts['popup.title.expiredOrder'].en, 'OK');
  await app.expectPage('NOTIFICATIONTRANSACTION');

  await page.getByTestId(`InboxOrder-${order.orderId}`).click();
  await app.expectPage('PAYMENTCONFIRMATION');
  await expect(page.getByText(order.orderId).filter({ visible: true }).first()).toBeVisible();
});

test('an order opens though it is over by a clock that runs ahead, and one that lapses in the list is marked', async ({
  app,
  page,
  backend,
}) => {
  const order = holdOrder(backend.world, { state: 'pending', method: 'vabca' });
  const row = page.getByTestId(`InboxOrder-${order.orderId}`);
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('NOTIFICATION', { screen: 'NOTIFICATIONTRANSACTION' });
  await expect(row).toContainText('Waiting for payment');
  letExpire(backend.world);
  await row.click();
  await answerPopup(page, texts['popup.title.expiredOrder'].en, 'OK');
  await expect(row).toContainText('Pesanan kamu hangus');

  const other = holdOrder(backend.world, { state: 'pending', method: 'vabca' });
  await page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() + 14_400_000;
  });
  await pullToRefresh(page.getByTestId('InboxTransactions'));
  await page.getByTestId(`InboxOrder-${other.orderId}`).click();
  await app.expectPage('PAYMENTCONFIRMATION');
});

test('during a partial maintenance no order opens, and its notice leads to the news', async ({
  app,
  page,
  backend,
}) => {
  const order = holdOrder(backend.world, { state: 'pending', method: 'vabca' });
  await app.signIn(demoNumbers.active, inEnglish);
  appSettingsOf(backend.world).maintenanceCode = '10101';
  await app.dispatch('getStatus');
  await app.go('NOTIFICATION', { screen: 'NOTIFICATIONTRANSACTION' });
  await page.getByRole('dialog').getByRole('button').last().click();
  await app.expectPage('NOTIFICATIONUPDATE');
  expect(backend.requests('notifPendingTrxDetail')).toEqual([]);

  appSettingsOf(backend.world).maintenanceCode = '200';
  await app.go('NOTIFICATION', { screen: 'NOTIFICATIONTRANSACTION' });
  await page.getByTestId(`InboxOrder-${order.orderId}`).click();
  await app.expectPage('PAYMENTCONFIRMATION');
});
