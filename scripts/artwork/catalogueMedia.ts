/*
 * Draws the pictures for a shop that sells mobile data: package visuals, topping tiles, flags,
 * merchandise, offers and flash sale art. Small builders such as keyVisual, tile, photo and
 * saleBanner turn a few arguments into a picture, tables collect the results under short keys, and
 * the export at the end joins them under prefixed names. The work happens once, while the module
 * loads, so a shared constant has to stand above the tables that use it.
 */
import { mark, wordMark } from './brand';
import {
  area,
  clipped,
  disc,
  faded,
  line,
  moved,
  picture,
  pictogram,
  put,
  rect,
  shade,
  shape,
  sparkle,
  times,
  words,
  type Picture,
  type Shape,
  type Thing,
} from './canvas';
import { backdrop, banner, cluster, rays, spot, type Cast } from './layouts';
import {
  forest,
  grey,
  ink,
  navy,
  ocean,
  orange,
  rose,
  silver,
  sky,
  slate,
  sun,
  violet,
  white,
  type Hue,
} from './palette';
import { percent, pill, pin, sim, wallet } from './props';

/**
 * The prefix keeps tables apart that use the same short key: games occurs among toppings,
 * suggestions and sale items, and becomes topping-games, suggestion-games and sale-games.
 */
const prefixed = (prefix: string, table: Record<string, Picture>) =>
  Object.fromEntries(Object.entries(table).map(([key, source]) => [`${prefix}-${key}`, source]));

const gigabytes = pill('GB', sky);
/**
 * An undefined front still yields the gigabyte pill, because a default parameter also replaces an
 * explicit undefined. That is why binge below calls spot itself.
 */
const keyVisual = (hero: Thing, front: Thing = gigabytes) => spot(hero, front, 360);

const packages = {
  day: keyVisual('sun'),
  trip: keyVisual('desert-island'),
  week: keyVisual('roller-skate'),
  fortnight: keyVisual('shield'),
  month: keyVisual('spiral-calendar'),
  plenty: keyVisual('rocket'),
  unlimited: keyVisual('ringed-planet'),
  quarter: keyVisual('sailboat'),
  payday: keyVisual(wallet, percent),
  binge: spot('popcorn', undefined, 360),
  hello: keyVisual('waving-hand', sim),
  own: keyVisual('control-knobs'),
};

/**
 * Each pair is spread straight into tile and largeTile, so hue has to come before sign.
 */
const toppingSigns: Record<string, [Hue, string]> = {
  social: [rose, 'heart-fill'],
  video: [orange, 'play-fill'],
  music: [violet, 'music-notes-fill'],
  games: [ocean, 'game-controller-fill'],
  calls: [forest, 'phone-call-fill'],
  roaming: [sky, 'airplane-tilt-fill'],
  films: [rose, 'film-slate-fill'],
  chat: [forest, 'chats-circle-fill'],
  clips: [rose, 'monitor-play-fill'],
  study: [orange, 'graduation-cap-fill'],
  night: [ocean, 'moon-stars-fill'],
  sms: [violet, 'envelope-simple-fill'],
};

const tile = (hue: Hue, sign: string) =>
  picture(
    shape(100, 100, rect(0, 0, 100, 100, 18, shade(hue.main, hue.deep)), put(pictogram(sign, white), 50, 50, 56)),
    174,
  );

// The card writes the quota in white over the lower third.
const largeTile = (hue: Hue, sign: string) =>
  picture(
    shape(
      100,
      100,
      rect(0, 0, 100, 100, 0, shade(hue.main, hue.deep)),
      put(pictogram(sign, white), 50, 38, 46),
      faded(0.3, rect(0, 72, 100, 28, 0, ink)),
    ),
    320,
  );

/**
 * One sign gives two entries: social yields social and social-large, so the twelve signs make 24
 * pictures.
 */
const toppings = Object.fromEntries(
  Object.entries(toppingSigns).flatMap(([key, look]) => [
    [key, tile(...look)],
    [`${key}-large`, largeTile(...look)],
  ]),
);

const suggestion = (hero: Thing, beside: Thing) =>
  picture(shape(200, 104, put(beside, 78, 66, 50, -10), put(hero, 148, 52, 90, 6), sparkle(96, 18, 8)), 360);

