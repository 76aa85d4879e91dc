/*
 * Offers discount vouchers for an order and applies the chosen one. Listing and searching both
 * pass through isOffered and paymentVoucherAnswer, so a voucher looks the same either way; the
 * rules on who may use it come from troubleWith, and applying it is left to applyVoucher.
 */
import { ok, refuse, serverTime, type SignedInCall } from '../../kit';
import { mediaPicture } from '../media';
import { namedOrder } from '../orders/state';
import { applyVoucher, findVoucher, troubleWith, vouchersOf, type Voucher } from '../orders/vouchers';
import { pageOf } from './paging';

/**
 * Indonesian grouping puts dots between thousands: 50000 becomes "Rp 50.000".
 */
const rupiah = (amount: number) => `Rp ${amount.toLocaleString('id-ID')}`;

/**
 * Drops false items, so a condition that doesn't apply can be passed as "from && ..." without
 * leaving an empty bullet.
 */
const listOf = (...items: (string | false)[]) =>
  `<ol>${items.flatMap(item => (item ? `<li>${item}</li>` : [])).join('')}</ol>`;

/**
 * The id is the voucher's place in the world's whole list, counted from 1, so it stays the same
 * whatever the filter or page leaves out.
 */
function paymentVoucherAnswer(call: SignedInCall, voucher: Voucher) {
  const { value, isPercentage, minimum } = voucher;
  const saving = `<b>${isPercentage ? `${value}%` : rupiah(value)}</b>`;
  // False when there is no minimum, which removes both the "from" clause in the descriptions and
  // the first of the terms.
  const from = minimum > 0 && rupiah(minimum);
  return {
    id: vouchersOf(call.world).indexOf(voucher) + 1,
    voucher_code: voucher.code,
    title: call.inLanguage(...voucher.title),
    category: call.inLanguage('Potongan Harga', 'Discount'),
    image: mediaPicture(call, voucher.picture),
    expired_date: serverTime(voucher.endsAt),
    discount_value_type: isPercentage ? '2' : '1',
    discount_value: String(value),
    desc_id: `<p>Potongan ${saving} buat paket, topping, atau pulsa di pesanan kamu${from ? `, mulai belanja ${from}` : ''}.</p>`,
    desc_en: `<p>${saving} off the packages, toppings or credit in your order${from ? `, from ${from}` : ''}.</p>`,
    tnc_id: listOf(
      from && `Minimal belanja ${from}, di luar ongkos kirim.`,
      'Berlaku satu kali untuk tiap nomor.',
      'Gak bisa digabung dengan bonus referral.',
    ),
    tnc_en: listOf(
      from && `For orders from ${from}, delivery aside.`,
      'Good once for each number.',
      'Cannot be combined with a referral bonus.',
    ),
  };
}

/** A voucher that has run out is still offered: only an order or its payment finds that out. */
const isOffered = ({ world, account }: SignedInCall, { code }: Voucher) =>
  [undefined, 'VOUCH003'].includes(troubleWith(world, account, code));

export function offerVouchers(call: SignedInCall) {
  namedOrder(call);
  const { search } = call.query;
  // Even an empty search counts as one. A search ignores case and outer spaces, answers with a
  // single voucher instead of a page, and can reach unlisted vouchers, which the list below leaves
  // out.
  if (search !== undefined) {
    const voucher = findVoucher(call.world, search.trim().toUpperCase());
    return voucher && isOffered(call, voucher) ? ok(paymentVoucherAnswer(call, voucher)) : refuse('data not found');
  }
  // Filtered before paging, so the totals count only what this account is offered.
  const offered = vouchersOf(call.world).filter(voucher => !voucher.isUnlisted && isOffered(call, voucher));
  const rows = offered.map(voucher => paymentVoucherAnswer(call, voucher));
  return ok(pageOf(call, rows));
}

/**
 * The code goes on as it was sent, without the trimming and capitals that a search applies.
 */
export const validateVoucher = (call: SignedInCall) =>
  ok(applyVoucher(call.world, call.account, String(call.body.voucher_code), namedOrder(call)));
