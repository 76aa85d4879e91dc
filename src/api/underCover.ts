import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';

/** Keeps the loading cover up while the step runs. One that another step has asked for since is left to that step. */
export const underCover =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async (dispatch, getState) => {
    dispatch(setLoading(true));
    const { requestId } = getState().modal;
    try {
      return await dispatch(step);
    } finally {
      if (getState().modal.requestId === requestId) dispatch(setLoading(false));
    }
  };
