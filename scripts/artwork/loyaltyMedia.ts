/*
 * Draws the artwork of a loyalty programme and gathers it in one object keyed by picture name:
 * level badges, reward banners, partner brands, merchandise, coin movements and a birthday scene.
 * Small helpers fix the size and ground of each family, so that an entry has to pick little more
 * than a hue and its objects. Badges and brands are first built from tables as lists of name and
 * picture pairs, then spread into the object beside the entries written by hand. All of it is
 * drawn while the module loads, so tables and helpers must stand above the export.
 */
import { framed, picture, pictogram, put, rect, shade, shape, type Thing } from './canvas';
import { banner, cluster, scene, type Cast } from './layouts';
import { forest, grey, lime, ocean, orange, rose, sky, sun, violet, white, type Hue } from './palette';
import { shield, tiers } from './pictures/levels';
import { percent, pill, voucher } from './props';

/**
 * The first tier gets no badge. Since `slice` makes the index start again at 0, `at + 1` is the
 * tier's place in the full list: `tiers[1]` becomes `level-1` and `level-1-grey`. A tier returns
 * two pairs and `flatMap` removes just one layer of nesting, so the pairs stay whole for
 * `Object.fromEntries`. The grey one swaps the emblem for a padlock but keeps the number.
 */
const badges = tiers
  .slice(1)
  .flatMap(({ hue, emblem }, at) => [
    [`level-${at + 1}`, picture(framed(shield(hue, emblem, at + 1), 121, 121), 288)] as const,
    [
      `level-${at + 1}-grey`,
      picture(framed(shield(grey, pictogram('lock-simple-fill', white), at + 1), 121, 121), 288),
    ] as const,
  ]);

/**
 * The 117 is half of 234 and keeps the group centred, while 84 lies a little below the middle of
 * 156. Change them together with the banner size.
 */
const reward = (hue: Hue, hero: Thing, cast?: Cast) => banner(hue.main, 234, 156, cluster(117, 84, 104, hero, cast));

/**
 * The slug ends up in the picture names, so it must be unique: of two equal ones, the later row
 * would silently replace the earlier. `sign` is written without its style ending, because `logo`
 * adds `-fill` to it, while `hero` is passed on as it stands.
 */
const brands: [slug: string, hue: Hue, sign: string, hero: Thing][] = [
  ['seduh-sore', orange, 'coffee', 'hot-beverage'],
  ['layar-lebar', violet, 'film-slate', 'popcorn'],
  ['ramen-rame', rose, 'bowl-steam', 'steaming-bowl'],
  ['naik-level', lime, 'game-controller', 'video-game'],
  ['langkah-kita', ocean, 'sneaker-move', 'running-shoe'],
  ['ngacir', sky, 'moped', 'motor-scooter'],
  ['kenyal-boba', sun, 'pint-glass', 'bubble-tea'],
  ['loyang-bundar', forest, 'pizza', 'pizza'],
  ['bolong-manis', rose, 'cookie', 'doughnut'],
  ['kriuk-kriuk', orange, 'fire', 'poultry-leg'],
  ['adem-ayem', sky, 'ice-cream', 'soft-ice-cream'],
  ['nada-saku', violet, 'music-notes', 'headphone'],
  ['nyanyi-yuk', rose, 'microphone-stage', 'microphone'],
  ['putar-ria', sun, 'pinwheel', 'ferris-wheel'],
  ['rak-cerita', ocean, 'book-open', 'books'],
  ['katun-kota', violet, 't-shirt', 't-shirt'],
  ['cerah-pagi', sun, 'sun', 'lotion-bottle'],
  ['pasar-pintu', lime, 'carrot', 'basket'],
  ['rel-santai', orange, 'train', 'high-speed-train'],
  ['inap-nyenyak', ocean, 'bed', 'hotel'],
  ['gowes-bareng', forest, 'bicycle', 'bicycle'],
];

const logo = (hue: Hue, sign: string) =>
  picture(
    shape(
      100,
      100,
      rect(0, 0, 100, 100, 24, shade(hue.main, hue.deep)),
      put(pictogram(`${sign}-fill`, white), 50, 50, 58),
    ),
    168,
  );

/**
 * One row gives two pictures, for example `brand-logo-ngacir` and `brand-ngacir`. A slug that
 * itself began with `logo-` could therefore collide with another brand's logo.
 */
const brandPictures = brands.flatMap(([slug, hue, sign, hero]) => [
  [`brand-logo-${slug}`, logo(hue, sign)] as const,
  [`brand-${slug}`, banner(hue.main, 300, 183, cluster(150, 96, 104, hero))] as const,
]);

