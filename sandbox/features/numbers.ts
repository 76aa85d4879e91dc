/*
 * Offers free phone numbers in lists of five and holds each list for one account for a limited
 * time. Numbers are drawn from a counter kept for the world, and passed over if an account, a live
 * order or a running reservation has them. Browsing costs nothing, while a search for four chosen
 * digits uses up one of the account's daily searches. When an order is placed, numberRefusal
 * checks the number against the reservation named by its session id.
 */
import { keptFor, ok, refuse, type Account, type Feature, type SignedInCall, type World } from '../kit';
import { allOrders } from './orders/state';

const PREFIX = '62851';
const LIST_LENGTH = 5;
const SEARCHES = 5;
const DAY = 86_400_000;

/** Digits that no free number holds. */
const SOLD_OUT_DIGITS = ['0000', '8888'];

const PRETTY_GROUPS = ['7777', '2345', '1122', '9090', '5551', '8118', '6789', '3003', '2929', '4446', '1234'];

/**
 * `digits` is null for a list that was not searched for, which is how browsing finds its own list
 * again. `endsAt` is in milliseconds.
 */
type Reservation = { id: string; accountId: number; digits: string | null; numbers: string[]; endsAt: number };

export const numbersOf = keptFor<World, { holdSeconds: number; drawn: number; reservations: Reservation[] }>(() => ({
  holdSeconds: 300,
  drawn: 0,
  reservations: [],
}));

export const searchesOf = keptFor<Account, { left: number; renewsAt: number }>(() => ({
  left: SEARCHES,
  renewsAt: Date.now() + DAY,
}));

function currentSearches(account: Account) {
  const searches = searchesOf(account);
  // Renewal happens on the first look after the time is up, with no timer. The next day counts
  // from that look, so read the searches through this function and not from searchesOf.
  if (searches.renewsAt <= Date.now()) Object.assign(searches, { left: SEARCHES, renewsAt: Date.now() + DAY });
  return searches;
}

const isRunning = ({ endsAt }: Reservation) => endsAt > Date.now();

const orderersOf = (world: World, msisdn: string) =>
  allOrders(world)
    .filter(({ order }) => order.record.msisdn === msisdn && order.state !== 'expired')
    .map(({ account }) => account);

const isFree = (world: World, msisdn: string) =>
  !world.accounts.find(msisdn) &&
  orderersOf(world, msisdn).length === 0 &&
  !numbersOf(world).reservations.some(held => isRunning(held) && held.numbers.includes(msisdn));

/** Why this account may not order the number, if it may not. Its own order keeps a number beyond the reservation. */
export function numberRefusal(world: World, account: Account, msisdn: string, sessionId: string) {
  if (orderersOf(world, msisdn).includes(account)) return undefined;
  const held = numbersOf(world).reservations.find(({ id }) => id === sessionId);
  const isHeld = !held || (isRunning(held) && held.accountId === account.id && held.numbers.includes(msisdn));
  return isHeld ? undefined : 'fail to release number';
}

function drawNumber(world: World, digits: string | null) {
  // The counter moves on even when the number turns out to be taken, so the loop in reserve gets a
  // new candidate each time.
  const turn = ++numbersOf(world).drawn;
  // Four digits from 1000 to 9999. As 7919 and 9000 share no factor, the filler repeats only after
  // 9000 turns.
  const filler = String(1000 + ((turn * 7919) % 9000));
  // Says how many filler digits come before the core. On turn 1 the filler is 8919: browsing gives
  // 62851 8919 2345, and a search for 1234 gives 62851 1234 8919.
  const cut = digits ? [4, 0, 2][turn % 3] : (turn % 2) * 4;
  const core = digits ?? PRETTY_GROUPS[turn % PRETTY_GROUPS.length];
  return PREFIX + filler.slice(0, cut) + core + filler.slice(cut);
}

function reserve({ world, account }: SignedInCall, digits: string | null) {
  const { reservations, holdSeconds } = numbersOf(world);
  const numbers = new Set<string>();
  while (numbers.size < LIST_LENGTH) {
    const msisdn = drawNumber(world, digits);
    if (isFree(world, msisdn)) numbers.add(msisdn);
  }
  // The id comes from the length of the list, so ended reservations have to stay in it, or an id
  // would be given out twice.
  const id = `RSV-${5001 + reservations.length}`;
  const held = { id, accountId: account.id, digits, numbers: [...numbers], endsAt: Date.now() + holdSeconds * 1000 };
  reservations.push(held);
  return held;
}

function listOf(account: Account, { id, numbers, endsAt }: Reservation, fields = {}) {
  const offers = numbers.map(msisdn => ({
    id: Number(msisdn.slice(5)),
    msisdn,
    display_msisdn: `0${msisdn.slice(2)}`,
  }));
  const timer = Math.ceil((endsAt - Date.now()) / 1000);
  return ok(offers, { session_id: id, remaining_attempt: currentSearches(account).left, timer, ...fields });
}

const nextRequest = (account: Account) => ({ next_request: Math.floor(currentSearches(account).renewsAt / 1000) });
const noSearchLeft = (account: Account) => refuse('Max request reached', nextRequest(account));

export const numbers: Feature = {
  signedIn: {
    getPhoneNumberData(call) {
      const { world, account, query } = call;
      const last = numbersOf(world).reservations.findLast(held => held.accountId === account.id && !held.digits);
      // A reload shows the same numbers again, unless new ones are asked for or the list has a
      // second or less to run.
      const isKept = last && !query.requestNew && last.endsAt - Date.now() > 1000;
      return listOf(account, isKept ? last : reserve(call, null));
    },

    customNumber(call) {
      const { account, path: digits } = call;
      const searches = currentSearches(account);
      if (!/^\d{4}$/.test(digits)) return refuse('four digits are needed');
      if (searches.left === 0) return noSearchLeft(account);
      if (SOLD_OUT_DIGITS.includes(digits)) return refuse('Combination not found');
      // Counted only after the checks, so a refused search costs nothing, and before listOf, which
      // reports what is left: 4 after the first search.
      searches.left--;
      return listOf(account, reserve(call, digits), nextRequest(account));
    },

    getChanceCustomNum({ account }) {
      const { left } = currentSearches(account);
      return left === 0 ? noSearchLeft(account) : ok([], { remaining_attempt: left });
    },
  },
};
