/*
 * Checks that the ticket page and the purchase help keep showing their own purchase after another
 * one is selected in the store. Each case signs in to a test backend, renders the page with the
 * first purchase of the history, then selects a second one and looks for the first one's price in
 * the drawn tree.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { getTransactionHistory } from '@/features/history/actions';
import { recordsOf } from '@/features/history/records';
import { setTicketDetail, type TicketRecord } from '@/store/slices/ticket';
import { setSelectedTransaction } from '@/store/slices/transaction';
import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { StoreWrapper } from '@test/renderWithStore';
import { TicketDetail } from './TicketDetail';
import { TransactionHelp } from './TransactionHelp';

/**
 * Both props are touched only in goBack, which is not pressed here, so one empty object serves for
 * the two.
 */
const route = {} as never;

test.each([
  ['a ticket', <TicketDetail key="ticket" navigation={route} route={route} />],
  ['the help with a purchase', <TransactionHelp key="help" />],
])('%s keeps its purchase when another one is looked at', async (_, page) => {
  const backend = await startTestBackend();
  await backend.signIn();
  const records = recordsOf(await store.dispatch(getTransactionHistory({ params: { per_page: 99, page: 1 } })));
  const [own] = records;
  // The price is what tells the purchases apart in the drawing, so the second one must differ in
  // it.
  const other = records.find(({ totalPrice }) => totalPrice !== own.totalPrice)!;
  const ticket = { id: '7', displayStatus: 'in_progress', order: { bssOrderId: own.orderId } } as TicketRecord;
  store.dispatch(setTicketDetail(ticket));
  store.dispatch(setSelectedTransaction(own));

  render(page, { wrapper: StoreWrapper });
  const price = Number(own.totalPrice).toLocaleString('id-ID');
  const drawn = () => JSON.stringify(screen.toJSON());
  await waitFor(() => expect(drawn()).toContain(price));
  act(() => void store.dispatch(setSelectedTransaction(other)));
  expect(drawn()).toContain(price);
});
