import { underCover } from '@/api/underCover';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import type { OrderDetail } from '@/store/slices/order';
import { clearPaymentList, noteBasketErrand, setPaymentListLoading } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER } from '@/utils/constants';
import { kindOf, type PaymentPage } from '../kinds';
import { loadOrderToPay } from '../orderSteps';
import { dropForeignVoucher, dropVoucherBelowMinimum } from '../vouchers';
import { getPaymentList, needsMethods } from './loading';

export interface PageLoad {
  from: PaymentPage;
  orderType?: string;
  isChangePaymentMethod?: boolean;
  /** Runs between the order's arrival and the request for its methods. */
  onOrder?: (detail: OrderDetail) => Thunk<unknown>;
}

/** Rejects when the order does not come, and resolves with false when its methods do not. */
export const loadPaymentPage = ({ from, orderType, isChangePaymentMethod, onOrder }: PageLoad): Thunk<boolean> =>
  underCover(async (dispatch, getState) => {
    const kind = kindOf(from);
    dispatch(clearPaymentList());
    dispatch(setPaymentListLoading(true));
    try {
      const detail = await dispatch(loadOrderToPay(orderType ?? kind.orderType));
      if (kind.shop && !isChangePaymentMethod) dispatch(noteBasketErrand());
      dispatch(dropForeignVoucher(detail));
      if (onOrder) await dispatch(onOrder(detail));
      dispatch(dropVoucherBelowMinimum(detail));
      if (!needsMethods(from)) return true;
      await dispatch(getPaymentList(detail, kind.listType));
      return getState().payment.categories.length > 0;
    } catch (failure) {
      if (failure === EXPIRED_ORDER) await dispatch(expiredOrderHandler());
      throw failure;
    } finally {
      dispatch(setPaymentListLoading(false));
    }
  });