/**
 * Shares its pale ground with `merchandise`, but has rounded corners and a quarter of the size,
 * 120 against 480.
 */
const movement = (hue: Hue, hero: Thing) =>
  picture(shape(100, 100, rect(0, 0, 100, 100, 22, shade(hue.pale, hue.light)), put(hero, 50, 50, 66)), 120);

const merchandise = (hue: Hue, hero: Thing) =>
  picture(shape(100, 100, rect(0, 0, 100, 100, 0, shade(hue.pale, hue.light)), put(hero, 50, 50, 68)), 480);

/**
 * Keys are merged from top to bottom and the later one wins, so a name written by hand must not
 * repeat one that the badges or brands produce.
 */
export const loyaltyMedia = {
  ...Object.fromEntries(badges),
  'reward-data-1': reward(sky, 'rocket', { front: pill('1 GB', orange) }),
  'reward-data-5': reward(ocean, 'ringed-planet', { front: pill('5 GB', orange) }),
  'reward-calls': reward(forest, 'telephone-receiver', { front: pill('60', sky) }),
  'reward-coffee': reward(orange, 'hot-beverage', { front: voucher }),
  'reward-noodles': reward(sun, 'steaming-bowl', { front: percent }),
  'reward-cinema': reward(violet, 'popcorn', { front: 'admission-tickets' }),
  'reward-games': reward(lime, 'video-game', { front: 'gem-stone' }),
  'reward-data-party': reward(violet, 'party-popper', { front: pill('3 GB', orange) }),
  'reward-boba': reward(rose, 'bubble-tea', { front: pill('1+1', sky) }),
  'reward-pizza': reward(forest, 'pizza', { front: percent }),
  'reward-doughnuts': reward(sky, 'doughnut', { front: voucher }),
  'reward-chicken': reward(sun, 'poultry-leg', { front: 'cooked-rice' }),
  'reward-ice-cream': reward(ocean, 'soft-ice-cream', { front: 'strawberry' }),
  'reward-croissant': reward(sky, 'croissant', { front: 'hot-beverage' }),
  'reward-cake': reward(violet, 'shortcake', { front: percent }),
  'reward-gyoza': reward(rose, 'dumpling', { front: 'chopsticks' }),
  'reward-fries': reward(lime, 'french-fries', { front: voucher }),
  'reward-satay': reward(orange, 'oden', { front: 'hot-pepper' }),
  'reward-pancakes': reward(ocean, 'pancakes', { front: percent }),
  'reward-music': reward(orange, 'headphone', { front: 'musical-notes' }),
  'reward-karaoke': reward(rose, 'microphone', { front: 'mirror-ball' }),
  'reward-funfair': reward(sky, 'ferris-wheel', { front: 'admission-tickets' }),
  'reward-shoes': reward(sun, 'running-shoe', { front: percent }),
  'reward-books': reward(ocean, 'books', { front: percent }),
  'reward-shirt': reward(violet, 't-shirt', { front: voucher }),
  'reward-skin-care': reward(sky, 'lotion-bottle', { front: 'sun' }),
  'reward-groceries': reward(lime, 'basket', { front: 'carrot' }),
  'reward-ride': reward(forest, 'motor-scooter', { front: voucher }),
  'reward-train': reward(orange, 'high-speed-train', { front: percent }),
  'reward-hotel': reward(violet, 'hotel', { front: 'luggage' }),
  'reward-bicycle': reward(sun, 'bicycle', { front: 'stopwatch' }),
  'reward-tea-garden': reward(lime, 'sunrise-over-mountains', { front: 'teacup-without-handle' }),
  ...Object.fromEntries(brandPictures),
  'merchandise-headphones': merchandise(violet, 'headphone'),
  'merchandise-backpack': merchandise(sun, 'backpack'),
  'merchandise-cap': merchandise(lime, 'billed-cap'),
  'merchandise-shirt': merchandise(sky, 't-shirt'),
  'merchandise-stickers': merchandise(rose, 'glowing-star'),
  'merchandise-skateboard': merchandise(orange, 'skateboard'),
  'coins-purchase': movement(sky, 'shopping-bags'),
  'coins-video': movement(violet, 'clapper-board'),
  'coins-reward': movement(rose, 'wrapped-gift'),
  birthday: scene(sun, 'birthday-cake', { front: 'wrapped-gift', left: 'balloon', right: 'party-popper' }),
};
