/*
 * Draws the artwork that repeats for each membership level. `tiers` gives every level its hue and
 * emblem, `shield` turns them into a crest, and `family` runs one drawing function over all tiers
 * and returns entries named by prefix and level number. The `levels` object spreads these families
 * together. The families are built while the module loads, so `tiers`, `benefit` and `twinkles`
 * must be defined above it.
 */
import {
  area,
  disc,
  faded,
  framed,
  lifted,
  line,
  moved,
  picture,
  put,
  shade,
  shape,
  sparkle,
  times,
  type Picture,
  type Shape,
  type Thing,
} from '../canvas';
import { backdrop, banner, confetti, rays, scattered } from '../layouts';
import { lime, mix, ocean, orange, sky, sun, violet, white, type Hue } from '../palette';
import { pill } from '../props';

// The yellow is darker than the level's own colour, on which white text could not be read.
const amber = { ...sun, deep: '#b96a00', main: '#eb9f00' };

/**
 * The position in this list is the level number, from 0 for the seedling to 5 for the gem.
 * Reordering it changes which colours and emblem a numbered picture gets, and a new row adds a
 * picture to every family.
 */
export const tiers = [
  { hue: sky, emblem: 'seedling' },
  { hue: orange, emblem: 'star' },
  { hue: lime, emblem: 'glowing-star' },
  { hue: amber, emblem: 'rocket' },
  { hue: violet, emblem: 'crown' },
  { hue: ocean, emblem: 'gem-stone' },
];

/**
 * Draws a crest 100 wide and 121 high, with `dots` small discs in a row below the emblem. The row
 * is centred on x 50 with a step of 9.5: three dots fall at 40.5, 50 and 59.5, a single one at 50,
 * and zero draws none.
 */
export function shield(hue: Hue, emblem: Thing, dots: number) {
  // Used for both the stroke and the fill, so the white rim follows the body exactly. It mirrors
  // around x 50, and a changed point needs its partner at 100 minus x.
  const outline = 'M50 5L93 20V58C93 86 74 104 50 116C26 104 7 86 7 58V20Z';
  // Order matters here: the fill covers the inner half of the 8-unit stroke, which leaves about 4
  // units of white rim. The faded white area then lightens the right half, before the emblem and
  // dots go on top.
  return shape(
    100,
    121,
    line(outline, white, 8),
    area(outline, shade(mix(hue.main, hue.light, 0.5), hue.deep)),
    faded(0.2, area('M50 14L85 26V58C85 81 70 96 50 107Z', white)),
    put(emblem, 50, 53, 50),
    times(dots, at => disc(50 + (at - (dots - 1) / 2) * 9.5, 88, 3.2, white)),
  );
}

/**
 * `firstLevel` is the lowest level that gets a picture. With 2, the names end in 2 to 5.
 */
function family(prefix: string, firstLevel: number, draw: (hue: Hue, crest: Shape) => Picture) {
  const members = tiers.map(({ hue, emblem }, level): [string, Picture] => [
    `${prefix}${level}`,
    draw(hue, shield(hue, emblem, level)),
  ]);
  // Cutting after the mapping keeps the numbers true to the tiers; slicing `tiers` first would
  // restart the names at 0 and give the crests too few dots.
  return Object.fromEntries(members.slice(firstLevel));
}

/**
 * Returns a drawing function for `family`, with the thing fixed and the hue and crest filled in
 * per level. The crest comes last, so it overlaps the lower right of the picture.
 */
const benefit = (thing: Thing) => (hue: Hue, crest: Shape) =>
  picture(
    shape(
      100,
      100,
      disc(48, 48, 46, shade(hue.pale, hue.light)),
      put(thing, 46, 46, 58),
      lifted(put(crest, 80, 76, 40)),
    ),
    216,
  );

/**
 * Sparkle sizes cycle through 4, 6 and 8 by index.
 */
const twinkles = (width: number, height: number) =>
  faded(
    0.22,
    scattered(7, width, height, (x, y, at) => sparkle(x, y, 4 + (at % 3) * 2)),
  );

/**
 * Keys must not collide between families, since a later spread replaces an earlier entry without
 * notice. In the popup family the second confetti strip is 60 wide and moved by 315, so it ends
 * exactly at the right edge, 375, and the middle stays free for the rays.
 */
export const levels = {
  ...family('img-perkora-lv', 0, (_, crest) => picture(framed(crest, 121, 121), 360)),
  ...family('img-bg-benefit-lv', 1, hue => backdrop(hue, 375, 240, twinkles(375, 240))),
  ...family('img-birthday-lv', 1, benefit('birthday-cake')),
  ...family('img-anniversary-lv', 1, benefit('wrapped-gift')),
  ...family('img-extra-kuota-lv', 2, benefit(pill('+GB', sky))),
  ...family('img-loyalty-reset-lv', 1, benefit('spiral-calendar')),
  ...family('img-popup-lv', 1, hue =>
    banner(
      mix(hue.main, hue.deep, 0.4),
      375,
      200,
      rays(188, 210),
      faded(0.7, confetti(9, 60, 200), moved('translate(315 0)', confetti(10, 60, 200))),
    ),
  ),
  ...family('img-bg-dashboard-lv', 0, hue => backdrop(hue, 375, 300)),
  ...family('img-bg-profile-lv', 1, hue => backdrop(hue, 375, 200)),
};
