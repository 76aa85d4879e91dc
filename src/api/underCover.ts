import { setLoading } from '@/store/slices/modal';
import type { AppDispatch, Thunk, Visit } from '@/store/types';

const covered = new Set<{ dispatch: AppDispatch; visit: Visit }>();

/** Keeps the loading cover up while the step runs, whatever else ends meanwhile, within it or beside it. */
export const underCover =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async (dispatch, _, visit) => {
    const own = { dispatch, visit };
    covered.add(own);
    dispatch(setLoading(true));
    try {
      return await dispatch(step);
    } finally {
      covered.delete(own);
      dispatch(setLoading(false));
      for (const other of covered) {
        if (other.visit === visit || other.visit.isHere()) other.dispatch(setLoading(true));
      }
    }
  };
