import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { briefly, showPopup } from '@/components';
import { getProfile } from '@/features/account/actions';
import { amountWithoutVoucher, wholeAmount } from '@/features/orders/amounts';
import { isSwitchOn } from '@/features/settings/switches';
import { openLink } from '@/libraries';
import { AppRoutePush } from '@/navigation/reference';
import { setOrderPayment } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import {
  CHECKOUT_URL_NOT_FOUND,
  CREDIT_NOT_ENOUGH,
  ERROR_SHOPEE_PAY,
  EWALLET_NOT_ENOUGH,
  PAYMENT_DANA,
  PAYMENT_LINKAJA,
  PAYMENT_NOT_FOUND,
  PAYMENT_PULSA,
  PAYMENT_SHOPEEPAY,
} from '@/utils/constants';
import { getPaymentUrl, getPaymentUrlShopeePay } from './actions';
import { exceedsCredit, isCreditShort, isDanaShort } from './balances';
import { channelOf, type ChannelPage } from './channels';
import { getFirstCode } from './creditCode/steps';
import { isHandled, isRefusal, ORDER_PAID, PAYMENT_NOT_SENT, PAYMENT_UNCHECKED } from './failures';
import { kindOf, type PaymentPage } from './kinds';
import {
  mayBeReplaced,
  navigateToPaymentConfirmation,
  openPaymentResult,
  stopIfAnyPaid,
  stopIfPaid,
} from './paidCheck';
import { reserveStockNonTelco } from './orderSteps';
import { orderOnScreen } from './paymentRequest';
import { orderChangedPopup } from './popups';
import type { SubmitOrder, TellSoldOut } from './routeParams';
import { postEwalletCreatePayment } from './wallets/actions';
import { isDanaVerified } from './wallets/linkedWallet';
import { validateDanaApp, validateShopeeApp } from './wallets/walletApps';

interface Departure {
  from: PaymentPage;
  submitOrder: SubmitOrder;
  onSoldOut?: TellSoldOut;
}

interface Trip extends Departure {
  paymentType: string;
}

type Road = (trip: Trip) => Thunk;

const WITH_APP = { is_pay_with_app: '1' };

/** Pushed, since one that is open already goes on with an order of its own. */
const open = (page: ChannelPage, trip: Trip) => AppRoutePush(page, trip);

const openGateway = ({ from, paymentType }: Trip) => AppRoutePush('PAYMENTDETAIL', { from, paymentType });

const toOwnPage =
  (page: ChannelPage): Road =>
  trip =>
  async (_dispatch, _getState, visit) => {
    if (visit.isHere()) open(page, trip);
  };

/** The order is made anew whenever the web checkout cannot be started. */
export const openShopeeWebUrl: Road =
  ({ submitOrder }) =>
  async (dispatch, _, visit) => {
    try {
      const { data } = await dispatch(getPaymentUrlShopeePay());
      if (!data?.partner_web_url || !isWebAddress(data.partner_web_url)) throw ERROR_SHOPEE_PAY;
      await openLink(data.partner_web_url);
    } catch (failure) {
      if (isHandled(failure) || !visit.isHere()) throw failure;
      const recreation = await submitOrder('payment');
      if (recreation === 'paid') throw ORDER_PAID;
      throw recreation === 'unchecked' ? PAYMENT_UNCHECKED : failure;
    }
  };

const byShopeePay: Road = trip => async dispatch =>
  dispatch(((await validateShopeeApp()) ? toOwnPage('PAYMENTSHOPEEPAY') : openShopeeWebUrl)(trip));

function exceedsDana(state: RootState) {
  const known = parseInt(String(state.ewallet.ewalletList[PAYMENT_DANA]?.balance), 10);
  // The order's amount and not the draft's, which may hold goods that are no part of this order.
  return known === 0 || known < wholeAmount(orderOnScreen(state).payment_amount);
}

export const paymentEWallet: Road = trip => async (dispatch, getState, visit) => {
  if (await dispatch(isDanaShort(exceedsDana))) throw EWALLET_NOT_ENOUGH;
  const paymentUrl = getState().ewallet.ewalletList[PAYMENT_DANA]?.paymentUrl;
  if (!paymentUrl) throw CHECKOUT_URL_NOT_FOUND;

  const { data } = await dispatch(postEwalletCreatePayment({ url: paymentUrl, headers: WITH_APP }));
  const redirectUrl = data?.checkoutUrl;
  if (typeof redirectUrl !== 'string' || !redirectUrl) throw CHECKOUT_URL_NOT_FOUND;

  const hasApp = await validateDanaApp(redirectUrl);
  dispatch(setOrderPayment({ redirectUrl }));
  if (!visit.isHere()) return;
  if (hasApp) open('PAYMENTDANA', trip);
  else openGateway(trip);
};

const byDana: Road = trip => async (dispatch, getState, visit) => {
  if (isDanaVerified(getState())) return dispatch(paymentEWallet(trip));
  await dispatch(getPaymentUrl({ headers: WITH_APP }));
  const hasApp = await validateDanaApp(getState().order.draft.payment?.redirectUrl);
  if (!visit.isHere()) return;
  if (hasApp) open('PAYMENTDANA', trip);
  else openGateway(trip);
};

const byLinkAja: Road = trip => async (dispatch, _, visit) => {
  await dispatch(getPaymentUrl({ headers: WITH_APP }));
  if (visit.isHere()) open('PAYMENTLINKAJA', trip);
};

