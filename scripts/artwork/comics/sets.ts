/*
 * Paints the backgrounds on which comic panels and covers play. The table describes each set by
 * colours, things at the back and an optional weather function, and drawSet turns one entry into
 * markup for a given size. Positions are shares of the panel, but the sizes of things are fixed
 * units, so a set fits different widths without its furniture being scaled.
 */
import { area, disc, faded, line, moved, put, rect, shade, sparkle, times, type Thing } from '../canvas';
import { mix, white } from '../palette';

/** Where a panel plays: a wall or a sky, a floor, and what stands at the back. Places count in percent. */
type Set = {
  wall: [top: string, bottom: string];
  floor: string;
  /** The floor's share of the height. */
  depth?: number;
  back?: [thing: Thing, x: number, y: number, size: number][];
  weather?: (width: number, height: number) => string;
};

const rain = (width: number, height: number) =>
  faded(
    0.45,
    times(46, at => {
      // Fractional parts of fixed multiples scatter the drops without a random source, so the same
      // size gives the same picture on each run. For at = 1, width 688 and height 320 the drop
      // starts near 565, 182.
      const [x, y] = [((at * 0.7549) % 1) * (width + 60), ((at * 0.5698) % 1) * height];
      return line(`M${x} ${y}l-9 34`, white, 3);
    }),
  );

/**
 * Uses the same scattering as the rain, but keeps to the upper 60 or 70 % of the space above the
 * floor. Each at divisible by 5 becomes a sparkle, the others small discs.
 */
const stars = (width: number, height: number) =>
  times(18, at =>
    at % 5 === 0
      ? sparkle(((at * 0.7549) % 1) * width, ((at * 0.5698) % 1) * height * 0.6, 7, '#fff3c4')
      : disc(((at * 0.7549) % 1) * width, ((at * 0.5698) % 1) * height * 0.7, 2.4, '#dfe9ff'),
  );

/**
 * Seven wedges turned by 51 degrees nearly close the circle, 7 * 51 = 357. They are 900 units long
 * and overshoot the panel, so they depend on the clipping in drawPanel.
 */
const beams = (width: number, height: number) =>
  faded(
    0.16,
    times(7, at =>
      moved(`translate(${width / 2} ${height * 0.55}) rotate(${at * 51})`, area('M0 0L-60-900H60Z', white)),
    ),
  );

export const sets = {
  room: {
    wall: ['#ffe9cf', '#ffd3a3'],
    floor: '#b9794c',
    back: [
      ['window', 82, 32, 120],
      ['framed-picture', 14, 28, 80],
    ],
  },
  roomAtNight: {
    wall: ['#27356b', '#3c4d8f'],
    floor: '#2a2450',
    back: [
      ['night-with-stars', 83, 32, 120],
      ['framed-picture', 14, 30, 74],
    ],
  },
  dark: { wall: ['#10152e', '#1b2347'], floor: '#0c1024' },
  hall: {
    wall: ['#d9f0e4', '#b5dfc9'],
    floor: '#8a9a7c',
    back: [
      ['door', 18, 50, 210],
      ['door', 84, 50, 210],
    ],
  },
  street: {
    wall: ['#aee4fb', '#e6f8ff'],
    floor: '#8b95a5',
    back: [
      ['house', 16, 52, 190],
      ['house-with-garden', 80, 50, 210],
      ['cloud', 50, 14, 90],
    ],
  },
  rain: {
    wall: ['#5f7690', '#93a9bd'],
    floor: '#4d5b6c',
    back: [
      ['houses', 22, 52, 200],
      ['cloud', 74, 12, 130],
      ['cloud', 30, 8, 110],
    ],
    weather: rain,
  },
  hill: {
    wall: ['#141a3f', '#3d3f7d'],
    floor: '#1d3a35',
    depth: 0.24,
    back: [
      ['full-moon', 84, 18, 74],
      ['evergreen-tree', 10, 60, 150],
    ],
    weather: stars,
  },
  station: {
    wall: ['#ffd9a8', '#fff0d6'],
    floor: '#7e8798',
    back: [
      ['station', 18, 50, 180],
      ['sun', 82, 18, 74],
    ],
  },
  carriage: {
    wall: ['#c9e7f5', '#9fd0e6'],
    floor: '#53627a',
    back: [
      ['sunrise-over-mountains', 22, 34, 150],
      ['sunrise-over-mountains', 78, 34, 150],
    ],
  },
  school: {
    wall: ['#fff3cf', '#ffe29a'],
    floor: '#c28f52',
    back: [
      ['door', 12, 48, 200],
      ['bell', 86, 16, 56],
    ],
  },
  stall: {
    wall: ['#2c1b3a', '#5a2f4b'],
    floor: '#3a2130',
    back: [
      ['red-paper-lantern', 12, 22, 92],
      ['red-paper-lantern', 88, 22, 92],
    ],
  },
  garden: {
    wall: ['#b8ecff', '#effbff'],
    floor: '#9aa4b4',
    back: [
      ['potted-plant', 9, 62, 110],
      ['office-building', 84, 44, 190],
    ],
  },
  field: {
    wall: ['#9fdcff', '#e3f6ff'],
    floor: '#4aa55c',
    depth: 0.34,
    back: [['palm-tree', 90, 42, 150]],
  },
  space: {
    wall: ['#0f1440', '#43307a'],
    floor: '#5d4a9c',
    depth: 0.16,
    back: [['ringed-planet', 84, 20, 100]],
    weather: stars,
  },
  lab: {
    wall: ['#dfe8f5', '#b9c9e2'],
    floor: '#7b8aa8',
    back: [
      ['control-knobs', 12, 30, 84],
      ['alembic', 88, 44, 90],
    ],
  },
  crossing: {
    wall: ['#ffcf9e', '#ffe9d2'],
    floor: '#5b6270',
    back: [
      ['vertical-traffic-light', 90, 40, 150],
      ['office-building', 14, 44, 190],
    ],
  },
  drama: { wall: ['#ff7a59', '#ffb347'], floor: '#d95a3a', weather: beams },
  tender: { wall: ['#ffd1dc', '#ffeef2'], floor: '#f2a7ba', weather: beams },
} satisfies Record<string, Set>;

/**
 * The names come from the table itself: satisfies checks the entries against Set but keeps their
 * exact keys, so a misspelt set in a story fails to compile.
 */
export type SetName = keyof typeof sets;

export function drawSet(name: SetName, width: number, height: number) {
  // The annotation widens the entry to Set. Without it, fields that some sets leave out, such as
  // back in dark, could not be read with a default here.
  const { wall, floor, depth = 0.2, back = [], weather }: Set = sets[name];
  const ground = height * (1 - depth);
  // The floor is painted last and hides whatever hangs below the ground line, such as the lower
  // beams. Weather gets the height down to that line, 304 for the hill in a panel of 400, not the
  // whole panel.
  return [
    rect(0, 0, width, height, 0, shade(wall[0], wall[1])),
    faded(0.85, ...back.map(([thing, x, y, size]) => put(thing, (x * width) / 100, (y * height) / 100, size))),
    weather?.(width, ground) ?? '',
    rect(0, ground, width, height - ground, 0, shade(mix(floor, white, 0.12), floor)),
  ].join('');
}
