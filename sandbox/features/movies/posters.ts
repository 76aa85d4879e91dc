import type { Shot } from '../videos/shots';

/** By the film's slug. */
export const posters: Record<string, Pick<Shot, 'set' | 'cast'>> = {
  pulang: {
    set: 'hill',
    cast: [
      ['man-biking', 50, 62],
      ['cat', 80, 22],
    ],
  },
  ombak: {
    set: 'tender',
    cast: [
      ['water-wave', 50, 60],
      ['sailboat', 60, 30, undefined, 48],
    ],
  },
  koper: {
    set: 'station',
    cast: [
      ['luggage', 34, 46],
      ['luggage', 66, 46],
      ['shortcake', 50, 24, undefined, 46],
    ],
  },
  listrik: {
    set: 'dark',
    cast: [
      ['office-building', 50, 74],
      ['candle', 78, 26],
    ],
  },
};
