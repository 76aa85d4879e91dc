/*
 * Checks how server tickets become an open and a closed list, which action and chat payload follow
 * from a ticket, and which of two overlapping list requests ends up in the store. The earlier
 * tests call the functions directly with small hand-made records. The last one signs in to a test
 * backend and goes through the real store.
 */
import { transformTicketList, type ServerTicket } from '@/features/tickets/records';
import type { TicketRecord } from '@/store/slices/ticket';
import type { TransactionRecord } from '@/store/slices/transaction';
import { store } from '@/store/store';
import { demoNumbers, startTestBackend } from '@test/backend';
import { waitFor } from '@testing-library/react-native';
import { getTicketList } from './actions';
import { actionFor, chatAbout, type TicketAction } from './rules';

/**
 * The changes are spread last, so a case can overwrite any default, even with undefined.
 */
const simTicket = (ticket_id: number, besides: Partial<ServerTicket> = {}): ServerTicket => ({
  ticket_id,
  subject: 'ChangeSIMTicket',
  status: 'close',
  display_status: 'Closed',
  create_date: '2024-03-05 12:07:09',
  ...besides,
});

/**
 * Reduces each list to 'id status' strings, so one comparison covers the parting, the order and
 * the shown status.
 */
function split(tickets: ServerTicket[], isSuspended = false) {
  const { open, closed } = transformTicketList(tickets, 'en', isSuspended);
  return [open, closed].map(list => list.map(({ id, displayStatus }) => `${id} ${displayStatus}`));
}

test('tickets are parted by their working status, and shown by the other', () => {
  const tickets = [
    { ticket_id: 1, status: 'Open', display_status: 'Completed' },
    { ticket_id: 2, status: 'CANCEL', display_status: 'Cancel' },
    { ticket_id: 3, status: 'closed', display_status: 'In Progress' },
    { ticket_id: 4, status: 'Close' },
  ];
  // Ticket 1 is open although it shows completed, and ticket 3 is open although its status is
  // closed, because it shows in progress. Ticket 4 has no display status, hence the space at the
  // end of '4 '.
  expect(split(tickets)).toEqual([
    ['1 completed', '3 in_progress'],
    ['2 cancel', '4 '],
  ]);
});

test('the ticket of a granted SIM request stays open until the card works', () => {
  const two = [simTicket(1), simTicket(2)];
  expect(split(two)).toEqual([[], ['1 closed', '2 closed']]);
  // On a suspended line only the first SIM ticket is reopened; the second stays closed.
  expect(split(two, true)).toEqual([['1 in_progress'], ['2 closed']]);
  // A cancelled first ticket is not reopened, nor does the next one take its place.
  expect(split([simTicket(1, { display_status: 'Cancel' }), simTicket(2)], true)).toEqual([
    [],
    ['1 cancel', '2 closed'],
  ]);
});

test('a ticket shows its last change, or its beginning when there was none', () => {
  // The first three values count as no change and fall back to create_date.
  const tickets = ['-', '', undefined, '2024-04-01 12:00:00'].map(update_date => simTicket(1, { update_date }));
  expect(transformTicketList(tickets, 'en', false).closed.map(({ date }) => date)).toEqual([
    ...Array(3).fill('5 March 2024'),
    '1 April 2024',
  ]);
});

const ticket = { id: '77', desc: 'Foto buram', displayStatus: 'in_progress', isChangeSim: false } as TicketRecord;
const aboutSim = { ...ticket, isChangeSim: true };

// The sixth row repeats status 6, which gives a SIM ticket 'askMiora', to show that other tickets
// ignore it.
test.each<[Partial<TicketRecord>, number, TicketAction | undefined]>([
  [{ isChangeSim: true, displayStatus: 'cancel' }, 1, 'askMiora'],
  [{ isChangeSim: true, displayStatus: 'closed' }, 6, 'askMiora'],
  [{ isChangeSim: true, displayStatus: 'closed' }, 5, 'rate'],
  [{ isChangeSim: true, displayStatus: 'in_progress', isShouldOverrideTicketStatus: true }, 4, 'checkRequest'],
  [{ isChangeSim: true, displayStatus: '' }, 3, 'checkRequest'],
  [{ displayStatus: 'in_progress' }, 6, 'followUp'],
  [{ displayStatus: 'completed' }, 0, 'rate'],
  [{ displayStatus: '' }, 0, undefined],
])('%j with a SIM request at %s offers %s', (besides, simStatus, action) => {
  expect(actionFor({ ...ticket, ...besides }, simStatus)).toBe(action);
});

test('the chat learns of the ticket, and of its transaction or SIM request', () => {
  const items = [
    { title: 'Data 10GB', planType: 'package' },
    { title: 'Bonus Night', planType: 'addon' },
  ];
  const transaction = { invoice: 'INV1', date: '03 Mar 2024', totalPrice: 9000, items } as TransactionRecord;
  expect(chatAbout(ticket, transaction)).toMatchObject({
    code: '2',
    payload: { tiketId: '77', transactionPlanName: 'Data-10GB|Bonus-Night', transactionPlanType: 'package|addon' },
  });
  expect(chatAbout(aboutSim, null).payload).toMatchObject({ changeCardIssue: 'Foto buram', changeCardStatus: '3' });
  expect(chatAbout({ ...aboutSim, displayStatus: 'cancel' }, null)).toMatchObject({
    code: '13',
    payload: { changeCardStatus: '5' },
  });
});

test('a list that was asked for earlier does not replace a newer one', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  const ask = () => store.dispatch(getTicketList({ headers: { msisdn: demoNumbers.active } }));
  // The held answer is an empty list, so it would be noticed if it replaced the newer one.
  const release = backend.hold('getTicketList', { body: { status: 1, data: [] } });
  const earlier = ask();
  // The second request starts only once the first has reached the backend, which fixes their
  // order.
  await waitFor(() => expect(backend.requests('getTicketList')).toHaveLength(1));
  const { open } = await ask();
  release();
  await earlier;
  // If the newer list were empty too, the comparison below could not tell the two answers apart.
  expect(open).not.toEqual([]);
  expect(store.getState().ticket).toMatchObject({ list: { open }, totalOpenTicket: open.length });
});
