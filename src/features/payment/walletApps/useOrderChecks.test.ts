import { act, renderHook } from '@testing-library/react-native';
import * as transports from '@/api/transports';
import * as appState from '@/libraries/appState';
import { sampleDetail } from '@test/orderSamples';
import { recordMoves } from '@test/paying';
import { resetStore, StoreWrapper } from '@test/renderWithStore';
import { useOrderChecks } from './useOrderChecks';

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function waitForWallet(state: 'active' | 'background') {
  jest.useFakeTimers();
  resetStore({ order: { detail: sampleDetail() } });
  const server = jest.fn().mockRejectedValue(new Error('Network Error'));
  jest.spyOn(transports, 'transportFor').mockReturnValue(server);
  const current = jest.spyOn(appState, 'getAppState').mockReturnValue(state);
  const listen = jest.spyOn(appState, 'onAppStateChange').mockReturnValue({ remove() {} });
  const { result } = renderHook(() => useOrderChecks({ paymentType: 'gopay' }), { wrapper: StoreWrapper });

  async function comeBack() {
    const [changeState] = listen.mock.calls[0];
    changeState('background');
    current.mockReturnValue('active');
    changeState('active');
    await wait(0);
  }
  return { result, server, comeBack };
}

it('gives up after seven checks, answered or not, and still finds the payment when the user returns', async () => {
  const moves = recordMoves();
  const { result, server, comeBack } = waitForWallet('active');

  await wait(29_000);
  expect(result.current.isPaymentFailed).toBe(false);
  await wait(60_000);
  expect(result.current.isPaymentFailed).toBe(true);
  expect(server).toHaveBeenCalledTimes(7);

  const order = sampleDetail({ payment_status: '00', payment_description: 'success' });
  server.mockResolvedValue({ status: 200, data: { status: 1, data: { order } } });
  await comeBack();
  expect(result.current.isPaymentFailed).toBe(false);
  await wait(1000);
  expect(moves).toMatchObject([{ type: 'RESET', name: 'PAYMENTCONFIRMATION' }]);
});

it('says "failed" to a user who was in the wallet only after the check of the return', async () => {
  const { result, server, comeBack } = waitForWallet('background');
  await wait(90_000);
  expect(result.current.isPaymentFailed).toBe(false);

  await comeBack();
  expect(server).toHaveBeenCalledTimes(8);
  expect(result.current.isPaymentFailed).toBe(true);
});
