import { useRef } from 'react';
import { useFocus } from '@/components';
import { restoreDraftRecords } from '@/features/renew/basket/heldRecords';
import { useAppDispatch } from '@/store/hooks';
import { putBackOrder, setOrderIdSelected } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft, type PaymentVoucher } from '@/store/slices/voucher';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { currentOrderId, successorOf } from './paidCheck';

interface Kept {
  id?: string;
  order: RootState['order'];
  voucher: PaymentVoucher | null;
  basketOrder: string | null;
  /** The order is made anew from their records, which a shop that is left while it loads has dropped. */
  products: RootState['products'];
  params?: object;
}

/**
 * A link may open the shop or the inbox over a payment page, and they select and draft orders of their own. `takeUp` is
 * for coming into view: it puts back what the last `keep` has seen.
 */
export function useOwnOrder(params?: object) {
  const dispatch = useAppDispatch();
  const kept = useRef<Kept>(undefined);

  function keep() {
    const state = store.getState();
    const { order, voucher, payment, products } = state;
    kept.current = {
      id: currentOrderId(state),
      order,
      voucher: voucher.selectedVoucherPaymentDraft,
      basketOrder: payment.basketOrder,
      products,
      params,
    };
  }

  return {
    keep,
    /** `isBasket` lets go of an order in whose place the shop has ordered the same basket since. */
    takeUp({ isBasket = false } = {}) {
      const own = kept.current;
      const state = store.getState();
      const id = currentOrderId(state);
      const { order, payment } = state;
      // Who navigates to an open page, and does not go back to it, brings it an order.
      if (!own?.id || own.params !== params) return keep();
      const ownId = successorOf(state, own.id);
      if (ownId !== own.id && id === ownId && order.draft.orderId === ownId) return keep();
      const isKnown = id === own.id && order.draft.orderId === own.order.draft.orderId;
      // The shop selects none, and the server then answers with its latest. In a basket's place that is the same basket.
      if (isKnown && (isBasket || order.orderIdSelected === own.order.orderIdSelected)) return;

      if (isBasket && payment.basketOrder !== own.basketOrder) {
        dispatch(setOrderIdSelected(payment.basketOrder));
      } else {
        dispatch(putBackOrder({ ...own.order, orderIdSelected: ownId }));
        dispatch(restoreDraftRecords(own.products));
        dispatch(setSelectedVoucherPaymentDraft(own.voucher));
      }
    },
  };
}

/** For a page that was opened for one order and never loads another: a channel's, or a choice of vouchers. */
export function useChannelOrder(params?: object) {
  const { takeUp } = useOwnOrder(params);
  useFocus(takeUp);
}
