/*
 * Draws the artwork's recurring props, such as badges, cards, phones, coins and maps, as vector
 * shapes. The canvas helpers return pieces of markup, which are joined with + or handed to shape
 * in painting order, so a later piece covers an earlier one. A shape states its own width and
 * height, and its pieces use those coordinates; put then places a finished shape inside another.
 * Functions take a hue or a thing to give variants, while constants are drawn once on import, so a
 * constant must stand below whatever it is drawn from.
 */
import { mark } from './brand';
import {
  area,
  clipped,
  disc,
  faded,
  line,
  moved,
  oval,
  pictogram,
  put,
  rect,
  ring,
  shade,
  shape,
  sparkle,
  tilted,
  times,
  words,
  type Thing,
} from './canvas';
import {
  forest,
  grey,
  ink,
  mist,
  mix,
  navy,
  ocean,
  orange,
  rose,
  silver,
  sky,
  snow,
  sun,
  violet,
  white,
  type Hue,
} from './palette';

/**
 * Both ends of the shade derive from the main colour, so a hue with only `main` replaced is
 * recoloured throughout.
 */
const body = (hue: Hue) => shade(mix(hue.main, hue.light, 0.6), hue.main);

/**
 * The white disc of radius 50 shows as a rim 6 wide around the coloured one of 44. `sign` is
 * markup in this 100 by 100 box and is painted last.
 */
export const badge = (hue: Hue, sign: string) =>
  shape(
    100,
    100,
    disc(50, 50, 50, white),
    disc(50, 50, 44, shade(mix(hue.main, hue.light, 0.45), mix(hue.main, hue.deep, 0.25))),
    sign,
  );

/**
 * A size of 54 leaves room around the pictogram inside the coloured disc, which is 88 across.
 */
export const signed = (hue: Hue, name: string) => badge(hue, put(pictogram(name, white), 50, 50, 54));

/**
 * Only `main` is replaced, so the light and deep ends of the shade are still those of forest.
 */
export const done = badge({ ...forest, main: '#35b857' }, line('M30 52L44 65L70 37', white, 10));
export const failed = badge(rose, line('M35 35L65 65M65 35L35 65', white, 10));
export const waiting = badge(orange, line('M49 27V53L66 62', white, 9));
/**
 * The stroke and its dot are joined into one string because a badge takes a single sign.
 */
export const alert = badge(orange, line('M50 28V54', white, 11) + disc(50, 71, 6.5, white));
export const asking = badge(sky, words('?', 50, 50, 66, white));
export const again = signed(sky, 'arrow-clockwise-bold');
export const download = signed(sky, 'arrow-down-bold');
export const percent = badge(rose, words('%', 50, 50, 56, white));
export const barred = badge(rose, line('M30 50H70', white, 12));
export const plus = badge(forest, line('M31 50H69M50 31V69', white, 10));

/**
 * Drawn from its own origin and then moved, so the contact lines can keep to a box of 40 by 34.
 */
const chip = (x: number, y: number) =>
  moved(
    `translate(${x} ${y})`,
    rect(0, 0, 40, 34, 7, shade('#ffe48a', '#f7ae00')),
    line('M1 12H13V22H1M39 12H27V22H39M13 12L17 8V1M27 12L23 8V1M13 22L17 26V33M27 22L23 26V33', '#c98700', 1.3),
  );

/**
 * The outline measures 70 by 92. Its white stroke of 6 is painted first and the body covers the
 * inner half, which leaves a rim of 3 on each side: hence the box of 76 by 98 and the shift by 3.
 * The chip moves along with it and ends up at 18 49.
 */
export function simCard(hue: Hue = { ...sky, main: '#079bd8', deep: '#0673ad' }) {
  // The diagonal from 53 3 to 67 17 is the cut corner of the card.
  const outline = 'M10 0H46Q50 0 53 3L67 17Q70 20 70 24V82Q70 92 60 92H10Q0 92 0 82V10Q0 0 10 0Z';
  return shape(
    76,
    98,
    moved('translate(3 3)', line(outline, white, 6), area(outline, body(hue)), put(mark(), 22, 23, 25), chip(15, 46)),
  );
}

export const sim = simCard();
export const deadSim = simCard({ ...grey, main: '#97a3b2' });

/**
 * Two equal rectangles of 120 by 77, the darker one 2 to the right and 3 down, give the card its
 * thickness and the box its 122 by 80. `photo` is markup in card coordinates and belongs right of
 * the text lines, which end at 68.
 */
