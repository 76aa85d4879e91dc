import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { showFailure } from '@/components';
import { openChat } from '@/features/chat/liveChatActions';
import {
  isClosedFor,
  maintenanceNotice,
  maintenancePopupOf,
  renewClosing,
  type ClosableJourney,
} from '@/features/settings/partialMaintenance';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import { AppRouteNavigate, AppRoutePush, AppRouteReset } from '@/navigation/reference';
import type { RouteEntry } from '@/navigation/routes';
import { clearProduct } from '@/store/slices/products';
import type { PartialMaintenanceContent } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import {
  ACC_EXPIRED_ACCOUNT_NO_NETWORK,
  ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED,
  ACC_ORDERED,
  ACC_REGISTERED,
} from '@/utils/constants';
import { findingNewest, findSimOrder, resumeJourney } from './joinOrder';

/** Resolves with the civil registry's notice where that is what stands in the way; the caller shows it. */
export type GuardedStep = Thunk<PartialMaintenanceContent | undefined>;

const unlessClosed =
  (journey: ClosableJourney, step: Thunk): GuardedStep =>
  async (dispatch, getState) => {
    await dispatch(renewClosing(journey));
    const state = getState();
    if (!isClosedFor(journey, state)) return void (await dispatch(step));

    const notice = maintenanceNotice(state);
    if (!notice) return void dispatch(showFailure('a closed journey without a notice'));
    void Analytic.onLoadMaintenanceLoad();
    if (notice.name === 'MAINTENANCE_SIM_ACTIVATION_ONLY') return notice;
    return void dispatch(maintenancePopupOf(notice, state.profile.languagePreference));
  };

const openJoinJourney: Thunk = async (dispatch, getState) => {
  const { accountStatus } = getState().profile;
  if (accountStatus === ACC_EXPIRED_ACCOUNT_NO_NETWORK || accountStatus === ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED)
    void Analytic.ExpiredRJ();
  // The order may be newer than the profile.
  const mayResume = accountStatus === ACC_ORDERED || accountStatus === ACC_REGISTERED;
  const { order, payment } = getState();
  // The start may have lost it, and the answer about one that was placed since may be lost or still on its way. Whoever has
  // no order that is known chooses anew.
  const mayBeOutdated = order.detail?.id ? payment.placed.length > 0 : accountStatus === ACC_ORDERED;
  const detail = mayResume && mayBeOutdated ? await dispatch(underCover(findingNewest(findSimOrder()))) : order.detail;
  if (!mayResume || !detail?.id || detail.isExpired === 1) return AppRouteNavigate('CHOOSEPACKAGE');

  const addOns: RouteEntry[] = getValueConfig('roduz_process') === 'variant_B' ? [] : [{ name: 'CHOOSEADDON' }];
  await dispatch(resumeJourney(...addOns, { name: 'CHOOSENUMBER' }, { name: 'DELIVERYOPTION' }));
};

export const navigateToRoduz = (): GuardedStep => dispatch => {
  dispatch(clearProduct());
  return dispatch(unlessClosed('joining', openJoinJourney));
};

export const navigateToActivateSIM = () =>
  unlessClosed('activating', async (_, getState) => {
    const { detail } = getState().order;
    AppRouteNavigate('ACTIVATESIMCARD', detail ? { is_lbo: detail.is_lbo } : {});
  });

export const navigateToRegistration = () =>
  unlessClosed('activating', async () => AppRouteNavigate('IDENTITYREGISTRATION'));

export const openInsightChat = (code: string) => openChat({ code, payload: { page: 'DASHBOARDIJOIN' } });

export function navigationToFaqDetail(alias?: string) {
  AppRoutePush('PROFILE');
  AppRoutePush('FAQ');
  AppRouteNavigate('FAQDETAIL', { alias });
}

/** Its start asks for the profile, and so finds out what has become of an activation. */
export const startHomeAnew = () => AppRouteReset({ routes: [{ name: 'DASHBOARDIJOIN' }] });

export const resetToDashboard = () => AppRouteReset({ routes: [{ name: 'DASHBOARD' }] });
