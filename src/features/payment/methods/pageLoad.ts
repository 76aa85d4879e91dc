import { underCover } from '@/api/underCover';
import { logFailure } from '@/components';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { mappingOrderDetail } from '@/features/orders/rebuiltDraft';
import { setOrder, type OrderDetail } from '@/store/slices/order';
import { clearPaymentList, setPaymentListLoading } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import { unasked } from '@/store/visits';
import { EXPIRED_ORDER } from '@/utils/constants';
import { noteBasketOrder } from '../basketPage';
import { kindOf, type PaymentPage } from '../kinds';
import { loadOrderToPay } from '../orderSteps';
import { dropForeignVoucher, dropVoucherBelowMinimum } from '../vouchers';
import { fetchMethods, getDataEwalletList, getPaymentList, needsMethods } from './loading';

export interface PageLoad {
  from: PaymentPage;
  orderType?: string;
  isChangePaymentMethod?: boolean;
  /** Runs between the order's arrival and the request for its methods. */
  onOrder?: (detail: OrderDetail) => Thunk<unknown>;
}

/** Rejects when the order does not come, and resolves with false when its methods do not. */
export const loadPaymentPage =
  ({ from, orderType, isChangePaymentMethod, onOrder }: PageLoad): Thunk<boolean> =>
  async (dispatch, getState) => {
    const kind = kindOf(from);
    const loadOrder = underCover(async dispatch => {
      const detail = await dispatch(loadOrderToPay(orderType ?? kind.orderType));
      const { payment } = getState().order.draft;
      // A change of method may come days later, when the draft is about something else.
      if (isChangePaymentMethod) dispatch(setOrder({ ...mappingOrderDetail(getState()), payment }));
      else dispatch(noteBasketOrder(kind.shop));
      dispatch(dropForeignVoucher(detail));
      if (onOrder) await dispatch(onOrder(detail));
      dispatch(dropVoucherBelowMinimum(detail));
      const list = kind.showsOrderFirst ? fetchMethods(detail, kind) : getPaymentList(detail, kind.listType);
      // Begun here, so that its own cover takes over from this one, and not waited for.
      return { hasMethods: !needsMethods(from) || dispatch(list).then(() => getState().payment.categories.length > 0) };
    });
    dispatch(clearPaymentList());
    dispatch(setPaymentListLoading(true));
    const hasMethods = dispatch(loadOrder).then(page => page.hasMethods);
    if (!kind.showsOrderFirst && needsMethods(from)) {
      // Beside the order, so that the main wallet is chosen as the methods show.
      dispatch(unasked(getDataEwalletList(hasMethods))).catch(logFailure);
    }
    try {
      return await hasMethods;
    } catch (failure) {
      if (failure === EXPIRED_ORDER) await dispatch(expiredOrderHandler());
      throw failure;
    } finally {
      dispatch(setPaymentListLoading(false));
    }
  };
