/*
 * Pays for a stored order that carries a voucher and checks which `voucher_code` header goes out
 * with the payment URL request.
 */
import { storeOrderDetail } from '@/features/orders/actions';
import { store } from '@/store/store';
import { sampleDetail } from '@test/orderSamples';
import { startPaying } from '@test/paying';
import { reqGetPaymentURL } from './helpers';

// The second value is the expected header; `undefined` means that it must be absent.
test.each([
  [false, 'HEMAT'],
  [true, undefined],
])('a payment that ignores the voucher (%s) names %s', async (isIgnoreVoucherCode, sent) => {
  const { backend, order } = await startPaying('vabca');
  const voucher = { code: 12000, data: { voucher_code: 'HEMAT' } };
  await store.dispatch(storeOrderDetail(sampleDetail({ order_id: order.orderId, voucher })));
  // The assertion reads the recorded request, so this answer needs no URL in it.
  backend.failOnce('getPaymentUrl', { body: { status: 1, data: {} } });
  const submitOrder = async () => 'created' as const;
  await store.dispatch(reqGetPaymentURL({ from: 'PAYMENTVODAZO', submitOrder, isIgnoreVoucherCode }));
  expect(backend.requests('getPaymentUrl')[0].headers.voucher_code).toBe(sent);
});
