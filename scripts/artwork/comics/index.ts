/*
 * Turns comic covers, studio marks and story pages into one flat record of named pictures. Each
 * source table goes through the same helper, which yields pairs of name and picture, and
 * Object.fromEntries merges them; of two equal names the later would win. Names are built from
 * slugs, and story pages add chapter, page and language, so the second page of a first chapter in
 * English ends in -1-2-en.
 */
import { portrait } from '../brand';
import { picture, put, shape, type Picture, type Thing } from '../canvas';
import { forest, lime, ocean, orange, rose, sky, sun, violet, type Hue } from '../palette';
import { signed } from '../props';
import { drawPage, drawStage, type Actor } from './page';
import type { SetName } from './sets';
import { muda } from './stories/muda';
import { pojok } from './stories/pojok';
import { senja } from './stories/senja';

/**
 * One cover gives two pictures: set and cast make the tall one, face and hue the round one.
 */
type Cover = { set: SetName; cast: Actor[]; face: Thing; hue: Hue };

/**
 * The cover's floor lies at 95 % of 474, about 450, so the umbrella in kurir-hujan, lifted by 190,
 * stands at about 260. Later actors are painted over earlier ones, which puts the cat in front of
 * its chair.
 */
const covers: Record<string, Cover> = {
  'anak-kos': {
    set: 'room',
    face: 'man-raising-hand',
    hue: orange,
    cast: [
      ['woman-cook', 24, 190],
      ['old-woman', 80, 190],
      ['man-raising-hand', 52, 250],
      ['steaming-bowl', 52, 84],
    ],
  },
  'sinyal-terakhir': {
    set: 'hill',
    face: 'radio',
    hue: violet,
    cast: [
      ['satellite-antenna', 70, 230, 60],
      ['boy', 34, 190],
      ['radio', 66, 90],
    ],
  },
  'kucing-pak-rt': {
    set: 'street',
    face: 'grinning-cat',
    hue: sun,
    cast: [
      ['chair', 50, 210],
      ['cat-face', 50, 200, 130],
      ['fish', 80, 76],
    ],
  },
  'kurir-hujan': {
    set: 'rain',
    face: 'umbrella-with-rain-drops',
    hue: sky,
    cast: [
      ['woman-walking-facing-right', 46, 250],
      ['umbrella', 54, 180, 190],
      ['package', 76, 84],
    ],
  },
  'satu-gerbong': {
    set: 'carriage',
    face: 'train',
    hue: rose,
    cast: [
      ['woman', 28, 210],
      ['man', 72, 210],
      ['musical-notes', 50, 80, 250],
    ],
  },
  'pendekar-sapu': {
    set: 'school',
    face: 'dragon-face',
    hue: forest,
    cast: [
      ['dragon', 66, 290, 60],
      ['old-man', 30, 200],
      ['broom', 46, 170],
    ],
  },
  'planet-nara': {
    set: 'space',
    face: 'alien',
    hue: violet,
    cast: [
      ['ringed-planet', 50, 250, 130],
      ['girl', 34, 170],
      ['alien', 70, 120],
    ],
  },
  'warung-malam': {
    set: 'stall',
    face: 'ghost',
    hue: ocean,
    cast: [
      ['ghost', 74, 190, 110],
      ['cook', 38, 220],
      ['steaming-bowl', 70, 96],
    ],
  },
  'gol-terakhir': {
    set: 'field',
    face: 'soccer-ball',
    hue: lime,
    cast: [
      ['goal-net', 50, 290],
      ['old-woman', 50, 210],
      ['soccer-ball', 78, 84],
    ],
  },
  'kebun-lantai-tujuh': {
    set: 'garden',
    face: 'tomato',
    hue: rose,
    cast: [
      ['bucket', 66, 120, 210],
      ['woman-raising-hand', 36, 220],
      ['tomato', 70, 84],
    ],
  },
  'robot-ngantuk': {
    set: 'lab',
    face: 'robot',
    hue: sky,
    cast: [
      ['bed', 50, 270],
      ['robot', 58, 130, 120],
      ['zzz', 80, 90, 240],
    ],
  },
  'detektif-lampu-merah': {
    set: 'crossing',
    face: 'woman-detective',
    hue: orange,
    cast: [
      ['vertical-traffic-light', 74, 260, 60],
      ['woman-detective', 38, 240],
      ['magnifying-glass-tilted-left', 66, 100],
    ],
  },
};

/**
 * The key ends the name, so senja gives comic-studio-senja. Stories are listed separately, and
 * adding one does not add a mark here.
 */
const studios = {
  senja: signed(orange, 'sun-horizon-fill'),
  pojok: signed(violet, 'chat-teardrop-dots-fill'),
  muda: signed(forest, 'paint-brush-fill'),
};

/**
 * Both are the drawing units of a tall cover, and WIDTH is also passed on as its picture size.
 * Story pages use the separate width in page.ts.
 */
const [WIDTH, HEIGHT] = [354, 474];
/**
 * flatMap removes one level of nesting, so draw has to return a list of pairs even for a single
 * picture. A studio gives one pair, a cover two, and a story with two chapters of two pages gives
 * eight, since each page is drawn in two languages.
 */
const table = <Item>(entries: Record<string, Item>, draw: (item: Item, name: string) => [string, Picture][]) =>
  Object.entries(entries).flatMap(([name, item]) => draw(item, name));

/** The covers, the studios' marks, and every page in both languages. */
export const comicMedia = Object.fromEntries([
  ...table(covers, ({ set, cast, face, hue }, slug) => [
    [
      `comic-${slug}`,
      {
        ...picture(shape(WIDTH, HEIGHT, drawStage(set, cast, WIDTH, HEIGHT)), WIDTH),
        webp: 80,
      },
    ],
    [
      `comic-${slug}-round`,
      { ...picture(portrait(hue, shape(100, 100, put(face, 50, 50, 100)), 72, 88), 240), webp: 80 },
    ],
  ]),
  ...table(studios, (mark, name) => [[`comic-studio-${name}`, { ...picture(mark, 96), webp: 85 }]]),
  ...table({ ...senja, ...pojok, ...muda }, (story, slug) =>
    story.flatMap((pages, chapter) =>
      pages.flatMap((rows, page) =>
        (['id', 'en'] as const).map((language, at): [string, Picture] => [
          `comic-${slug}-${chapter + 1}-${page + 1}-${language}`,
          drawPage(rows, at as 0 | 1),
        ]),
      ),
    ),
  ),
]);
