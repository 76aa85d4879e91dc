import { setLoading } from '@/store/slices/modal';
import type { Thunk, Visit } from '@/store/types';

const running = new WeakMap<Visit, number>();

/** Keeps the loading cover up while the step runs. One within another, or beside it, leaves it up for that. */
export const underCover =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async (dispatch, _, visit) => {
    const others = () => running.get(visit) ?? 0;
    running.set(visit, others() + 1);
    dispatch(setLoading(true));
    try {
      return await dispatch(step);
    } finally {
      running.set(visit, others() - 1);
      if (others() === 0) dispatch(setLoading(false));
    }
  };
