/*
 * Draws the pictures for sending, requesting and receiving gifts and for transfers, gathered under
 * their names in `gifting`. Most entries pass a hue, a main subject and a small cast to `scene`,
 * while `halo` and `spot` take no hue. Hues carry part of the message: the two entries with the
 * `failed` mark on a scene are rose, and those with `barred` or `asking` stay sky. Tall and short
 * backgrounds come from one helper, so they differ only in hue and height. Everything is built
 * once, when the module loads.
 */
import { wordMark } from '../brand';
import { faded, line, pictogram, picture, shape } from '../canvas';
import { backdrop, confetti, halo, scene, spot } from '../layouts';
import { grey, lime, orange, rose, sky, sun, violet, type Hue } from '../palette';
import { boyCheering, boyRefusing, girlCheering, girlShowing, girlWaving } from '../people';
import {
  alert,
  asking,
  barred,
  done,
  failed,
  inHand,
  overHands,
  paperPlane,
  phone,
  pill,
  rupiah,
  signed,
  sim,
  walletIn,
} from '../props';

/**
 * An emoji name and not a drawing. Layouts and props such as `inHand` accept it directly, so
 * changing this one string changes the present wherever the constant is used.
 */
const gift = 'wrapped-gift';
/**
 * Ties the number of confetti pieces to the height, so that tall and short grounds look about
 * equally dense: 760 / 14 rounds to 54 pieces and 180 / 14 rounds to 13. The width is fixed at 375
 * for both the ground and the confetti, and the two must stay equal or the pieces would miss part
 * of the ground or fall outside it.
 */
const giftGround = (hue: Hue, height: number) =>
  backdrop(hue, 375, height, faded(0.5, confetti(Math.round(height / 14), 375, height)));

/**
 * In 'img-simcard-small' the `undefined` skips the companion drawing so that 120 lands in the size
 * position; leaving it out would pass the size as the companion. 'img-brush-gift' gets its painted
 * look from two curves in one path, stroked 22 units wide on a drawing only 60 high.
 */
export const gifting = {
  'img-kelvo-logo': picture(wordMark(), 420),
  'img-send-gift': scene(sky, gift, { left: 'party-popper', right: 'sparkles' }),
  'img-brush-gift': picture(shape(240, 60, line('M18 38Q110 12 222 22M30 44Q120 28 206 38', sun.light, 22)), 480),
  'img-share-gift': picture(pictogram('share-network-fill', sky.main), 96),
  'img-popup-gift': scene(sky, gift, { left: 'balloon', right: 'sparkles' }),
  'img-send-gift-3': spot(gift, signed(sky, 'paper-plane-tilt-fill'), 180),
  'img-request-gift': spot('love-letter', gift, 180),
  'img-gift-success': halo(gift, { front: done, left: 'party-popper', right: 'balloon' }),
  'img-receive-gift': scene(lime, girlCheering, { front: gift }),
  'img-simcard-small': spot(sim, undefined, 120),
  'img-hand-send-gift': scene(sky, inHand(gift), { right: paperPlane }),
  'img-hand-request-gift': scene(lime, overHands(gift), { left: 'red-heart' }),
  'img-popup-confirm-gift': scene(sky, gift, { front: asking }),
  'img-payment-gift-man': scene(sky, boyCheering, { front: gift }),
  'img-payment-gift-request': scene(sky, girlShowing, { front: 'love-letter', right: gift }),
  'img-payment-gift-send': scene(sky, girlWaving, { front: gift, right: paperPlane }),
  'img-bg-share-gift-blue': giftGround(sky, 760),
  'img-bg-share-gift-green': giftGround(lime, 760),
  'img-bg-header-gift-blue': giftGround(sky, 180),
  'img-bg-header-gift-green': giftGround(lime, 180),
  'img-person-request-gift': halo(girlShowing, { front: gift, right: 'love-letter' }),
  'img-failed-request-gift': scene(rose, 'love-letter', { front: failed, left: gift }),
  'img-success-request-gift': scene(lime, 'love-letter', { front: done, left: gift }),
  'img-popup-gift-max': scene(orange, gift, { front: pill('MAX', rose) }),
  'img-popup-gift-max2': scene(orange, 'love-letter', { front: pill('MAX', rose), left: gift }),
  'img-popup-gift-man': scene(violet, boyRefusing, { front: gift }),
  'img-popup-gift-limit': scene(sky, gift, { front: barred, left: 'tear-off-calendar' }),
  'img-transfer-not-enough': scene(sun, walletIn(grey), { front: alert, right: paperPlane }),
  'img-confirm-transfer': scene(sky, phone(rupiah), { front: asking, right: paperPlane }),
  'img-transfer-wrong': scene(rose, phone(rupiah), { front: failed }),
};
