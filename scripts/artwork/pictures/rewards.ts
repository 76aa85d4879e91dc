/*
 * Draws the pictures for rewards: coins, stamps, vouchers, referrals, missions and promotions,
 * collected by name in `rewards`. Scenes and banners come from the shared layouts, while local
 * helpers cover what repeats here, such as the tier arrows and the mission medals. The guest badge
 * reuses `shield` from the levels module, so changes to that crest show up here too. Pattern
 * pieces are prepared once at load time and then faded onto their grounds. The helpers are
 * constants and must stay above the object that calls them.
 */
import { turningCoin } from '../animations';
import { miora } from '../brand';
import {
  area,
  disc,
  faded,
  framed,
  lifted,
  line,
  pictogram,
  picture,
  put,
  rect,
  ring,
  shade,
  shape,
  sparkle,
  stand,
  tilted,
  times,
  words,
  type Thing,
} from '../canvas';
import {
  backdrop,
  banner,
  cluster,
  confetti,
  duo,
  largeScene,
  overlay,
  rays,
  scene,
  sceneOn,
  spot,
  wallpaper,
  wideScene,
} from '../layouts';
import { grey, ink, lime, orange, rose, sky, sun, violet, white, type Hue } from '../palette';
import { boyCheering, boyShowing, boyShrugging, girlCheering, girlSad, girlShowing, girlWaving } from '../people';
import {
  coin,
  coins,
  done,
  inHand,
  kelvoPhone,
  mapWith,
  paperPlane,
  percent,
  phone,
  pill,
  pin,
  qrCode,
  question,
  screenPlaying,
  signed,
  stamp,
  stampIn,
  voucher,
  voucherIn,
} from '../props';
import { shield } from './levels';

/**
 * The direction becomes part of the icon name, so 'left' asks for `caret-left-bold`. It is a plain
 * string, and whatever is passed must complete the name of an existing icon. The white disc has
 * radius 50 and fills the 100-unit square edge to edge.
 */
const tierArrow = (direction: string) =>
  picture(shape(100, 100, disc(50, 50, 50, white), put(pictogram(`caret-${direction}-bold`, ink), 50, 50, 54)), 120);

/**
 * Builds a mission medal from back to front: ribbon tails, yellow rim, tinted face, emblem, then a
 * small stamp at the lower right. The discs share a centre with radii 50 and 42, which leaves a
 * rim 8 units wide. They must follow the tails, because they cover the tops of them. The two tails
 * mirror around x 70, so a point moved on one side needs its partner at 140 minus x. The hue
 * colours the tails and the face, while the rim keeps its own fixed yellows.
 */
const medal = (hue: Hue, emblem: Thing) =>
  picture(
    shape(
      140,
      120,
      area('M46 70L30 112L48 108L58 119L70 80ZM94 70L110 112L92 108L82 119L70 80Z', hue.deep),
      disc(70, 52, 50, shade('#ffe07a', '#f5a300')),
      disc(70, 52, 42, shade(hue.pale, hue.light)),
      put(emblem, 70, 52, 56),
      lifted(put(stamp, 108, 82, 32)),
    ),
    500,
  );

/**
 * Fills a 375 by 200 area with 14 rows of 26 dots. The rows are 15 apart and start at y 4, so the
 * last one sits at 199, just inside the height that 'img-bg-dots' uses. A larger picture would
 * need more rows or columns.
 */
const dots = times(26 * 14, at => {
  // Turns the running index into a grid position, row by row: index 30 is column 4 of row 1. The
  // 26 here must match the one in the count above.
  const [column, row] = [at % 26, Math.floor(at / 26)];
  // Odd rows shift right by 7.5, half a step, which staggers the dots. The radius grows with the
  // distance from 12.5, the midpoint of columns 0 to 25: about 0.87 in the two middle columns and
  // 2.59 at the outer ones. Index 30 therefore gives a dot at x 67.5, y 19 with a radius of about
  // 2.
  return disc(column * 15 + (row % 2) * 7.5, row * 15 + 4, 0.8 + Math.abs(column - 12.5) / 7, white);
});

