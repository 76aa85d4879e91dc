import { getProfileGuest } from '@/features/profile/actions';
import { getReferralContent } from '@/features/stamps/referralActions';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, RouteConstant, runtimeRoute } from '@/navigation/routes';
import { setReferralCode } from '@/store/slices/referral';
import { store } from '@/store/store';
import type { LinkRun } from './types';
import { whenUncovered } from './whenUncovered';

const { CHOOSEPACKAGE, DASHBOARDGUEST, DASHBOARDIJOIN, ONBOARDING, REFERRALLANDINGPAGE } = RouteConstant;

export function openJoin({ params, profile, hasSession }: LinkRun) {
  if (hasSession) return AppRouteReset({ routes: [{ name: homeRouteOf(profile) }] });
  AppRouteNavigate(CHOOSEPACKAGE, {
    planId: params.planId,
    autoSelectType: params.type,
    isSelectBundle: true,
    isNotShowingPopupReferral: true,
  });
}

export async function openReferralLanding({ params }: LinkRun) {
  await store.dispatch(getReferralContent());
  await whenUncovered();
  // Somebody may have logged in meanwhile, and a subscriber's home takes no invitation.
  const { profile } = store.getState();
  if (profile.isActivated) return;
  store.dispatch(setReferralCode(params.code ?? ''));
  AppRouteReset({ routes: [{ name: profile.id === 0 ? ONBOARDING : DASHBOARDIJOIN }, { name: REFERRALLANDINGPAGE }] });
}

export async function openAsGuest({ params, profile }: LinkRun) {
  if (Number(profile.id) !== 0 || profile.isActivated) return;
  await store.dispatch(getProfileGuest());
  AppRouteNavigate(DASHBOARDGUEST, params.tab ? { screen: runtimeRoute(params.tab.toUpperCase()) } : undefined);
}
