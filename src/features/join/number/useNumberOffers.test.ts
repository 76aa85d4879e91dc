import { act, renderHook } from '@testing-library/react-native';
import * as transports from '@/api/transports';
import { setOrderDetail } from '@/store/slices/order';
import { store } from '@/store/store';
import { startFocus } from '@test/focus';
import { sampleDetail } from '@test/orderSamples';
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

test('the order that holds the number is let go on the open page once it has run out', async () => {
  jest.useFakeTimers();
  resetStore();
  const server = jest.fn().mockResolvedValue({ status: 200, data: { status: 1, data: [], timer: 300 } });
  jest.spyOn(transports, 'transportFor').mockReturnValue(server);
  const { result } = renderHook(() => useNumberOffers(() => {}), { wrapper: startFocus().wrapper });
  await wait(0);
  const expiration_time = new Date(Date.now() + 3_600_000).toISOString();
  act(() => void store.dispatch(setOrderDetail(sampleDetail({ msisdn: '6285177001234', expiration_time }))));
  server.mockResolvedValue({ status: 200, data: { status: 3 } });
  await wait(3_500_000);
  expect(result.current.isLocked).toBe(true);
  await wait(200_000);
  expect(result.current.isLocked).toBe(false);
});
