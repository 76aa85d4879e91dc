import type { Thunk } from '@/store/types';
import { CALLED_OFF } from '@/utils/constants';

const RETRIES = 3;
const RETRY_DELAY = 3000;

/** For `useLoad`, which ends the attempts with its screen. Rejects as the last attempt does. */
export const withRetries =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async (dispatch, _, visit) => {
    for (let attempt = 0; attempt < RETRIES; attempt++) {
      try {
        return await dispatch(step);
      } catch (failure) {
        if (failure === CALLED_OFF) throw failure;
        await new Promise(resolve => setTimeout(resolve, RETRY_DELAY));
        // Whoever gets the list after all need not read that it failed before.
        visit.complain?.();
      }
    }
    return dispatch(step);
  };
