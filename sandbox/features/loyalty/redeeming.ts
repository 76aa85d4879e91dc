/*
 * Trades kCoin for a reward and delivers it. The package id in the request picks the reward, a
 * chain of checks may refuse it, and after that the coins are taken, the redemption is noted and
 * the goods are handed out. The notes kept per account feed back into the checks, where they bar a
 * limited reward for 30 days, and into the order ids of quota rewards.
 */
import { randomInt } from 'node:crypto';
import { keptFor, ok, refuse, serverTime, type Account, type SignedInCall } from '../../kit';
import { provision } from '../line/provision';
import { DAY, lineOf } from '../line/state';
import { campaigns, whereaboutsOf } from '../locationOffers/campaigns';
import { grantVoucher, rewardVouchersOf } from '../vouchers/rewards';
import { loyaltyOf, movementsOf, spendCoins } from './members';
import { rewards, type Reward } from './rewards';

const VOUCHER_LIFE = 30 * DAY;

/**
 * Old entries stay in the list and are ignored by their age. Its length goes into the order id, so
 * trimming it could repeat an id.
 */
const redeemsOf = keptFor((_: Account) => [] as { id: string; at: number }[]);

export const isTelco = ({ gives }: Reward) => typeof gives === 'object';

export const voucherFor = (account: Account, { id }: Reward) =>
  rewardVouchersOf(account).find(({ packageId }) => packageId === id);

/** A limited reward can be had again once the last one has run out. */
export function isBought(account: Account, reward: Reward) {
  // Quota without the special-event flag can be redeemed over and over; a special event goes on to
  // the 30-day check.
  if (isTelco(reward) && !reward.isSpecialEvent) return false;
  const now = Date.now();
  const isRecent = redeemsOf(account).some(({ id, at }) => id === reward.id && at + VOUCHER_LIFE > now);
  return isRecent || (voucherFor(account, reward)?.endsAt ?? 0) > now;
}

/**
 * The first failing check decides the answer, so a sold-out reward says so even to someone short
 * of coins. Returns undefined when nothing stands in the way.
 */
function refusalOf(account: Account, reward: Reward) {
  const city = campaigns.find(({ id }) => id === reward.campaignId)?.city;
  const hasPackage = lineOf(account).plans.some(({ kind, endsAt }) => kind !== 'voice' && endsAt > Date.now());
  if (reward.isSoldOut) return refuse('the reward has run out');
  if (city && city !== whereaboutsOf(account).city) return refuse('the reward is not offered here');
  if (isBought(account, reward)) return refuse('the reward has been redeemed already');
  if (reward.isSpecialEvent && !hasPackage) return refuse('an active package is needed', { status_code: 'RWERR001' });
  if (loyaltyOf(account).kcoin < reward.kcoin) return refuse('not enough kCoin');
}

function handOut({ account, world }: SignedInCall, { id, name, title, description, gives }: Reward) {
  if (typeof gives === 'object') {
    const planType = gives.kind === 'data' ? 'package' : 'addon';
    const items = [{ id, planType, title: { id: title[0], en: title[1] }, price: 0, allowances: [gives] }];
    // The redemption is noted before this runs, so the count starts at 1: the first order id is 9,
    // the account id, then 1.
    const orderId = `9${account.id}${redeemsOf(account).length}`;
    provision(account, { orderId, orderType: 'reward', method: '', total: 0, items });
    return {};
  }

  // Hyphens go first, then six letters at most are kept: ice-cream gives ICECRE and a number from
  // 1000 to 9999, as the upper bound of randomInt is exclusive.
  const code = `${name.replaceAll('-', '').slice(0, 6).toUpperCase()}${randomInt(1000, 10_000)}`;
  const endsAt = Date.now() + VOUCHER_LIFE;
  if (gives === 'message') world.log(`Voucher code for ${account.phone}: ${code}`);
  else
    grantVoucher(account, {
      kind: gives,
      code,
      packageId: id,
      name: title,
      description,
      picture: `reward-${name}`,
      endsAt,
    });
  return gives === 'merchant' ? { voucher_code: code, usage_end_date: serverTime(endsAt) } : {};
}

export function redeem(call: SignedInCall) {
  const { account } = call;
  const reward = rewards.find(({ id }) => id === String(call.body.package_id));
  if (!reward) return refuse('no such reward');
  const refusal = refusalOf(account, reward);
  if (refusal) return refusal;

  // Has to be read before the coins are spent, since it looks for an earlier movement with
  // negative points.
  const isFirst = movementsOf(account).every(({ points }) => points >= 0);
  spendCoins(account, reward.kcoin, reward.title);
  redeemsOf(account).push({ id: reward.id, at: Date.now() });
  const [id, en] = reward.title;
  return ok({ kcoin: reward.kcoin, title: { id, en }, is_first_redeem: isFirst, ...handOut(call, reward) });
}
