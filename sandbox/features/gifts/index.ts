/*
 * Answers the app's signed-in calls about gifts: checking a number, fees, history, eligibility,
 * ordering, and reading or declining a request. A gift is stored as an order of whoever pays, with
 * the payer as a_party and the receiver as b_party. That is why lookups by the receiver go through
 * everybody's orders, while lookups by the payer need only the caller's own. Limits and fees come
 * from fees.ts, number checks from numbers.ts.
 */
import { ok, refuse, type Feature, type SignedInCall } from '../../kit';
import { transactionsOf } from '../history';
import { lineOf } from '../line/state';
import { orderAnswer } from '../orders/detail';
import { allOrders, isUnpaid, moveTo, ordersOf } from '../orders/state';
import { isOverDailyLimit, kelvoFee, leastCredit, solvaraFee } from './fees';
import { announceRejection } from './messages';
import { checkNumber, isSolvaraPrepaid, kelvoRecipient } from './numbers';
import { createGift, createRequest } from './orders';
import { receivedGift } from './records';

const LISTED = 5;

/**
 * Turns the international form into the domestic one, so 62812 becomes 0812. Only a leading 62 is
 * replaced, and a missing phone gives an empty string.
 */
const local = (phone = '') => phone.replace(/^62/, '0');

/** Each number once, with what was written to it last. */
function latest(entries: { msisdn: string; note: string }[]) {
  // The Set keeps first appearances in order, so the cut leaves the first five different numbers,
  // not the first five entries.
  const numbers = [...new Set(entries.map(({ msisdn }) => msisdn))].slice(0, LISTED);
  // Takes the first entry of a number, which is its latest only if the entries come newest first.
  // With notes for A, B and A again, the second note for A is dropped.
  return numbers.map(number => entries.find(({ msisdn }) => msisdn === number));
}

const sentGifts = ({ account }: SignedInCall) =>
  transactionsOf(account).flatMap(({ gift, status }) =>
    gift && status === 'Success' ? [{ msisdn: local(gift.recipient), note: gift.note }] : [],
  );

/**
 * A request belongs to the asked account, so the caller's own orders would not show it. The filter
 * has already made a new array, which lets the sort work in place without reordering the stored
 * orders.
 */
const sentRequests = ({ world, account }: SignedInCall) =>
  allOrders(world)
    .map(({ order }) => order)
    .filter(({ kind, gift }) => kind === 'giftRequest' && gift?.b_party_msisdn === account.phone)
    .sort((a, b) => b.createdAt - a.createdAt)
    .map(({ gift }) => ({ msisdn: local(gift?.a_party_msisdn), note: gift?.note ?? '' }));

function transferFee({ account, query }: SignedInCall) {
  if (query.is_slva_prepaid_user !== '1') return ok(kelvoFee());
  const amount = Number(query.amount);
  // The number arrives as 08… or 62…, and the pattern only knows 62, hence the replacement. An
  // amount that is missing, zero or not a number ends here as well.
  if (!amount || !isSolvaraPrepaid(query.b_msisdn?.replace(/^0/, '62')))
    return refuse('amount and b_msisdn are required');
  if (isOverDailyLimit(account, amount)) return refuse('daily limit', { error_code: 'GFERR005' });
  return ok(solvaraFee(amount));
}

function eligibility(call: SignedInCall) {
  const { b_party_msisdn, type_eligibility, denomination, package_id } = call.body;
  // Whoever approves a request pays for a gift to its sender.
  if (!kelvoRecipient(call, b_party_msisdn)) return refuse('invalid_b_party_number_gift');
  if (!denomination === !package_id) return refuse('denomination or package_id is required');
  // A gift of credit for 10,000 needs 11,000 on the line. For a package there is no denomination,
  // so this is NaN, the comparison below is false and the credit is not looked at.
  const needed = Number(denomination) + kelvoFee();
  if (type_eligibility === 'balance_transfer' && lineOf(call.account).credit < needed)
    return refuse('low_balance_gift');
  return ok({});
}

export const gifts: Feature = {
  signedIn: {
    getValidateNumber: call => ok(checkNumber(call)),
    getGiftHistory: call => ok(latest(call.query.type === 'request-gift' ? sentRequests(call) : sentGifts(call))),
    getGiftOrderFee: transferFee,
    getGiftConfig: () => ok({ credit_fee: kelvoFee(), min_balance_after_transfer: leastCredit }),
    postGiftEligibility: eligibility,
    postGiftOrder: createGift,
    postOrderRequestGift: createRequest,

    getOrderDetailRequestGift(call) {
      const { request_id, bss_order_id } = call.query;
      const own = ordersOf(call.account).find(({ orderId }) => orderId === request_id);
      // The payer finds the order among their own by request_id. The receiver gets it through
      // receivedGift, by request_id for a request or by bss_order_id for a gift that was simply
      // sent. With neither id nothing matches, and the call is refused.
      const order =
        own ??
        (request_id ? receivedGift(call, 'orderId', request_id) : receivedGift(call, 'bssOrderId', bss_order_id));
      return order?.gift ? orderAnswer(call, order) : refuse('no such gift');
    },

    postApprovalGift(call) {
      // The asked account owns the request, so searching the caller's own orders also makes sure
      // that nobody else can decline it.
      const order = ordersOf(call.account).find(({ orderId }) => orderId === call.query.request_id);
      if (order?.kind !== 'giftRequest' || !order.gift || !isUnpaid(order)) return refuse('no such open request');
      if (call.query.approval !== '0') return refuse('a request is approved by paying it');
      // Has to be stored on the gift, because giftRecord has no status for a superseded order and
      // would report the request as open.
      order.gift.request_status = 'reject';
      moveTo(order, 'superseded');
      announceRejection(call.world, order);
      return ok({});
    },
  },
};
