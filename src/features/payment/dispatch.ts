import { Analytic } from '@/analytics/Analytic';
import { logFailure, showPopup } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import { getProfile } from '@/features/profile/actions';
import { isSwitchOn } from '@/features/settings/switches';
import { knownCredit } from '@/features/usage/quota/credit';
import { openLink } from '@/libraries';
import { AppRoutePush, AppRouteReset } from '@/navigation/reference';
import type { RouteName } from '@/navigation/routes';
import { setLoading } from '@/store/slices/modal';
import { setOrderPayment } from '@/store/slices/order';
import type { LastPayment } from '@/store/slices/payment';
import type { RootState, Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import {
  CHECKOUT_URL_NOT_FOUND,
  CREDIT_NOT_ENOUGH,
  ERROR_SHOPEE_PAY,
  EWALLET_NOT_ENOUGH,
  PAYMENT_CREDITCARD,
  PAYMENT_DANA,
  PAYMENT_GOPAY,
  PAYMENT_JENIUS,
  PAYMENT_LINKAJA,
  PAYMENT_NOT_FOUND,
  PAYMENT_OVO,
  PAYMENT_PULSA,
  PAYMENT_SHOPEEPAY,
  PAYMENT_VELPA,
} from '@/utils/constants';
import { getPaymentUrl, getPaymentUrlShopeePay } from './actions';
import { getFirstCode } from './creditCode/steps';
import { isHandled, isRefusal, ORDER_PAID, PAYMENT_NOT_SENT, PAYMENT_UNCHECKED } from './failures';
import { isPaidByCode } from './methods/channels';
import { mayBeReplaced, navigateToPaymentConfirmation, openPaymentResult, stopIfPaid } from './paidCheck';
import { orderOnScreen, type VoucherUse } from './paymentRequest';
import { orderChangedPopup, unknownMethodPopup } from './popups';
import type { SubmitOrder } from './routeParams';
import { postEwalletCreatePayment } from './wallets/actions';
import { isDanaVerified } from './wallets/linkedWallet';
import { validateDanaApp, validateShopeeApp } from './wallets/walletApps';

export interface DispatchOptions {
  from: RouteName;
  submitOrder: SubmitOrder;
  isIgnoreVoucherCode?: boolean;
}

interface Trip {
  params: { from: RouteName; submitOrder: SubmitOrder; paymentType: string };
  voucher: VoucherUse;
  mayUseLinkedWallet: boolean;
}

type Road = (trip: Trip) => Thunk;
type WalletPage = `PAYMENT${'OVO' | 'JENIUS' | 'GOPAY' | 'SHOPEEPAY' | 'DANA' | 'LINKAJA'}`;

const WITH_APP = { is_pay_with_app: '1' };

/** Pushed, since one that is open already goes on with an order of its own. */
const open = (page: WalletPage, { params }: Trip) => AppRoutePush(page, params);

const openGateway = (params: { paymentType: string; from?: RouteName }) =>
  AppRouteReset({ routes: [{ name: 'PAYMENTDETAIL', params }] });

const toOwnPage =
  (page: WalletPage): Road =>
  trip =>
  async (dispatch, _, visit) => {
    dispatch(setLoading(false));
    if (visit.isHere()) open(page, trip);
  };

/** The order is made anew whenever the web checkout cannot be started. */
const openShopeeWebUrl: Road =
  ({ params, voucher }) =>
  async dispatch => {
    try {
      const { data } = await dispatch(getPaymentUrlShopeePay({ voucher }));
      if (!data?.partner_web_url || !isWebAddress(data.partner_web_url)) throw ERROR_SHOPEE_PAY;
      await openLink(data.partner_web_url);
    } catch (failure) {
      if (isHandled(failure)) throw failure;
      const recreation = await params.submitOrder();
      if (recreation === 'paid') throw ORDER_PAID;
      throw recreation === 'unchecked' ? PAYMENT_UNCHECKED : failure;
    }
  };

const byShopeePay: Road = trip => async dispatch =>
  dispatch(((await validateShopeeApp()) ? toOwnPage('PAYMENTSHOPEEPAY') : openShopeeWebUrl)(trip));

const paymentEWallet: Road = trip => async (dispatch, getState, visit) => {
  const state = getState();
  const { balance, paymentUrl } = state.ewallet.ewalletList[PAYMENT_DANA];
  // The order's amount and not the draft's, which may hold goods that are no part of this order.
  const amount = wholeAmount(orderOnScreen(state).payment_amount);
  const known = parseInt(String(balance), 10);
  if (known === 0 || known < amount) throw EWALLET_NOT_ENOUGH;
  if (!paymentUrl) throw CHECKOUT_URL_NOT_FOUND;

  const request = { url: paymentUrl, headers: WITH_APP, voucher: trip.voucher };
  const { data } = await dispatch(postEwalletCreatePayment(request));
  const redirectUrl = data?.checkoutUrl;
  if (typeof redirectUrl !== 'string' || !redirectUrl) throw CHECKOUT_URL_NOT_FOUND;

  const hasApp = await validateDanaApp(redirectUrl);
  dispatch(setOrderPayment({ redirectUrl }));
  dispatch(setLoading(false));
  if (!visit.isHere()) return;
  if (hasApp) open('PAYMENTDANA', trip);
  else openGateway({ paymentType: trip.params.paymentType });
};

const byDana: Road = trip => async (dispatch, getState, visit) => {
  if (trip.mayUseLinkedWallet && isDanaVerified(getState())) return dispatch(paymentEWallet(trip));
  await dispatch(getPaymentUrl({ headers: WITH_APP, voucher: trip.voucher }));
  const { from, paymentType } = trip.params;
  const hasApp = await validateDanaApp(getState().order.draft.payment?.redirectUrl);
  if (!visit.isHere()) return;
  if (hasApp) open('PAYMENTDANA', trip);
  else openGateway({ from, paymentType });
};

const byLinkAja: Road = trip => async (dispatch, _, visit) => {
  await dispatch(getPaymentUrl({ headers: WITH_APP, voucher: trip.voucher }));
  if (visit.isHere()) open('PAYMENTLINKAJA', trip);
};

const byCredit: Road =
  ({ params: { from, paymentType }, voucher }) =>
  async dispatch => {
    await dispatch(getPaymentUrl({ voucher }));
    await dispatch(navigateToPaymentConfirmation(paymentType, { from, isReportedPaid: true }));
  };

const byCard: Road =
  ({ params: { from, paymentType }, voucher }) =>
  async (dispatch, _, visit) => {
    await dispatch(getPaymentUrl({ voucher }));
    if (visit.isHere()) openGateway({ from, paymentType });
  };

const byCode: Road =
  ({ params: { from }, voucher }) =>
  async (dispatch, getState, visit) => {
    await dispatch(getPaymentUrl({ voucher }));
    const { profile, order } = getState();
    Analytic.sendDataPurchaseInsider({ profile, orderDetail: order.detail });
    if (visit.isHere()) openPaymentResult({ from });
  };

const byUnknownMethod: Road =
  ({ voucher }) =>
  async dispatch => {
    await dispatch(getPaymentUrl({ voucher }));
    await dispatch(stopIfPaid());
    throw PAYMENT_NOT_FOUND;
  };

const roads = new Map<string, Road>([
  [PAYMENT_OVO, toOwnPage('PAYMENTOVO')],
  [PAYMENT_JENIUS, toOwnPage('PAYMENTJENIUS')],
  [PAYMENT_GOPAY, toOwnPage('PAYMENTGOPAY')],
  [PAYMENT_SHOPEEPAY, byShopeePay],
  [PAYMENT_DANA, byDana],
  [PAYMENT_VELPA, byLinkAja],
  [PAYMENT_LINKAJA, byLinkAja],
  [PAYMENT_PULSA, byCredit],
  [PAYMENT_CREDITCARD, byCard],
]);

const roadOf = (type: string) => (isPaidByCode(type) ? byCode : roads.get(type));

const tripOf = (paymentType: string, { from, submitOrder, isIgnoreVoucherCode }: DispatchOptions): Trip => ({
  params: { from, submitOrder, paymentType },
  voucher: isIgnoreVoucherCode ? 'none' : 'carried',
  mayUseLinkedWallet: true,
});

const sendsCodes = ({ setting }: RootState) => isSwitchOn(setting.featureStatus, 'ESB_OTP_PURCHASE');

const toCodePage =
  (paymentUrl: string): Thunk =>
  async (dispatch, _, visit) => {
    await dispatch(getFirstCode());
    if (visit.isHere()) AppRoutePush('OTPPULSA', { paymentUrl });
  };

/** Makes an order anew that the server may have dropped. It is paid at once only for the amount on the screen. */
const renewReplaced =
  (submitOrder: SubmitOrder): Thunk =>
  async (dispatch, getState) => {
    if (!mayBeReplaced(getState())) return;
    const { payment_amount } = orderOnScreen(getState());
    const { type, url } = getState().order.draft.payment ?? {};
    if ((await submitOrder()) !== 'created') throw PAYMENT_NOT_SENT;
    // The load has selected the preferred wallet, which the user did not ask to pay with.
    dispatch(setOrderPayment({ type, url }));
    const renewed = orderOnScreen(getState());
    if (renewed.payment_amount === payment_amount) return;
    dispatch(showPopup(orderChangedPopup(renewed.payment_amount)));
    throw PAYMENT_NOT_SENT;
  };

/** Checked first, since a paid order would otherwise be told that the credit it has used is not enough. */
const starting =
  (submitOrder: SubmitOrder, step: Thunk): Thunk =>
  async (dispatch, getState) => {
    dispatch(setLoading(true));
    try {
      await dispatch(stopIfPaid());
      await dispatch(renewReplaced(submitOrder));
      orderOnScreen(getState());
      await dispatch(step);
    } catch (failure) {
      // Another phone may have switched the purchase code on, and then no payment goes through without one.
      const isByCredit = getState().order.draft.payment?.type === PAYMENT_PULSA;
      if (isByCredit && isRefusal(failure)) await dispatch(getProfile()).catch(logFailure);
      dispatch(setLoading(false));
      throw failure;
    }
  };

/** Pays with the draft's method. Resolves once the next page is open; a rejection goes to the page's refusal table. */
export const reqGetPaymentURL = (options: DispatchOptions) =>
  starting(options.submitOrder, async (dispatch, getState, visit) => {
    const state = getState();
    const { type = '', url = '' } = state.order.draft.payment ?? {};
    const trip = tripOf(type, options);

    if (type === PAYMENT_PULSA) {
      // A balance that could not be loaded is the server's to judge.
      if ((knownCredit(state) ?? Infinity) < orderOnScreen(state).payment_amount) throw CREDIT_NOT_ENOUGH;
      if (state.profile.otpSetting || options.from === 'PAYMENTGIFT') {
        if (sendsCodes(state)) return dispatch(toCodePage(url));
        await dispatch(getPaymentUrl({ voucher: trip.voucher }));
        if (visit.isHere()) openPaymentResult({ from: options.from });
        return;
      }
    }
    await dispatch((roadOf(type.toLowerCase()) ?? byUnknownMethod)(trip));
  });

/** Somebody who is joining has no credit to check, no code to get and no linked wallet. */
export const reqGetPaymentURLJoin = (options: Omit<DispatchOptions, 'from'>) =>
  starting(options.submitOrder, async (dispatch, getState) => {
    const type = getState().order.draft.payment?.type?.toLowerCase() ?? '';
    const trip = tripOf(type, { ...options, from: 'PAYMENTIJOIN' });
    await dispatch((roadOf(type) ?? byUnknownMethod)({ ...trip, mayUseLinkedWallet: false }));
  });

/** The checkout pays with the method that it shows, whose balance the server has judged already. */
export const submitCheckoutPayment = ({ type, url }: Pick<LastPayment, 'type' | 'url'>, submitOrder: SubmitOrder) =>
  starting(submitOrder, async (dispatch, getState) => {
    const state = getState();
    dispatch(setOrderPayment({ url, type }));
    if (type === PAYMENT_PULSA && state.profile.otpSetting && sendsCodes(state)) return dispatch(toCodePage(url));

    const road = roadOf(type);
    if (road) return dispatch(road(tripOf(type, { from: 'VODAZOCHECKOUT', submitOrder })));
    dispatch(setLoading(false));
    dispatch(showPopup({ ...unknownMethodPopup, imageType: 'imgPaymentFailed' }));
  });
