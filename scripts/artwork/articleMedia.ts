/*
 * Draws the pictures that go with articles, campaigns and nearby cards, and exports them as one
 * record keyed by file name. Most are scenes: a backdrop is painted first, then `cast` stands
 * three things on a common floor line, the middle one largest. Emoji names and our own shapes can
 * be mixed freely, since the canvas resolves both. Everything is drawn while the module loads, so
 * the helpers must stand above the tables that call them.
 */
import { mark, wordMark } from './brand';
import {
  area,
  clipped,
  disc,
  faded,
  lifted,
  line,
  moved,
  oval,
  pictogram,
  picture,
  put,
  rect,
  ring,
  shade,
  shape,
  sparkle,
  stand,
  times,
  words,
  type Thing,
} from './canvas';
import { cloud } from './layouts';
import {
  forest,
  ink,
  lime,
  mist,
  mix,
  navy,
  ocean,
  orange,
  rose,
  sky,
  slate,
  snow,
  sun,
  violet,
  white,
  type Hue,
} from './palette';
import { boyShowing, girlShowing, mechanic } from './people';
import { bubble, phone, phoneShowing, signalBars } from './props';

/**
 * The box in drawing units; the file is 900 pixels wide, which makes a full scene 600 high.
 */
const WIDTH = 375;
const HEIGHT = 250;
// Cards cut a strip from the middle, and the article's own sheet covers the foot.
const FLOOR = 190;

/** From left to right; the one in the middle is the hero. */
type Trio = [Thing, Thing, Thing];

/**
 * Paint order matters: ground shadows, then the two side pieces, then the hero, which may overlap
 * them. The hero is lifted in a group of its own so that its shadow falls on its neighbours. A
 * square hero of 116 on the floor at 190 reaches up to y 74.
 */
const cast = ([left, hero, right]: Trio) =>
  faded(0.14, oval(86, FLOOR, 38, 5, ink), oval(188, FLOOR, 58, 6, ink), oval(290, FLOOR, 36, 5, ink)) +
  lifted(stand(left, 86, FLOOR, 66), stand(right, 290, FLOOR, 64)) +
  lifted(stand(hero, 188, FLOOR, 116));

/**
 * Parts are painted in the order given, so a backdrop has to come before the cast.
 */
const scene = (...parts: string[]) => picture(shape(WIDTH, HEIGHT, ...parts), 900);

/**
 * A window with its bars through the middle of the glass: the glass is 66 by 72 from (x + 6, 28),
 * so they cross at (x + 39, 64).
 */
const pane = (x: number, light: string) =>
  rect(x, 22, 78, 84, 8, white) +
  rect(x + 6, 28, 66, 72, 4, light) +
  line(`M${x + 39} 28V100M${x + 6} 64H${x + 72}`, white, 5);

/** A table by the window. */
const indoors = (hue: Hue, trio: Trio) =>
  scene(
    rect(0, 0, WIDTH, HEIGHT, 0, shade(hue.pale, hue.light)),
    faded(0.75, pane(20, shade(white, sky.pale)), pane(277, shade(white, sky.pale))),
    faded(0.18, disc(188, 118, 92, white)),
    rect(0, 172, WIDTH, 78, 0, shade('#e2ab6f', '#b47440')),
    rect(0, 172, WIDTH, 5, 0, '#f3cd9d'),
    cast(trio),
  );

/**
 * The far range is painted first and the near one covers its foot. The near crest stays above the
 * floor line at 190, so the cast stands on the near hill and not in the sky.
 */
const hills = (far: string, near: string) =>
  area(`M0 150C60 108 120 112 178 146S300 106 ${WIDTH} 140V${HEIGHT}H0Z`, far) +
  area(`M0 172C90 150 150 160 210 170S320 160 ${WIDTH} 166V${HEIGHT}H0Z`, near);