function documentCard(title: string, hue: Hue, photo: string) {
  return shape(
    122,
    80,
    rect(2, 3, 120, 77, 9, mix(hue.light, hue.deep, 0.6)),
    rect(0, 0, 120, 77, 9, shade(mix(hue.pale, white, 0.5), mix(hue.pale, hue.light, 0.55))),
    words(title, 26, 14, 13, navy),
    faded(0.55, line('M11 31H68', navy, 5)),
    faded(0.28, line('M11 44H58M11 54H66M11 64H44', navy, 4)),
    photo,
  );
}

/**
 * The frame ends at y 61, so clipping cuts off the shoulders' oval, which reaches down to 63 + 13
 * = 76. The caption line is added outside the clip because it lies below the frame.
 */
export const idCard = documentCard(
  'KTP',
  sky,
  clipped(
    'photo',
    rect(79, 19, 32, 42, 4, white),
    rect(79, 19, 32, 42, 0, rose.main),
    oval(95, 63, 15, 13, white),
    put('man', 95, 39, 26),
  ) + faded(0.28, line('M85 68H105', navy, 3)),
);

export const familyCard = documentCard('KK', sun, put(pictogram('users-three-fill', orange.main), 94, 44, 38));

/** `screen` is drawn on the phone's own box of 58 by 104. */
export const phoneShowing = (screen: string, ground = shade(white, sky.pale)) =>
  shape(
    60,
    106,
    rect(2, 2, 58, 104, 12, '#0d2246'),
    rect(0, 0, 58, 104, 12, shade('#2d5ea8', navy)),
    rect(4, 4, 50, 96, 8.5, ground),
    rect(21, 7, 16, 4, 2, navy),
    screen,
  );

/**
 * The screen spans 4 to 54, so 29 is its middle; the content, both lines and the button are laid
 * out around it.
 */
export const phone = (content: Thing) =>
  phoneShowing(
    put(content, 29, 44, 34) + faded(0.25, line('M15 72H43M20 80H38', navy, 3.5)) + rect(15, 87, 28, 7, 3.5, sky.main),
  );

export const kelvoPhone = phoneShowing(put(mark(), 31, 52, 40), shade(sky.light, sky.main));

/**
 * The mark is painted twice: the dark copy lies 1 to the right and 2.5 below the light one and so
 * looks like its shadow.
 */
export const coin = shape(
  100,
  100,
  disc(50, 50, 50, shade('#ffdd66', '#f29d00')),
  disc(50, 50, 39, shade('#eb9400', '#ffc933')),
  put(mark('#c47400', '#c47400'), 54, 52, 48),
  put(mark('#fff6d1', white), 53, 49.5, 48),
);

export const rupiah = badge(forest, words('Rp', 50, 48, 44, white));

/**
 * The edge, 8 high, is painted before the top oval, which hides its straight upper side. The
 * lowest point is y + 8 + 9.
 */
const coinOnItsSide = (x: number, y: number) =>
  area(`M${x - 26} ${y}v8a26 9 0 0 0 52 0v-8Z`, '#ee9a00') +
  oval(x, y, 26, 9, '#ffd552') +
  oval(x, y, 18, 5.5, '#ffbe1a');

/**
 * The pile is painted from the bottom up, each coin 11 higher than the last and every other one
 * shifted by 2. The lowest reaches 66 + 17 = 83 and the highest 11 - 9 = 2, which just fits the
 * height of 84.
 */
export const coins = shape(
  100,
  84,
  times(6, at => coinOnItsSide(27 + (at % 2) * 2, 66 - at * 11)),
  put(coin, 69, 53, 62),
);

export function stampIn(hue: Hue) {
  // Twelve discs turned by 30 degrees each close the full circle. Their centres lie 38 from the
  // middle, so the disc of 40 painted next fills the gaps between them and only the outer scallops
  // show.
  const scallops = times(12, at => moved(`rotate(${at * 30} 50 50)`, disc(50, 12, 12, hue.main)));
  return shape(
    100,
    100,
    scallops,
    disc(50, 50, 40, hue.main),
    disc(50, 50, 34, shade(hue.deep, hue.main)),
    ring(50, 50, 34, hue.pale, 3),
    put(pictogram('star-fill', white), 50, 49, 46),
  );
}

export const stamp = stampIn({ ...violet, main: '#9560e0' });

