import type { Thunk } from '@/store/types';
import { unasked } from '@/store/visits';
import { CALLED_OFF } from '@/utils/constants';

const RETRY_DELAY = 3000;
const LAST_TRY = 10_000;

/**
 * For `useLoad`, which ends the attempts with its screen. Rejects as the last attempt does. What has hung is not tried
 * again: the user has waited long enough to be told.
 */
export const withRetries =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async dispatch => {
    const lastTry = Date.now() + LAST_TRY;
    for (;;) {
      try {
        return await dispatch(unasked(step));
      } catch (failure) {
        if (failure === CALLED_OFF || Date.now() + RETRY_DELAY > lastTry) throw failure;
        await new Promise(resolve => setTimeout(resolve, RETRY_DELAY));
      }
    }
  };
