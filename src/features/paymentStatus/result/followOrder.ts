import { logFailure, showPopup } from '@/components';
import { getProfile } from '@/features/account/actions';
import { isSaleOver } from '@/features/catalogue/flashSale/endedSale';
import { getCatalogProduct } from '@/features/catalogue/packageActions';
import { mappingOrderDetail } from '@/features/orders/rebuiltDraft';
import { hasOrderedNewSim } from '@/features/orders/simRequestStatus';
import { settleSeenPayment } from '@/features/payment/openPayments';
import { currentOrderId, openLatePayment, orderTypeForPaidCheck } from '@/features/payment/paidCheck';
import { timeUpPopup } from '@/features/payment/popups';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { getAppState } from '@/libraries';
import { setLoading } from '@/store/slices/modal';
import { clearSelectedNotificationTransaction } from '@/store/slices/notification';
import { setOrder, type OrderDetail } from '@/store/slices/order';
import { notePaidOrder } from '@/store/slices/paymentChanges';
import { clearLastThreeTransaction } from '@/store/slices/transaction';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { withVisit } from '@/store/visits';
import { EXPIRED_ORDER, ORDER_REQUEST_SIM, PAYMENT_FAILED, PAYMENT_STATUS } from '@/utils/constants';
import {
  getStatusAccountExpired,
  getStatusBssOrderId,
  getStatusCountdownAvailable,
  getStatusPaymentFailed,
  getStatusPaymentSuccess,
  getStatusPendingDanaPayment,
  getStatusPendingPayment,
  getStatusRequestSimActiveUser,
  hasPaymentEndedUnpaid,
} from '@/utils/orderStatus';
import { getIsTrue } from '@/utils/values';
import { navigateToDashboard } from './exits';
import { createFollowUps, type FollowUpView } from './followUps';
import { isJenius, planOrderFetch, planPaymentCheck, type OrderQuery } from './orderQuery';
import { fetchQueriedOrder, prepareQueries, storeQueriedOrder } from './orderSource';

const TICK = 1000;
const CHECK_EVERY = 10_000;
const JENIUS_GRACE = 10_000;

const FAILED = { payment_status: PAYMENT_STATUS.failed, payment_description: PAYMENT_FAILED };

// Whoever pressed "back" while the payment was on its way may leave the result as it appears, and think it called off.
const READ_AFTER = 1000;

function notePayment(order: OrderDetail) {
  if (!getStatusPaymentSuccess(order)) return;
  const stage = getStatusBssOrderId(order) ? 'carriedOut' : 'paid';
  store.dispatch(notePaidOrder({ orderId: order.order_id, stage, since: Date.now() }));
}

const lastMethodChange = () => store.getState().payment.methodChangedAt;

export type ResultView = FollowUpView & {
  /** Only what this page has fetched or was opened with: the store may still hold an older order. */
  order: OrderDetail | null;
  isLoading: boolean;
  /** The time of a Jenius order has run out on this page. */
  isJeniusOver: boolean;
};

export const firstView: ResultView = {
  order: null,
  isLoading: true,
  isJeniusOver: false,
  isOtpInvitationOpen: false,
  survey: null,
};

/**
 * The life of one result page. While it is in view, the order is asked for
 * - ten seconds after each answer (`checkOrder`), until it has failed or been carried out;
 * - at every full ten seconds of the countdown (`checkPayment`), which starts with an order that waits for its money, and
 *   ends with the payment or the time.
 *
 * Out of view nothing counts, and an answer is only kept. Each return begins anew.
 */
