import { dynatrace } from '@/analytics/dynatrace';
import { underCover } from '@/api/underCover';
import { briefly, holdingBackKey, showPopup, sideBySide } from '@/components';
import { tellSimPaid, type SoldOutItem } from '@/features/orders/orderHelper';
import { tellIfSuspended } from '@/features/startSettings/lineStanding';
import { AppGoBack } from '@/navigation/reference';
import { setOrderPayment } from '@/store/slices/order';
import type { LastPayment } from '@/store/slices/payment';
import type { RootState, Thunk } from '@/store/types';
import {
  NONTELCO_OUT_OF_STOCK,
  NOT_PENDING_PAYMENT,
  ORDER_REQUEST_SIM,
  PAYMENT_DANA,
  PAYMENT_INDOMARET_MAINTENANCE,
} from '@/utils/constants';
import { hasPaidForSim } from '@/utils/orderStatus';
import { payAnewOrder, reqGetPaymentURL } from './dispatch';
import { isHandled, isRefusal, isVoucherRefusal, PAYMENT_UNCHECKED } from './failures';
import { kindOf, type PaymentPage } from './kinds';
import { refreshMethods } from './methods/loading';
import { fetchChangePaymentMethod, isStillPayable, reserveStockNonTelco } from './orderSteps';
import { mayBeReplaced, orderTypeForPaidCheck } from './paidCheck';
import { shownOrder } from './paymentRequest';
import { indomaretDownPopup, linkDanaPopup } from './popups';
import { showRefusal } from './refusals';
import { paymentDataAnalytic } from './reports';
import type { SubmitOrder, VoucherReturn } from './routeParams';
import { stopIfSaleEnded } from './saleEnd';
import { askAboutVoucher, keepVoucherDropped, removeVoucher } from './vouchers';
import { asksForLogin } from './wallets/actions';
import { isDanaVerified, isWalletLinked, onSelectErrorEwallet } from './wallets/linkedWallet';
import { renewWallets } from './wallets/listSteps';
import { checkPaymentAppInstalled } from './wallets/walletApps';

/** What a page adds to what its kind of order does. */
export interface PaymentSteps {
  /** In place of the kind's own. */
  orderType?: string;
  /** The order waits on another method, or was tried with one. */
  isChangePaymentMethod?: boolean;
  onSubmit?: (type: string) => unknown;
  onSent?: () => unknown;
  /** Asks the user something, whose answer pays on. False when there is nothing to ask. */
  ask?: (payOn: () => unknown) => Thunk<boolean>;
  /** The last check before the payment. False after a word of its own. */
  check?: Thunk<boolean>;
  /** True when it has told the user why nothing was paid. */
  explain?: (failure: unknown) => Thunk<boolean>;
  /** In place of the popup's own way to the wallets. */
  onLinkWallet?: () => unknown;
  onSoldOut?: (items: SoldOutItem[]) => unknown;
  /** The sale is over, and the user wants something else. In place of the way back to the shop. */
  onSaleEnded?: () => unknown;
}

export interface Payment extends PaymentSteps {
  from: PaymentPage;
  submitOrder: SubmitOrder;
  /** Starts a step as a press on the page. */
  run: (step: Thunk<unknown>) => unknown;
  /** The checkout shows a method by itself, and no list. All other pages pay with the draft's. */
  shown?: {
    method: Pick<LastPayment, 'type' | 'url'>;
    /** It may be under maintenance by now. */
    refresh: Thunk;
    chooseOther: () => unknown;
  };
  onChooseVoucher: (refused: VoucherReturn) => unknown;
  onGoodsRefused?: () => unknown;
  /** The page that the user came from speaks of a method that is no more. */
  onNoWayBack?: () => unknown;
}

const chosenType = ({ shown }: Payment, { order }: RootState) => (shown?.method ?? order.draft.payment)?.type;

/** False when the user has been shown why nothing is paid. */
const isReadyToPay =
  (payment: Payment): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { from, orderType, shown, onSubmit, onLinkWallet } = payment;
    const kind = kindOf(from);
    const type = chosenType(payment, getState());
    if (!type) return false;
    if (kind.usesLinkedWallets && type === PAYMENT_DANA && !(await dispatch(isWalletLinked(PAYMENT_DANA)))) {
      dispatch(showPopup(linkDanaPopup(onLinkWallet)));
      return false;
    }
    onSubmit?.(type);
    if (!(await dispatch(checkPaymentAppInstalled(type, shown?.chooseOther)))) return false;
    if (!shown) await dispatch(paymentDataAnalytic('payment', kind.isGift));
    if (!(await dispatch(isStillPayable(orderType ?? kind.orderType)))) return false;
    if (kind.isGift || orderTypeForPaidCheck(getState()) === ORDER_REQUEST_SIM) return true;
    if (kind.shop !== 'join') return !(await dispatch(tellIfSuspended()));
    // From another phone, of whose payments this one knows nothing.
    const bringsSecondSim = hasPaidForSim(getState().profile);
    if (bringsSecondSim) await dispatch(tellSimPaid());
    return !bringsSecondSim;
  };

/** Resolves with nothing when the payment must not start. The user has been told why, or has left. */
const changeMethod: Thunk<'changed' | typeof NOT_PENDING_PAYMENT | undefined> = async (dispatch, _, visit) => {
  // The change calls off the code that the order waits on, and somebody who has left would get no new one.
  if (!visit.isHere()) return;

  const change = await dispatch(holdingBackKey(fetchChangePaymentMethod())).catch(() => undefined);
  if (change !== PAYMENT_INDOMARET_MAINTENANCE) return change;
  dispatch(showPopup(indomaretDownPopup));
};

