import * as is from './orderStatus';
import { dayjs } from './time';

const payment = (payment_status?: string | null, payment_description?: string | null, payment_type = 'vabca') => ({
  payment_status,
  payment_description,
  payment: [{ payment_type: 'ovo' }, { payment_type }],
});

test.each([
  [payment('00', 'Payment Success'), 'paid'],
  [payment('00', null), ''],
  [payment(null, 'PENDING'), 'pending'],
  [payment(undefined, 'pending'), ''],
  [payment(null, null), 'failed'],
  [payment(), ''],
  [payment(null, null, 'Jenius'), ''],
  [payment('01', 'failed', 'Jenius'), 'failed'],
])('the payment %j is "%s"', (detail, state) => {
  const tests = {
    paid: is.getStatusPaymentSuccess,
    pending: is.getStatusPendingPayment,
    failed: is.getStatusPaymentFailed,
  };
  expect(
    Object.entries(tests)
      .flatMap(([name, holds]) => (holds(detail) ? name : []))
      .join(),
  ).toBe(state);
});

test.each([
  ['indomaret-point', '', 10, true],
  ['indomaret-hub', '', 11, false],
  ['indomaret-hub', '', -1, true],
  ['indomaret-hub', 'DOP', 0, false],
  ['alfatrex-hub', 'p10', 3, true],
  ['alfatrex-hub', 'P10', 3, false],
  ['alfatrex-hub', '', 4, false],
  ['alfatrex-hub', '', NaN, false],
])('a pickup at %s with status "%s" in %d days waits: %s', (shipping_type, status, days, waits) => {
  const pickup_date = dayjs().add(days, 'day').format('YYYY-MM-DD');
  const detail = { shipping_type, order_shipping: { status, pickup_date } };
  expect(is.getStatusPendingPickupIndomaret(detail) || is.getStatusPendingPickupAlfamart(detail)).toBe(waits);
});
