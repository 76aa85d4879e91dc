import { act, renderHook } from '@testing-library/react-native';
import * as transports from '@/api/transports';
import * as appState from '@/libraries/appState';
import { store } from '@/store/store';
import { sampleDetail } from '@test/orderSamples';
import { recordMoves } from '@test/paying';
import { resetStore, StoreWrapper } from '@test/renderWithStore';
import { useOrderChecks } from './useOrderChecks';

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const answerWith = (fields?: Parameters<typeof sampleDetail>[0]) => ({
  status: 200,
  data: { status: 1, data: { order: sampleDetail(fields) } },
});
const paid = answerWith({ payment_status: '00', payment_description: 'success' });

function waitForWallet(state: 'active' | 'background', fields: Parameters<typeof resetStore>[0] = {}) {
  jest.useFakeTimers();
  resetStore({ order: { detail: sampleDetail() }, ...fields });
  const server = jest.fn().mockRejectedValue(new Error('Network Error'));
  jest.spyOn(transports, 'transportFor').mockReturnValue(server);
  const current = jest.spyOn(appState, 'getAppState').mockReturnValue(state);
  const listen = jest.spyOn(appState, 'onAppStateChange').mockReturnValue({ remove() {} });
  const { result } = renderHook(() => useOrderChecks({ paymentType: 'gopay' }), { wrapper: StoreWrapper });

  async function comeBack() {
    const [changeState] = listen.mock.calls[0];
    changeState('background');
    current.mockReturnValue('active');
    act(() => changeState('active'));
    await wait(0);
  }
  return { result, server, comeBack };
}

it('says after half a minute that it could not check, and looks on: only an unpaid order is called failed', async () => {
  const { result, server, comeBack } = waitForWallet('active');

  await wait(29_000);
  expect(server).toHaveBeenCalledTimes(6);
  expect(store.getState().popup.isShow).toBe(false);
  await wait(2000);
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.paymentUnchecked' });

  await wait(200_000);
  expect(result.current.isPaymentFailed).toBe(false);
  const expectDoubt = async (milliseconds: number) => {
    for (let passed = 0; passed < milliseconds; passed += 5000) {
      await wait(5000);
      expect(store.getState().popup.isShow).toBe(true);
      expect(result.current.isPaymentFailed).toBe(false);
    }
  };
  server.mockResolvedValue(answerWith()).mockResolvedValueOnce(answerWith()).mockRejectedValueOnce('lost');
  await expectDoubt(40_000);
  await comeBack();
  await expectDoubt(25_000);
  await wait(5000);
  expect(store.getState().popup.isShow).toBe(false);
  expect(result.current.isPaymentFailed).toBe(true);
});

it('finds a payment that arrives behind the failed view in the next minutes, and later at the return', async () => {
  const moves = recordMoves();
  const { result, server, comeBack } = waitForWallet('active');
  server.mockResolvedValue(answerWith());
  await wait(31_000);
  expect(result.current.isPaymentFailed).toBe(true);
  await wait(310_000);
  const looks = server.mock.calls.length;
  expect(looks).toBeGreaterThan(60);
  await wait(60_000);
  expect(server).toHaveBeenCalledTimes(looks);

  server.mockResolvedValue(paid);
  await comeBack();
  expect(result.current.isPaymentFailed).toBe(false);
  await wait(1000);
  expect(moves).toMatchObject([{ type: 'RESET', name: 'PAYMENTCONFIRMATION' }]);
});

it('says "failed" to a user who was in the wallet only half a minute after the return', async () => {
  const { result, server, comeBack } = waitForWallet('background');
  await wait(90_000);
  expect(result.current.isPaymentFailed).toBe(false);

  server.mockResolvedValue(answerWith());
  await comeBack();
  await wait(29_000);
  expect(result.current.isPaymentFailed).toBe(false);
  await wait(2000);
  expect(result.current.isPaymentFailed).toBe(true);
});

const { draft } = store.getState().order;

it.each([
  ['an ordinary order', undefined, {}],
  ['a gift', 'gift', { order: { detail: sampleDetail(), draft: { ...draft, orderId: 'GF-1' } } }],
  ['a friend’s request', 'request_gift', { order: { detail: sampleDetail({ gift: { gift_type: 'Request' } }) } }],
  ['a SIM request', 'request_sim', { profile: { isOrderRequestSIM: true } }],
])('asks for %s among the orders of its type', async (_, order_type, fields) => {
  const { server } = waitForWallet('active', fields as Parameters<typeof resetStore>[0]);
  await wait(0);
  expect(server.mock.calls[0][0].headers.order_type).toBe(order_type);
});