export function voucherIn(hue: Hue) {
  // The arcs of radius 9 run from y 24 to 42 on both sides and bend inwards, which makes the
  // notches of a ticket. The deep copy beneath is shifted by 1 and 3, so 110 by 66 becomes a box
  // of 111 by 69.
  const outline = 'M8 0H102Q110 0 110 8V24A9 9 0 0 0 110 42V58Q110 66 102 66H8Q0 66 0 58V42A9 9 0 0 0 0 24V8Q0 0 8 0Z';
  return shape(
    111,
    69,
    moved('translate(1 3)', area(outline, hue.deep)),
    area(outline, body(hue)),
    line('M80 8V60', white, 2.5, '3 6.5'),
    words('%', 43, 33, 46, white),
  );
}

export const voucher = tilted(voucherIn(rose), -10);

/**
 * The banknote is painted first and the wallet hides its lower part. A label of up to three
 * characters is set at 28; a longer one shrinks to 84 / length, so four characters get 21.
 */
export const walletIn = (hue: Hue, label = 'Rp') =>
  shape(
    104,
    88,
    moved('rotate(-10 45 24)', rect(14, 5, 66, 36, 4, shade('#9fe0a4', forest.light)), ring(47, 21, 9, forest.main, 2)),
    rect(0, 18, 96, 66, 13, hue.deep),
    rect(0, 25, 100, 63, 13, body(hue)),
    rect(74, 45, 30, 22, 10, hue.deep),
    disc(86, 56, 5, sun.light),
    words(label, 38, 56, Math.min(28, 84 / label.length), white),
  );

export const wallet = walletIn(orange);

/**
 * `centre` is markup in the pin's own box of 72 by 96, whose round head has its middle at 36 36.
 */
export const pinIn = (hue: Hue, centre = disc(36, 35, 14, white)) =>
  shape(72, 96, area('M36 96C28 88 0 62 0 36A36 36 0 0 1 72 36C72 62 44 88 36 96Z', body(hue)), centre);

export const pin = pinIn(rose);
export const kelvoPin = pinIn({ ...sky, main: sky.deep }, put(mark(), 39, 37, 40));

/**
 * The faint oval is painted before the marker and shares its x of 56, so the marker seems to stand
 * on it.
 */
export const mapWith = (marker: Thing) =>
  shape(
    110,
    96,
    area('M10 38L40 30L70 38L100 30L110 86L73 96L37 86L0 96Z', white),
    area('M13 41L40 34L37 82L5 91Z', '#bfe8a0'),
    area('M40 34L70 42L73 92L37 82Z', '#9bd477'),
    area('M70 42L97 35L105 83L73 92Z', sky.light),
    line('M16 78Q30 58 46 72T92 60', white, 3, '4 6'),
    faded(0.2, oval(56, 65, 11, 4, ink)),
    put(marker, 56, 33, 64),
  );

/**
 * Top and height add up to 90 for each bar, so all four share one base line. With `lit` at 2 the
 * two shortest are coloured; 0 leaves all of them pale, and 4 or more colours them all.
 */
export const signalBars = (lit: number, colour = sky.main) =>
  shape(
    100,
    90,
    times(4, at => rect(at * 27, 66 - at * 22, 19, 24 + at * 22, 6, at < lit ? colour : mist)),
  );

/**
 * The pattern is fixed and encodes nothing; it only has to look like a code.
 */
export function qrCode(colour = navy) {
  const eye = (x: number, y: number) =>
    rect(x, y, 28, 28, 7, colour) + rect(x + 5, y + 5, 18, 18, 3, white) + rect(x + 9, y + 9, 10, 10, 2, colour);
  // Top left corners of squares of 10, which keep clear of the three eyes of 28 by 28.
  const cells = [
    [45, 12],
    [45, 30],
    [12, 45],
    [30, 45],
    [45, 45],
    [62, 45],
    [78, 50],
    [52, 60],
    [66, 66],
    [45, 78],
    [60, 80],
    [79, 79],
  ];
  return shape(
    100,
    100,
    rect(0, 0, 100, 100, 14, white),
    eye(10, 10),
    eye(62, 10),
    eye(10, 62),
    ...cells.map(([x, y]) => rect(x, y, 10, 10, 2, colour)),
  );
}

export const paperPlane = shape(
  100,
  80,
  area('M100 0L0 36L30 48Z', white),
  area('M100 0L42 54L76 74Z', snow),
  area('M100 0L30 48L36 80L42 54Z', silver),
  area('M42 54L36 80L55 62Z', mist),
);

/**
 * The round part ends at y 64 and the tail goes on to 80, so content should be centred on y 32,
 * not on 40.
 */
