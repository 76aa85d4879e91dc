import type { PlainAction, ValueAction } from './createSlice';
import type { ErrandRecord } from './slices/payment';
import type { AppDispatch, RootState, Thunk } from './types';

/**
 * Whoever chooses something to buy, to give or to ask for begins an errand. `state.order` and the chosen voucher are
 * those of the errand in view. A step goes on with the errand that it was started for, however late its answers come.
 */
export const BEGIN_ERRAND = 'BEGIN_ERRAND';
export const TAKE_UP_ERRAND = 'TAKE_UP_ERRAND';

let newest = 0;

export const errandInView = ({ payment }: RootState) => payment.errands.inView;

/** Brings a new errand into view, which begins as a copy of the one before. */
export const beginErrand = (): ValueAction<number> => ({ type: BEGIN_ERRAND, value: ++newest });
export const takeUpErrand = (errand: number): ValueAction<number> => ({ type: TAKE_UP_ERRAND, value: errand });

const recordInView = ({ order: { cart, ...order }, voucher }: RootState): ErrandRecord => ({
  order,
  voucher: voucher.selectedVoucherPaymentDraft,
});

const withRecord = (state: RootState, errand: number, own: ErrandRecord): RootState => {
  const { order, voucher, payment } = state;
  const { inView, others } = payment.errands;
  return {
    ...state,
    order: { ...own.order, cart: order.cart },
    voucher: { ...voucher, selectedVoucherPaymentDraft: own.voucher },
    payment: { ...payment, errands: { inView: errand, others: { ...others, [inView]: recordInView(state) } } },
  };
};

/** The state with this errand in view. One that has ended with its session leaves it as it is. */
export function inViewOf(errand: number, state: RootState): RootState {
  const { inView, others } = state.payment.errands;
  return errand === inView || !others[errand] ? state : withRecord(state, errand, others[errand]);
}

export const withNewErrand = (errand: number, state: RootState) => withRecord(state, errand, recordInView(state));

/** Runs the step, and all that it dispatches, for this errand. */
export const inErrand =
  <Result>(errand: number, step: Thunk<Result>): Thunk<Result> =>
  (dispatch, getState, visit) => {
    const own = ((action: PlainAction | Thunk<unknown>) =>
      dispatch(typeof action === 'function' ? inErrand(errand, action) : { errand, ...action })) as AppDispatch;
    return step(own, () => inViewOf(errand, getState()), visit);
  };
