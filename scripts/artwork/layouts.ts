import {
  area,
  disc,
  faded,
  framed,
  lifted,
  moved,
  oval,
  picture,
  put,
  rect,
  ring,
  shade,
  shape,
  shapeOf,
  sparkle,
  stand,
  times,
  type Shape,
  type Thing,
} from './canvas';
import { ink, mix, sky, sun, white, type Hue } from './palette';

/** Who is in a picture: `front` stands beside the hero, `left` and `right` float above. */
export type Cast = { front?: Thing; left?: Thing; right?: Thing };

const blob = 'M9 58C11 30 42 13 80 11C118 9 146 28 150 60C154 96 134 125 92 128C40 132 6 108 9 58Z';

function group(hero: Thing, { front, left, right }: Cast) {
  const { width, height } = shapeOf(hero);
  // A card that stood on the floor would leave the upper half empty and hide behind what stands in front.
  const isFlat = height / width < 0.68;
  const x = front ? 75 : 80;
  return [
    faded(0.13, oval(80, 127, 50, 4.5, ink)),
    left ? put(left, 24, isFlat ? 30 : 42, 31, -12) : sparkle(37, 36, 5.5),
    right ? put(right, 137, isFlat ? 25 : 32, 30, 10) : sparkle(138, 58, 5),
    isFlat ? put(hero, x, 78, 102, -6) : stand(hero, x, 125, 92),
    front ? lifted(stand(front, 121, 128, 46)) : '',
  ].join('');
}

/** The hero on a soft patch of colour, for light grounds. */
export const vignette = (hue: Hue, hero: Thing, cast: Cast = {}) =>
  shape(160, 140, area(blob, shade(hue.pale, hue.light)), group(hero, cast));

export const scene = (hue: Hue, hero: Thing, cast?: Cast) => picture(vignette(hue, hero, cast), 480);
export const largeScene = (hue: Hue, hero: Thing, cast?: Cast) => picture(vignette(hue, hero, cast), 720);

/** For pages that draw it from edge to edge, where a vignette would fill half the screen. */
export const wideScene = (hue: Hue, hero: Thing, cast?: Cast) =>
  picture(framed(vignette(hue, hero, cast), 375, 250), 1020);

export const sceneOn = (width: number, height: number, hue: Hue, hero: Thing, cast?: Cast) =>
  picture(framed(vignette(hue, hero, cast), width, height), Math.round(width * 3));

/** One or two things with no ground, for small places and coloured cards. */
export const spot = (hero: Thing, front?: Thing, pixels = 240) =>
  picture(
    shape(100, 100, front ? put(hero, 44, 47, 82) + lifted(put(front, 75, 73, 42)) : put(hero, 50, 50, 92)),
    pixels,
  );

export const cloud = (x: number, y: number, size: number) =>
  moved(
    `translate(${x} ${y}) scale(${size / 60})`,
    area('M-20 10A10 10 0 0 1-19-10A16 16 0 0 1 11-14A12 12 0 0 1 20 10Z', white),
  );

function hills(floor: number, height: number) {
  const hill = (start: number, crest: number, end: number) =>
    `M0 ${floor + start}C110 ${floor + crest} 250 ${floor + crest} 375 ${floor + end}V${height}H0Z`;
  return faded(0.16, area(hill(-44, -6, -58), white)) + area(hill(8, -24, -12), mix(sky.main, sky.deep, 0.75));
}

function onStage(hero: Thing, cast: Cast, x: number, height: number) {
  const floor = 226;
  return picture(
    shape(
      375,
      height,
      faded(0.16, disc(x, 132, 108, white)),
      faded(0.2, disc(x, 132, 80, white)),
      faded(0.3, cloud(42, 150, 52), cloud(x > 200 ? 120 : 338, 122, 36)),
      hills(floor, height),
      moved(`translate(${x - 80 * 1.55} ${floor - 125 * 1.55}) scale(1.55)`, group(hero, cast)),
    ),
    1020,
  );
}

/** The foot of a blue status page. Its heading and buttons take the left column, so the hero keeps right. */
export const statusStage = (hero: Thing, cast: Cast = {}) => onStage(hero, cast, 252, 264);

/** The foot of a blue page, with free ground under the hero for the button that lies over it, above the home bar too. */
export const centreStage = (hero: Thing, cast: Cast = {}) => onStage(hero, cast, 188, 348);

/** The middle of a blue page. */
export const halo = (hero: Thing, cast: Cast = {}) =>
  picture(
    shape(
      180,
      156,
      faded(0.16, disc(90, 78, 77, white)),
      faded(0.22, disc(90, 78, 60, white)),
      moved('translate(10 2)', group(hero, cast)),
    ),
    810,
  );