const byCredit: Road =
  ({ from, paymentType }) =>
  async dispatch => {
    await dispatch(getPaymentUrl());
    await dispatch(navigateToPaymentConfirmation(paymentType, { from, isReportedPaid: true }));
  };

const byCard: Road = trip => async (dispatch, _, visit) => {
  await dispatch(getPaymentUrl());
  if (visit.isHere()) openGateway(trip);
};

const byCode: Road =
  ({ from }) =>
  async (dispatch, getState, visit) => {
    await dispatch(getPaymentUrl());
    const { profile, order } = getState();
    Analytic.sendDataPurchaseInsider({ profile, orderDetail: order.detail });
    if (visit.isHere()) openPaymentResult({ from });
  };

const byUnknownMethod: Road = () => async dispatch => {
  await dispatch(getPaymentUrl());
  await dispatch(stopIfPaid());
  throw PAYMENT_NOT_FOUND;
};

/** For the wallets whose payment begins before their page opens. */
const walletRoads = new Map<string, Road>([
  [PAYMENT_SHOPEEPAY, byShopeePay],
  [PAYMENT_DANA, byDana],
  [PAYMENT_LINKAJA, byLinkAja],
]);

function roadOf(type: string) {
  const channel = channelOf(type);
  if (!channel || channel.isRetired) return;
  const { name, kind, page } = channel;
  if (page) return walletRoads.get(name) ?? toOwnPage(page);
  return kind === 'credit' ? byCredit : kind === 'card' ? byCard : byCode;
}

/** As the server writes it: one in capitals is none that the checkout knows. */
export const isKnownMethod = (type = '') => Boolean(roadOf(type));

const toCodePage =
  (paymentUrl: string, onSoldOut?: TellSoldOut): Thunk =>
  async (dispatch, _, visit) => {
    await dispatch(getFirstCode());
    if (visit.isHere()) AppRoutePush('OTPPULSA', { paymentUrl, onSoldOut });
  };

/** Whoever goes on without the order's voucher has read the full amount. */
function agreedAmount(state: RootState) {
  const order = orderOnScreen(state);
  return state.order.draft.voucher === null ? amountWithoutVoucher(order) : wholeAmount(order.payment_amount);
}

/** Makes the order anew before the user pays it, and goes on only with the amount that they have agreed to. */
export const renewOrder =
  (submitOrder: SubmitOrder): Thunk =>
  async (dispatch, getState, visit) => {
    // A page on top may be about another order, which would be made anew instead.
    if (!visit.isHere()) throw PAYMENT_NOT_SENT;
    const amount = agreedAmount(getState());
    const { type, url } = getState().order.draft.payment ?? {};
    if ((await submitOrder('payment')) !== 'created') throw PAYMENT_NOT_SENT;
    // Whatever a load has made of it: only what the user has chosen is charged.
    dispatch(setOrderPayment({ type, url }));
    const renewed = orderOnScreen(getState());
    if (wholeAmount(renewed.payment_amount) === amount) return;
    dispatch(showPopup(orderChangedPopup(renewed.payment_amount)));
    throw PAYMENT_NOT_SENT;
  };

export const payAnewOrder =
  (submitOrder: SubmitOrder): Thunk =>
  async dispatch => {
    await dispatch(renewOrder(submitOrder));
    await dispatch(reserveStockNonTelco());
  };

/** Before each payment, also on a channel's own form, which stays open after a refusal. */
export const renewIfReplaced =
  (submitOrder?: SubmitOrder): Thunk =>
  async (dispatch, getState) => {
    if (submitOrder && mayBeReplaced(getState())) await dispatch(payAnewOrder(submitOrder));
  };

const payByMethod =
  (departure: Departure): Thunk =>
  async (dispatch, getState, visit) => {
    const { from, onSoldOut } = departure;
    const state = getState();
    const { type = '', url = '' } = state.order.draft.payment ?? {};
    const { creditCode, hasJudgedCredit } = kindOf(from);

    if (type === PAYMENT_PULSA && creditCode) {
      if (!hasJudgedCredit && (await dispatch(isCreditShort(exceedsCredit)))) throw CREDIT_NOT_ENOUGH;
      if (state.profile.otpSetting || creditCode === 'always') {
        if (isSwitchOn(state.setting.featureStatus, 'ESB_OTP_PURCHASE')) return dispatch(toCodePage(url, onSoldOut));
        if (!hasJudgedCredit) {
          await dispatch(getPaymentUrl());
          if (visit.isHere()) openPaymentResult({ from });
          return;
        }
      }
    }
    await dispatch((roadOf(type.toLowerCase()) ?? byUnknownMethod)({ ...departure, paymentType: type }));
  };

/** Pays with the draft's method. Resolves once the next page is open; a rejection is for `showRefusal`. */
export const reqGetPaymentURL = (trip: Departure): Thunk =>
  underCover(async (dispatch, getState, visit) => {
    // The order may be one that nobody asks to pay any more.
    if (!visit.isHere()) throw PAYMENT_NOT_SENT;
    try {
      // Before the credit is compared, since a paid order has used it.
      await dispatch(stopIfAnyPaid());
      await dispatch(renewIfReplaced(trip.submitOrder));
      orderOnScreen(getState());
      await dispatch(payByMethod(trip));
    } catch (failure) {
      // Another phone may have switched the purchase code on, and then no payment goes through without one.
      const isByCredit = getState().order.draft.payment?.type === PAYMENT_PULSA;
      if (isByCredit && isRefusal(failure)) await dispatch(briefly(getProfile()));
      throw failure;
    }
  });
