import { logFailure } from '@/components';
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

/** Loads them side by side, and answers which have failed. */
export const loadParts =
  (loads: PartLoads): Thunk<Part[]> =>
  async dispatch => {
    const lost: Part[] = [];
    const parts = Object.keys(loads) as Part[];
    const load = async (part: Part) => {
      const step = loads[part];
      if (!step) return;
      await dispatch(step).catch(failure => {
        logFailure(failure);
        if (!isEmptyList(failure)) lost.push(part);
      });
    };
    await Promise.all(parts.map(load));
    return lost;
  };