export const bubble = (hue: Hue, content: string) =>
  shape(100, 80, area('M24 0H76Q100 0 100 24V40Q100 64 76 64H40L18 80V63Q0 58 0 40V24Q0 0 24 0Z', body(hue)), content);

export const chat = bubble(
  sky,
  times(3, at => disc(28 + at * 22, 32, 7, white)),
);
export const question = bubble(violet, words('?', 50, 32, 54, white));

export const pill = (text: string, hue: Hue) => {
  // The width is reckoned at 13 for each character and not measured: "0812" gives 22 + 52 = 74.
  // Text in much wider letters needs a larger factor.
  const width = 22 + text.length * 13;
  return shape(
    width,
    36,
    rect(0, 0, width, 36, 18, white),
    rect(2.5, 2.5, width - 5, 31, 15.5, body(hue)),
    words(text, width / 2, 18, 21, white),
  );
};

/**
 * The rows lie at 38, 57 and 76; the tick is drawn relative to its start, so only that start
 * changes.
 */
export const checklist = shape(
  80,
  100,
  rect(0, 8, 80, 92, 10, body(ocean)),
  rect(7, 16, 66, 77, 5, white),
  rect(23, 0, 34, 20, 6, body(sun)),
  times(3, at => line(`M16 ${38 + at * 19}l5 5l8 -10`, forest.light, 4) + line(`M38 ${38 + at * 19}H63`, mist, 5)),
);

/**
 * Lid and coins come before the base, which starts at 44 and hides the lower part of the coins, so
 * they seem to lie inside.
 */
export const chest = (open: boolean) =>
  shape(
    100,
    90,
    open
      ? area('M14 4H86Q96 4 94 16L88 44H12L6 16Q4 4 14 4Z', '#8a4513') +
          put(coin, 32, 38, 30) +
          put(coin, 68, 38, 30) +
          put(coin, 50, 30, 34) +
          sparkle(86, 18, 10)
      : area('M4 46V36Q4 10 30 10H70Q96 10 96 36V46Z', shade('#e08a3c', '#b85f1c')) +
          rect(19, 11, 10, 35, 2, sun.light) +
          rect(71, 11, 10, 35, 2, sun.light),
    rect(6, 44, 88, 46, 8, shade('#c9701f', '#9a4c14')),
    rect(19, 46, 10, 44, 0, sun.main),
    rect(71, 46, 10, 44, 0, sun.main),
    rect(2, 42, 96, 10, 4, sun.light),
    rect(40, 40, 20, 25, 6, '#ffe48a'),
    line('M50 49V56', '#8a4513', 5),
  );

/**
 * Units of 29 at steps of 32 leave gaps of 3; the middle one has the red light.
 */
export const server = shape(
  90,
  94,
  times(3, at =>
    moved(
      `translate(0 ${at * 32})`,
      rect(0, 0, 90, 29, 8, shade('#4f78b8', navy)),
      disc(15, 14.5, 4.5, at === 1 ? rose.main : forest.light),
      faded(0.5, line('M44 14.500H77', white, 4)),
    ),
  ),
);

/** `reading` runs from 0 to 1. */
export const gauge = (reading: number, unit = 'Mbps') =>
  shape(
    100,
    100,
    disc(50, 50, 50, white),
    line('M20 70A36 36 0 0 1 21 29', sun.main, 8),
    line('M29 21A36 36 0 0 1 71 21', sky.main, 8),
    line('M79 29A36 36 0 0 1 80 70', forest.light, 8),
    moved(`rotate(${reading * 240 - 120} 50 50)`, area('M45.5 50L49 24H51L54.5 50Z', navy)),
    disc(50, 50, 7, navy),
    words(unit, 50, 78, 12, navy),
  );

/**
 * The solid line covers 43 of the 80 units of the faded one, so the film looks a little over half
 * played.
 */
export const screenPlaying = (hue: Hue) =>
  shape(
    110,
    88,
    rect(35, 81, 40, 7, 3.5, navy),
    rect(0, 0, 110, 76, 11, shade('#2d5ea8', navy)),
    rect(5, 5, 100, 66, 7, body(hue)),
    put(pictogram('play-fill', white), 55, 34, 34),
    faded(0.4, line('M15 62H95', white, 3)),
    line('M15 62H58', white, 3),
  );

/**
 * The hand is painted first, so the thing lies on top of it.
 */
export const inHand = (thing: Thing) => shape(100, 100, put('palm-up-hand', 46, 76, 88), put(thing, 56, 29, 56, 6));
export const overHands = (thing: Thing) => shape(100, 106, put('open-hands', 50, 80, 96), put(thing, 50, 28, 54));
