import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { NotificationPage } from '../views/NotificationPage';
import { useInboxPaging } from './useInboxPaging';

const earlier = [{ id: 1 }];
const load = jest.fn();

function Inbox() {
  const paging = useInboxPaging(() => load, earlier);
  return (
    <NotificationPage
      testID="Inbox"
      data={earlier}
      paging={paging}
      emptyText="text.noTransactionTitle"
      renderItem={({ id }) => <Text translate={false}>{`Message ${id}`}</Text>}
    />
  );
}

it('offers another try under the messages of an earlier visit', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  load.mockRejectedValueOnce('lost').mockResolvedValue({ status: 1, data: { current_page: 1, last_page: 2 } });
  renderWithStore(<Inbox />);
  await act(async () => {});
  expect(screen.getByText('Message 1')).toBeTruthy();
  await act(async () => void fireEvent.press(screen.getByText(transformText('button.tryAgain', 'id'))));
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.getByText(transformText('text.loadMore', 'id'))).toBeTruthy();
});