export function followOrder(onChange: (view: ResultView) => void, submitOrder?: SubmitOrder) {
  let view = firstView;
  let isFocus = false;
  /** Only a count that has ended on this page says that the time is over: the payment may also have been declined. */
  let timeLeft = Infinity;
  let countdown: ReturnType<typeof setInterval> | undefined;
  let nextCheck: ReturnType<typeof setTimeout> | undefined;
  let lastAsked = 0;
  let taken = { turn: 0, methodChange: 0 };
  // The order that takes a failed Jenius order's place has no channel yet.
  let hasReplacedJenius = false;
  let reporting: Promise<void> | undefined;

  const followsJenius = () => hasReplacedJenius || isJenius(view.order);

  function show(change: Partial<ResultView> = {}) {
    view = { ...view, ...change };
    view.isJeniusOver = followsJenius() && timeLeft <= 0;
    onChange(view);
  }

  const run = <Result>(step: Thunk<Result>, mayComplain = false) =>
    store.dispatch(withVisit({ isHere: () => mayComplain && isFocus }, step));

  const followUps = createFollowUps({
    isFocus: () => isFocus,
    hasSheet: () => view.isOtpInvitationOpen || view.survey !== null,
    show,
    quietly: run,
  });

  function settleIfRead({ order_id }: OrderDetail) {
    // The phone also lets the page work while the user is in a bank's app.
    if (!isFocus || getAppState() !== 'active') return;
    const orderType = orderTypeForPaidCheck(store.getState());
    void store.dispatch(settleSeenPayment({ orderId: order_id, orderType, shownAs: order_id }));
  }

  /** Answers the newest order known, so a slow "pending" cannot take back a "paid". */
  async function take(query: OrderQuery, mayComplain = false): Promise<OrderDetail> {
    const turn = ++lastAsked;
    const methodChange = lastMethodChange();
    const order = await run(fetchQueriedOrder(query, isFocus ? undefined : view.order?.order_id), mayComplain);
    if (turn < taken.turn && view.order) return view.order;
    // Its answer may still name the number that the change has called off.
    if (methodChange !== lastMethodChange()) return take(query, mayComplain);
    taken = { turn, methodChange };
    // A payment page on top works with the store's order and voucher.
    if (isFocus) void run(storeQueriedOrder(query, order));
    show({ order });
    notePayment(order);
    if (getStatusPaymentSuccess(order)) setTimeout(() => settleIfRead(order), READ_AFTER);
    // The page asks for money, which a wallet that was given up before may have taken by now.
    if (isFocus && getStatusPendingPayment(order)) run(openLatePayment(), true).catch(logFailure);
    return order;
  }

  function leaveAsExpired() {
    if (!isFocus) return;
    close();
    run(navigateToDashboard(view.order, true)).catch(logFailure);
    if (!getStatusPaymentSuccess(view.order)) store.dispatch(showPopup(timeUpPopup));
  }

  function stopCountdown() {
    clearInterval(countdown);
    countdown = undefined;
  }

  function endCountdown() {
    stopCountdown();
    if (followsJenius()) show();
    else if (!getStatusPaymentSuccess(view.order)) leaveAsExpired();
  }

  /** The server says so, and tells nothing more of the order. */
  function endExpired() {
    timeLeft = 0;
    if (view.order && isJenius(view.order)) show({ order: { ...view.order, ...FAILED } });
    else endCountdown();
  }

  function tick() {
    if (timeLeft <= 0) return endCountdown();
    timeLeft -= TICK;
    if (timeLeft % CHECK_EVERY === 0) checkPayment().catch(logFailure);
  }

  function startCountdown(order: OrderDetail) {
    timeLeft = Number(order.countdown) * TICK + (isJenius(order) ? JENIUS_GRACE : 0);
    countdown ??= setInterval(tick, TICK);
    show();
  }

  async function checkPayment() {
    await run(getProfile());
    if (!isFocus) return;
    for (const query of await run(prepareQueries(planPaymentCheck))) await take(query);

    const { order } = view;
    if (!order || !isFocus) return;
    if (getStatusPaymentSuccess(order)) {
      if (await followUps.afterPaidCheck(order)) stopCountdown();
    } else if (getStatusPaymentFailed(order) && isJenius(order) && submitOrder && !hasReplacedJenius) {
      // A new SIM card's address has gone with its form. Its order can be paid as it is.
      if (orderTypeForPaidCheck(store.getState()) === ORDER_REQUEST_SIM) return;
      // What a sale has sold can't be ordered anew once it is over. The user reads so when choosing another method.
      if (getIsTrue(order.is_flash_sale) && isSaleOver(store.getState())) return;
      hasReplacedJenius = true;
      await submitOrder();
    }
  }

  async function checkLater() {
    if (!isFocus) return;
    const profile = await run(getProfile()).catch(() => undefined);
    if (getStatusAccountExpired(profile)) return leaveAsExpired();
    if (!isFocus) return;
    nextCheck ??= setTimeout(() => {
      nextCheck = undefined;
      void checkOrder(false);
    }, CHECK_EVERY);
  }

  async function reportWithNames(order: OrderDetail) {
    await run(getCatalogProduct());
    await followUps.reportToMarketing(order);
    reporting = undefined;
  }

  /** Answers whether the order is to be followed further. */
  async function actOn(order: OrderDetail) {
    const isPaid = getStatusPaymentSuccess(order);
    const isPending = getStatusPendingPayment(order);
    // Not awaited: the catalogue is long, and the money may arrive meanwhile.
    if (isPaid || isPending) reporting ??= reportWithNames(order);
    if (isPaid) {
      await followUps.afterPaidFetch(order);
      if (!getStatusBssOrderId(order)) return true;
      await followUps.afterProvisioning(order);
      return false;
    }
    if (isPending && getStatusCountdownAvailable(order)) startCountdown(order);
    return !hasPaymentEndedUnpaid(order);
  }

  /** Who pays by transfer goes back and forth between two apps. But nobody may transfer money to another order's number. */
  function mayStayOnShow() {
    const { notification } = store.getState();
    const wanted = notification.selectedNotificationTransaction?.order_id ?? currentOrderId(store.getState());
    const isOnItsWay = getStatusPendingPayment(view.order) || getStatusPaymentSuccess(view.order);
    return isOnItsWay && (!isFocus || view.order?.order_id === wanted);
  }

  async function checkOrder(showsLoading: boolean) {
    const isOpening = view === firstView;
    // By now nobody may transfer money to its number.
    if (taken.methodChange !== lastMethodChange()) show({ order: null });
    if (showsLoading) show({ isLoading: !mayStayOnShow() });
    try {
      const [query] = await run(prepareQueries(known => planOrderFetch(known, isOpening)));
      const order = await take(query);
      show({ isLoading: false });
      if (!isFocus || !(await actOn(order))) return;
    } catch (failure) {
      logFailure(failure);
      show({ isLoading: false });
      // The time ran out before the page opened or while the countdown stood still. No code can be paid any more.
      const mayHaveRunOut =
        !view.order || getStatusPendingPayment(view.order) || getStatusPendingDanaPayment(view.order);
      if (failure === EXPIRED_ORDER && !countdown && mayHaveRunOut) endExpired();
    }
    await checkLater();
  }

  function blur() {
    stopCountdown();
    if (isFocus) store.dispatch(clearSelectedNotificationTransaction());
    isFocus = false;
  }

  function close() {
    blur();
    clearTimeout(nextCheck);
    nextCheck = undefined;
    followUps.stop();
  }

  return {
    focus() {
      isFocus = true;
      store.dispatch(setLoading(false));
      store.dispatch(clearLastThreeTransaction());
      stopCountdown();
      void checkOrder(true);
    },

    blur,

    foreground() {
      stopCountdown();
      void checkOrder(true);
    },

    close,

    closeOtpInvitation({ asksForSurvey }: { asksForSurvey: boolean }) {
      show({ isOtpInvitationOpen: false });
      if (asksForSurvey && view.order) followUps.askForSurvey(view.order);
    },

    /** For a pickup code that has yet to come. */
    async reload(isRequestNewSimFree: boolean) {
      const isSimRequest =
        isRequestNewSimFree || getStatusRequestSimActiveUser(view.order) || hasOrderedNewSim(store.getState());
      await take({ source: 'order', headers: { order_type: isSimRequest ? ORDER_REQUEST_SIM : '' } }, true);
      if (isFocus) store.dispatch(setOrder(mappingOrderDetail()));
    },
  };
}
