import {
  demoNumbers,
  keptFor,
  ok,
  Refusal,
  refuse,
  serverTime,
  type Account,
  type Call,
  type SignedInCall,
  type World,
} from '../../kit';
import type { Words } from '../catalogue/types';
import { itemAmount, ordersOf, type Order } from './state';

const DAY = 86_400_000;
const APPLIED = 12000;
const BELOW_MINIMUM = 12001;

export const demoVouchers = {
  /** Rp 5.000 off, from Rp 20.000 */
  fixed: 'HEMAT5',
  /** 10% off the items */
  percent: 'DISKON10',
  /** Rp 25.000 off, from Rp 100.000 */
  large: 'BESAR25',
  /** Rp 7.500 off, from Rp 25.000; found only by its code */
  unlisted: 'GAJIAN',
};

export interface Voucher {
  code: string;
  title: Words;
  value: number;
  isPercentage?: boolean;
  minimum: number;
  endsAt: number;
  /** How many more orders it can pay for. */
  left: number;
  /** A name in `sandbox/media`. */
  picture: string;
  /** The one number that holds it. */
  owner?: string;
  /** Found only by its code. */
  isUnlisted?: boolean;
}

const offer = (code: string, title: Words, value: number, minimum: number, more: Partial<Voucher> = {}): Voucher => ({
  code,
  title,
  value,
  minimum,
  endsAt: Date.now() + 14 * DAY,
  left: 100,
  picture: more.isPercentage ? 'voucher-percent' : 'voucher-saving',
  ...more,
});

export const vouchersOf = keptFor((_: World): Voucher[] => [
  offer(demoVouchers.fixed, ['Hemat Rp 5.000', 'Save Rp 5.000'], 5_000, 20_000),
  offer(demoVouchers.percent, ['Diskon 10%', '10% off'], 10, 0, { isPercentage: true }),
  offer(demoVouchers.large, ['Hemat Rp 25.000', 'Save Rp 25.000'], 25_000, 100_000, { picture: 'voucher-large' }),
  offer(demoVouchers.unlisted, ['Promo Gajian Rp 7.500', 'Payday Rp 7.500 Off'], 7_500, 25_000, { isUnlisted: true }),
  offer('SETIA15', ['Diskon 15% buat yang setia', '15% off for staying with us'], 15, 25_000, {
    isPercentage: true,
    owner: demoNumbers.active,
    endsAt: Date.now() + 2.5 * DAY,
    picture: 'voucher-thanks',
  }),
]);

export const findVoucher = (world: World, code: unknown) => vouchersOf(world).find(voucher => voucher.code === code);

/** The error code of a payment with this voucher, if something speaks against it. */
export function troubleWith(world: World, account: Account, code: string) {
  const voucher = findVoucher(world, code);
  if (!voucher || (voucher.owner && voucher.owner !== account.phone)) return 'VOUCH001';
  if (voucher.endsAt <= Date.now()) return 'VOUCH002';
  if (voucher.left <= 0) return 'VOUCH003';
  const isUsed = ({ state, voucher: used }: Order) => state === 'paid' && used?.code === code && used.discount > 0;
  return ordersOf(account).some(isUsed) ? 'VOUCH004' : undefined;
}

export function applyVoucher(world: World, account: Account, code: string, order: Pick<Order, 'items'>) {
  const trouble = troubleWith(world, account, code);
  const voucher = findVoucher(world, code);
  if (trouble === 'VOUCH004') throw new Refusal(refuse('voucher already used', { error_code: 12001 }));
  if (trouble || !voucher) throw new Refusal(refuse('invalid voucher'));
  const amount = itemAmount(order);
  const discount = voucher.isPercentage ? Math.floor((amount * voucher.value) / 100) : voucher.value;
  return { code, discount: amount < voucher.minimum ? 0 : discount };
}

/** Succeeds also for a code that no order took. An order whose payment has begun keeps its price. */
export function removeVoucher({ account, body }: SignedInCall) {
  for (const order of ordersOf(account)) {
    if (order.state === 'open' && order.voucher?.code === body.voucher_code) order.voucher = null;
  }
  return ok();
}

/** A payment that no longer names a voucher which has gone bad is made at the full price. */
export function checkVoucher(world: World, account: Account, order: Order, named?: string) {
  const carried = order.voucher?.discount ? order.voucher.code : undefined;
  const trouble = named && named !== carried ? 'VOUCH001' : carried && troubleWith(world, account, carried);
  if (!trouble) return;
  if (named) throw new Refusal(refuse('voucher', { error_code: trouble }));
  order.voucher = null;
}

export function userVoucher({ world, inLanguage }: Call, order: Order) {
  const voucher = findVoucher(world, order.voucher?.code);
  if (!voucher) return { code: null, data: {} };
  return {
    code: order.voucher?.discount ? APPLIED : BELOW_MINIMUM,
    data: {
      id: vouchersOf(world).indexOf(voucher) + 1,
      voucher_code: voucher.code,
      title: inLanguage(...voucher.title),
      promo_name: inLanguage(...voucher.title),
      end_date: serverTime(voucher.endsAt),
      discount_value_type: voucher.isPercentage ? '2' : '1',
      discount_value: String(voucher.value),
      minimum_payment: voucher.minimum,
    },
  };
}
