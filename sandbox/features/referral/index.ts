/*
 * Handles the requests of the referral programme: an account's own code, the list of friends who
 * joined with it, the check of a code and its removal from an order. The friends, the bonus and
 * its price come from the state module, and the content answer is built elsewhere and merely
 * registered here.
 */
import { ok, refuse, serverTime, type Feature, type SignedInCall } from '../../kit';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';
import { namedOrder } from '../orders/state';
import { pageOf } from '../vouchers/paging';
import { referralContent } from './content';
import { BONUS_GB, bonusName, friendsOf, programmeOf, sharerOf } from './state';

const PERIOD = 90 * DAY;

/**
 * The code is made on first request and then kept, so a later change of name does not alter it.
 * The name 'Al-Amin' with id 7 gives 'ALAMK7'; a name without Latin letters gives 'K7'. The id
 * keeps codes of namesakes apart.
 */
function ownCode({ account }: SignedInCall) {
  if (account.account_status !== 'activated') return refuse('only a subscriber can invite');
  account.referral_code ||= `${account.name
    .replace(/[^a-z]/gi, '')
    .slice(0, 4)
    .toUpperCase()}K${account.id}`;
  return ok(account.referral_code);
}

function history(call: SignedInCall) {
  const now = Date.now();
  const day = { day: 'numeric', month: 'short', year: 'numeric', timeZone: 'Asia/Jakarta' } as const;
  // The pictures alternate between avatar-1 and avatar-2 by place in the filtered list.
  const rows = friendsOf(call.account)
    .filter(({ joinedAt }) => joinedAt > now - PERIOD)
    .map(({ name, joinedAt }, at) => ({
      username: name,
      redeem_date: new Date(joinedAt).toLocaleDateString(call.inLanguage('id-ID', 'en-GB'), day),
      bonus: BONUS_GB,
      bonus_label: 'GB',
      profile_picture: mediaPicture(call, `avatar-${(at % 2) + 1}`),
    }));
  // The totals cover the whole period, not just the page returned: 12 friends make 60 GB even if
  // the list shows fewer.
  return ok({
    total_used: rows.length,
    total_bonus: rows.length * BONUS_GB,
    total_bonus_label: 'GB',
    start_periode: serverTime(now - PERIOD).slice(0, 10),
    end_periode: serverTime(now).slice(0, 10),
    list: pageOf(call, rows),
  });
}

export const referral: Feature = {
  signedIn: {
    referralGetCode: ownCode,
    referralShare: ownCode,
    getReferralHistory: history,

    getRemoveReferral(call) {
      const order = namedOrder(call);
      if (!order.referralCode || order.state !== 'open') return refuse('no referral can be removed from this order');
      Object.assign(order, { referralCode: null, bonusAmount: 0 });
      return ok();
    },
  },
  open: {
    getReferralContent: referralContent,

    referralCheckCode({ world, body }) {
      // A missing code and an unknown one get the same refusal.
      if (!sharerOf(world, body.referral_code)) return refuse('referral code is invalid');
      return ok({ benefit_type: '0', name_id: bonusName[0], name_en: bonusName[1], price: programmeOf(world).price });
    },
  },
};
