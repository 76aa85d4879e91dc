/*
 * Keeps the state of the referral programme and hands out its bonus. An account's referral_code
 * links a newcomer to the sharer: sharerOf looks it up, and rewardReferral uses the result to
 * record the friend and grant vouchers to both.
 */
import { demoNumbers, keptFor, nameOf, type Account, type World } from '../../kit';
import { demoProducts } from '../catalogue/products';
import { GB, type Words } from '../catalogue/types';
import { DAY } from '../line/state';
import { grantVoucher } from '../vouchers/rewards';

export const BONUS_GB = 5;

export const bonusName: Words = [`Bonus ${BONUS_GB} GB`, `${BONUS_GB} GB bonus`];

/** A bonus with a price is sold with the first order, which then needs no other package. */
export const programmeOf = keptFor((_: World) => ({ hasEnded: false, price: 0 }));

/**
 * friendsOf spaces them a week apart, from 3 days ago for the first to 80 days ago for the
 * twelfth.
 */
const demoFriends = [
  'Nadia',
  'Fajar',
  'Ayu',
  'Rizky',
  'Citra',
  'Dimas',
  'Laras',
  'Galih',
  'Tiara',
  'Wahyu',
  'Mega',
  'Bayu',
];

/** Those who joined with the account's code, newest first. */
export const friendsOf = keptFor((account: Account) =>
  account.phone === demoNumbers.active
    ? demoFriends.map((name, at) => ({ name, joinedAt: Date.now() - (3 + 7 * at) * DAY }))
    : [],
);

/**
 * An empty code ends here, since it could otherwise match an account without a code.
 */
export const sharerOf = (world: World, code: unknown) =>
  code ? world.accounts.all.find(account => account.referral_code === code) : undefined;

/** Once the newcomer's SIM is active. */
export function rewardReferral(world: World, newcomer: Account, code: unknown) {
  const sharer = sharerOf(world, code);
  if (!sharer) return;
  // Added at the front to keep the list newest first.
  friendsOf(sharer).unshift({ name: nameOf(newcomer), joinedAt: Date.now() });
  for (const account of [sharer, newcomer]) {
    // The code names newcomer and owner, so the two vouchers differ: newcomer 9 and sharer 4 give
    // RF9X4 and RF9X9.
    grantVoucher(account, {
      kind: 'referral',
      code: `RF${newcomer.id}X${account.id}`,
      packageId: demoProducts.weekly,
      data: BONUS_GB * GB,
      name: [`Bonus Ajak Teman ${BONUS_GB} GB`, `${BONUS_GB} GB Invitation Bonus`],
      description: [`Kuota ${BONUS_GB} GB selama 7 hari`, `${BONUS_GB} GB of data for 7 days`],
      picture: 'voucher-referral',
    });
  }
}
