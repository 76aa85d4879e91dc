import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';

/** Keeps the loading cover up while the step runs. */
export const underCover =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async dispatch => {
    dispatch(setLoading(true));
    try {
      return await dispatch(step);
    } finally {
      dispatch(setLoading(false));
    }
  };
