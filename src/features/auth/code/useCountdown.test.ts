import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => act(async () => void jest.advanceTimersByTime(seconds * 1000));

async function start(startWith: number) {
  const onEnd = jest.fn();
  return { onEnd, ...(await renderHook(() => useCountdown({ startWith, onEnd }))) };
}

it('shows its start twice and ends once, a second after its length', async () => {
  const { result, onEnd } = await start(180_000);
  const shown = [];
  for (const seconds of [0, 1, 1, 178, 1, 5]) {
    await wait(seconds);
    shown.push(`${result.current.time} ${onEnd.mock.calls.length}`);
  }
  expect(shown).toEqual(['03:00 0', '03:00 0', '02:59 0', '00:01 0', '00:00 1', '00:00 1']);
});

it('takes a new length while it runs, and forgets the old end', async () => {
  const { result, onEnd } = await start(5000);
  await act(async () => result.current.startTime(86_400_000));
  expect(result.current.time).toBe('24:00:00');
  await wait(11);
  expect(result.current.time).toBe('23:59:50');
  expect(onEnd).not.toHaveBeenCalled();
});

it('counts the time in which no timer fired', async () => {
  const { result } = await start(300_000);
  jest.setSystemTime(Date.now() + 60_000);
  await wait(1);
  expect(result.current.time).toBe('04:00');
});

it('does not end once it is stopped or its screen has closed', async () => {
  const stopped = await start(2000);
  await act(async () => stopped.result.current.stop());
  const closed = await start(2000);
  await closed.unmount();
  await wait(5);
  expect(stopped.onEnd).not.toHaveBeenCalled();
  expect(closed.onEnd).not.toHaveBeenCalled();
});