const RED = '#e0263a';
const band = (top: number, height: number, colour: string) => rect(0, top, 100, height, 0, colour);
/**
 * Nothing is cut out: a smaller disc, 6 units to the right, paints over the first, so ground must
 * be the colour already behind the crescent. For x = 38 the first disc spans 24 to 52 and the
 * cover starts at 31.5, which leaves 7.5 units at the thickest point.
 */
const crescent = (x: number, y: number, colour: string, ground: string) =>
  disc(x, y, 14, colour) + disc(x + 6, y, 12.5, ground);
/**
 * The silver disc of radius 50 shows as a rim one unit wide around the field of radius 49. White
 * is laid down first, so a flag lists just its coloured parts.
 */
const flag = (...parts: string[]) =>
  picture(
    shape(100, 100, disc(50, 50, 50, silver), clipped('flag', disc(50, 50, 49, white), band(0, 100, white), ...parts)),
    120,
  );

/**
 * Later parts cover earlier ones. Malaysia's red stripes are 50/7 high and 100/7 apart, so at = 1
 * paints about 14.3 to 21.4 and white shows below it; the navy field must follow the stripes to
 * hide their left ends. Thailand leaves 17 to 33 and 67 to 83 unpainted for its white bands.
 */
const flags = {
  singapore: flag(
    band(0, 50, RED),
    crescent(38, 29, white, RED),
    times(5, at => moved(`rotate(${at * 72} 52 29)`, sparkle(52, 21, 3.4))),
  ),
  malaysia: flag(
    times(7, at => band((at * 100) / 7, 50 / 7, RED)),
    rect(0, 0, 58, 57, 0, navy),
    crescent(27, 34, sun.main, navy),
    sparkle(42, 34, 9, sun.main),
  ),
  thailand: flag(band(0, 17, RED), band(33, 34, navy), band(83, 17, RED)),
  japan: flag(disc(50, 50, 24, RED)),
};

const shirt = (colour: string) =>
  shape(
    100,
    92,
    area('M34 2Q50 14 66 2L84 9L100 34L84 44L78 35V92H22V35L16 44L0 34L16 9Z', colour),
    faded(0.3, line('M34 4Q50 20 66 4', white, 3)),
    put(wordMark(), 50, 40, 36),
  );

/**
 * The rim, 7 to 16, is drawn after cup and cap, so it hides the cup's top edge at 14 and the cap's
 * lower edge at 9.
 */
const tumbler = (hue: Hue) =>
  shape(
    44,
    100,
    area('M2 14H42L38 94Q38 100 32 100H12Q6 100 6 94Z', shade(hue.main, hue.deep)),
    rect(5, 0, 34, 9, 3, slate),
    rect(0, 7, 44, 9, 3, ink),
    faded(0.25, line('M9 24L12 88', white, 3)),
    put(mark(), 24, 54, 26),
  );

/**
 * The straps come first because they run down to 38, and the body, starting at 34, has to hide
 * their ends.
 */
const tote = shape(
  80,
  100,
  line('M24 38V22C24 0 56 0 56 22V38', '#b99a62', 5),
  area('M4 34H76L80 100H0Z', shade('#f1e2c0', '#dfc896')),
  put(wordMark(sky.deep), 40, 68, 50),
);

const photo = (thing: Thing, ground: Hue) =>
  picture(
    shape(100, 100, rect(0, 0, 100, 100, 0, ground.pale), faded(0.6, disc(50, 50, 42, white)), put(thing, 50, 50, 66)),
    720,
  );

const goods = {
  shirt: photo(shirt(sky.deep), sun),
  'shirt-dark': photo(shirt(ink), sky),
  tumbler: photo(tumbler(sky), violet),
  'tumbler-orange': photo(tumbler(orange), sky),
  tote: photo(tote, forest),
  headphones: photo('headphone', orange),
};

const BOLT = 'high-voltage';

const saleItem = (hero: Thing, front: Thing = BOLT) =>
  picture(shape(100, 140, put(hero, 48, 64, 74), put(front, 74, 98, 38)), 300);
const saleCorner = (hero: Thing, cast?: Cast) => picture(shape(101, 71, cluster(52, 37, 62, hero, cast)), 303);

