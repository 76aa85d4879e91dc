import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { aside, logFailure, sideBySide } from '@/components';
import { getProfileGuest } from '@/features/account/actions';
import { validateNetworkMonitoring } from '@/features/account/networkMonitoring';
import { activatedInsightType } from '@/features/activation/insight/rule';
import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { getPageSettingGuest } from '@/features/hosts/content/actions';
import { quotaReport } from '@/features/quota/quotaReport';
import { getNotificationInbox } from '@/features/notifications/inboxActions';
import { fetchOrderDetail, storeOrderDetail } from '@/features/orders/actions';
import { validateAnalyticHandler } from '@/features/orders/purchaseReport';
import { getGlobalConfigsGuest } from '@/features/settings/actions';
import { isSwitchOn } from '@/features/settings/switches';
import { initializeZoze } from '@/features/stamps/offerwall/registration';
import { checkSimRequest, renewLine } from '@/features/startSettings/lineStanding';
import { loadSetting } from '@/features/startSettings/startSettings';
import { AppRouteReset } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { setInsightType } from '@/store/slices/insight';
import { setLoading } from '@/store/slices/modal';
import {
  clearBonusDetail,
  clearOrderDetail,
  clearOrderDraft,
  clearOrderIdSelected,
  type OrderDetail,
} from '@/store/slices/order';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { withVisit } from '@/store/visits';
import { getStatusOrderGift } from '@/utils/orderStatus';
import { setPaymentConfirmationGift } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { validateSpecialPackage } from './rating';

const initiateInsightType =
  (detail?: OrderDetail): Thunk =>
  async (dispatch, getState) => {
    const { insight } = getState();
    const { DEFAULT, FAILED_ACTIVATION, PENDING_ACTIVATION } = insight.typeList;
    const type = activatedInsightType(getState(), detail);
    dispatch(setInsightType(type));
    const wasActivating = insight.type === FAILED_ACTIVATION || insight.type === PENDING_ACTIVATION;
    if (wasActivating && type === DEFAULT) Analytic.CompleteRegistration();
  };

const clearOrder = (): Thunk => async dispatch => {
  dispatch(clearOrderDraft());
  dispatch(clearOrderDetail());
  dispatch(clearBonusDetail());
  dispatch(clearOrderIdSelected());
};

/** The screen takes taps and links while the chain runs. An order begun since then is not the chain's to touch. */
function watchOrder(getState: () => RootState) {
  const before = getState().order;
  return () => getState().order.draft !== before.draft || getState().order.detail !== before.detail;
}

/** The order belongs to the screen in view: a dashboard that starts beneath another one leaves it alone. */
type Start = { accountExpired: boolean; isInView: () => boolean };

/** Answers whether the user stays on this dashboard. */
export const initDashboardHandler =
  ({ accountExpired, isInView }: Start): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { profile, order, planRemaining } = getState();
    const isOwnOrder = isInView();
    // The sale's banner waits for these.
    void dispatch(sideBySide([loadSetting('entryPoints')]));
    // Before the order is asked for, since the request names the selected one.
    if (isOwnOrder && (accountExpired || profile.isActivated)) await dispatch(clearOrder());
    const simRequest = dispatch(sideBySide([checkSimRequest()]));
    void dispatch(sideBySide([loadSetting('pages')]));
    if (!profile.isActivated) {
      await simRequest;
      AppRouteReset({ routes: [{ name: 'DASHBOARDIJOIN' }] });
      return false;
    }

    const hasBegunOrder = watchOrder(getState);
    const headers = { order_type: getStatusOrderGift(order.draft) ? 'gift' : '' };
    const [detail] = await handleAsync(dispatch(fetchOrderDetail({ headers })));
    await simRequest;
    const isOrdering = hasBegunOrder();
    if (detail && isOwnOrder && isInView() && !isOrdering) await dispatch(storeOrderDetail(detail));
    await dispatch(initiateInsightType(detail));
    if (!isOrdering) dispatch(setLoading(false));
    if (detail) {
      void store.dispatch(aside(validateAnalyticHandler(detail)));
      void store.dispatch(initializeZoze());
      insider.onLoadDashboardVodazo(quotaReport(planRemaining));
    }
    return true;
  };

/**
 * For a home page that has been open for a while. By now a press or a link may be at work, so the order in hand, the cover and
 * the page in front are theirs.
 */
export const renewDashboard = (): Thunk<boolean> => async dispatch => {
  const settings = sideBySide([loadSetting('entryPoints'), loadSetting('pages')]);
  await Promise.all([dispatch(renewLine()), dispatch(settings)]);
  return true;
};

const alone = (step: Promise<unknown>) => step.catch(logFailure);

export const loadSale = (): Thunk => async (dispatch, getState) => {
  if (!isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'vodazo')) return;
  await dispatch(fetchRenewSale());
};

/** The steps run side by side, and none stops another. */
const finishStart: Thunk = async dispatch => {
  // The inbox may bring a birthday, whose greeting is part of the rating's content.
  const greetings = alone(dispatch(loadSetting('greetings')));
  const first = [
    alone(dispatch(loadSetting('invitation'))),
    alone(dispatch(getNotificationInbox({ withBirthdayReward: true, after: greetings }))),
  ];
  await alone(setPaymentConfirmationGift(''));
  await Promise.all([...first, alone(dispatch(validateSpecialPackage())), alone(validateNetworkMonitoring())]);
};

/**
 * What it has to say waits for the next start where another page is in view, as after a start by a link. Nobody hears of
 * its failures, since nobody has asked for anything.
 */
export const postInitDashboardHandler =
  (isInView: () => boolean): Thunk =>
  dispatch =>
    dispatch(withVisit({ isHere: isInView, complain: doNothing }, finishStart));

export const initGuestDashboard = (): Thunk => async dispatch => {
  await dispatch(getGlobalConfigsGuest());
  await handleAsync(dispatch(getProfileGuest()));
  await handleAsync(dispatch(getPageSettingGuest()));
  dispatch(clearOrderDraft());
  dispatch(clearOrderIdSelected());
};
