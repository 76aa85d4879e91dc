/*
 * Supplies the community's sandbox data: logins kept per world, badges per account, and points.
 * Points are not stored here but summed from the stamps ledger on every call, so they follow its
 * entries.
 */
import { sampleLeaders } from '../../../src/features/community/sampleForum';
import { demoNumbers, keptFor, type Account, type World } from '../../kit';
import type { Words } from '../catalogue/products';
import { stampsOf } from '../stamps/ledger';

/** The members, by the token of their login address. */
export const loginsOf = keptFor((_: World) => ({}) as Record<string, { name: string; language: string } | undefined>);

const badges: { key: string; name: Words }[] = [
  { key: 'welcome', name: ['Salam Kenal', 'Hello There'] },
  { key: 'comment', name: ['Komentar Pertama', 'First Comment'] },
  { key: 'liked', name: ['Banyak Disukai', 'Well Liked'] },
];

export const badgesOf = (account: Account) => (account.phone === demoNumbers.active ? badges : []);

/**
 * Counts only ledger entries in the 'space' category; an account with none gets 0.
 */
export const pointsOf = (account: Account) =>
  stampsOf(account)
    .filter(entry => entry.category === 'space')
    .reduce((sum, { amount }) => sum + amount, 0);

export const leaders = sampleLeaders([480, 410, 350, 350, 270]);
