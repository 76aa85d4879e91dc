import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { showingFailure, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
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
