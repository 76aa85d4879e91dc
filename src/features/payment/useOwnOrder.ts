import { useRef } from 'react';
import { useFocus } from '@/components';
import { isGiftOrRequestId } from '@/features/paymentStatus/result/orderQuery';
import { restorePackages } from '@/features/renew/basket/heldRecords';
import type { BundleMap } from '@/store/catalogueRecords';
import { useAppDispatch } from '@/store/hooks';
import { putBackOrder, setOrderIdSelected, type OrderDraft } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft, type PaymentVoucher } from '@/store/slices/voucher';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { currentOrderId, isMadeAnewAs } from './paidCheck';

interface Kept {
  id?: string;
  order: RootState['order'];
  voucher: PaymentVoucher | null;
  /** The order is made anew from their records, and a shop that is left while it loads has dropped them. */
  packages: BundleMap;
  params?: object;
}

const isFromBasket = ({ orderId, autorenewal }: OrderDraft) =>
  Boolean(orderId) && !autorenewal && !isGiftOrRequestId(orderId) && !/^ca-/i.test(orderId ?? '');

/**
 * A link may open the shop or the inbox over a payment page, and they select and draft orders of their own. `takeUp` is
 * for coming into view: it puts back what the last `keep` has seen.
 */
export function useOwnOrder(params?: object) {
  const dispatch = useAppDispatch();
  const kept = useRef<Kept>(undefined);

  function keep() {
    const state = store.getState();
    const { order, voucher, products } = state;
    kept.current = {
      id: currentOrderId(state),
      order,
      voucher: voucher.selectedVoucherPaymentDraft,
      packages: products.bundleData,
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
      const { draft } = state.order;
      // Who navigates to an open page, and does not go back to it, brings it an order. So do its own re-creations.
      if (!own?.id || own.params !== params || isMadeAnewAs(state, own.id, id)) return keep();
      if (id === own.id && draft.orderId === own.order.draft.orderId) return;

      if (isBasket && draft.orderId !== own.order.draft.orderId && isFromBasket(draft)) {
        dispatch(setOrderIdSelected(draft.orderId ?? null));
      } else {
        dispatch(putBackOrder({ ...own.order, orderIdSelected: own.id }));
        dispatch(restorePackages(own.packages, 'draft'));
        dispatch(setSelectedVoucherPaymentDraft(own.voucher));
      }
    },
  };
}

/** For a page that pays or waits on one channel: it was opened for one order, and never loads another. */
export function useChannelOrder(params?: object) {
  const { takeUp } = useOwnOrder(params);
  useFocus(takeUp);
}
