/*
 * Builds pictures as strings of SVG markup. Small functions return markup, `shape` joins it on a
 * box of known size, and `put` and `stand` place one shape inside another. Gradients and filters
 * are only referred to by name while drawing; `svgOf` adds their definitions at the end, so markup
 * has to pass through it before rendering. Emojis are trimmed once and then kept in a map shared
 * by all pictures.
 */
import { Resvg } from '@resvg/resvg-js';
import { ink, white } from './palette';
import { emojiBody, pictogramBody } from './sources';

/** Markup on its own box, which starts at 0, 0. */
export type Shape = { width: number; height: number; markup: string };

/** A shape of our own, or the name of an emoji. */
export type Thing = Shape | string;

/** What becomes a file: `pixels` is its width, more than one frame makes it a GIF, and a quality in `webp` a WebP. */
export type Picture = Shape & { pixels: number; frames?: string[]; frameMs?: number; opaque?: boolean; webp?: number };

export const shape = (width: number, height: number, ...parts: string[]): Shape => ({
  width,
  height,
  markup: parts.join(''),
});

export const picture = (source: Shape, pixels: number): Picture => ({ ...source, pixels });

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, across: number, down: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="${down}" fill="${fill}"/>`;

/**
 * The radius runs to the middle of the stroke: radius 29 with thickness 10 covers 24 to 34.
 */
export const ring = (x: number, y: number, radius: number, colour: string, thickness: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="${thickness}"/>`;

export const area = (outline: string, fill: string) => `<path d="${outline}" fill="${fill}"/>`;

