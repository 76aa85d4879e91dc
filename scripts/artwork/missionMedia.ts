/*
 * Writes the media of a mission reward: one Lottie animation for each of the amounts 10 and 20,
 * and one short sound shared by both. Small builders return the plain objects of the Lottie
 * format, `layer` turns them into layers on a common centre and length, and `animationOf` stacks
 * the layers. `LANDING` ties the parts together, as stamp, wave, glow, confetti and amount all
 * take their timing from it. The sound is computed sample by sample and stored as a WAV file.
 */
import fs from 'node:fs';
import path from 'node:path';
import { lime, orange, rose, sky, sun, violet, white } from './palette';

/**
 * At 60 frames a second, 132 frames last 2.2 seconds.
 */
const [WIDTH, HEIGHT, FRAMES] = [360, 640, 132];
const CENTRE = [180, 270];
// The sound starts half a second in, and the stamp lands on its first beat.
const LANDING = 30;

type Value = number | number[];
type Point = [x: number, y: number];

const fixed = (k: unknown) => ({ a: 0, k });
/**
 * Lottie wants a list as the value of a keyframe, so a lone number is wrapped, while `flat` leaves
 * a list as it is. The two handles make a movement start briskly and settle gently.
 */
const keyed = (...keys: [frame: number, value: Value][]) => ({
  a: 1,
  k: keys.map(([t, value]) => ({ t, s: [value].flat(), o: { x: 0.3, y: 0.2 }, i: { x: 0.4, y: 1 } })),
});
const sized = (...keys: [frame: number, percent: number][]) =>
  keyed(...keys.map(([frame, size]): [number, Value] => [frame, [size, size, 100]]));

/**
 * Lottie counts colour from 0 to 1: `#9560e0` becomes 0.584, 0.376, 0.878 and an alpha of 1. The
 * slices need the six-digit form with its leading `#`.
 */
const channels = (hex: string) => [...[1, 3, 5].map(at => +(parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3)), 1];
const fill = (hex: string) => ({ ty: 'fl', c: fixed(channels(hex)), o: fixed(100) });
/**
 * `ty` has to follow the spread, or the shape would remain a fill. The two 2s ask for round caps
 * and joins.
 */
const stroke = (hex: string, w: number) => ({ ...fill(hex), ty: 'st', w: fixed(w), lc: 2, lj: 2 });
const disc = (size: number, at: Point = [0, 0]) => ({ ty: 'el', p: fixed(at), s: fixed([size, size]) });
const box = (w: number, h: number, r: number, at: Point = [0, 0]) => ({
  ty: 'rc',
  p: fixed(at),
  s: fixed([w, h]),
  r: fixed(r),
});
/**
 * Tangents of zero length keep the lines between the points straight.
 */
const through = (points: Point[], c = false) => {
  const straight = points.map(() => [0, 0]);
  return { ty: 'sh', ks: fixed({ c, v: points, i: straight, o: straight }) };
};
/**
 * A turn of 0 points up and the angle grows clockwise, because y runs downwards: `around(0.25,
 * 10)` is `[10, 0]`.
 */
const around = (turn: number, radius: number): Point => [
  +(Math.sin(turn * 2 * Math.PI) * radius).toFixed(1),
  +(-Math.cos(turn * 2 * Math.PI) * radius).toFixed(1),
];
const many = <Item>(count: number, make: (at: number) => Item) => Array.from({ length: count }, (_, at) => make(at));

const still = { a: fixed([0, 0]), p: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) };
const group = (...items: object[]) => ({ ty: 'gr', it: [...items, { ty: 'tr', ...still }] });

/** The first group lies on top. */
const layer = (motion: object, ...shapes: object[]) => ({
  ty: 4,
  ip: 0,
  op: FRAMES,
  st: 0,
  sr: 1,
  ks: { ...still, a: fixed([0, 0, 0]), s: fixed([100, 100, 100]), p: fixed([...CENTRE, 0]), ...motion },
  shapes,
});

/**
 * Fades in over 8 frames and out from 118 to 131. Keyframes must stay in order, so `frame` has to
 * be below 110.
 */
const shownFrom = (frame: number) => keyed([frame, 0], [frame + 8, 100], [FRAMES - 14, 100], [FRAMES - 1, 0]);

/**
 * Shrinks from 175 to 88 percent on landing, then swings past 100 once before it rests. The ten
 * points alternate between radius 35 and 16, which makes a five-pointed star, and twelve discs
 * around the rim give the scalloped edge.
 */
const stamp = layer(
  {
    o: shownFrom(0),
    s: sized([0, 120], [LANDING - 9, 175], [LANDING, 88], [LANDING + 8, 106], [LANDING + 16, 100]),
    r: keyed([0, -40], [LANDING - 9, -24], [LANDING, 0]),
  },
  group(
    through(
      many(10, at => around(at / 10, at % 2 ? 16 : 35)),
      true,
    ),
    stroke(white, 8),
    fill(white),
  ),
  group(disc(116), stroke(violet.pale, 5), fill(violet.deep)),
  group(disc(138), ...many(12, at => disc(42, around(at / 12, 65))), fill('#9560e0')),
);