/**
 * The far hills mix some of the sky's tone into the ground colour, which sets them back behind the
 * near ones. The second sun disc, wider and faint, makes the glow.
 */
const outdoors = (hue: Hue, ground: Hue, trio: Trio) =>
  scene(
    rect(0, 0, WIDTH, HEIGHT, 0, shade(hue.light, hue.pale)),
    disc(300, 58, 26, sun.light),
    faded(0.3, disc(300, 58, 38, sun.light)),
    faded(0.9, cloud(70, 62, 66), cloud(226, 40, 44)),
    hills(mix(ground.light, hue.light, 0.45), shade(ground.light, ground.main)),
    cast(trio),
  );

/**
 * Star places come from remainders, so they look scattered but are the same on each run. Star 4
 * lands at x 408 % 375 = 33 and y 176 % 112 = 64, with radius 1.7. The limit of 112 keeps the
 * stars above the far hills, whose crest is near 120.
 */
const atNight = (trio: Trio) =>
  scene(
    rect(0, 0, WIDTH, HEIGHT, 0, shade('#1b2c63', '#4a5fb0')),
    times(16, at => disc((at * 97 + 20) % WIDTH, (at * 41 + 12) % 112, 1.1 + (at % 3) * 0.6, white)),
    put('crescent-moon', 306, 54, 46, -10),
    hills('#34488f', shade('#2b3f80', '#16265a')),
    cast(trio),
  );

/**
 * `share` is only the label; the level is set by `filled`, counted in units up from the inner
 * floor at y 107. A value of 66 puts the surface at y 41, and 88 fills the inside completely. The
 * clip is named after the level, so jars in one picture need different levels or they would share
 * an id.
 */
const jar = (hue: Hue, share: string, filled: number) =>
  shape(
    86,
    112,
    rect(14, 0, 58, 16, 5, mix(hue.main, hue.deep, 0.4)),
    rect(4, 14, 78, 98, 18, mix(white, hue.pale, 0.6)),
    clipped(
      `jar-${filled}`,
      rect(9, 19, 68, 88, 14, white),
      rect(9, 107 - filled, 68, filled, 0, shade(hue.light, hue.main)),
    ),
    words(share, 43, 84, 24, ink),
  );

/**
 * The white lines lie at the thirds of 375 by 220, rounded to whole units. The flower stands on
 * the right-hand line, and the ring marks where that line meets the upper one at (250, 73).
 */
const photoGrid = picture(
  shape(
    WIDTH,
    220,
    rect(0, 0, WIDTH, 220, 16, shade(sky.light, sky.pale)),
    area('M0 150C90 128 180 150 375 136V220H0Z', forest.light),
    stand('sunflower', 250, 192, 122),
    faded(0.85, line('M125 0V220M250 0V220M0 73H375M0 147H375', white, 2)),
    ring(250, 73, 13, orange.main, 4),
  ),
  900,
);

/**
 * The jars stand at y 166, ten units below the table's back edge at 156, so they appear to be on
 * it and not behind it. Their levels 66, 44 and 30 differ, which also keeps their clip ids apart.
 */
const threeJars = picture(
  shape(
    WIDTH,
    190,
    rect(0, 0, WIDTH, 190, 16, snow),
    rect(0, 156, WIDTH, 34, 0, mist),
    stand(jar(sky, '50%', 66), 72, 166, 122),
    stand(jar(orange, '30%', 44), 188, 166, 122),
    stand(jar(lime, '20%', 30), 304, 166, 122),
  ),
  900,
);

/**
 * A square filled to its corners; any rounding is left to whoever shows it.
 */
const logo = (hue: Hue, sign: Thing) =>
  picture(shape(100, 100, rect(0, 0, 100, 100, 0, shade(hue.main, hue.deep)), put(sign, 50, 50, 62)), 144);

/**
 * Adds the "-fill" ending itself, so the tables give the bare pictogram name.
 */
