import { handleDateVoucher, timeLeftOfVoucher } from './voucherValidity';

const now = Date.parse('2025-05-10T12:00:00+07:00');

test.each([
  [null, '-', undefined, undefined],
  ['2025-05-08 11:00:00', 'text.expiredVoucher', -2, -2],
  ['2025-05-10 12:00:00', 'text.expiredVoucher', 0, 0],
  ['2025-05-10 12:00:01', 'text.fewDays', 1, 1],
  ['2025-05-14 11:59:59', 'text.fewDays', 3, 3],
  ['2025-05-15', 'text.validFor', '15 May 2025', 4],
])('a voucher that ends %s says %s', (expiry, text, date, days) => {
  const validity = handleDateVoucher(expiry, 'en', now);
  expect([validity.text, validity.params?.date]).toEqual([text, date]);
  expect(timeLeftOfVoucher(expiry, now).params?.date).toBe(days);
});
