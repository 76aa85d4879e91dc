import type { SetName } from '../../../scripts/artwork/comics/sets';
import type { Words } from '../catalogue/products';

export type Motion = 'bob' | 'across' | 'back' | 'rise' | 'sway' | 'pulse';

/** An emoji, its place and height in percent of the picture, how it moves, and how far it hangs above the floor. */
export type Player = [thing: string, x: number, size: number, motion?: Motion, up?: number];

export interface Shot {
  set: SetName;
  cast: Player[];
  line: Words;
}

export const shot = (set: SetName, line: Words, ...cast: Player[]): Shot => ({ set, line, cast });
