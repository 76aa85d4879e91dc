import { underCover } from '@/api/underCover';
import { asNewErrand, briefly } from '@/components';
import { clearOrderDetail, setOrder } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';
import { isOrderRefused } from '../actions';

/**
 * For a press that chooses anew what is then ordered: an order of its own, whatever the errand before has ordered. The
 * server also refuses a price that has changed since its list was loaded, so `loadPrices` follows a refusal.
 */
export const orderAnew =
  <Result>(step: Thunk<Result>, loadPrices?: Thunk<unknown>): Thunk<Result> =>
  async dispatch => {
    const order = asNewErrand(async run => {
      run(setOrder({ payment: null, voucher: null }));
      run(setSelectedVoucherPaymentDraft(null));
      run(clearOrderDetail());
      return run(step);
    });
    try {
      return await dispatch(order);
    } catch (failure) {
      if (loadPrices && isOrderRefused(failure)) await dispatch(underCover(briefly(loadPrices)));
      throw failure;
    }
  };
