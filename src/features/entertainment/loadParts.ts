import { logFailure } from '@/components';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';

/** What the hub and its play tab load, each for a section or a page of its own. */
export type Part =
  | 'mixtape'
  | 'podcast'
  | 'toppodcast'
  | 'films'
  | 'filmTexts'
  | 'games'
  | 'video'
  | 'article'
  | 'comic'
  | 'space'
  | 'reward'
  | 'stamps';

export type PartLoads = Partial<Record<Part, Thunk<unknown> | false>>;

/** The content service answers so when it has nothing, which no other try would change. */
const isEmptyList = (failure: unknown) => Array.isArray(failure) && failure.length === 0;

/** Loads them side by side, tells of each as it ends, and answers which have failed. */
export const loadParts =
  (loads: PartLoads, onEnd: (part: Part, isLost: boolean) => void = doNothing): Thunk<Part[]> =>
  async dispatch => {
    const lost: Part[] = [];
    const parts = Object.keys(loads) as Part[];
    const load = async (part: Part) => {
      const step = loads[part];
      if (step) {
        await dispatch(step).catch(failure => {
          logFailure(failure);
          if (!isEmptyList(failure)) lost.push(part);
        });
      }
      // A step of its own, which no longer runs once the load has been called off.
      await dispatch(async () => onEnd(part, lost.includes(part)));
    };
    await Promise.all(parts.map(load));
    return lost;
  };
