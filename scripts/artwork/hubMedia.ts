/*
 * Composes the pictures of the entertainment hub: game tiles, the same heroes on their own,
 * promotional slides in two languages and a square picture for shared links. Two lists hold the
 * content and the functions below them hold the layout, so a new game or slide needs only a new
 * row. The export walks both lists and derives the keys from the names in them.
 */
import { disc, faded, picture, put, rect, shade, shape, sparkle, words, type Thing } from './canvas';
import { banner, cloud, cluster, rays, type Cast } from './layouts';
import { forest, ocean, orange, rose, sky, sun, violet, white, type Hue } from './palette';

/**
 * Each row feeds two pictures: `cover` uses all three parts, `alone` just the hero. A key must not
 * be `hero-` plus the key of another game, since `hero-star` would produce `game-hero-star` twice.
 */
const games: Record<string, [hero: Thing, ground: Hue, company: Thing]> = {
  star: ['star', violet, 'rocket'],
  cat: ['cat-face', ocean, 'fish'],
  rickshaw: ['auto-rickshaw', sky, 'chequered-flag'],
  kite: ['kite', orange, 'balloon'],
  cracker: ['rice-cracker', rose, 'trophy'],
  mango: ['mango', forest, 'palm-tree'],
};

// A tile cuts a little off the sides.
const cover = ([hero, hue, company]: (typeof games)[string]) =>
  picture(
    shape(
      120,
      120,
      rect(0, 0, 120, 120, 0, shade(hue.main, hue.deep)),
      rays(60, 60),
      faded(0.25, disc(60, 60, 46, white), cloud(24, 98, 40)),
      put(company, 94, 28, 28, 12),
      put(hero, 58, 64, 72, -6),
      sparkle(26, 26, 6),
    ),
    360,
  );

const alone = ([hero]: (typeof games)[string]) => picture(shape(100, 100, put(hero, 50, 50, 94)), 240);

/**
 * Changes the centred anchor that `words` writes into a left one, so x = 18 is where both lines of
 * a slide begin.
 */
const fromLeft = (...text: Parameters<typeof words>) => words(...text).replace('"middle"', '"start"');

type Lines = [lead: string, offer: string];

// The slider lays its counter over the upper right corner and its dots over the foot.
const slide = (colour: string, hero: Thing, cast: Cast, [lead, offer]: Lines) =>
  banner(
    colour,
    320,
    132,
    rays(246, 68),
    fromLeft(lead, 18, 46, 14, white),
    fromLeft(offer, 18, 74, 23, sun.light),
    cluster(246, 70, 96, hero, cast),
  );

/**
 * Both languages sit in one row, so a slide cannot exist in just one of them, and they share
 * colour, hero and cast.
 */
const slides: [name: string, colour: string, hero: Thing, cast: Cast, id: Lines, en: Lines][] = [
  [
    'mixtape',
    violet.deep,
    'headphone',
    { front: 'guitar' },
    ['Satu kaset, dua suasana', 'Putar Mixtape'],
    ['One tape, two moods', 'Play the Mixtape'],
  ],
  [
    'podcast',
    ocean.deep,
    'studio-microphone',
    { front: 'speech-balloon' },
    ['Teman di jalan pulang', 'Podcast baru'],
    ['For the way home', 'New podcasts'],
  ],
  [
    'minigame',
    '#c2303f',
    'video-game',
    { front: 'trophy' },
    ['Main tanpa install', 'Pecahin skornya'],
    ['Nothing to install', 'Beat the score'],
  ],
  [
    'comic',
    '#c2410c',
    'open-book',
    { front: 'collision' },
    ['Bab baru tiap minggu', 'Baca komik'],
    ['New chapters every week', 'Read comics'],
  ],
];

// What a shared link comes with, in either language.
const shared = (hue: Hue, hero: Thing, cast: Cast, title: string, foot: string) =>
  picture(
    shape(
      360,
      360,
      rect(0, 0, 360, 360, 0, shade(hue.main, hue.deep)),
      rays(180, 150),
      cluster(180, 148, 190, hero, cast),
      words(title, 180, 286, 34, white),
      words(foot, 180, 322, 18, sun.light),
    ),
    720,
  );

/**
 * Six games give twelve entries and four slides give eight; with the shared picture that makes 21.
 * `flatMap` is needed because a slide yields two entries: `mixtape` becomes `hub-mixtape-id` and
 * `hub-mixtape-en`. Of two equal keys the later would win.
 */
export const hubMedia = Object.fromEntries([
  ...Object.entries(games).map(([key, game]) => [`game-${key}`, cover(game)]),
  ...Object.entries(games).map(([key, game]) => [`game-hero-${key}`, alone(game)]),
  ['hub-share-film', shared(rose, 'popcorn', { front: 'clapper-board' }, 'Kelvoskop', 'Kelvo')],
  ...slides.flatMap(([name, colour, hero, cast, id, en]) => [
    [`hub-${name}-id`, slide(colour, hero, cast, id)],
    [`hub-${name}-en`, slide(colour, hero, cast, en)],
  ]),
]);
