import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { draftLines, wouldSwapPackage } from '@/features/orders/placing/lines';
import { hasOrderedNewSim } from '@/features/orders/simRequestStatus';
import { initStashBYOP } from '@/features/orders/stashedPackage';
import { platformName } from '@/libraries';
import { AppRouteReplace } from '@/navigation/reference';
import type { OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import {
  getStatusAutoRenewal,
  getStatusOrderDetailGift,
  getStatusOrderGift,
  getStatusPendingPayment,
  getStatusRequestSimActiveUser,
} from '@/utils/orderStatus';
import { orderTypeForPaidCheck } from '../paidCheck';

export const takeUpRenewal =
  (detail: OrderDetail): Thunk =>
  async (dispatch, _, visit) => {
    // Goods may have come into the basket while another page lay on top. Only the checkout can ship them.
    const lacksCourier = detail.isAvailNonTelco && !detail.shipping_type && !getStatusPendingPayment(detail);
    if (lacksCourier && visit.isHere()) return AppRouteReplace('VODAZOCHECKOUT');
    void Analytic.InitiateCheckout(false);
    await dispatch(initStashBYOP(detail));
  };

/** Whether the draft that was rebuilt from a pending order would order the same again. */
export function canBeOrderedAgain(state: RootState) {
  const { detail } = state.order;
  if (!detail || detail.isAvailNonTelco || orderTypeForPaidCheck(state)) return false;
  if (getStatusOrderDetailGift(detail) || getStatusAutoRenewal(detail)) return false;
  const lines = draftLines(state);
  return lines.length > 0 && lines.every(line => line.item) && !wouldSwapPackage(state);
}

/** A switch that says nothing leaves the vouchers on. */
export const offersVouchers = (state: RootState) =>
  !hasOrderedNewSim(state) &&
  !getStatusRequestSimActiveUser(state.order.detail) &&
  state.setting.featureStatus?.VOUCHER?.[platformName]?.vodazo !== false;

export const reportCartVisit = (): Thunk => async (_, getState) => {
  const { draft, detail } = getState().order;
  if (!detail || getStatusOrderGift(draft)) return;
  const products = detail.items.map(({ plan_id, plan_name, plan_price, plan_type }) => {
    const record = {
      id: String(plan_id),
      name: plan_name,
      image: 'image url',
      price: plan_price,
      taxonomy: [plan_type],
    };
    return insider.createProduct(record, false, 'vodazo');
  });
  insider.visitCartPage(await Promise.all(products));
};
