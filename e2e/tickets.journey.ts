import { demoNumbers } from '../sandbox/demoAccounts';
import { Status } from '../sandbox/features/simRequest/state';
import { endTicket } from '../sandbox/features/tickets/state';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { submitIdentity } from './support/activation';
import { logInByCode } from './support/codes';
import { tryAgain } from './support/loads';
import { button } from './support/presses';
import { pullToRefresh } from './support/scrolling';
import { requestOf } from './support/simRequest';
import { demoTickets } from './support/tickets';

const card = (id: number) => `Ticket${id}`;

test('a report is followed up, ended at the desk, and rated on the form', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('TICKETLIST');
  await page.getByTestId(card(demoTickets.withPurchase)).click();
  await expect(page.getByTestId('TransactionTotal')).toHaveText(/12\.000/);
  await page.getByTestId('TicketAction').click();
  await app.expectPage('LIVECHAT');
  expect((await app.state()).livechat.uri).toContain(`kv-ticket-id=${demoTickets.withPurchase}`);
  await app.call('navigation.AppGoBack');

  const desk = await page.context().newPage();
  await desk.goto(`${app.origin}/desk`);
  await desk
    .locator('form', { hasText: String(demoTickets.withPurchase) })
    .getByText('Solve')
    .click();
  await expect(desk.getByText(String(demoTickets.withPurchase))).toHaveCount(0);
  await desk.close();
  const report = page.getByTestId('screen-TicketDetail');
  await expect(report).toContainText(texts['ticket.status.inProgress'].id);
  await app.leaveAndReturn();
  await expect(report).toContainText(texts['ticket.status.completed'].id);

  endTicket(backend.accounts.get(demoNumbers.active), demoTickets.alone, 'cancelled');
  await app.call('navigation.AppGoBack');
  await expect(page.getByTestId(card(demoTickets.alone))).toContainText(texts['ticket.status.canceled'].id);
  expect(backend.requests('getTicketList').at(-1)?.query).toEqual({ requestNew: '1' });

  await app.call('navigation.AppGoBack');
  await app.go('NOTIFICATION');
  await page.getByText('Laporanmu udah beres').click();
  await app.expectStack('DASHBOARD', 'NOTIFICATION', 'TICKETLIST', 'TICKETDETAIL');
  await page.getByTestId('TicketAction').click();
  const form = page.getByTestId('webView').contentFrame();
  await expect(form.getByText(String(demoTickets.withPurchase))).toBeVisible();
  await expect(form.getByText('Sari Wulandari')).toBeVisible();
  await form.getByRole('button').last().click();
  await expect(form.getByText('Makasih, ya!')).toBeVisible();
  expect(await app.call('webView.navigate', `${app.origin}/desk`), 'the form may lead on').toBe(true);
});

test('a report is there while its purchase is awaited, and when that is lost', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('TICKETLIST');
  const release = backend.hold('transactionHistory', { cutOff: 'before' });
  await page.getByTestId(card(demoTickets.withPurchase)).click();
  const report = page.getByTestId('screen-TicketDetail');
  await expect(report.getByTestId('LoadPlaceholder')).toBeVisible();
  await expect(report).toContainText(String(demoTickets.withPurchase));
  await expect(page.getByTestId('TicketAction')).toBeEnabled();
  release();
  await tryAgain(report);
  await expect(page.getByTestId('TransactionTotal')).toHaveText(/12\.000/);
});

test('a notification opens its report, and a list over the chat leads back to it', async ({ app, page, backend }) => {
  await app.signIn();
  // The list that was seen before must not pass for the one with the report.
  await app.go('TICKETLIST');
  await page.getByTestId(card(demoTickets.alone)).waitFor();
  await app.pressBack();
  await app.go('LIVECHAT');
  const notification = { ticketId: demoTickets.solved, isNotification: true };
  backend.failOnce('getTicketList', { cutOff: 'before' });
  await app.call('navigation.AppRouteNavigate', 'TICKETLIST', notification);
  await tryAgain(page);
  await app.expectStack('DASHBOARD', 'LIVECHAT', 'TICKETLIST', 'TICKETDETAIL');
  expect(backend.requests('getTicketList').at(-1)?.query).toEqual({ requestNew: '1' });

  await app.pressBack();
  await app.expectStack('DASHBOARD', 'LIVECHAT', 'TICKETLIST');
  await expect(page.getByTestId(card(demoTickets.alone))).toBeVisible();
  await app.pressBack();
  await app.expectPage('LIVECHAT');
  expect((await app.state()).livechat.uri).toContain('entrypoint=16');
});

test('reports that cannot be loaded say so once, and stay when they were there', async ({ app, page, backend }) => {
  await app.signIn();
  const lift = backend.fail('getTicketList', { body: { status: 0 } });
  await app.go('TICKETLIST');
  await expect(page.getByTestId('NoTickets')).toHaveCount(0);
  lift();
  await tryAgain(page);
  await expect(page.getByTestId(card(demoTickets.alone))).toBeVisible();

  backend.failOnce('getTicketList', { body: { status: 0 } });
  await pullToRefresh(page.getByTestId('screen-TicketList'));
  await expect.poll(() => backend.requests('getTicketList').length).toBe(3);
  await expect(page.getByTestId(card(demoTickets.alone))).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('the report of a granted SIM request stays open and leads to the request', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('PROFILE');
  requestOf(backend).status = Status.approved;
  await app.dispatch('getStatusReqSimCard');
  await app.go('TICKETLIST');
  const simTicket = page.getByTestId(/^Ticket41/);
  await expect(simTicket).toContainText(texts['ticket.status.inProgress'].id);
  await simTicket.click();
  await page.getByTestId('TicketAction').click();
  await app.expectPage('STATUSREQUEST');
});

test('a refused legacy registration shows its ticket, and asks again on the way back', async ({
  app,
  page,
  backend,
}) => {
  await page.clock.install();
  await app.start();
  await button(page, 'Masuk').click();
  await logInByCode(page, backend, demoNumbers.legacy);
  await app.expectStack('DASHBOARDIJOIN', 'IDENTITYREGISTRATION');
  await submitIdentity(page, { nik: '9999000000000036' });
  await app.expectStack('DASHBOARDIJOIN');
  await page.clock.fastForward(5000);
  // Closed, it leaves its way out on the card.
  await page.getByTestId('popup').getByRole('button').first().click();
  await page.getByTestId('RefusedActivation').getByRole('button').click();
  await app.expectStack('DASHBOARDIJOIN', 'TICKETDETAIL');
  await expect(page.getByText('Nomor belum aktif setelah registrasi.')).toBeVisible();

  await page.getByTestId('screen-TicketDetail').getByTestId('ArrowBackBtn').click();
  await app.expectStack('DASHBOARDIJOIN');
  await expect(page.getByTestId('popup')).toContainText(texts['roduz.legacy.checkTicketStatus.title'].id);
  expect((await app.state()).insight.type).toBe('checkTicketDetailRoduzLegacy');
});
