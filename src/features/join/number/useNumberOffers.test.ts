import { act, renderHook } from '@testing-library/react-native';
import * as transports from '@/api/transports';
import { startFocus } from '@test/focus';
import { resetStore } from '@test/renderWithStore';
import { useNumberOffers } from './useNumberOffers';

afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('a search goes on showing that it runs, whatever comes of the look at the order that it has called off', async () => {
  jest.useFakeTimers();
  resetStore();
  const server = jest.fn().mockResolvedValue({ status: 200, data: { status: 1, data: [], timer: 300 } });
  jest.spyOn(transports, 'transportFor').mockReturnValue(server);
  const { wrapper, focus } = startFocus();
  const { result } = renderHook(() => useNumberOffers(() => {}), { wrapper });
  await wait(0);
  act(() => result.current.search('1708'));
  await wait(0);
  expect(result.current).toMatchObject({ digits: '1708', isActive: true, isReload: false });

  server.mockReturnValue(new Promise(() => {}));
  await focus(false);
  await focus(true);
  act(() => result.current.search('1234'));
  await wait(5000);
  expect(result.current.isReload).toBe(true);
});
