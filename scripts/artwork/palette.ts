/*
 * Turns the app's theme colours into six-digit hex text and groups them into hues of four shades,
 * with which the artwork is drawn. Constants are built from one another, so their order matters:
 * `white` must exist before the first `hue`.
 */
import { Color } from '../../src/components/theme/colors';

const hex = (channels: number[]) => `#${channels.map(value => value.toString(16).padStart(2, '0')).join('')}`;
/**
 * Splitting at everything but digits leaves an empty first piece, which the slice skips: `rgb(0,
 * 128, 255)` gives `#0080ff`. An alpha value is dropped.
 */
const themed = (name: keyof typeof Color) => hex(Color[name].split(/\D+/).slice(1, 4).map(Number));

/**
 * A share of 0 returns `from` and 1 returns `to`; black to white at 0.72 is `#b8b8b8`.
 */
export function mix(from: string, to: string, share: number) {
  const channel = (colour: string, at: number) => parseInt(colour.slice(at, at + 2), 16);
  return hex([1, 3, 5].map(at => Math.round(channel(from, at) * (1 - share) + channel(to, at) * share)));
}

export const white = themed('white');
export const ink = themed('grey100');
export const slate = themed('grey75');
export const silver = themed('grey50');
export const mist = themed('grey25');
export const snow = themed('grey15');
export const navy = '#133d7c';

export type Hue = { deep: string; main: string; light: string; pale: string };

const hue = (deep: string, main: string, light: string): Hue => ({ deep, main, light, pale: mix(light, white, 0.72) });

export const sky = hue(themed('skyBlue125'), themed('skyBlue100'), themed('skyBlue50'));
export const lime = hue(themed('limeGreen125'), themed('limeGreen100'), themed('limeGreen50'));
export const forest = hue(themed('forestGreen125'), themed('forestGreen100'), themed('forestGreen50'));
export const sun = hue(themed('sunnyYellow125'), themed('sunnyYellow100'), themed('sunnyYellow75'));
export const orange = hue(themed('freshOrange125'), themed('freshOrange100'), themed('freshOrange50'));
export const violet = hue('#663ba0', themed('purple'), '#c3abe8');
export const rose = hue(themed('red'), '#ef4454', '#ffa9b4');
export const grey = hue(slate, silver, '#ccd4de');
/**
 * Takes the deep shade of `sky` as its main one, so it must come after it.
 */
export const ocean = hue(navy, sky.deep, '#5cb8ec');
