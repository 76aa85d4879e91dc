import { briefly } from '@/components';
import { getPlanRemaining } from '@/features/quota/actions';
import type { RootState, Thunk } from '@/store/types';
import { getEwalletDanaBalance } from './wallets/actions';

type Test = (state: RootState) => boolean;

/** The user may have topped up outside the app, so nobody is refused by a balance that was read before. */
const staysShort =
  (isShort: Test, readBalance: Thunk<unknown>): Thunk<boolean> =>
  async (dispatch, getState) => {
    if (!isShort(getState())) return false;
    await dispatch(briefly(readBalance));
    return isShort(getState());
  };

export const isCreditShort = (isShort: Test) => staysShort(isShort, getPlanRemaining());
export const isDanaShort = (isShort: Test) => staysShort(isShort, getEwalletDanaBalance());
