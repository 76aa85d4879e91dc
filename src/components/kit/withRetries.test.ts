import { act, renderHook } from '@testing-library/react-native';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { resetStore } from '@test/resetStore';
import { showFailure } from './popups';
import { useLoad } from './useLoad';
import { withRetries } from './withRetries';

beforeEach(() => {
  jest.useFakeTimers();
  resetStore({});
});
afterEach(() => jest.useRealTimers());

test.each([
  ['fails at once is tried four times, three seconds apart', 0, [0, 3000, 6000, 9000]],
  ['hangs is not tried again', 30_000, [0]],
])('a load that %s', async (_, duration, expected) => {
  const start = Date.now();
  const attempts: number[] = [];
  const failing = async () => {
    attempts.push(Date.now() - start);
    if (duration) await new Promise(resolve => setTimeout(resolve, duration));
    throw 'not_found';
  };
  const outcome = store.dispatch(withRetries(failing)).catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(30_000);
  expect([attempts, await outcome]).toEqual([expected, 'not_found']);
});

test('nobody reads of a failure that the next try has made good', async () => {
  const outcomes = ['lost', 'there'];
  const step: Thunk<unknown> = async dispatch => {
    if (outcomes.shift() === 'there') return;
    dispatch(showFailure('loading'));
    throw 'lost';
  };
  const { result } = renderHook(() => useLoad(withRetries(step)));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: false });
  expect(store.getState().popup.isShow).toBe(false);
});
