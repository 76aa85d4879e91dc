import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { briefly } from '@/components';
import { getProfile } from '@/features/account/actions';
import { validateNetworkMonitoring } from '@/features/account/networkMonitoring';
import { lacksPackage } from '@/features/orders/placing/placeOrder';
import { reportUnseenPurchase } from '@/features/orders/purchaseReport';
import { getStatus } from '@/features/settings/actions';
import { loadSetting, refreshSwitches } from '@/features/startSettings/startSettings';
import { AppGetCurrentPage, AppRouteNavigate } from '@/navigation/reference';
import { setInsightType } from '@/store/slices/insight';
import { clearBonusDetail, clearOrderDetail, clearOrderDraft } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import {
  ACC_EXPIRED_ACCOUNT_NO_NETWORK,
  ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED,
  ACC_LEGACY_REGISTERED,
  ACC_PAID,
  FORCE_UPDATE,
  MAINTENANCE,
} from '@/utils/constants';
import { handleAsync } from '@/utils/values';
import { findSimOrder, resumeDraft } from './joinOrder';
import { insightTypeOf } from './rule';
import { resetToDashboard } from './steps';

export type StartOptions = { accountExpired?: boolean; isIgnoreGetOrderDetail?: boolean };

/** Only the order tells whether a paid card is on its way, waits at a shop or has come. */
const lacksOrder = ({ profile, order }: RootState) => profile.accountStatus === ACC_PAID && !order.detail;

/** Resolves with whether the line turned out to be active. */
const loadAccount =
  ({ accountExpired, isIgnoreGetOrderDetail }: StartOptions, hasProfile: boolean): Thunk<boolean> =>
  async (dispatch, getState) => {
    if (!hasProfile) await dispatch(getProfile());
    const { profile } = getState();
    if (accountExpired || profile.isActivated) {
      dispatch(clearOrderDraft());
      dispatch(clearOrderDetail());
      dispatch(clearBonusDetail());
    }
    if (profile.isActivated) return true;

    if (isIgnoreGetOrderDetail) return false;
    const [, failure] = await handleAsync(dispatch(findSimOrder()));
    if (failure && lacksOrder(getState())) throw failure;
    return false;
  };

const initiateInsightType = (): Thunk => async (dispatch, getState) => {
  const state = getState();
  const { profile } = state;
  const { detail } = state.order;
  // A login from the package choice puts this page under the join journey, whose newer choice must stay.
  const hasNewerChoice = AppGetCurrentPage() !== 'DASHBOARDIJOIN' && !lacksPackage(state);
  if (!profile.isActivated && detail?.id && !hasNewerChoice) await dispatch(resumeDraft());

  if (profile.accountStatus === ACC_EXPIRED_ACCOUNT_NO_NETWORK) void Analytic.ExpiredNoNetwork();
  if (profile.accountStatus === ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED) void Analytic.ExpiredNotActivated();
  dispatch(setInsightType(insightTypeOf(state, detail)));
  if (profile.accountStatus === ACC_LEGACY_REGISTERED) AppRouteNavigate('IDENTITYREGISTRATION');
};

/** Rejects without the order of a paid card, and for what covers the app: maintenance and a forced update. */
export const startRoduzDashboard = (options: StartOptions, onInsight: () => void): Thunk =>
  underCover(async (dispatch, getState) => {
    const { skipVersion, startAnswers } = getState().setting;
    const status = handleAsync(dispatch(getStatus({ skipVersion })));

    // The splash loads the profile after the status, so both are as new.
    const hasProfile = startAnswers.status !== undefined;
    const [isActivated, failure] = await handleAsync(dispatch(loadAccount(options, hasProfile)));
    // The status may tell why.
    if (failure) await dispatch(briefly(() => status));
    const { isMaintenance, isForceUpdate } = getState().setting;
    if (isMaintenance) throw MAINTENANCE;
    if (isForceUpdate) throw FORCE_UPDATE;
    if (isActivated) return resetToDashboard();

    void dispatch(refreshSwitches());
    void dispatch(loadSetting('invitation'));
    void handleAsync(validateNetworkMonitoring({ alsoWhenDisabled: true }));
    if (failure && lacksOrder(getState())) throw failure;
    await dispatch(initiateInsightType());
    onInsight();
    void handleAsync(dispatch(reportUnseenPurchase(getState().order.detail)));
  });
