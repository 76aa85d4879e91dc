/*
 * Runs checkShopeePay on a fake clock and transport, and compares its verdict and the number of
 * status requests. The columns are the first status answer, the verdict, that number and changes
 * to the served order.
 */
import { sampleDetail } from '@test/orderSamples';
import { resetStore } from '@test/resetStore';
import * as transports from '@/api/transports';
import * as appState from '@/libraries/appState';
import { store } from '@/store/store';
import { checkShopeePay } from './checks';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Needs a payment_trxid: without one a look stays pending and never asks for the status.
 */
const order = sampleDetail({ payment_trxid: 'T-1' });
const paid = { ...order, payment_status: '00', payment_description: 'success' };
const payment_detail = [{ payment_type: 'shopeepay', payment_code: 'SP-1' }];
const answer = (data: unknown) => Promise.resolve({ status: 200, data });
const lost = () => Promise.reject(new Error('Network Error'));

it.each([
  ['a lost answer says nothing', lost, 'paid', 2],
  ['nor does what a gateway says', () => answer('<html>'), 'paid', 2],
  ['a refusal ends the wait', () => answer({ payment_status: '01' }), 'unpaid', 1],
  ['unless another wallet has paid the order', lost, 'paid', 0],
  ['but not because another order is paid', lost, 'unpaid', 0, { order_id: 'KV-2' }],
])('asks for the status: %s', async (_, first, verdict, times, besides: object = {}) => {
  jest.useFakeTimers();
  resetStore({ order: { detail: order } });
  jest.spyOn(appState, 'getAppState').mockReturnValue('active');
  // Only the first request gets the row's answer, and later ones say paid. A lost answer thus ends
  // as paid after 2 requests.
  const statuses = jest.fn(() => answer({ payment_status: '00' })).mockImplementationOnce(first);
  // Payment code URLs get a status, the rest the order. A count of 0 serves the paid order.
  const send = ({ url }: { url: string }) =>
    url.endsWith('/SP-1')
      ? statuses()
      : answer({ status: 1, data: { order: { ...(times ? order : paid), ...besides }, payment_detail } });
  jest.spyOn(transports, 'transportFor').mockReturnValue(send);

  const result = store.dispatch(checkShopeePay({}));
  // Passes the waits between looks, so the KV-2 row can use up its checks.
  await jest.advanceTimersByTimeAsync(40_000);
  await expect(result).resolves.toMatchObject({ verdict });
  expect(statuses).toHaveBeenCalledTimes(times);
});