const signed = (hue: Hue, sign: string) => logo(hue, pictogram(`${sign}-fill`, white));

/** What goes along with a shared article. */
const share = (hue: Hue, trio: Trio) =>
  picture(
    shape(
      WIDTH,
      196,
      rect(0, 0, WIDTH, 196, 0, shade(hue.main, hue.deep)),
      faded(0.12, disc(330, 20, 120, white), disc(330, 20, 74, white)),
      put(wordMark(), 74, 44, 96),
      moved('translate(0 -14)', cast(trio)),
    ),
    900,
  );

const alertBubble = bubble(rose, words('!', 50, 32, 52, white));
/**
 * Six photos in two columns and three rows: index 3 goes to column 1, row 1, at (30, 44). The
 * colour list needs one entry per photo, because the index picks from it directly.
 */
const gallery = phoneShowing(
  times(6, at =>
    rect(8 + (at % 2) * 22, 20 + Math.floor(at / 2) * 24, 20, 21, 4, [sky, sun, rose, lime, violet, orange][at].light),
  ),
);
const tidied = phone(pictogram('check-circle-fill', forest.main));
const notes = shape(
  84,
  100,
  rect(0, 0, 84, 100, 8, white),
  line('M14 22H70M14 38H58M14 54H66M14 70H50', slate, 5),
  disc(70, 84, 10, lime.main),
);

/**
 * The key becomes part of the file name, and the middle entry of each trio is the hero. A plain
 * string must be an emoji name; pictograms and drawn objects are passed as shapes. Two of the
 * share cards swap in darker tones for `main` and `deep`, the only tones their gradient uses, and
 * so get a deeper background.
 */
const pictures = {
  photo: indoors(sun, ['potted-plant', 'camera', 'sunflower']),
  'photo-grid': photoGrid,
  scam: indoors(rose, [alertBubble, phone('locked'), 'envelope']),
  signal: outdoors(sky, lime, ['house-with-garden', phone(signalBars(4)), 'satellite-antenna']),
  battery: indoors(lime, ['electric-plug', 'battery', gallery]),
  tidy: indoors(sky, ['wastebasket', tidied, 'broom']),
  sleep: atNight(['books', 'bed', 'alarm-clock']),
  language: indoors(violet, ['speech-balloon', 'open-book', 'globe-showing-asia-australia']),
  payday: indoors(lime, ['jar', 'money-bag', notes]),
  'three-jars': threeJars,
  split: indoors(orange, ['receipt', 'pizza', 'handshake']),
  coins: indoors(sky, ['coin', 'jar', 'umbrella']),
  groceries: outdoors(sun, lime, ['carrot', 'basket', 'banana']),
  secondhand: indoors(violet, ['t-shirt', 'running-shoe', 'money-with-wings']),
  train: outdoors(sky, forest, ['station', 'locomotive', 'hot-beverage']),
  packing: indoors(ocean, ['compass', 'backpack', 'hiking-boot']),
  temple: outdoors(orange, lime, ['bicycle', 'hindu-temple', 'palm-tree']),
  camping: atNight(['evergreen-tree', 'tent', 'fire']),
  rice: indoors(orange, ['egg', 'shallow-pan-of-food', 'hot-pepper']),
  noodles: indoors(sun, ['egg', 'steaming-bowl', 'leafy-green']),
  coffee: indoors(sky, ['ice', 'cup-with-straw', 'hot-beverage']),
  breakfast: indoors(lime, ['banana', 'avocado', 'glass-of-milk']),
  barista: indoors(orange, ['hot-beverage', girlShowing, 'graduation-cap']),
  bicycles: outdoors(sky, lime, ['wrench', mechanic, 'bicycle']),
  library: outdoors(sun, forest, ['books', boyShowing, 'open-book']),
  running: outdoors(rose, lime, ['teapot', 'woman-running', 'deciduous-tree']),
  'star-hopper': atNight(['comet', 'rocket', 'star']),
  puzzle: indoors(violet, ['alarm-clock', 'puzzle-piece', 'mobile-phone']),
  tournament: indoors(ocean, ['headphone', 'trophy', 'video-game']),
  retro: indoors(rose, ['alien-monster', 'joystick', 'gem-stone']),

  'logo-kelvo': logo(sky, mark()),
  'logo-trips': signed(forest, 'sneaker-move'),
  'logo-money': signed(lime, 'wallet'),
  'logo-people': signed(orange, 'users-three'),
  'logo-kitchen': signed(rose, 'fork-knife'),
  'logo-games': signed(violet, 'game-controller'),

  'share-kelvo': share({ ...sky, main: sky.deep, deep: navy }, ['light-bulb', 'open-book', 'mobile-phone']),
  'share-trips': share(forest, ['compass', 'backpack', 'camera']),
  'share-money': share({ ...lime, main: lime.deep, deep: forest.deep }, ['coin', 'money-bag', 'receipt']),
  'share-people': share(orange, ['red-heart', 'speech-balloon', 'sparkles']),
  'share-kitchen': share(rose, ['egg', 'cooking', 'hot-pepper']),
  'share-games': share(violet, ['joystick', 'video-game', 'trophy']),
};

