import { asNewErrand, briefly } from '@/components';
import { clearOrderDetail, setOrder } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';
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
