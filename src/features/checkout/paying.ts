import { underCover } from '@/api/underCover';
import { briefly, showPopup } from '@/components';
import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { dropSoldOut, getTotalSelectedItems, type SoldOutItem } from '@/features/orders/orderHelper';
import { askToPayRest } from '@/features/payment/orderSteps';
import type { PaymentPopup } from '@/features/payment/popups';
import { isDanaVerified } from '@/features/payment/wallets/linkedWallet';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { isSwitchOn } from '@/features/settings/switches';
import { doNothing } from '@/store/shapes';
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

export const askAboutBalance =
  (method: ShownMethod) =>
  (payOn: () => unknown): Thunk<boolean> =>
  async (dispatch, getState) => {
    const isByWallet = method.type === PAYMENT_DANA && isDanaVerified(getState());
    if (method.type !== PAYMENT_PULSA && !isByWallet) return false;
    dispatch(showPopup(confirmBalancePopup(method, payOn)));
    return true;
  };

interface Leftover {
  submitOrder: SubmitOrder;
  leave: () => unknown;
}

/** Orders what is left, or leaves when nothing is. With `onPay` it asks whether the new order is to be paid. */
export const dropSoldOutItems =
  (items: SoldOutItem[], { submitOrder, leave }: Leftover, onPay?: () => unknown): Thunk =>
  async (dispatch, getState, visit) => {
    await dispatch(dropSoldOut(items));

    if (getTotalSelectedItems(getState().order.draft) === 0) {
      if (isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'vodazo')) {
        await dispatch(underCover(briefly(fetchRenewSale())));
      }
      if (visit.isHere()) leave();
    } else if ((await submitOrder()) === 'created' && onPay) await dispatch(askToPayRest(onPay));
  };