const wave = layer(
  { o: keyed([LANDING - 1, 0], [LANDING, 80], [LANDING + 30, 0]), s: sized([LANDING, 80], [LANDING + 30, 200]) },
  group(disc(170), stroke(violet.light, 8)),
);

const glow = layer(
  { o: shownFrom(LANDING - 4), s: sized([LANDING - 4, 50], [LANDING + 20, 100]) },
  group(disc(236), fill(violet.pale)),
);

/**
 * The distance comes from the index instead of chance, so repeated runs write the same file:
 * pieces 0, 1 and 2 fly 125, 142 and 159 far. With a rim of 86 around the stamp, they all end
 * clear of it, then sink by 36.
 */
const confetti = many(20, at => {
  const [x, y] = around((at + 0.3) / 20, 125 + ((at * 17) % 45));
  const spot = (drop: number) => [CENTRE[0] + x, CENTRE[1] + y + drop, 0];
  return layer(
    {
      o: shownFrom(LANDING),
      p: keyed([LANDING, [...CENTRE, 0]], [LANDING + 24, spot(0)], [FRAMES, spot(36)]),
      r: keyed([LANDING, 0], [FRAMES, (at % 2 ? 1 : -1) * (200 + at * 15)]),
    },
    group(at % 3 ? box(8, 16, 3) : disc(10), fill([sky, sun, rose, lime, orange][at % 5].main)),
  );
});

// Drawn as strokes, since a player would need a font for text.
const bow = many(7, (at): Point => around(-0.21 + at * 0.093, 10)).map(([x, y]): Point => [x, y - 6]);
const tens: Record<number, Point[]> = {
  1: [
    [-6, -10],
    [3, -16],
    [3, 16],
  ],
  2: [...bow, [-10, 16], [10, 16]],
};

/**
 * Two boxes 0.1 thick become the plus sign through their stroke, and the last box is a fixed zero.
 * The digit before it is looked up in `tens`, so 10 and 20 work, while 30 would find no points and
 * throw.
 */
const amountOf = (amount: number) =>
  layer(
    { o: shownFrom(LANDING + 4), p: keyed([LANDING + 4, [180, 370, 0]], [LANDING + 22, [180, 410, 0]]) },
    group(
      box(20, 0.1, 0, [-32, 0]),
      box(0.1, 20, 0, [-32, 0]),
      through(tens[amount / 10]),
      box(21, 32, 10.5, [32, 0]),
      stroke(white, 6.5),
    ),
    group(box(140, 64, 32), fill(violet.deep)),
  );

/**
 * The first layer lies on top, so the confetti bursts out from behind the stamp.
 */
const animationOf = (amount: number) => ({
  v: '5.7.0',
  nm: `+${amount}`,
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  ddd: 0,
  assets: [],
  layers: [amountOf(amount), stamp, ...confetti, wave, glow].map((entry, at) => ({ ind: at + 1, ...entry })),
});

const RATE = 22_050;
const SECONDS = 0.9;

/**
 * The last factor rises to 1 within 2.5 milliseconds, which avoids a click at the start of a tone.
 */
const tone = (time: number, hertz: number, decay: number) =>
  time < 0 ? 0 : Math.sin(2 * Math.PI * hertz * time) * Math.exp(-decay * time) * Math.min(1, time * 400);

/** A thud, then a rising chime. */
function soundAt(time: number) {
  // The four notes enter at 0.08, 0.15, 0.22 and 0.29 seconds.
  const chime = [784, 988, 1175, 1568].map((hertz, at) => tone(time - 0.08 - at * 0.07, hertz, 7));
  const sum = 0.5 * tone(time, 150, 28) + 0.2 * chime.reduce((all, one) => all + one);
  // Fades the last 0.05 seconds to silence, so that the file does not end in a click.
  return sum * Math.min(1, (SECONDS - time) * 20);
}

function waveFile() {
  // The sum must stay between -1 and 1, since an `Int16Array` wraps larger values round instead of
  // limiting them.
  const samples = Int16Array.from({ length: RATE * SECONDS }, (_, at) => soundAt(at / RATE) * 32_767);
  // The 44 bytes of a WAV header, whose dots are all overwritten below: plain PCM, one channel, 16
  // bits, hence 2 bytes a sample. The format is little-endian, and the samples are copied in the
  // machine's own byte order, so the two must agree.
  const head = Buffer.from('RIFF....WAVEfmt ....................data....');
  head.writeUInt32LE(36 + samples.byteLength, 4);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(RATE, 24);
  head.writeUInt32LE(RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.writeUInt32LE(samples.byteLength, 40);
  return Buffer.concat([head, Buffer.from(samples.buffer)]);
}

export function writeMissionMedia(assets: string) {
  const folder = path.join(assets, 'mission');
  fs.mkdirSync(folder, { recursive: true });
  for (const amount of [10, 20])
    fs.writeFileSync(path.join(folder, `lottie-kstamp-${amount}.json`), JSON.stringify(animationOf(amount)));
  fs.writeFileSync(path.join(folder, 'sfxkstamp.wav'), waveFile());
}
