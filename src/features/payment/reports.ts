import { Analytic } from '@/analytics/Analytic';
import { SLASHED_STAMP } from '@/analytics/stamps';
import { setAnalytic } from '@/store/slices/analytic';
import type { OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { ADDON, CREDIT, PACKAGE, PACKAGE_BYO, SIMCARD } from '@/utils/constants';
import { getStatusRequestGift } from '@/utils/orderStatus';
import { setAnalyticToLocalStorage } from '@/utils/storage';
import { formatTime } from '@/utils/time';

/** Reports the start of a checkout, once for each order. */
export const validateAnalytic =
  ({ order_id }: Pick<OrderDetail, 'order_id'>): Thunk =>
  async (dispatch, getState) => {
    if (getState().analytic.initiateCheckout === order_id) return;
    void Analytic.InitiateCheckout(true);
    dispatch(setAnalytic({ initiateCheckout: order_id }));
    await setAnalyticToLocalStorage(getState().analytic);
  };

function itemLists({ items }: OrderDetail) {
  const listOf = (field: 'plan_id' | 'plan_price', ...types: string[]) =>
    items
      .filter(item => types.includes(item.plan_type))
      .map(item => item[field])
      .join(',');
  return {
    pulsa: listOf('plan_price', CREDIT),
    topping: listOf('plan_id', ADDON),
    package: listOf('plan_id', PACKAGE, PACKAGE_BYO),
  };
}

/** What the events of a submitted payment say of it. */
export const paymentValues = (detail: OrderDetail, { draft }: RootState['order']) => ({
  ...itemLists(detail),
  payment_method: draft.payment?.type,
  timestamp: formatTime(detail.updated_at, SLASHED_STAMP, 'en'),
});

function reportGiftPayment(detail: OrderDetail, payment_method?: string) {
  if (getStatusRequestGift(detail)) return Analytic.onClickContinuePayment();
  const item = detail.items.findLast(({ plan_type }) => plan_type !== SIMCARD);
  Analytic.onClickConfirmPaymentSendGift({
    plan_id: item?.plan_type === CREDIT ? item.plan_price : item?.plan_id,
    payment_method,
    plan_price: detail.item_amount,
    total_payment: detail.payment_amount,
  });
}

export const paymentDataAnalytic =
  (kind: 'orderDetail' | 'payment', isGift = false): Thunk =>
  async (_, getState) => {
    const { order, profile } = getState();
    const { detail } = order;
    if (!detail) return;

    if (kind === 'payment') {
      if (isGift) reportGiftPayment(detail, order.draft.payment?.type);
      else Analytic.onSubmitPayment(paymentValues(detail, order), !profile.isActivated);
    } else if (isGift) {
      Analytic.onClickDetailPaymentSendGiftClick();
      Analytic.onLoadDetailPaymentSendGiftScreen();
    } else {
      Analytic.onOpenPaymentSummary(itemLists(detail), !profile.isActivated);
    }
  };

export const handlerAnalyticsFailed = (): Thunk => async (_, getState) => {
  if (getState().profile.isActivated) Analytic.onLoadPaymentFailedvOdazo();
  else Analytic.onLoadPaymentFailediJoin();
};
