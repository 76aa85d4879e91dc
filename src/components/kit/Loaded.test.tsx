import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { Loaded } from './Loaded';
import { showFailure } from './popups';
import { useLoad } from './useLoad';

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

test.each([
  ['by its notice', true, false],
  ['in the popup where it draws none', false, true],
])('a page tells %s what its loads have lost, once all have ended', async (_, hasNotice, hasPopup) => {
  const failures: (() => void)[] = [];
  const losing: Thunk = async dispatch => {
    await new Promise<void>(resolve => failures.push(resolve));
    dispatch(showFailure('loading'));
    throw 'lost';
  };
  function Page() {
    useLoad(losing);
    const load = useLoad(losing);
    return hasNotice && <Loaded load={load} />;
  }
  renderWithStore(<Page />);
  await act(async () => failures[0]());
  expect(store.getState().popup.isShow).toBe(false);
  await act(async () => failures[1]());
  expect(store.getState().popup.isShow).toBe(hasPopup);
});

test('a part that leaves the page while it loads keeps no failure from the user', async () => {
  const losing: Thunk = async dispatch => {
    dispatch(showFailure('loading'));
    throw 'lost';
  };
  function Part({ step }: { step: Thunk }) {
    useLoad(step);
    return null;
  }
  const page = (hasSheet: boolean) => (
    <>
      <Part step={losing} />
      {hasSheet && <Part step={() => new Promise(() => {})} />}
    </>
  );
  const { rerender } = renderWithStore(page(true));
  await act(async () => {});
  expect(store.getState().popup.isShow).toBe(false);
  await act(async () => rerender(page(false)));
  expect(store.getState().popup.isShow).toBe(true);
});
