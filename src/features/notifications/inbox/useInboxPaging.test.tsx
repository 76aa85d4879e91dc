import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { startTestBackend } from '@test/backend';
import { renderWithStore, StoreWrapper } from '@test/renderWithStore';
import { showingFailure, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { notePaidOrder } from '@/store/slices/paymentChanges';
import { store } from '@/store/store';
import { inboxOf, notify } from '../../../../sandbox/features/notifications';
import { NotificationUpdate } from '../screens/NotificationUpdate';
import { NotificationPage } from '../views/NotificationPage';
import { useInboxPaging } from './useInboxPaging';

const earlier = [{ id: 1 }];
const load = jest.fn();

function Inbox() {
  const paging = useInboxPaging('messages', () => load, earlier);
  return (
    <NotificationPage
      testID="Inbox"
      data={earlier}
      paging={paging}
      emptyText="inbox.empty.updates"
      renderItem={({ id }) => <Text translate={false}>{`Message ${id}`}</Text>}
    />
  );
}

it('offers another try over the messages of an earlier visit, and leaves them in view', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  load.mockResolvedValue({ status: 1, data: { current_page: 1, last_page: 2 } });
  load.mockImplementationOnce(showingFailure('inbox', () => Promise.reject(new Error('lost'))));
  const { store } = renderWithStore(<Inbox />);
  await act(async () => {});
  expect(screen.getByText('Message 1')).toBeTruthy();
  expect(store.getState().popup.isShow).toBe(false);
  fireEvent.press(screen.getByText(transformText('button.tryAgain', 'id')));
  await waitFor(() => expect(screen.getByText(transformText('text.loadMore', 'id'))).toBeTruthy());
});

it('loses no message when a payment adds one to a full page', async () => {
  const backend = await startTestBackend();
  const { account } = await backend.signIn();
  const inbox = inboxOf(account);
  inbox.splice(10);
  const shown = () => store.getState().notification.notificationData.data.map(({ id }) => id);
  render(<NotificationUpdate />, { wrapper: StoreWrapper });
  await waitFor(() => expect(shown()).toHaveLength(10));
  notify(account, { link: 'comic', title: ['Lunas', 'Paid'], content: ['Makasih!', 'Thanks!'] });
  act(() => void store.dispatch(notePaidOrder({ orderId: 'KV-1', stage: 'paid', since: Date.now() })));
  await waitFor(() => expect(shown()[0]).toBe(inbox[0].id));
  expect(shown()).toEqual(inbox.map(({ id }) => id));
});
