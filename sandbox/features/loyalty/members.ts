/*
 * Keeps each account's coins, experience, level and list of movements, and changes them when coins
 * are earned or spent. A purchase goes through rewardPurchase, which works out the coins and hands
 * them to earnCoins; a redeemed reward goes through spendCoins. Both change the balance and the
 * movement list together, so the history explains the balance.
 */
import { demoNumbers, keptFor, type Account } from '../../kit';
import { DAY, type Purchase } from '../line/state';

export type Texts = [id: string, en: string];

/** The experience with which each level, from 1 on, begins. */
export const levelStarts = [0, 201, 301, 661, 1411];

const RUPIAH_PER_COIN = 1000;

/**
 * Starting values by phone number. loyaltyOf copies them into a new object, so later changes don't
 * reach this table.
 */
const balances: Record<string, { level: string; exp_lv: number; kcoin: number; kstamp: number } | undefined> = {
  [demoNumbers.active]: { level: '4', exp_lv: 780, kcoin: 480, kstamp: 1250 },
};

export const loyaltyOf = keptFor((account: Account) => ({
  ...(balances[account.phone] ?? { level: '1', exp_lv: 0, kcoin: 0, kstamp: 0 }),
}));

export interface Movement {
  at: number;
  /** Below 0 when spent. */
  points: number;
  activity: Texts;
  /** A name in `sandbox/media`. */
  picture: string;
}

const bought = (id: string, en: string) => ({
  activity: [`Beli ${id}`, `Bought ${en}`] as Texts,
  picture: 'coins-purchase',
});
const redeemed = (id: string, en: string) => ({
  activity: [`Tukar ${id}`, `Redeemed ${en}`] as Texts,
  picture: 'coins-reward',
});
const video = { activity: ['Nonton video', 'Watched a video'] as Texts, picture: 'coins-video' };
const monthly = bought('Kuota 20 GB', '20 GB Data');
const topping = bought('Topping Video', 'Video Topping');
const smallData = redeemed('Kuota 1 GB', '1 GB Data');

/**
 * Each row is days ago, points and what happened. The time of day is derived from the points, at 7
 * minutes each: 5 points move it back 35 minutes, 180 points 21 hours. Keep the days falling in
 * age order and the points below about 205, or the list is no longer newest first.
 */
const demoMovements = [
  [1, 5, video],
  [4, -50, smallData],
  [8, 5, video],
  [12, 60, monthly],
  [16, 25, bought('Pulsa Rp 25.000', 'Rp 25.000 Credit')],
  [21, 5, video],
  [27, 12, topping],
  [33, 120, bought('Tumbler Kelvo', 'Kelvo Tumbler')],
  [38, 5, video],
  [42, 60, monthly],
  [45, -180, redeemed('Es Kopi Susu', 'an Iced Latte')],
  [51, 50, bought('Pulsa Rp 50.000', 'Rp 50.000 Credit')],
  [57, 12, topping],
  [63, 85, bought('Paket Roaming', 'Roaming Data')],
  [72, 60, monthly],
  [79, -70, redeemed('Nelpon 60 Menit', '60 Call Minutes')],
  [86, 5, video],
] as const;

/** Newest first. */
export const movementsOf = keptFor((account: Account): Movement[] =>
  account.phone === demoNumbers.active
    ? demoMovements.map(([days, points, what]) => ({
        ...what,
        points,
        at: Date.now() - days * DAY - Math.abs(points) * 420_000,
      }))
    : [],
);

/** Coins count as experience too. A level is only ever lost at the review. */
export function earnCoins(account: Account, points: number, activity: Texts, picture: string) {
  const member = loyaltyOf(account);
  member.kcoin += points;
  member.exp_lv += points;
  // Counts the thresholds reached: 780 experience passes 0, 201, 301 and 661, so level 4; at 1411
  // it becomes 5. Taking the larger value keeps a level that was held already.
  member.level = String(Math.max(Number(member.level), levelStarts.filter(start => start <= member.exp_lv).length));
  movementsOf(account).unshift({ at: Date.now(), points, activity, picture });
}

/**
 * Lowers only the spendable coins; experience and level stay. The balance must cover the points
 * before this is called, as it isn't checked here.
 */
export function spendCoins(account: Account, points: number, rewardTitle: Texts) {
  loyaltyOf(account).kcoin -= points;
  movementsOf(account).unshift({ at: Date.now(), points: -points, ...redeemed(...rewardTitle) });
}

/** Credit earned its coins when it was bought, so what it pays for earns none. Nor does an order for a SIM card. */
export const coinsFor = ({ method, orderType, total }: Purchase) =>
  method === 'pulsa' || orderType === 'purchase' ? 0 : Math.floor(total / RUPIAH_PER_COIN);

export function rewardPurchase(payer: Account, purchase: Purchase) {
  // Coins come from the whole total, but the movement is named after the first item. Rp 25.000
  // earns 25 coins; Rp 999 rounds down to 0 and leaves no movement.
  const [item] = purchase.items;
  const points = coinsFor(purchase);
  if (points === 0 || !item) return;
  const { activity, picture } = bought(item.title.id, item.title.en);
  earnCoins(payer, points, activity, picture);
}