/**
 * Drawn in white here because 'img-bg-pattern' lays them over a full sky rectangle at 0.13
 * strength. On a pale ground they would all but vanish.
 */
const perks = ['gift-bold', 'ticket-bold', 'star-bold', 'coffee-bold', 'shopping-bag-bold'].map(name =>
  pictogram(name, white),
);

/**
 * The guest badge passes zero dots and a copy of `grey` with another main colour; spreading leaves
 * the shared palette untouched. `framed` puts the crest, 100 by 121, on a 121 square. In 'kv-play'
 * the ring has radius 47.5 and width 5, so its outer edge lands on 50, level with the dark disc,
 * and the triangle sits at x 51, slightly right of centre. `imgVoucherInbox` lets its pale disc
 * run past the right and bottom edges on purpose of shape: centre 190, 250 with radius 150 on a
 * drawing of 240 by 295.
 */
export const rewards = {
  'img-badge-guest': picture(framed(shield({ ...grey, main: '#8fa1b5' }, 'seedling', 0), 121, 121), 240),
  'img-guest-visual': scene(sky, girlWaving, { front: 'wrapped-gift', right: coin }),
  'img-banner-brand': banner(
    sky.deep,
    375,
    229,
    cluster(188, 122, 130, 'shopping-bags', { front: percent, left: voucher }),
  ),
  'img-banner-loyalty': banner(violet.main, 375, 160, cluster(296, 84, 104, 'trophy', { front: coin })),
  'img-banner-point-history': overlay(375, 150, cluster(308, 84, 92, coins)),
  'lottie-kCoin': turningCoin,
  'img-history-kcoin': spot('receipt', coin, 144),
  'img-people-point': scene(violet, boyShowing, { front: coins, right: coin }),
  'img-girl-with-start': scene(violet, girlCheering, { front: 'glowing-star', left: 'star' }),
  'img-arrow-left-tier': tierArrow('left'),
  'img-arrow-right-tier': tierArrow('right'),
  'img-bg-pattern': picture(
    shape(375, 130, rect(0, 0, 375, 130, 0, sky.main), faded(0.13, wallpaper(375, 130, perks, 46))),
    750,
  ),
  'img-bg-dots': picture(shape(375, 200, faded(0.18, dots)), 750),
  'img-reward': scene(sun, voucher, { front: 'wrapped-gift', left: coin }),
  'img-success-redeem': wideScene(lime, voucher, { front: done, left: 'party-popper', right: coin }),
  'img-empty-voucher': scene(grey, tilted(voucherIn({ ...grey, main: '#97a3b2' }), -10), {
    front: 'magnifying-glass-tilted-left',
  }),
  'img-with-empty-cart': largeScene(sky, 'shopping-cart', { right: coin, left: 'leaf-fluttering-in-wind' }),
  'img-empty-spent': largeScene(sky, coins, { right: 'zzz' }),
  'img-unknown': largeScene(grey, boyShrugging, { right: question }),
  'img-popup-buy-packages': scene(sky, 'shopping-bags', { front: pill('GB', orange), left: voucher }),
  'img-popup-voucher-delete': scene(rose, 'wastebasket', { front: voucher }),
  imgVoucherInbox: picture(
    shape(
      240,
      295,
      disc(190, 250, 150, sky.pale),
      stand(girlShowing, 156, 297, 160),
      put(voucher, 50, 150, 70),
      put('bell', 204, 104, 44, 14),
      sparkle(122, 104, 9, sun.light),
    ),
    540,
  ),
  'kv-info-circle': picture(pictogram('info-fill', sky.main), 120),

  'img-handed-kcoin': largeScene(sky, inHand(coin), { left: 'sparkles' }),
  'img-banner-kstamp': overlay(
    375,
    170,
    faded(
      0.16,
      put(pictogram('seal-fill', white), 330, 96, 150, 12),
      put(pictogram('star-fill', white), 226, 62, 28, -12),
      put(pictogram('star-fill', white), 30, 140, 40, 10),
    ),
  ),
  'img-handed-kstamp': largeScene(violet, inHand(stamp), { left: 'sparkles' }),
  'img-redeem-kstamp': largeScene(lime, 'wrapped-gift', { front: stamp, left: 'party-popper' }),
  'img-redeem-kstamp-failed': largeScene(grey, girlSad, { front: stampIn(grey), right: 'package' }),
  'img-kstamp-bg-mission': banner(sky.main, 330, 220, rays(165, 170), confetti(26, 330, 200)),
  'img-kstamp-all-mission': medal(orange, 'trophy'),
  'img-kstamp-space-mission': medal(sky, 'rocket'),
  'img-kstamp-games-mission': medal(lime, 'video-game'),
  'img-kstamp-mixtape-mission': medal(rose, 'headphone'),
  'img-kstamp-discover-mission': medal(violet, 'compass'),
  'img-referral-how-to-works-1': scene(sky, phone(qrCode()), { right: paperPlane }),
  'img-referral-how-to-works-2': scene(violet, phone('link'), { front: 'backhand-index-pointing-left' }),
  'img-referral-how-to-works-3': scene(lime, 'wrapped-gift', { front: coins, left: 'party-popper' }),
  'img-have-not-share-referral': scene(grey, 'loudspeaker', { front: signed(sky, 'users-fill') }),
  'img-referral-guy': largeScene(violet, boyShowing, { front: phone(qrCode()), right: 'wrapped-gift' }),
  'img-share-referral': backdrop(sky, 375, 667, faded(0.5, confetti(40, 375, 667))),
  'img-ampliro-entry': picture(
    duo(violet, girlShowing, 'wrapped-gift', boyCheering, { left: 'loudspeaker', right: coin }),
    780,
  ),
  'img-popup-referral-redeem': scene(lime, 'handshake', { front: 'wrapped-gift', left: coin }),
  'img-coin-pabbl': spot(screenPlaying(violet), coin, 300),
  'img-coin-popup-pabbl': sceneOn(196, 173, violet, coins, { left: 'party-popper', right: 'sparkles' }),
  'img-miora-video': sceneOn(205, 181, sky, miora(), { front: screenPlaying(violet), right: coin }),
  'img-kcoin-expired': sceneOn(160, 160, orange, coin, { front: 'hourglass-done' }),

  'img-comic': picture(
    shape(
      94,
      27,
      put(pictogram('book-open-text-fill', orange.main), 13, 13.5, 24),
      words('Komik', 60, 13.5, 22, orange.main),
    ),
    376,
  ),
  'img-promo': scene(sun, mapWith(pin), { front: percent }),
  'img-promo-lbo': scene(sky, 'convenience-store', { front: percent, right: pin }),
  'img-man-with-pinpoint': scene(sky, boyShowing, { front: pin }),
  'img-girl-with-phone-and-snacks': scene(violet, girlShowing, {
    front: 'popcorn',
    left: kelvoPhone,
    right: 'bubble-tea',
  }),
  'img-welcome-movie': largeScene(violet, 'clapper-board', {
    front: 'popcorn',
    left: 'admission-tickets',
    right: 'star',
  }),
  'kv-play': picture(
    shape(
      100,
      100,
      faded(0.6, disc(50, 50, 50, ink)),
      ring(50, 50, 47.5, white, 5),
      put(pictogram('play-fill', white), 51, 50, 46),
    ),
    168,
  ),
  'img-swosh': picture(shape(200, 40, line('M8 30Q90 2 192 14Q110 14 64 33', sun.main, 6)), 400),
};
