import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Loaded } from './Loaded';

const reload = jest.fn();
const waiting = { isLoading: true, isLost: false, isEmpty: false, reload };
const lost = { ...waiting, isLoading: false, isLost: true };
const bare = { ...waiting, isLoading: false, isEmpty: true };
const full = { ...waiting, isLoading: false };

test.each([
  ['a first load', waiting, 'wait'],
  ['a lost one', lost, 'Belum bisa dimuat'],
  ['an empty answer', bare, 'Belum ada apa-apa di sini'],
  ['an answer', full, '21 GB'],
])('%s draws only its own state', (_, load, shown) => {
  renderWithStore(
    <Loaded load={load} placeholder={<Text>wait</Text>}>
      <Text>21 GB</Text>
    </Loaded>,
  );
  const words = ['wait', 'Belum bisa dimuat', 'Belum ada apa-apa di sini', '21 GB'];
  expect(words.filter(text => screen.queryByText(text))).toEqual([shown]);
});

test.each(['page', 'part', 'figure'] as const)('a lost %s offers another try', form => {
  jest.useFakeTimers();
  reload.mockClear();
  renderWithStore(<Loaded form={form} load={lost} />);
  fireEvent.press(screen.getByText('Coba Lagi'));
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
  expect(reload).toHaveBeenCalledTimes(1);
});
