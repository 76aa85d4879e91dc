import { showPopup } from '@/components';
import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import {
  deleteDataOutOfStock,
  getTotalSelectedItems,
  syncDraftToCart,
  type SoldOutItem,
} from '@/features/orders/orderHelper';
import { submitCheckoutPayment } from '@/features/payment/dispatch';
import { askToPayRest, reserveStockNonTelco } from '@/features/payment/orderSteps';
import { linkDanaPopup, type PaymentPopup } from '@/features/payment/popups';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { stopIfSaleEnded } from '@/features/payment/saleEnd';
import { checkPaymentAppInstalled } from '@/features/payment/wallets/walletApps';
import { isSwitchOn } from '@/features/settings/switches';
import { doNothing } from '@/store/shapes';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { PAYMENT_DANA, PAYMENT_PULSA } from '@/utils/constants';
import type { ShownMethod } from './loading';

/** The money leaves at once, without a page or an app of the method's own. */
export const paysFromBalance = ({ type, isDanaExist }: ShownMethod) => type === PAYMENT_PULSA || isDanaExist;

export const isBalanceShort = (method: ShownMethod) => paysFromBalance(method) && method.isBalanceSufficient === false;

const confirmBalancePopup = ({ name }: ShownMethod, onConfirm: () => unknown): PaymentPopup => ({
  type: 'checkout-balance',
  variant: 2,
  withIconClose: true,
  title: 'newCheckout.popupTitleBalance',
  desc: 'newCheckout.popupDescBalance',
  descParams: { payment_method: name },
  leftButtonTitle: 'newCheckout.popupLeftButtonBalance',
  onPressLeft: onConfirm,
  rightButtonTitle: 'newCheckout.popupRightButtonBalance',
  onPressRight: doNothing,
});

export interface Paying {
  method: ShownMethod;
  submitOrder: SubmitOrder;
  chooseMethod: () => unknown;
  leave: () => unknown;
}

/** Once the user has left, the held order may be another one, which nobody has asked to pay. */
const payUnlessLeft =
  (method: ShownMethod, submitOrder: SubmitOrder): Thunk =>
  async (dispatch, _, visit) => {
    if (visit.isHere()) await dispatch(submitCheckoutPayment(method, submitOrder));
  };

export const startPayment =
  ({ method, submitOrder, chooseMethod, leave }: Paying, onConfirm: () => unknown): Thunk =>
  async dispatch => {
    if (!(await dispatch(checkPaymentAppInstalled(method.type, chooseMethod)))) return;
    await dispatch(reserveStockNonTelco());
    if (await dispatch(stopIfSaleEnded('renew', leave))) return;

    if (paysFromBalance(method)) dispatch(showPopup(confirmBalancePopup(method, onConfirm)));
    else if (method.type === PAYMENT_DANA) dispatch(showPopup(linkDanaPopup()));
    else await dispatch(payUnlessLeft(method, submitOrder));
  };

/** The reservation was the former order's. */
export const payRest =
  (method: ShownMethod, submitOrder: SubmitOrder): Thunk =>
  async dispatch => {
    await dispatch(reserveStockNonTelco());
    await dispatch(payUnlessLeft(method, submitOrder));
  };

/** Orders what is left, or leaves when nothing is. With `onPay` it asks whether the new order is to be paid. */
export const dropSoldOutItems =
  (items: SoldOutItem[], { submitOrder, leave }: Pick<Paying, 'submitOrder' | 'leave'>, onPay?: () => unknown): Thunk =>
  async (dispatch, getState, visit) => {
    await dispatch(deleteDataOutOfStock(items));
    await dispatch(syncDraftToCart());

    if (getTotalSelectedItems(getState().order.draft) === 0) {
      if (isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'vodazo')) {
        dispatch(setLoading(true));
        await dispatch(getCampaignFlashSale({ path: 'vodazo' })).catch(doNothing);
      }
      if (visit.isHere()) leave();
    } else if ((await submitOrder()) === 'created' && onPay) await dispatch(askToPayRest(onPay));
  };
