/*
 * Lets a member earn stamps through missions and spend them on merchandise. The ledger keeps the
 * entries and the daily limits, while the totals are read from the loyalty membership. The calls
 * here check what the app sends, leave the booking to the ledger and then read the totals again
 * for the answer. Names go out in both languages, so the app can choose.
 */
import { ok, refuse, serverTime, type Feature, type SignedInCall } from '../../kit';
import { loyaltyOf } from '../loyalty/members';
import { mediaPicture } from '../media';
import { book, completeMission, earnedToday, leftToday, stampRulesOf, stampsOf } from './ledger';
import { merchandiseOf, type Merchandise } from './merchandise';
import { categories, idOf, missions } from './missions';

/** The end of the half-year after this one. */
function validUntil() {
  // In March 2025 this gives 2025-12-31, in September 2025 it gives 2026-06-30.
  const [year, month] = serverTime().split('-').map(Number);
  return month <= 6 ? `${year}-12-31` : `${year + 1}-06-30`;
}

/**
 * A category's mission_status is 1 while something can still be earned in it today, and 0 once the
 * day's limit is used up.
 */
const configuration = ({ world, account }: SignedInCall) => ({
  kcoin: stampRulesOf(world).leastCoins,
  daily_max_kstamp: stampRulesOf(world).dailyMax,
  config: categories.map(({ category, name, maxDaily }) => ({
    category_id: idOf(category),
    category,
    category_description_id: name[0],
    category_description_en: name[1],
    max_daily: maxDaily,
    mission_status: leftToday(world, account, category) > 0 ? 1 : 0,
    mission_config: missions
      .filter(mission => mission.category === category)
      .map(mission => ({
        mission_id: idOf(mission.code),
        mission_name_id: mission.name[0],
        mission_name_en: mission.name[1],
        app_code: mission.code,
        amount: String(mission.amount),
      })),
  })),
});

/**
 * Sold-out items stay on the shelf with what is left of their stock; redeeming is what refuses
 * them.
 */
const shelf = (call: SignedInCall, group: Merchandise['group']) =>
  merchandiseOf(call.world)
    .filter(item => item.group === group)
    .map(item => ({
      merchandise_id: item.id,
      merchandise_type: group,
      merchandise_name_id: item.name[0],
      merchandise_name_en: item.name[1],
      merchandise_image: mediaPicture(call, `merchandise-${item.id}`),
      redeem_amount: String(item.price),
      initial_stock: item.stock,
      available_stock: item.left,
      description_id: item.description[0],
      description_en: item.description[1],
    }));

function history({ account, query, inLanguage }: SignedInCall) {
  const [page, size] = [Number(query.position), Number(query.limit)];
  // Written as a negation so that a missing or unreadable number, which becomes NaN, is refused as
  // well.
  if (!(page >= 1 && size >= 1)) return refuse('no such page');
  const all = stampsOf(account);
  const day = { day: 'numeric', month: 'short', year: 'numeric', timeZone: 'Asia/Jakarta' } as const;
  const months: Record<string, object[]> = {};
  // Page 2 with a size of 10 takes entries 10 to 19. The cut comes before the grouping, so one
  // month can continue on the next page.
  for (const { at, amount, name, category, itemId } of all.slice((page - 1) * size, page * size)) {
    // The key is the first day of the month, such as 2025-03-01. Groups keep the order in which
    // their first entry turned up.
    (months[`${serverTime(at).slice(0, 7)}-01`] ??= []).push({
      type: amount < 0 ? 'redeem' : 'earn',
      category,
      category_item_id: itemId,
      name_id: name[0],
      name_en: name[1],
      amount: Math.abs(amount),
      transaction_date: `${new Date(at).toLocaleDateString(inLanguage('id-ID', 'en-GB'), day)}, ${serverTime(at).slice(11, 16)}`,
    });
  }
  // 21 entries at 10 a page make 3 pages, and an empty history still counts as 1.
  return ok(
    Object.entries(months).map(([group, data_group]) => ({ group, data_group })),
    { current_page: String(page), per_page: size, to: Math.ceil(all.length / size) || 1, total: all.length },
  );
}

export const stamps: Feature = {
  signedIn: {
    getKstampProfile: ({ account }) =>
      ok({ total_kstamp: loyaltyOf(account).kstamp, today_kstamp: earnedToday(account), valid_until: validUntil() }),
    getKstampConfiguration: call => ok(configuration(call)),
    getKstampMerchandise: call => ok({ special: shelf(call, 'special'), kolaborasi: shelf(call, 'kolaborasi') }),
    getKstampHistory: history,

    submitMission({ world, account, body }) {
      const mission = missions.find(({ code }) => idOf(code) === body.mission_id);
      // The mission, its category and the category's id must all agree, so a mission can't be
      // booked under another category.
      if (!mission || body.category !== mission.category || body.category_id !== idOf(mission.category))
        return refuse('no such mission');
      if (typeof body.content_id !== 'string' || !body.content_id) return refuse('content_id is missing');
      // The totals in the answer are read after this call, so it has to stay ahead of them.
      const earned = completeMission(world, account, mission.code, body.content_id);
      if (!earned) return refuse('there is nothing left to earn');
      return ok({
        new_total_stamp: loyaltyOf(account).kstamp,
        today_earned_stamp: earnedToday(account),
        earned_stamp: earned,
      });
    },

    redeemMerchandise({ world, account, body }) {
      const item = merchandiseOf(world).find(({ id }) => id === body.merchandise_id);
      const member = loyaltyOf(account);
      if (!item || item.left <= 0) return refuse('out of stock');
      if (member.kstamp < item.price) return refuse('not enough stamps');
      // The coins are a condition and not a price: this call takes none.
      if (member.kcoin < stampRulesOf(world).leastCoins) return refuse('not enough coins');
      // The checks are all done by now, since nothing below would put the item back.
      item.left--;
      // The amount is negative, which is how the history tells a redemption from an earning. The
      // new total is read from the member afterwards, so it relies on book to have changed it.
      book(account, { at: Date.now(), amount: -item.price, name: item.name, category: '', code: '', itemId: item.id });
      return ok({ new_total_stamp: member.kstamp });
    },
  },
};
