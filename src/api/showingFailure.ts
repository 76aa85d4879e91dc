import { setDefaultPopup } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { markSession } from './staleRequests';

/** Raises the generic popup when the step fails, unless its session has ended meanwhile. */
export const showingFailure =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async dispatch => {
    const hasSessionEnded = markSession();
    try {
      return await dispatch(step);
    } catch (failure) {
      if (!hasSessionEnded()) dispatch(setDefaultPopup());
      throw failure;
    }
  };
