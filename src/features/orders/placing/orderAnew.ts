import { asNewErrand } from '@/components';
import { clearOrderDetail, clearOrderIdSelected, setOrder } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';

/** For a press that chooses anew what is then ordered: an order of its own, whatever the errand before has ordered. */
export const orderAnew = <Result>(step: Thunk<Result>): Thunk<Result> =>
  asNewErrand(async run => {
    run(setOrder({ orderId: undefined, payment: null, voucher: null }));
    run(setSelectedVoucherPaymentDraft(null));
    run(clearOrderIdSelected());
    run(clearOrderDetail());
    return run(step);
  });
