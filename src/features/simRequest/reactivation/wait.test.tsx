import { act, screen } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { API } from '@/api/API';
import { clearPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import { NETWORK_ERROR } from '@/utils/constants';
import { openOverProfile } from '../navigation';
import { ReactivationProcess } from '../screens/ReactivationProcess';

jest.mock('../navigation', () => ({ openOverProfile: jest.fn() }));
jest.mock('@/api/API', () => ({ API: { checkStatusChangeSIM: jest.fn() } }));

const check = jest.mocked(API.checkStatusChangeSIM);

async function tick(count: number) {
  for (let done = 0; done < count; done++) await act(() => jest.advanceTimersByTimeAsync(900));
}

beforeEach(() => {
  jest.useFakeTimers();
  check.mockReset();
});
afterEach(() => jest.useRealTimers());

it.each([
  [{ status: 1, status_code: 4 }],
  [{ status: 1, status_code: 6 }],
  [{ status: 1, status_code: 7 }],
  [{ status: 1 }],
  [{ status: 2 }],
  [undefined],
])('goes on checking after %j, until the request is closed', async answer => {
  check.mockResolvedValue({ status: 1, status_code: 1 });
  if (answer) check.mockResolvedValueOnce(answer);
  else check.mockRejectedValueOnce(NETWORK_ERROR);
  await renderWithStore(<ReactivationProcess />);
  await tick(5);
  expect(screen.queryByTestId('ReactivationDone')).toBeNull();
  expect(store.getState().popup.isShow).toBe(false);
  await tick(10);
  expect(screen.getByTestId('ReactivationDone')).toBeTruthy();
  expect(check).toHaveBeenCalledTimes(2);
});

it('leads back to the activation after half a minute and when its time runs out, and counts anew once that is closed', async () => {
  check.mockResolvedValue({ status: 1, status_code: 6 });
  await renderWithStore(<ReactivationProcess />);
  await tick(30);
  expect(screen.queryByText('Coba Lagi')).toBeNull();
  await tick(10);
  expect(screen.getByText('Coba Lagi')).toBeTruthy();

  await tick(265);
  expect(screen.getByText('00:00')).toBeTruthy();
  expect(store.getState().popup).toMatchObject({ isShow: true, type: 'reactivation-failed' });
  expect(check).toHaveBeenCalledTimes(60);
  store.getState().popup.onPressRight?.();
  expect(openOverProfile).toHaveBeenCalledWith('STATUSREQUEST');

  await act(async () => void store.dispatch(clearPopUp()));
  await tick(1);
  expect(screen.getByText('04:59')).toBeTruthy();
  expect(check).toHaveBeenCalledTimes(61);
});
