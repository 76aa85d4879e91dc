import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import type { FlashSaleBanner } from '@/store/slices/flashsale';
import { renderWithStore } from '@test/renderWithStore';
import { useFlashSaleCountdown } from './countdown';
import { FlashSaleClock } from './FlashSaleClock';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const HOUR = 3600;

function wait(seconds: number) {
  act(() => jest.advanceTimersByTime(seconds * 1000));
  act(() => jest.advanceTimersByTime(0));
}

function open(opensIn: number, closesIn: number, whileCovered = false) {
  const heard: string[] = [];
  const onDraw = jest.fn();
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, listener: () => void) {
      if (event !== 'beforeRemove') listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };

  function Shop() {
    const sale = useFlashSaleCountdown({
      refetch: () => heard.push('refetch'),
      onEnd: () => heard.push('end'),
      whileCovered,
    });
    return (
      <>
        <Profiler id="body" onRender={onDraw} />
        <FlashSaleClock sale={sale} />
      </>
    );
  }

  const banner = {
    startFSTime: Date.now() + opensIn * 1000,
    endFSTime: Date.now() + closesIn * 1000,
  } as FlashSaleBanner;
  renderWithStore(
    <NavigationContext value={navigation as never}>
      <Shop />
    </NavigationContext>,
    { flashsale: { banner: [banner] } },
  );

  function focus(next: boolean) {
    isFocused = next;
    act(() => [...listeners].forEach(listener => listener()));
    wait(0);
  }
  return { heard, onDraw, focus };
}

it('counts to the opening, refetches once, and counts to the close, redrawing the clock alone', () => {
  const { heard, onDraw, focus } = open(5, 5 + 50 * HOUR);
  focus(false);
  focus(true);
  onDraw.mockClear();
  wait(2);
  expect(screen.getByLabelText('00:00:03')).toBeTruthy();
  expect(onDraw).not.toHaveBeenCalled();
  wait(3);
  expect(screen.getByLabelText('50:00:00')).toBeTruthy();
  wait(5);
  expect(heard).toEqual(['refetch']);
});

it.each([
  ['began after the opening', -5, 10, ['end']],
  ['began after the close', -10, -5, ['end']],
  ['slept through the whole sale', 5, 10, ['end']],
])('only ends when it %s', (_, opensIn, closesIn, expected) => {
  const { heard } = open(opensIn, closesIn);
  wait(20);
  wait(20);
  expect(heard).toEqual(expected);
});

it.each([
  [false, [], ['end']],
  [true, ['refetch', 'end'], ['refetch', 'end']],
])('under another screen, with whileCovered %s', (whileCovered, covered, returned) => {
  const { heard, focus } = open(5, 10, whileCovered);
  focus(false);
  wait(6);
  wait(6);
  expect(heard).toEqual(covered);
  focus(true);
  expect(heard).toEqual(returned);
});
