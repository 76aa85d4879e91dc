import { underCover } from '@/api/underCover';
import { briefly } from '@/components';
import { getPlanRemaining } from '@/features/quota/actions';
import { knownCredit } from '@/features/quota/credit';
import type { RootState, Thunk } from '@/store/types';
import { shownOrder } from './paymentRequest';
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

/** A balance that could not be loaded is the server's to judge. */
export const exceedsCredit = (state: RootState) =>
  (knownCredit(state) ?? Infinity) < (shownOrder(state)?.payment_amount ?? 0);

/** Asked after a refusal, since calls use up credit, too. */
export const isCreditUsedUp: Thunk<boolean> = async (dispatch, getState) => {
  await dispatch(underCover(briefly(getPlanRemaining())));
  return exceedsCredit(getState());
};
