/*
 * Draws the voucher covers, each a hero with a smaller thing in front on a banner of 234 by 156.
 * The cluster sits at 117, half the width, so it stays within the middle square from 39 to 195.
 */
import type { Thing } from './canvas';
import { banner, cluster, type Cast } from './layouts';
import { forest, ocean, orange, rose, sky, sun, violet, type Hue } from './palette';
import { percent, pill, rupiah, voucher } from './props';

// Cards cut a square from the middle.
const cover = (hue: Hue, hero: Thing, cast?: Cast) => banner(hue.main, 234, 156, cluster(117, 84, 100, hero, cast));

export const voucherMedia = {
  'voucher-saving': cover(sky, voucher, { front: rupiah }),
  'voucher-percent': cover(sun, 'shopping-bags', { front: percent }),
  'voucher-large': cover(violet, voucher, { front: 'party-popper' }),
  'voucher-thanks': cover(forest, 'wrapped-gift', { front: percent }),
  'voucher-referral': cover(ocean, 'wrapped-gift', { front: pill('Bonus', orange) }),
  'voucher-monthversary': cover(rose, 'birthday-cake', { front: 'party-popper' }),
};
