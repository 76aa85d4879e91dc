/*
 * Redeems the vouchers an account holds, in two ways: a package voucher becomes an order, an
 * outlet voucher is used up on the spot. Both first go through usableVoucher, which either returns
 * a voucher fit for use or throws the refusal, so the code after it needs no further checks of
 * date or use.
 */
import { ok, Refusal, refuse, type Account, type SignedInCall } from '../../kit';
import { addOrder, pricedLine } from '../orders/creating';
import { settleOrder } from '../orders/paying';
import { provisionOrder } from '../payments/purchase';
import { isBeingPaid, markUsed, rewardVouchersOf, type RewardKind } from './rewards';

/** What the tills' QR codes hold, and what a cashier tells. */
export const demoOutletCodes = ['OUTLET01', 'OUTLET02'];

/**
 * Kinds limits which vouchers a call accepts: an outlet code sent to redeemPackage is refused as
 * invalid, just like an unknown one.
 */
function usableVoucher(account: Account, code: unknown, kinds: RewardKind[]) {
  const voucher = rewardVouchersOf(account).find(held => held.code === code && kinds.includes(held.kind));
  if (!voucher || voucher.endsAt <= Date.now()) throw new Refusal(refuse('invalid voucher'));
  // A voucher whose order is still pending counts as used, which prevents a second order for it.
  if (voucher.usedAt !== null || isBeingPaid(account, voucher)) throw new Refusal(refuse('voucher already used'));
  return voucher;
}

/** Makes an order of the voucher's package. The voucher is used up when that is paid, a free one at once. */
export function redeemPackage({ world, account, body, inLanguage }: SignedInCall) {
  const voucher = usableVoucher(account, body.voucher, ['referral', 'monthversary']);
  if (voucher.packageId !== String(body.package_id)) return refuse('the voucher is for another package');

  // The later fields replace the shop's own: a monthversary voucher with a price of 15,000 becomes
  // a "package-monthversary" line at that price.
  const line = {
    ...pricedLine(world, inLanguage, { plan_id: voucher.packageId, plan_type: 'package' }),
    plan_type: `package-${voucher.kind}`,
    plan_price: voucher.price,
    data: voucher.data,
  };
  const order = addOrder(world, account, 'redeem', { items: [line] });
  // Links the voucher to its order, which is what isBeingPaid looks up while payment is pending.
  voucher.orderId = order.orderId;
  // With nothing to pay, no later payment would complete the order, so it is settled and
  // provisioned here.
  if (voucher.price === 0) {
    order.payments.push({ payment_type: voucher.kind, payment_code: null });
    settleOrder(world, account, order, 'paid');
    provisionOrder(world, account, order, '', 0);
  }
  return ok({ plan_name: line.plan_name, plan_price: line.plan_price });
}

export function redeemAtOutlet({ account, body }: SignedInCall) {
  const voucher = usableVoucher(account, body.coupon_code, ['outlet']);
  // Checked before marking, so a wrong outlet code leaves the voucher usable.
  if (!demoOutletCodes.includes(String(body.outlet_code))) return refuse('outlet not found');
  markUsed(voucher);
  return ok();
}
