/*
 * Runs `takesVoucher` over a table of facts, each row giving a label, the input and the expected
 * answer. The rows count on `platformName` being `android` under test, which is why the `ios`
 * switch in the first row counts as no switch.
 */
import type { OrderDetail } from '@/store/slices/order';
import { takesVoucher, type VoucherFacts } from './voucherRules';

/**
 * The plan type is the part that varies: `Credit` turns the same gift order from accepted to
 * refused.
 */
const detail = (order_id: string, plan_type = 'package'): OrderDetail => ({
  order_id,
  msisdn: null,
  payment_amount: 25_000,
  items: [{ plan_id: 1, plan_type, plan_name: '', plan_price: 25_000 }],
});
const gift = { order: { orderId: 'GF-1' }, featureVoucherGift: { android: true } };
/**
 * Opens vouchers to newcomers alone, so `isActivated` decides the result.
 */
const joinOnly = { android: { roduz: true, vodazo: false } };

test.each<[string, VoucherFacts, boolean]>([
  ['no switch for this platform', { featureVoucher: { ios: { roduz: false } } }, true],
  ['a newcomer whose journey is on', { featureVoucher: joinOnly }, true],
  ['a subscriber whose journey is off', { featureVoucher: joinOnly, profile: { isActivated: true } }, false],
  ['a gift', { ...gift, orderDetail: detail('GF-1') }, true],
  ['a gift of credit', { ...gift, orderDetail: detail('GF-1', 'Credit') }, false],
  ['a gift without its switch', { order: gift.order }, false],
  ["a subscriber's SIM request", { orderDetail: detail('ca-7') }, false],
  ["a newcomer's SIM request", { profile: { isRequestSIM: true, accountStatus: 'paid' } }, false],
])('a voucher is offered or not for %s', (_, facts, expected) => {
  expect(takesVoucher(facts)).toBe(expected);
});
