/*
 * Lets a subscriber look up a typed gift code and redeem it for data or call minutes. Both calls
 * find the code through typedCode; searching only describes the gift, while redeeming checks that
 * it may be used, notes it against the account and hands the allowance to provision as an order
 * that costs nothing.
 */
import { keptFor, ok, refuse, serverTime, type Account, type SignedInCall, type World } from '../../kit';
import type { Words } from '../catalogue/types';
import { provision } from '../line/provision';
import { DAY, type Allowance } from '../line/state';
import { mediaPicture } from '../media';

/**
 * Must be in capitals, as typedCode raises the input to capitals before comparing.
 */
export const demoCodes = { data: 'KUOTA1GB', calls: 'NELPON60', expired: 'LEBARAN' };

interface GiftCode {
  id: number;
  code: string;
  title: Words;
  gives: Allowance;
  /** A name in `sandbox/media`. */
  picture: string;
  /**
   * In milliseconds, counted from the moment the list is built, so a negative offset makes a code
   * that has already run out.
   */
  endsAt: number;
}

const giftCodesOf = keptFor((_: World): GiftCode[] => [
  {
    id: 9101,
    code: demoCodes.data,
    title: ['Gratis Kuota 1 GB', 'Free 1 GB Data'],
    gives: { kind: 'data', size: 1, days: 3 },
    picture: 'reward-data-1',
    endsAt: Date.now() + 20 * DAY,
  },
  {
    id: 9102,
    code: demoCodes.calls,
    title: ['Gratis Nelpon 60 Menit', '60 Free Call Minutes'],
    gives: { kind: 'voice', size: 60, days: 7 },
    picture: 'reward-calls',
    endsAt: Date.now() + 2.5 * DAY,
  },
  {
    id: 9103,
    code: demoCodes.expired,
    title: ['Kuota Mudik 5 GB', '5 GB Holiday Data'],
    gives: { kind: 'data', size: 5, days: 7 },
    picture: 'reward-data-5',
    endsAt: Date.now() - 40 * DAY,
  },
]);

/**
 * The codes each account has redeemed. redeemCode pushes onto this array and relies on finding the
 * same one at the next attempt.
 */
const usedCodesOf = keptFor((_: Account): string[] => []);

/**
 * Forgives spaces and small letters: " kuota1gb " finds KUOTA1GB. A missing voucher_code becomes
 * the text "UNDEFINED", which matches no code.
 */
const typedCode = ({ world, body }: SignedInCall) =>
  giftCodesOf(world).find(({ code }) => code === String(body.voucher_code).trim().toUpperCase());

/**
 * Checks neither the end date nor earlier use, so a used or expired code is still described, with
 * its expired_date. Only redeemCode turns it down.
 */
export function searchCode(call: SignedInCall) {
  const gift = typedCode(call);
  if (!gift) return refuse('voucher not found');
  const { days } = gift.gives;
  return ok({
    id: gift.id,
    voucher_code: gift.code,
    title: call.inLanguage(...gift.title),
    category: call.inLanguage('Kuota & Nelpon', 'Data & Calls'),
    image: mediaPicture(call, gift.picture),
    expired_date: serverTime(gift.endsAt),
    redeem_points: 0,
    desc_id: `<p>Langsung masuk ke nomor kamu dan aktif <b>${days} hari</b>. Berlaku satu kali untuk tiap nomor.</p>`,
    desc_en: `<p>Goes straight to your number and lasts <b>${days} days</b>. Good once for each number.</p>`,
  });
}

export function redeemCode(call: SignedInCall) {
  const { account } = call;
  const gift = typedCode(call);
  if (!gift) return refuse('data not found');
  // Comes before the date check, so a code that was used and has since run out is reported as
  // used.
  if (usedCodesOf(account).includes(gift.code)) return refuse('voucher already used', { error_code: 12001 });
  if (gift.endsAt <= Date.now() || account.account_status !== 'activated') return refuse('invalid voucher');

  // Noted before provisioning, so a repeat of the same code is refused from here on.
  usedCodesOf(account).push(gift.code);
  const [id, en] = gift.title;
  const item = { id: String(gift.id), planType: 'package', title: { id, en }, price: 0, allowances: [gift.gives] };
  // The order id joins account and gift, so account 7 with gift 9101 gives VC-79101. It needs no
  // counter because an account redeems each gift once.
  provision(account, {
    orderId: `VC-${account.id}${gift.id}`,
    orderType: 'reward',
    method: 'voucher',
    total: 0,
    items: [item],
  });
  return ok({ voucher_code: gift.code });
}
