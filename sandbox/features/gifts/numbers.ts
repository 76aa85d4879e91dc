/*
 * Decides which numbers may get credit or gifts, and how often somebody may be asked for one.
 * checkNumber tries the number as a Kelvo account first and as a Solvara number second, and throws
 * a Refusal with the app's error code if neither will do. kelvoRecipient and requestLimits are
 * used again when the order is made, so the check and the order follow the same rules.
 */
import { refuse, Refusal, type SignedInCall } from '../../kit';
import { mediaPicture } from '../media';
import { lineOf } from '../line/state';
import { allOrders } from '../orders/state';
import { isOverDailyLimit, leastCredit, solvaraFee } from './fees';

const DAY = 86_400_000;
const REQUESTS_A_DAY = 10;

/** Numbers of the operator's other brand. Those that end on 99 are paid by invoice. */
const SOLVARA = /^628(1[123]|2[12]|5[23])\d{6,}$/;

/**
 * Returns the Refusal instead of throwing it, so that each caller writes the throw and TypeScript
 * sees that the code ends there.
 */
const refuseNumber = (message: string, extra: object = {}) => new Refusal(refuse(message, extra));

export function kelvoRecipient({ world, account }: SignedInCall, msisdn: unknown) {
  // The value comes from the request and may be of any type. Only the 62 form is looked up; a
  // number written as 08… finds nobody.
  const recipient = typeof msisdn === 'string' && msisdn.startsWith('62') ? world.accounts.find(msisdn) : undefined;
  // Compares the account objects themselves, which keeps callers from sending a gift to their own
  // number.
  return recipient?.account_status === 'activated' && recipient !== account ? recipient : undefined;
}

export const isSolvaraPrepaid = (msisdn: unknown) => SOLVARA.test(String(msisdn)) && !String(msisdn).endsWith('99');

/** Each limit that is true keeps the caller from asking this number. */
export function requestLimits({ world, account }: SignedInCall, asked: string) {
  // A day is the last 24 hours, not the calendar day. The state of a request is not looked at, so
  // declined ones count too.
  const today = allOrders(world)
    .map(({ order }) => order)
    .filter(order => order.kind === 'giftRequest' && order.createdAt > Date.now() - DAY);
  const mine = today.filter(({ gift }) => gift?.b_party_msisdn === account.phone);
  // After ten requests from the caller, or ten from anybody to the asked number, the eleventh is
  // stopped.
  return {
    already_request_to_this_num: mine.some(({ gift }) => gift?.a_party_msisdn === asked),
    maximum_request_per_day: mine.length >= REQUESTS_A_DAY,
    maximum_requested_to_this_num: today.filter(({ gift }) => gift?.a_party_msisdn === asked).length >= REQUESTS_A_DAY,
  };
}

/** Refuses what would only fail once the user has chosen an amount. */
function checkSender({ account }: SignedInCall) {
  const { credit } = lineOf(account);
  // Zero has to be tested first, since it is also below the minimum and would get the other error
  // code.
  if (credit === 0) throw refuseNumber('no credit', { error_code: 'CREDITNOTENOUGH' });
  if (credit < leastCredit) throw refuseNumber('too little credit', { error_code: 'GFERR001' });
  // Asks with the smallest amount, 1, to see if anything may still be sent. At 999,999 sent the
  // sum is exactly the limit and passes; at 1,000,000 it is over.
  if (isOverDailyLimit(account, 1)) throw refuseNumber('daily limit', { response_code: 'GFERR005' });
}

export function checkNumber(call: SignedInCall) {
  const { msisdn, is_credit_transfer, is_admin_fee, gift_type } = call.query;
  const provider = (name: string, picture: string) => ({ name, icon: mediaPicture(call, picture) });

  const kelvo = kelvoRecipient(call, msisdn);
  if (kelvo) {
    return {
      profile_id: kelvo.id,
      is_kelvo_user: 1,
      is_slva_prepaid_user: 0,
      provider: provider('Kelvo', 'provider-kelvo'),
      ...(gift_type === 'request' && requestLimits(call, kelvo.phone)),
    };
  }
  // The whole pattern is tested here and the ending 99 only below, so that a postpaid number gets
  // its own error code and the provider's name and icon.
  if (is_credit_transfer !== '1' || !SOLVARA.test(msisdn)) throw refuseNumber('not a Kelvo number');

  const dravon = provider('Dravon', 'provider-dravon');
  if (!isSolvaraPrepaid(msisdn)) {
    throw refuseNumber('a postpaid number', { error_code: 'POSTPAIDSOLVARA', data: { provider: dravon } });
  }
  if (is_admin_fee === '1') checkSender(call);
  // No amount is known yet, so admin_fee is that of the lowest step, 1,500. It is left out unless
  // the call asks for it.
  return {
    is_kelvo_user: 0,
    is_slva_prepaid_user: 1,
    provider: dravon,
    ...(is_admin_fee === '1' && { admin_fee: solvaraFee(0) }),
  };
}
