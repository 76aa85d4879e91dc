/*
 * Shows toasts by dispatching to the store, moves fake time on and reads the text left on the
 * screen. The connection bar is tested beside them and takes its state from props, so it needs no
 * dispatch. Expected wording comes from the translation helper, in 'id'.
 */
import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { transformText } from '@/languages/languageHelper';
import { showToast, type ToastRequest } from '@/store/slices/toast';
import { store } from '@/store/store';
import { Toast } from './Toast';
import { ToastConnection } from './ToastConnection';

const show = (request: ToastRequest) => act(() => void store.dispatch(showToast(request)));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());

test.each([
  ['follows the first', () => {}],
  ['follows one that was closed by hand', () => fireEvent.press(screen.getByTestId('close-toast-button'))],
])('a toast that %s gets its whole time', (_, between) => {
  const request = { title: 'Copied', duration: 3000, showClose: true };
  renderWithStore(<Toast />);
  show(request);
  pass(2000);
  between();
  show(request);
  // The second toast came at 2000 ms, so a timer left over from the first would hide it 1000 ms
  // into this wait. It has to last through 2999 ms and be gone at 3000.
  pass(2999);
  screen.getByText('Copied');
  pass(1);
  expect(screen.queryByText('Copied')).toBeNull();
});

test('a toast translates only what it is told to', () => {
  renderWithStore(<Toast />);
  // The title has no translate flag, so its key must appear as it stands.
  show({ title: 'button.ok', desc: 'button.close', descTranslate: true });
  screen.getByText('button.ok');
  screen.getByText(transformText('button.close', 'id'));
});

test.each([
  [{ isConnected: true, type: 'none' }, 'connection.connected', 0],
  [{ type: 'no-inet' }, 'connection.lost', 0],
  [{ type: 'none' }, 'connection.lost', 1],
] as const)('the connection bar for %j says %s with %i buttons', (state, text, buttons) => {
  renderWithStore(<ToastConnection isShow {...state} />);
  screen.getByText(transformText(text, 'id'));
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});