/**
 * Keeps the hue and the hero beside the large scene, because the small card is drawn later from
 * just those two.
 */
const campaign = (hue: Hue, trio: Trio) => ({ large: outdoors(hue, lime, trio), hue, hero: trio[1] });

/**
 * For the series, `large` comes after the spread and so replaces the outdoor scene with an indoor
 * one, while hue and hero stay. Put before the spread, it would be overwritten.
 */
const campaigns = {
  family: campaign(sun, ['house-with-garden', 'teddy-bear', 'wrapped-gift']),
  cinema: campaign(violet, ['popcorn', 'film-projector', 'admission-tickets']),
  series: {
    ...campaign(sky, ['popcorn', 'television', 'clapper-board']),
    large: indoors(sky, ['popcorn', 'television', 'clapper-board']),
  },
  photo: campaign(lime, ['sunrise', 'camera-with-flash', 'trophy']),
};

/**
 * Ready scenes, with no small version as the campaigns have.
 */
const nearby = {
  city: outdoors(orange, lime, ['motor-scooter', 'hindu-temple', 'palm-tree']),
  market: outdoors(sun, orange, ['shopping-bags', 'basket', 'wrapped-gift']),
  coffee: indoors(orange, ['hot-beverage', 'teapot', 'mobile-phone']),
  campus: outdoors(sky, forest, ['books', 'school', 'graduation-cap']),
  music: outdoors(violet, lime, ['microphone', 'guitar', 'drum']),
};

/** Lies at the left edge of a card in a pale colour. */
const thumbnail = (hue: Hue, hero: Thing) =>
  picture(
    shape(
      103,
      103,
      faded(0.55, disc(46, 54, 44, mix(hue.light, white, 0.3))),
      sparkle(84, 22, 6, hue.main),
      put(hero, 50, 54, 66),
    ),
    309,
  );

/**
 * The prefixes keep equal keys apart: "photo" is both an article and a campaign, and "coffee" both
 * an article and a nearby card. Without them the later spread would replace the earlier picture.
 * Each campaign yields two entries, such as campaign-family and campaign-family-small.
 */
export const articleMedia = {
  ...Object.fromEntries(Object.entries(nearby).map(([key, source]) => [`nearby-${key}`, source])),
  ...Object.fromEntries(Object.entries(pictures).map(([key, source]) => [`article-${key}`, source])),
  ...Object.fromEntries(
    Object.entries(campaigns).flatMap(([key, { large, hue, hero }]) => [
      [`campaign-${key}`, large],
      [`campaign-${key}-small`, thumbnail(hue, hero)],
    ]),
  ),
};
