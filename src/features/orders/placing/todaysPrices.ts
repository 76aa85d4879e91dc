import { underCover } from '@/api/underCover';
import { showNotice } from '@/components';
import type { Thunk } from '@/store/types';
import { complainTo, withVisit } from '@/store/visits';
import { numberWithSeparator } from '@/utils/numbers';
import { isOrderRefused } from '../actions';
import { draftLines, holdsGonePackage, listedTotal } from './lines';

interface Prices<Result> {
  load: Thunk<unknown>;
  /** Follows once the lists say another price, in place of any word about the refusal. */
  ifChanged: (failure: unknown) => Thunk<Result>;
}

/** The server refuses a price that has changed since its list was loaded. So after a refusal the lists are loaded anew. */
export const mindingPrices =
  <Result>(place: Thunk<Result>, { load, ifChanged }: Prices<Result>): Thunk<Result> =>
  async (dispatch, getState, visit) => {
    const untold: (() => void)[] = [];
    try {
      return await dispatch(withVisit({ ...visit, complain: show => void untold.push(show) }, place));
    } catch (failure) {
      const refused = getState();
      if (isOrderRefused(failure)) {
        await dispatch(underCover(load));
        if (visit.isHere() && holdsGonePackage(getState())) {
          dispatch(showNotice('packageGone', { type: 'reminder' }));
          throw failure;
        }
      }
      const hasLostItems = draftLines(getState()).length < draftLines(refused).length;
      // The page has told that their sale has ended, and the lower total is no new price.
      if (hasLostItems && getState().popup.isShow) throw failure;
      const [former, listed] = [refused, getState()].map(listedTotal);
      const isChanged = former !== null && listed !== null && listed !== former;
      if (isChanged && visit.isHere()) return dispatch(ifChanged(failure));
      untold.forEach(show => complainTo(visit, show));
      throw failure;
    }
  };

/** For a press whose price stands on the page: the next one orders at the new one. */
export const tellPrice =
  (failure: unknown): Thunk<never> =>
  async (dispatch, getState) => {
    const amount = numberWithSeparator(listedTotal(getState()));
    dispatch(showNotice('priceChanged', { type: 'reminder', descParams: { amount } }));
    throw failure;
  };
