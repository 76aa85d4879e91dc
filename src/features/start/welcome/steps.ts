/*
 * Reports what happens on the welcome page and carries out its ways on: to the packages, to the
 * login or in as a guest. Reports are not awaited, so they hold up no navigation. The two ways
 * that wait for something first check afterwards that the user is still on the page.
 */
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { renewClosing, tellIfClosed } from '@/features/settings/partialMaintenance';
import { AppGetCurrentPage, AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import type { Thunk } from '@/store/types';
import { getStatusFirstOpen, setFirstOpen } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { resumeSession } from '../resumeSession';

/**
 * The flag is stored before the event is sent, so if storing it fails, nothing is reported.
 */
async function reportFirstOpen() {
  if (await getStatusFirstOpen()) return;
  await setFirstOpen();
  void insider.firstOpen();
}

export function reportWelcome() {
  void handleAsync(reportFirstOpen());
  void insider.onLoadWelcomePage(1);
}

/**
 * The index counts from 0 and the reports from 1.
 */
export function reportSlide(index: number) {
  void Analytic.onActiveOnboardingScreen(index + 1);
  void insider.onLoadWelcomePage(index + 1);
}

/**
 * The closing is renewed first, so that the check goes by its latest state. Whoever has left
 * meanwhile is told nothing, as isHere is tested before tellIfClosed.
 */
export const navigateToSelectPackage = (): Thunk => async (dispatch, _, visit) => {
  await dispatch(renewClosing('joining'));
  if (!visit.isHere() || dispatch(tellIfClosed(['joining']))) return;
  void Analytic.onPressRoduzButton();
  void insider.clickButtonRoduz();
  AppRouteNavigate(RouteConstant.CHOOSEPACKAGE);
};

/** Whoever is here only because the profile did not load at the start gets in without another code. */
export async function navigateToAuthMenu() {
  void Analytic.onPressLoginButton();
  await resumeSession();
  if (AppGetCurrentPage() === RouteConstant.ONBOARDING) AppRouteNavigate(RouteConstant.AUTHMENU, { isLogin: true });
}

export function navigateToGuest() {
  void insider.userClickTryGuestMode();
  void Analytic.userClickLihatLihatDulu();
  AppRouteNavigate(RouteConstant.DASHBOARDGUEST);
}
