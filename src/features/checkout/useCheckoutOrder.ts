import { useState } from 'react';
import { useErrand, useLentStep } from '@/components';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { basketPage } from '@/features/payment/basketPage';
import { ORDER_PAID } from '@/features/payment/failures';
import { useSubmitOrder } from '@/features/payment/recreation';
import { useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { withVisit } from '@/store/visits';
import { EXPIRED_ORDER } from '@/utils/constants';
import { loadCheckout, loadMethod, openCheckout, type ShownMethod } from './loading';

export type LoadStatus = 'loading' | 'ready' | 'failed' | 'expired';

/** The selected order, once this screen has loaded it. The store may hold an earlier one until then. */
export function useCheckoutOrder(params?: object) {
  const detail = useAppSelector(state => state.order.detail);
  const selectedId = useAppSelector(state => state.order.orderIdSelected);
  const [loaded, setLoaded] = useState<LoadStatus>('loading');
  const [method, setMethod] = useState<ShownMethod>();
  useErrand(params, basketPage);
  // Whether a method may pay, and its balance suffices, depends on the amount.
  const reload = loadCheckout(setMethod);
  const { submitOrder, isRecreating } = useSubmitOrder({ create: placeOrder('renew'), reload });

  const { run } = useLentStep((): Thunk => async (dispatch, _, { isHere }) => {
    // The user may have come back from a page that is still making the order anew.
    if (isRecreating()) await submitOrder().catch(doNothing);
    // The page says by itself that its order did not come.
    await dispatch(withVisit({ isHere, complain: doNothing }, openCheckout(setMethod)));
  });

  function load(onLoaded?: () => void) {
    setLoaded('loading');
    setMethod(undefined);
    run().then(
      () => {
        setLoaded('ready');
        onLoaded?.();
      },
      (failure: unknown) => failure === ORDER_PAID || setLoaded(failure === EXPIRED_ORDER ? 'expired' : 'failed'),
    );
  }

  const isReplaced = Boolean(selectedId) && selectedId !== detail?.order_id;
  const held: LoadStatus = !detail ? 'failed' : isReplaced ? 'loading' : 'ready';
  const status = loaded === 'ready' ? held : loaded;

  return {
    status,
    order: status === 'ready' ? detail : null,
    method,
    refreshMethod: (shown: OrderDetail) => loadMethod(shown, setMethod),
    load,
    reload,
    submitOrder,
  };
}
