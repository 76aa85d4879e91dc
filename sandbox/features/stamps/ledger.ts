/*
 * Keeps the stamp history of each account and pays stamps for missions under daily limits.
 * `completeMission` looks up the mission, trims its amount to what `leftToday` allows, turns away
 * repeats through `hasEarned`, and passes the entry to `book`. The balance and the list are
 * separate state, so `book` changes both together. The limits are worked out from the list itself,
 * with no counter to reset at midnight.
 */
import { demoNumbers, keptFor, serverTime, type Account, type World } from '../../kit';
import { DAY } from '../line/state';
import { loyaltyOf, type Texts } from '../loyalty/members';
import { categories, missionOf, type Mission } from './missions';

export interface StampEntry {
  at: number;
  /** Below 0 for a trade. */
  amount: number;
  name: Texts;
  category: string;
  code: string;
  itemId: string;
}

export const stampRulesOf = keptFor((_: World) => ({ dailyMax: 200, leastCoins: 100 }));

const entryOf = (mission: Mission, itemId: string, at = Date.now()): StampEntry => ({ ...mission, itemId, at });

const demoCodes = ['A01', 'G02', 'M01', 'S02', 'C02', 'C01', 'G01', 'M03', 'S01', 'C03', 'M02'];

function demoEntries(): StampEntry[] {
  // The 11 codes repeat, so entry 11 is 'A01' again, under its own item id. Entry 0 is dated now,
  // so the demo account starts with 10 stamps already earned that day.
  const entries = Array.from({ length: 23 }, (_, at) =>
    entryOf(missionOf(demoCodes[at % demoCodes.length]), `past-${at}`, Date.now() - at * (2 * DAY + 4_380_000)),
  );
  const name: Texts = ['Stiker Miora', 'Miora Stickers'];
  // Five days ago falls between entry 2 (a little over 4 days) and entry 3 (a little over 6), so
  // index 3 keeps the list newest first.
  entries.splice(3, 0, { at: Date.now() - 5 * DAY, amount: -150, name, category: '', code: '', itemId: 'stickers' });
  return entries;
}

/** Newest first. The balance is `loyaltyOf(account).kstamp`. */
export const stampsOf = keptFor((account: Account) => (account.phone === demoNumbers.active ? demoEntries() : []));

const dayOf = (at?: number) => serverTime(at).slice(0, 10);

export const earnedToday = (account: Account, category?: string) =>
  stampsOf(account)
    .filter(entry => entry.amount > 0 && dayOf(entry.at) === dayOf() && (!category || entry.category === category))
    .reduce((sum, { amount }) => sum + amount, 0);

/** A mission pays once for each item. */
export const hasEarned = (account: Account, code: string, itemId: string | number) =>
  stampsOf(account).some(entry => entry.code === code && entry.itemId === String(itemId));

/**
 * The tighter limit wins. With 100 earned in 'discover' and 190 in all, it is min(120 - 100, 200 -
 * 190) = 10, so a mission worth 20 pays 10. The category must be one of `categories`.
 */
export function leftToday(world: World, account: Account, category: string) {
  const { maxDaily } = categories.find(entry => entry.category === category)!;
  return Math.min(maxDaily - earnedToday(account, category), stampRulesOf(world).dailyMax - earnedToday(account));
}

export function book(account: Account, entry: StampEntry) {
  loyaltyOf(account).kstamp += entry.amount;
  stampsOf(account).unshift(entry);
}

/** Answers the stamps that were paid: none for an item that has paid already, fewer near a daily limit. */
export function completeMission(world: World, account: Account, code: string, itemId: string | number) {
  const mission = missionOf(code);
  const amount = Math.min(mission.amount, leftToday(world, account, mission.category));
  // An item paid in part counts as paid, so the rest can't be collected the next day.
  if (amount <= 0 || hasEarned(account, code, itemId)) return 0;
  book(account, entryOf({ ...mission, amount }, String(itemId)));
  return amount;
}