export const line = (outline: string, colour: string, thickness: number, dashes = 'none') =>
  `<path d="${outline}" fill="none" stroke="${colour}" stroke-width="${thickness}" stroke-dasharray="${dashes}"
    stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * SVG places text by its baseline, so about a third of the size is added to centre it: middle 84
 * at size 24 gives 92.4.
 */
export const words = (text: string, x: number, middle: number, size: number, fill: string) =>
  `<text x="${x}" y="${middle + size * 0.35}" font-size="${size}" fill="${fill}" font-family="Urbanist"
    font-weight="800" text-anchor="middle">${text}</text>`;

/**
 * The opacity applies to the group as a whole, so overlapping parts do not show through one
 * another.
 */
export const faded = (opacity: number, ...parts: string[]) => `<g opacity="${opacity}">${parts.join('')}</g>`;
export const moved = (transform: string, ...parts: string[]) => `<g transform="${transform}">${parts.join('')}</g>`;
/**
 * The filter named here exists only in what `svgOf` writes, as does the one for `blurred`.
 */
export const lifted = (...parts: string[]) => `<g filter="url(#lift)">${parts.join('')}</g>`;
export const blurred = (...parts: string[]) => `<g filter="url(#blur)">${parts.join('')}</g>`;

/** Clips to an outline; `id` must differ between outlines that meet in one picture. */
export const clipped = (id: string, outline: string, ...parts: string[]) =>
  `<clipPath id="${id}">${outline}</clipPath><g clip-path="url(#${id})">${parts.join('')}</g>`;

/** A top-to-bottom gradient. Its name holds its colours, from which `svgOf` writes the definition. */
export const shade = (from: string, to: string) => `url(#shade-${from.slice(1)}-${to.slice(1)})`;

/**
 * The star is drawn with radius 10 around 0, 0, hence the division.
 */
export const sparkle = (x: number, y: number, radius: number, fill = white) =>
  moved(
    `translate(${x} ${y}) scale(${radius / 10})`,
    area('M0-10Q1.6-1.6 10 0Q1.6 1.6 0 10Q-1.6 1.6-10 0Q-1.6-1.6 0-10Z', fill),
  );

/**
 * Works for pictograms that paint with currentColor; parts with a fixed colour keep it.
 */
export const pictogram = (name: string, colour: string) =>
  shape(256, 256, pictogramBody(name).replaceAll('currentColor', colour));

export function svgOf({ width, height, markup }: Shape) {
  // Collects the gradient names found in the markup, each once, and reads the colours back out:
  // shade-1b2c63-4a5fb0 runs from #1b2c63 to #4a5fb0. Colours must have six digits, since a short
  // one would not match and its gradient would stay undefined. Without a match the Set is simply
  // empty.
  const gradients = [...new Set(markup.match(/shade-\w{6}-\w{6}/g))].map(id => {
    const [, from, to] = id.split('-');
    return `<linearGradient id="${id}" x2=".25" y2="1">
      <stop stop-color="#${from}"/><stop offset="1" stop-color="#${to}"/></linearGradient>`;
  });
  // The filter areas reach beyond the shape so that shadow and blur are not cut off, with extra
  // room below where the shadow falls. Filters would otherwise work in linear RGB, which changes
  // the tones.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" color-interpolation-filters="sRGB">
    <filter id="lift" x="-30%" y="-30%" width="160%" height="170%">
      <feDropShadow dy="1.5" stdDeviation="1.4" flood-color="${ink}" flood-opacity=".2"/></filter>
    <filter id="blur" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="2"/></filter>
    ${gradients.join('')}${markup}</svg>`;
}

const emojis = new Map<string, Shape>();

// Emojis fill their squares unevenly; cut to what is drawn, they can all stand on one line.
function trimmedEmoji(name: string) {
  // The body is drawn on a 32-unit box and rendered 96 pixels wide, so one unit is three pixels.
  const body = emojiBody(name);
  const side = 96;
  const options = { fitTo: { mode: 'width', value: side }, font: { loadSystemFonts: false } } as const;
  const { pixels } = new Resvg(svgOf(shape(32, 32, body)), options).render();
  // Every fourth byte is a pixel's opacity; pixels at 40 or less out of 255 are too faint to count
  // as an edge.
  const drawn = Array.from({ length: side * side }, (_, at) => at).filter(at => pixels[at * 4 + 3] > 40);
  // The 1 added takes in the last pixel's full width: columns 12 to 83 become units 4 to 28. At
  // least one pixel must be drawn, because Math.min of nothing is Infinity.
  const extent = (places: number[]) => [Math.min(...places), Math.max(...places) + 1].map(at => (at * 32) / side);
  const [left, right] = extent(drawn.map(at => at % side));
  const [top, bottom] = extent(drawn.map(at => Math.floor(at / side)));
  // Shifts the drawn part to 0, 0, where a shape's box has to start.
  return shape(right - left, bottom - top, moved(`translate(${-left} ${-top})`, body));
}

/**
 * Our own shapes pass through untouched; an emoji is rendered for measuring only the first time
 * its name comes up.
 */
export function shapeOf(thing: Thing) {
  if (typeof thing !== 'string') return thing;
  const emoji = emojis.get(thing) ?? trimmedEmoji(thing);
  emojis.set(thing, emoji);
  return emoji;
}

/** Centres a thing on a point; `size` is its longer side. */
export function put(thing: Thing, x: number, y: number, size: number, tilt = 0) {
  const { width, height, markup } = shapeOf(thing);
  const scale = size / Math.max(width, height);
  // SVG applies these from right to left: the centre moves to 0, 0, then the thing is scaled,
  // turned and carried to its place. That way it turns about its own centre.
  return moved(`translate(${x} ${y}) rotate(${tilt}) scale(${scale}) translate(${-width / 2} ${-height / 2})`, markup);
}

/** Stands a thing on a floor line. */
export function stand(thing: Thing, x: number, floor: number, size: number, tilt = 0) {
  const { width, height } = shapeOf(thing);
  // Raises the centre by half the drawn height. A thing twice as wide as high at size 100 is 50
  // high, so its centre is 25 above the floor. A tilt is not allowed for, so a corner may dip
  // below the line.
  return put(thing, x, floor - (size * height) / Math.max(width, height) / 2, size, tilt);
}

/**
 * The box keeps its size, so corners can reach outside it after turning.
 */
export function tilted(thing: Thing, angle: number) {
  const { width, height, markup } = shapeOf(thing);
  return shape(width, height, moved(`rotate(${angle} ${width / 2} ${height / 2})`, markup));
}

/** The whole of a shape, centred on a box of other proportions. */
export function framed(source: Shape, width: number, height: number) {
  // The smaller ratio makes both sides fit. A 110 by 126 shape in a 200 by 100 box gets 100 / 126;
  // multiplied by the longer side, as `put` expects, that is a size of 100.
  const scale = Math.min(width / source.width, height / source.height);
  return shape(width, height, put(source, width / 2, height / 2, Math.max(source.width, source.height) * scale));
}
