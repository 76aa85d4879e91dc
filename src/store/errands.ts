import type { PlainAction, ValueAction } from './createSlice';
import { BEGIN_ERRAND, inViewOf, TAKE_UP_ERRAND } from './errandRecords';
import type { AppDispatch, RootState, Thunk } from './types';

/**
 * Whoever chooses something to buy, to give or to ask for begins an errand. `state.order` and the chosen voucher are
 * those of the errand in view. A step goes on with the errand that it was started for, however late its answers come.
 */
export const errandInView = ({ payment }: RootState) => payment.errands.inView;

/** Whether the payment request that is on its way is this errand's. */
export const isPayingHere = ({ payment }: RootState) => payment.requestErrand === payment.errands.inView;

let newest = 0;

/** Brings a new errand into view, which begins as a copy of the one before. */
export const beginErrand = (): ValueAction<number> => ({ type: BEGIN_ERRAND, value: ++newest });
export const takeUpErrand = (errand: number): ValueAction<number> => ({ type: TAKE_UP_ERRAND, value: errand });

/** Runs the step, and all that it dispatches, for this errand. */
export const inErrand =
  <Result>(errand: number, step: Thunk<Result>): Thunk<Result> =>
  (dispatch, getState, visit) => {
    const own = ((action: PlainAction | Thunk<unknown>) =>
      dispatch(typeof action === 'function' ? inErrand(errand, action) : { errand, ...action })) as AppDispatch;
    return step(own, () => inViewOf(errand, getState()), visit);
  };
