/*
 * Draws the covers of a music and podcast section: a cassette tape on a wide banner, its two sides
 * as squares, and a family of podcast covers. The cassette is built once as a function and placed,
 * tilted and lifted, into both the banner and the sides. Parts are painted in the order they are
 * listed, so grounds and rays come first and the objects that must stay visible come last. The
 * finished pictures get their common name prefix in the export.
 */
import {
  disc,
  faded,
  lifted,
  moved,
  picture,
  put,
  rect,
  ring,
  shade,
  shape,
  sparkle,
  times,
  words,
  type Thing,
} from './canvas';
import { rays } from './layouts';
import { forest, ink, lime, mist, ocean, orange, rose, sky, sun, violet, white, type Hue } from './palette';

/** A podcast's cover: a square, with a small microphone as the family's sign. */
const cover = (hue: Hue, hero: Thing, friend: Thing) =>
  picture(
    shape(
      160,
      160,
      rect(0, 0, 160, 160, 0, shade(hue.main, hue.deep)),
      rays(80, 84),
      faded(0.2, disc(80, 84, 58, white)),
      put(hero, 78, 84, 92, -5),
      lifted(put(friend, 122, 120, 44, 8)),
      lifted(disc(27, 27, 16, white), put('studio-microphone', 27, 27, 21)),
      sparkle(132, 34, 8),
    ),
    360,
  );

/**
 * One tooth is drawn at the top of the hub and turned about its centre in steps of 60 degrees,
 * which gives six. The pieces are joined as text, so the order decides what covers what: the dark
 * middle comes last.
 */
const reel = (x: number) =>
  disc(x, 47, 14, white) +
  ring(x, 47, 14, ink, 2) +
  times(6, at => moved(`rotate(${at * 60} ${x} 47)`, rect(x - 1.8, 34, 3.6, 6, 1.5, ink))) +
  disc(x, 47, 5, ink);

/**
 * The reels sit 26 to either side of the middle at 75 and must stay inside the dark window, which
 * runs from 32 to 118. `hue` tints just the label behind them.
 */
const cassette = (label: string, hue = orange) =>
  shape(
    150,
    96,
    rect(0, 0, 150, 96, 10, shade('#3a4a63', ink)),
    rect(10, 9, 130, 60, 6, shade(sun.light, hue.main)),
    rect(10, 26, 130, 5, 0, rose.main),
    words(label, 75, 18, 9, ink),
    rect(32, 32, 86, 30, 15, ink),
    reel(49),
    reel(101),
    rect(66, 40, 18, 14, 3, mist),
    rect(34, 76, 82, 20, 3, '#4b5c78'),
    disc(48, 87, 3.4, ink),
    disc(75, 87, 3.4, ink),
    disc(102, 87, 3.4, ink),
  );

// The player crops it to a low strip, so all that counts keeps to the middle.
const tape = picture(
  shape(
    360,
    160,
    rect(0, 0, 360, 160, 0, shade(violet.main, violet.deep)),
    rays(180, 80),
    faded(0.18, disc(180, 80, 76, white)),
    lifted(put(cassette('KELVO MIXTAPE'), 180, 80, 148, -4)),
    put('headphone', 62, 84, 64, -10),
    put('guitar', 300, 82, 70, 12),
    sparkle(112, 36, 8),
    sparkle(258, 122, 6),
  ),
  1080,
);

const side = (letter: string, hue: Hue) =>
  picture(
    shape(
      240,
      240,
      rect(0, 0, 240, 240, 0, shade(hue.main, hue.deep)),
      rays(120, 120),
      faded(0.18, disc(120, 120, 96, white)),
      lifted(put(cassette(`SIDE ${letter}`, hue), 120, 118, 176, -6)),
      put('musical-notes', 40, 44, 40, -10),
      put('headphone', 196, 198, 54, 10),
      sparkle(196, 46, 10),
    ),
    720,
  );

const pictures = {
  tape,
  'side-a': side('A', orange),
  'side-b': side('B', violet),
  podcasts: cover(sky, 'headphone', 'speech-balloon'),
  night: cover(ocean, 'crescent-moon', 'speech-balloon'),
  wallet: cover(forest, 'money-bag', 'coin'),
  spooky: cover(violet, 'ghost', 'flashlight'),
  football: cover(lime, 'soccer-ball', 'trophy'),
  travel: cover(sky, 'luggage', 'house-with-garden'),
  coffee: cover(orange, 'hot-beverage', 'doughnut'),
  science: cover(forest, 'test-tube', 'cooking'),
  office: cover(ocean, 'briefcase', 'speech-balloon'),
  trip: cover(sky, 'desert-island', 'camera'),
  recipe: cover(rose, 'pot-of-food', 'hot-pepper'),
  study: cover(sun, 'books', 'light-bulb'),
  bedtime: cover(violet, 'teddy-bear', 'crescent-moon'),
};

/**
 * The short keys get their prefix here: `side-a` becomes `music-side-a`.
 */
export const musicMedia = Object.fromEntries(Object.entries(pictures).map(([key, source]) => [`music-${key}`, source]));
