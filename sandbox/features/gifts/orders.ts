/*
 * Creates the orders behind a gift and a request for one. Both go through giftItem, which checks
 * the posted item, price and note before anything is stored. A gift is added to the caller's
 * orders, a request to those of the asked account, which is then notified.
 */
import { ok, refuse, type SignedInCall } from '../../kit';
import { addOrder, need, postedItems } from '../orders/creating';
import { itemAmount } from '../orders/state';
import { applyVoucher } from '../orders/vouchers';
import { solvaraFee } from './fees';
import { announceRequest } from './messages';
import { isSolvaraPrepaid, kelvoRecipient, requestLimits } from './numbers';

const DAY = 86_400_000;
const LONGEST_NOTE = 40;

function giftItem(call: SignedInCall) {
  // The price has to be posted as the same number that itemAmount works out, since the comparison
  // is strict. A note may have 40 characters; a missing one becomes an empty string.
  const { items } = postedItems(call);
  need(items.length === 1 && !items[0].is_nontelco, 'a gift is one package, topping or credit');
  need(call.body.payment_amount === itemAmount({ items }), 'payment_amount is wrong');
  const note = String(call.body.note ?? '');
  need(note.length <= LONGEST_NOTE, 'the note is too long');
  return { items, note };
}

export function createGift(call: SignedInCall) {
  const { world, account, body } = call;
  const { items, note } = giftItem(call);
  const b_party_msisdn = String(body.b_party_msisdn);
  const parties = { gift_type: 'Send', a_party_msisdn: account.phone, b_party_msisdn, note };

  // A Solvara number has no account here, so it is checked by its pattern, and only credit can go
  // there. The app must post the same fee as solvaraFee gives: 1,500 for 10,000 of credit, 2,500
  // for 25,000. The denomination stored here is what isOverDailyLimit later adds up.
  if (body.is_slva_prepaid_user) {
    const [{ plan_type, plan_price }] = items;
    need(isSolvaraPrepaid(b_party_msisdn) && plan_type === 'credit', 'only credit goes to a Solvara number');
    need(body.admin_fee === solvaraFee(plan_price), 'admin_fee is wrong');
    const transfer = { is_credit_transfer: 1, is_btb: 0, denomination: plan_price, admin_fee: solvaraFee(plan_price) };
    return ok({ order_id: addOrder(world, account, 'gift', { items, gift: { ...parties, ...transfer } }).orderId });
  }
  need(kelvoRecipient(call, b_party_msisdn), 'b_party_msisdn takes no gifts');
  // Only this branch takes a voucher. No admin_fee is set either; chargeTransfer fills in the
  // Kelvo fee where one is due.
  const voucher = body.voucher_code ? applyVoucher(world, account, String(body.voucher_code), { items }) : null;
  return ok({ order_id: addOrder(world, account, 'gift', { items, voucher, gift: parties }).orderId });
}

/** The order of a request is the asked number's, who pays for it. */
export function createRequest(call: SignedInCall) {
  const { world, account, body } = call;
  const { items, note } = giftItem(call);
  const asked = kelvoRecipient(call, body.a_party_msisdn);
  if (!asked) return refuse('a_party_msisdn cannot be asked');
  need(!Object.values(requestLimits(call, asked.phone)).includes(true), 'asked often enough today');
  // The a_party is the asked account and the b_party the caller, the reverse of createGift, so
  // that a_party still means the payer. The expiry of 24 hours is also promised in the text of
  // announceRequest, so change both together.
  const order = addOrder(world, asked, 'giftRequest', {
    items,
    gift: { gift_type: 'Request', a_party_msisdn: asked.phone, b_party_msisdn: account.phone, note },
    record: { user_id: account.id },
    expiresAt: Date.now() + DAY,
  });
  announceRequest(world, order);
  return ok({ order_id: order.orderId });
}
