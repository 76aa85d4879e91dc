/*
 * Defines the stamp missions and the categories that limit them. Missions are written as short
 * rows and expanded once, when the module loads, so the resulting objects are shared by all worlds
 * and must not be changed; the ledger copies them into its entries instead.
 */
import type { Texts } from '../loyalty/members';

export interface Mission {
  code: string;
  category: string;
  name: Texts;
  amount: number;
}

/**
 * The category limits add up to 250, above the 200 a day that the ledger allows overall, so a busy
 * day can hit the overall limit first.
 */
export const categories: { category: string; name: Texts; maxDaily: number }[] = [
  { category: 'discover', name: ['Baca Discover', 'Read Discover'], maxDaily: 120 },
  { category: 'games', name: ['Main Mini Games', 'Play Mini Games'], maxDaily: 60 },
  { category: 'mixtape', name: ['Dengerin Audio', 'Listen to Audio'], maxDaily: 40 },
  { category: 'space', name: ['Kongkow di Space', 'Hang Out in Space'], maxDaily: 30 },
];

/**
 * A row without an amount is worth 10. Each category here must also be in `categories`, or
 * `leftToday` fails when it looks for the limit.
 */
const rows: [code: string, category: string, id: string, en: string, amount?: number][] = [
  ['C01', 'discover', 'Beri rating komik', 'Rate a comic', 20],
  ['A01', 'discover', 'Baca artikel', 'Read an article'],
  ['C02', 'discover', 'Baca episode komik', 'Read a comic episode'],
  ['C03', 'discover', 'Like episode komik', 'Like a comic episode'],
  ['G02', 'games', 'Selesaikan level game', 'Finish a game level', 20],
  ['G01', 'games', 'Mainkan game', 'Play a game'],
  ['M01', 'mixtape', 'Dengerin Side A mixtape', 'Listen to side A of the mixtape'],
  ['M02', 'mixtape', 'Dengerin Side B mixtape', 'Listen to side B of the mixtape'],
  ['M03', 'mixtape', 'Dengerin podcast paling top', 'Listen to a top podcast'],
  ['M04', 'mixtape', 'Dengerin podcast pilihan', 'Listen to a selected podcast'],
  ['S02', 'space', 'Baca thread trending', 'Read a trending thread'],
  ['S01', 'space', 'Baca thread populer', 'Read a popular thread'],
];

export const missions: Mission[] = rows.map(([code, category, id, en, amount = 10]) => ({
  code,
  category,
  name: [id, en],
  amount,
}));

/**
 * Expects a known code: the `!` only quiets the type checker, and an unknown code yields
 * undefined.
 */
export const missionOf = (code: string) => missions.find(mission => mission.code === code)!;

/** The record id of a category's name or a mission's code. */
export const idOf = (name: string) => Buffer.from(name).toString('hex').padStart(24, '6');
