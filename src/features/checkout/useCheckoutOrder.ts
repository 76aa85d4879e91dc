import { useState } from 'react';
import { useErrand, useForeground, useLentStep, useLoad } from '@/components';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { basketPage } from '@/features/payment/basketPage';
import { ORDER_PAID } from '@/features/payment/failures';
import { useSubmitOrder } from '@/features/payment/recreation';
import { isRelinked, renewDana } from '@/features/payment/wallets/linkedWallet';
import { useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { inSilence, unasked } from '@/store/visits';
import { CALLED_OFF, EXPIRED_ORDER } from '@/utils/constants';
import { findMethod, loadCheckout, openCheckout, type ShownMethod } from './loading';
import { isBalanceShort } from './paying';

export type LoadStatus = 'loading' | 'ready' | 'failed' | 'expired';

const findShownMethod: Thunk<ShownMethod> = async (dispatch, getState, { isHere }) => {
  // Beneath another page the order may be that one's, and is loaded again on the way back.
  if (!isHere()) throw CALLED_OFF;
  const method = await dispatch(inSilence(findMethod));
  if (isRelinked(getState())) void dispatch(unasked(renewDana()));
  return method;
};

/** The selected order, once this screen has loaded it. The store may hold an earlier one until then. */
export function useCheckoutOrder(params?: object) {
  const detail = useAppSelector(state => state.order.detail);
  const selectedId = useAppSelector(state => state.order.orderIdSelected);
  const [loaded, setLoaded] = useState<LoadStatus>('loading');
  useErrand(params, basketPage);
  const { submitOrder, isRecreating } = useSubmitOrder({ create: placeOrder('renew'), reload: loadCheckout });

  const { run } = useLentStep((): Thunk => async dispatch => {
    // The user may have come back from a page that is still making the order anew.
    if (isRecreating()) await submitOrder().catch(doNothing);
    // The page says by itself that its order did not come.
    await dispatch(unasked(openCheckout));
  });

  function load(onLoaded?: () => void) {
    setLoaded('loading');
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
  const order = status === 'ready' ? detail : null;

  // Whether a method may pay, and its balance suffices, depends on the amount.
  const last = useLoad(findShownMethod, {
    key: [order?.order_id, order?.payment_amount],
    enabled: order !== null,
    // The method gives way to a placeholder meanwhile.
    renews: false,
  });
  // Who has read that the balance is short may come back from topping it up.
  useForeground(() => last.data && isBalanceShort(last.data) && last.reload());

  const refreshMethod: Thunk = async () => last.reload();

  return {
    status,
    order,
    method: last.isRunning || last.hasFailed ? undefined : last.data,
    isMethodPending: last.isRunning,
    refreshMethod,
    load,
    submitOrder,
  };
}
