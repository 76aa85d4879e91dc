import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { doNothing } from '@/store/shapes';
import { setPartialMaintenancePopup } from '@/store/slices/setting';
import type { RootState, Thunk } from '@/store/types';
import { MAINTENANCE_RODUZ_ONLY, MAINTENANCE_RODUZ_SIM_ACTIVATION, MAINTENANCE_RODUZ_VODAZO } from '@/utils/constants';
import { getPartialMaintenanceContent, getPartialMaintenanceContentName } from '@/utils/maintenance';
import { getStatusFirstOpen, setFirstOpen } from '@/utils/storage';
import { handleAsync } from '@/utils/values';

const CLOSED_FOR_JOINING = [MAINTENANCE_RODUZ_ONLY, MAINTENANCE_RODUZ_VODAZO, MAINTENANCE_RODUZ_SIM_ACTIVATION];

async function reportFirstOpen() {
  if (await getStatusFirstOpen()) return;
  await setFirstOpen();
  void insider.firstOpen();
}

export function reportWelcome() {
  void handleAsync(reportFirstOpen());
  void insider.onLoadWelcomePage(1);
}

export function reportSlide(index: number) {
  void Analytic.onActiveOnboardingScreen(index + 1);
  void insider.onLoadWelcomePage(index + 1);
}

function joinMaintenance({ setting, profile }: RootState) {
  if (!setting.partialMaintenance || !CLOSED_FOR_JOINING.includes(setting.maintenanceCode)) return null;
  const name = getPartialMaintenanceContentName(setting.maintenanceCode, profile.isActivated);
  return getPartialMaintenanceContent(setting.partialMaintenanceContent, name);
}

export const navigateToSelectPackage = (): Thunk => async (dispatch, getState) => {
  const notice = joinMaintenance(getState());
  if (notice) {
    const language = getState().profile.languagePreference;
    void Analytic.onLoadMaintenanceLoad();
    dispatch(
      setPartialMaintenancePopup({
        visible: true,
        image: notice.image,
        title: notice[`title_${language}`],
        desc: notice[`desc_${language}`],
        onPress: doNothing,
      }),
    );
    return;
  }
  void Analytic.onPressRoduzButton();
  void insider.clickButtonRoduz();
  AppRouteNavigate(RouteConstant.CHOOSEPACKAGE);
};

export function navigateToAuthMenu() {
  void Analytic.onPressLoginButton();
  AppRouteNavigate(RouteConstant.AUTHMENU, { isLogin: true });
}

export function navigateToGuest() {
  void insider.userClickTryGuestMode();
  void Analytic.userClickLihatLihatDulu();
  AppRouteNavigate(RouteConstant.DASHBOARDGUEST);
}