/** Quiet shapes that text can lie on. */
const ripples = (width: number, height: number, colour = white) =>
  faded(0.08, disc(width * 0.94, height * 0.12, width * 0.36, colour)) +
  faded(0.08, disc(width * 0.94, height * 0.12, width * 0.22, colour)) +
  faded(0.07, ring(width * 0.03, height * 0.86, width * 0.2, colour, width * 0.07)) +
  faded(
    0.08,
    area(
      `M0 ${height * 0.9}C${width * 0.35} ${height * 1.02} ${width * 0.6} ${height * 0.62} ${width} ${height * 0.72}V${height}H0Z`,
      colour,
    ),
  );

const ground = (hue: Hue, width: number, height: number, ...parts: string[]) =>
  shape(
    width,
    height,
    rect(0, 0, width, height, 0, shade(hue.deep, hue.main)),
    ripples(width, height, mix(hue.light, white, 0.35)),
    ...parts,
  );

export const backdrop = (hue: Hue, width: number, height: number, ...parts: string[]) =>
  picture(ground(hue, width, height, ...parts), Math.round(width * 2.6));

export const paleBackdrop = (width: number, height: number, ...parts: string[]) =>
  picture(
    shape(width, height, rect(0, 0, width, height, 0, white), ripples(width, height, sky.main), ...parts),
    Math.round(width * 2.6),
  );

/** A hero with its company, `size` high, for the free corner of a banner. */
export const cluster = (x: number, y: number, size: number, hero: Thing, { front, left, right }: Cast = {}) =>
  moved(
    `translate(${x} ${y}) scale(${size / 100})`,
    faded(0.16, disc(0, 0, 52, white)),
    left ? put(left, -50, -24, 26, -12) : sparkle(-48, -24, 7),
    right ? put(right, 44, -38, 24, 10) : sparkle(44, -38, 5),
    put(hero, 0, 0, 80),
    front ? lifted(put(front, 34, 28, 38)) : '',
  );

/** White text lies on the left. The flat colour leaves the whole palette to the objects. */
export const banner = (colour: string, width: number, height: number, ...parts: string[]) =>
  picture(
    shape(width, height, rect(0, 0, width, height, 0, colour), ripples(width, height), ...parts),
    Math.round(width * 2.6),
  );

/** Like `banner`, where the page supplies the colour. */
export const overlay = (width: number, height: number, ...parts: string[]) =>
  picture(
    shape(
      width,
      height,
      faded(
        0.1,
        area(`M0 ${height - 30}C130 ${height + 6} 240 ${height - 84} ${width} ${height - 66}V${height}H0Z`, white),
      ),
      ...parts,
    ),
    Math.round(width * 2.6),
  );

// Steps by irrational shares spread things evenly and land in the same places on every run.
export const scattered = (
  count: number,
  width: number,
  height: number,
  draw: (x: number, y: number, at: number) => string,
) => times(count, at => draw(((0.3 + at * 0.7549) % 1) * width, ((0.15 + at * 0.5698) % 1) * height, at));

export const confetti = (count: number, width: number, height: number, colours = [white, sun.light, sky.pale]) =>
  scattered(count, width, height, (x, y, at) => {
    const colour = colours[at % colours.length];
    if (at % 4 === 0) return sparkle(x, y, 6, colour);
    return at % 4 === 1
      ? disc(x, y, 2.5, colour)
      : moved(`rotate(${at * 47} ${x} ${y})`, rect(x, y, 9, 3.6, 1.8, colour));
  });

export const rays = (x: number, y: number) =>
  faded(
    0.1,
    times(12, at => moved(`translate(${x} ${y}) rotate(${at * 30})`, area('M0 0L-52-400H52Z', white))),
  );

export const wallpaper = (width: number, height: number, tiles: Shape[], step: number) => {
  const columns = Math.ceil(width / step) + 1;
  return times(columns * (Math.ceil(height / step) + 1), at => {
    const row = Math.floor(at / columns);
    const column = at % columns;
    return put(
      tiles[(column + row * 2) % tiles.length],
      (column + (row % 2) / 2) * step,
      row * step + step / 3,
      step * 0.46,
      at % 2 ? 14 : -14,
    );
  });
};

/** Two people with something between them. */
export const duo = (
  hue: Hue,
  first: Thing,
  between: Thing,
  second: Thing,
  { left, right }: Required<Omit<Cast, 'front'>>,
) =>
  shape(
    250,
    150,
    moved('translate(5 2) scale(1.5 1.08)', area(blob, shade(hue.pale, hue.light))),
    faded(0.13, oval(125, 139, 92, 5, ink)),
    stand(first, 72, 137, 88),
    stand(second, 180, 137, 88),
    lifted(stand(between, 126, 141, 62)),
    put(left, 28, 34, 30, -10),
    put(right, 222, 28, 28, 14),
  );