const saleBanner = (colour: string, hero: Thing, lead: string, offer: string) =>
  banner(
    colour,
    341,
    153.5,
    rays(262, 78),
    words(lead, 104, 42, 15, white),
    words('FLASH SALE', 104, 74, 30, sun.light),
    words(offer, 104, 108, 15, white),
    cluster(266, 78, 108, hero, { front: percent, right: gigabytes }),
  );

const plainBolt = (colour: string): Shape => pictogram('lightning-fill', colour);

/**
 * The lettering is part of the drawing, so each banner exists once per language, named by the end
 * of its key.
 */
const sale = {
  logo: picture(
    shape(
      75,
      15,
      rect(0, 0, 75, 15, 7.5, '#c2303f'),
      put(plainBolt(sun.main), 9.5, 7.5, 10),
      words('FLASH SALE', 42.5, 7.5, 9.4, white),
    ),
    300,
  ),
  'soon-id': saleBanner(violet.deep, 'alarm-clock', 'Sebentar lagi', 'Hemat sampai 75%'),
  'soon-en': saleBanner(violet.deep, 'alarm-clock', 'Coming up', 'Up to 75% off'),
  'open-id': saleBanner('#c2303f', BOLT, 'Sedang berlangsung', 'Hemat sampai 75%'),
  'open-en': saleBanner('#c2303f', BOLT, 'On now', 'Up to 75% off'),
  'small-soon': saleCorner('alarm-clock', { front: percent }),
  'small-open': saleCorner(BOLT, { front: percent }),
  'small-gone': saleCorner('hourglass-done'),
  month: saleItem('rocket'),
  week: saleItem('roller-skate'),
  day: saleItem('sun'),
  games: saleItem('video-game'),
  gone: picture(shape(100, 140, put(plainBolt(silver), 50, 70, 72)), 300),
};

/**
 * The list must hold three strings in the order lead, offer, foot; the type string[] does not
 * check that.
 */
const offerBanner = (colour: string, hero: Thing, front: Thing, [lead, offer, foot]: string[]) =>
  banner(
    colour,
    327,
    147,
    rays(248, 74),
    words(lead, 96, 38, 15, white),
    words(offer, 96, 72, 38, sun.light),
    words(foot, 96, 108, 18, white),
    cluster(248, 74, 104, hero, { front, right: pin }),
  );

const offers = {
  express: offerBanner(ocean.deep, 'metro', BOLT, ['JAKARTA', '10 GB', 'Rp 20.000']),
  town: offerBanner(violet.deep, 'cityscape', gigabytes, ['JABODETABEK', '30 GB', 'Rp 70.000']),
  commute: offerBanner('#c2410c', 'oncoming-bus', 'headphone', ['JAKARTA', 'Topping', 'Rp 4.000 – 6.000']),
  getaway: offerBanner(forest.deep, 'camping', gigabytes, ['BANDUNG', '6 GB', 'Rp 12.000']),
};

const rowIcon = (sign: string) => picture(pictogram(sign, sky.deep), 96);

/**
 * In these spreads a later entry would replace an earlier one of the same name. The locked tile
 * takes a copy of grey with another deep end, which leaves the shared palette entry unchanged.
 */
export const catalogueMedia = {
  ...prefixed('package', packages),
  ...prefixed('row', {
    quota: rowIcon('globe'),
    validity: rowIcon('calendar-blank'),
    calls: rowIcon('phone'),
    speed: rowIcon('gauge'),
  }),
  ...prefixed('topping', {
    ...toppings,
    off: tile({ ...grey, deep: silver }, 'lock-simple-fill'),
    banner: backdrop(ocean, 375, 260, cluster(188, 136, 104, 'clapper-board', { front: 'popcorn', left: gigabytes })),
  }),
  ...prefixed('suggestion', {
    music: suggestion('headphone', 'guitar'),
    games: suggestion('video-game', 'trophy'),
    roaming: suggestion('airplane', 'luggage'),
    video: suggestion('popcorn', 'clapper-board'),
  }),
  ...prefixed('flag', flags),
  ...prefixed('goods', goods),
  ...prefixed('offer', offers),
  ...prefixed('sale', sale),
};
