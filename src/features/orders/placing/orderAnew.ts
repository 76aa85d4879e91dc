import { asNewErrand, briefly, showNotice } from '@/components';
import { inViewOf } from '@/store/errandRecords';
import { clearOrderDetail, setOrder } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { RootState, Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { mindingPrices, tellPrice } from './todaysPrices';

/**
 * For a press that chooses anew what is then ordered: an order of its own, whatever the errand before has ordered. The
 * server also refuses a price that has changed since its list was loaded, so `loadPrices` follows a refusal.
 */
export const orderAnew =
  <Result>(step: Thunk<Result>, loadPrices?: Thunk<unknown>): Thunk<Result> =>
  dispatch =>
    dispatch(
      asNewErrand(async dispatch => {
        dispatch(setOrder({ payment: null, voucher: null }));
        dispatch(setSelectedVoucherPaymentDraft(null));
        dispatch(clearOrderDetail());
        return dispatch(loadPrices ? mindingPrices(step, { load: briefly(loadPrices), ifChanged: tellPrice }) : step);
      }),
    );

type Shelf = 'basket' | 'gift' | 'subscription';

/** The user has gone back to this page from an order of the same shelf, or changes that order here. */
function hasLeftVoucher(shelf: Shelf, state: RootState) {
  const { placed, errands } = state.payment;
  const left = placed.findLast(order => order.shelf === shelf && order.orderId !== null);
  return (
    left !== undefined && left.errand >= errands.inView && !isEmpty(inViewOf(left.errand, state).order.draft.voucher)
  );
}

/** For a page with an errand of its own, below the payment page. That one offers the voucher again. */
export const tellingOfVoucher =
  <Result>(shelf: Shelf, order: Thunk<Result>): Thunk<Result> =>
  async (dispatch, getState) => {
    const losesVoucher = hasLeftVoucher(shelf, getState());
    const result = await dispatch(order);
    if (losesVoucher) dispatch(showNotice('voucherTakenOff', { type: 'reminder' }));
    return result;
  };