/** Tells the user why nothing was paid, and offers what may help. `isAgreed` goes on to the next try. */
const tellWhy = (payment: Payment, failure: unknown, isAgreed = true): Thunk =>
  underCover(async (dispatch, getState) => {
    const { submitOrder, run, shown, onChooseVoucher, onSoldOut } = payment;
    const kind = kindOf(payment.from);
    const { shop, takesVouchers, untoldCodes } = kind;
    if (failure === NONTELCO_OUT_OF_STOCK) payment.onGoodsRefused?.();
    if (isHandled(failure) || (failure === NONTELCO_OUT_OF_STOCK && kind.marksSoldOut)) return;

    if (shop === 'join') dynatrace.userFailPaymentRoduz(failure);
    else if (shop && !isVoucherRefusal(failure)) dynatrace.userFailPayment(failure);

    const goOnWithout = kind.staysWithoutVoucher
      ? removeVoucher(submitOrder)
      : pay(payment, { isAgreed, hasNoVoucher: true });
    const onVoucher = takesVouchers && (() => dispatch(askAboutVoucher(() => run(goOnWithout), onChooseVoucher)));
    const order = shownOrder(getState());
    // The link may have lapsed, or been ended on another device, since this one has loaded the wallets.
    const isByLink =
      isRefusal(failure) &&
      !isVoucherRefusal(failure) &&
      chosenType(payment, getState()) === PAYMENT_DANA &&
      isDanaVerified(getState());
    const refresh = isRefusal(failure) && order !== null && (shown?.refresh ?? refreshMethods(order, kind));
    await dispatch(briefly(sideBySide([refresh, isByLink && renewWallets()])));
    const dana = getState().ewallet.ewalletList[PAYMENT_DANA];
    if (isByLink && dana?.verified && (asksForLogin(failure) || dana.isNeedRelink)) {
      return dispatch(onSelectErrorEwallet({ ewallet: dana, route: { name: payment.from }, isPayment: true }));
    }
    if (isByLink && kind.usesLinkedWallets && !dana?.verified) {
      dispatch(showPopup(linkDanaPopup(payment.onLinkWallet)));
      return;
    }
    const isExplained = !isVoucherRefusal(failure) && payment.explain && (await dispatch(payment.explain(failure)));
    if (!isExplained) await dispatch(showRefusal(failure, { onVoucher, onSoldOut, untoldCodes }));
  });

/** Resolves with the failure, if there was one. */
const explaining =
  (payment: Payment, step: Thunk, isAgreed?: boolean): Thunk<unknown> =>
  async dispatch => {
    try {
      await dispatch(step);
    } catch (failure) {
      await dispatch(tellWhy(payment, failure, isAgreed));
      return failure;
    }
  };

interface Agreement {
  /** The user has answered what the page had to ask. */
  isAgreed?: boolean;
  /** The user goes on without the order's voucher, for the full amount. */
  hasNoVoucher?: boolean;
}

/** The pay button of every page: from the press to the next page, or to a word that says why not. */
export const pay = (payment: Payment, { isAgreed = false, hasNoVoucher }: Agreement = {}): Thunk =>
  underCover(async (dispatch, getState) => {
    const { from, submitOrder, run, shown, ask, check, onSoldOut, isChangePaymentMethod } = payment;
    const { shop } = kindOf(from);
    if (!(await dispatch(isReadyToPay(payment)))) return;
    dispatch(keepVoucherDropped(hasNoVoucher));

    // Before a change of method, which would take the old code away for nothing.
    if (shop && (await dispatch(stopIfSaleEnded(shop, payment.onSaleEnded)))) return;
    const change = isChangePaymentMethod ? await dispatch(changeMethod) : 'changed';
    if (!change) return;

    function tellSoldOut(refusal: unknown) {
      AppGoBack();
      run(tellWhy(payment, refusal));
    }
    const send: Thunk = async dispatch => {
      if (check && !(await dispatch(check))) return;
      if (shown) dispatch(setOrderPayment({ type: shown.method.type, url: shown.method.url }));
      await dispatch(reqGetPaymentURL({ from, submitOrder, onSoldOut: onSoldOut && tellSoldOut }));
      payment.onSent?.();
    };
    // The price may have risen while the user thought about the answer.
    const payOn: Thunk = underCover(async dispatch => {
      if (!(await dispatch(isStillPayable(payment.orderType ?? kindOf(from).orderType)))) return;
      dispatch(keepVoucherDropped(hasNoVoucher));
      await dispatch(explaining(payment, send));
    });
    const begin: Thunk = async dispatch => {
      const isPastChange = change === NOT_PENDING_PAYMENT && shop === 'join';
      // The goods of an order that the server has dropped would pass for sold out.
      const needsNewOrder = isPastChange || mayBeReplaced(getState());
      await dispatch(needsNewOrder ? payAnewOrder(submitOrder) : reserveStockNonTelco());
      const hasAsked = !isAgreed && ask && (await dispatch(ask(() => run(payOn))));
      if (!hasAsked) await dispatch(send);
    };
    const failure = await dispatch(explaining(payment, begin, isAgreed));
    if (change === NOT_PENDING_PAYMENT && shop === 'renew' && failure !== PAYMENT_UNCHECKED) payment.onNoWayBack?.();
  });
