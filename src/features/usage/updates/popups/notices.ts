import { Analytic } from '@/analytics/Analytic';
import { moderateScale } from '@/components';
import { clearPopUp, setPopUp } from '@/store/slices/popup';
import { setPartialMaintenancePopup } from '@/store/slices/setting';
import type { AppDispatch, RootState } from '@/store/types';
import { MAINTENANCE_RODUZ_VODAZO, MAINTENANCE_VODAZO } from '@/utils/constants';
import { getPartialMaintenanceContent, getPartialMaintenanceContentName } from '@/utils/maintenance';

const CLOSED_FOR_BUYING = [MAINTENANCE_VODAZO, MAINTENANCE_RODUZ_VODAZO];

/** Answers whether the shop is closed, and the user has been told. */
export function showShopMaintenance(dispatch: AppDispatch, { setting, profile }: RootState, onPress: () => void) {
  if (!setting.partialMaintenance || !CLOSED_FOR_BUYING.includes(setting.maintenanceCode)) return false;
  const name = getPartialMaintenanceContentName(setting.maintenanceCode, profile.isActivated);
  const notice = getPartialMaintenanceContent(setting.partialMaintenanceContent, name);
  if (!notice) return false;

  const language = profile.languagePreference;
  const words = { title: notice[`title_${language}`], desc: notice[`desc_${language}`] };
  void Analytic.onLoadMaintenanceLoad();
  dispatch(setPartialMaintenancePopup({ visible: true, image: notice.image, ...words, onPress }));
  return true;
}

export function showLocationOffer(dispatch: AppDispatch, answers: Record<'onActivate' | 'onLater', () => unknown>) {
  void Analytic.onLboLoadPopupUpdates();
  void Analytic.onLboNoGps();
  dispatch(clearPopUp());
  dispatch(
    setPopUp({
      isShow: true,
      type: 'promo-lbo',
      variant: 2,
      title: 'lbo.popup.title',
      desc: 'lbo.popup.desc',
      imageStyle: { width: moderateScale(124), height: moderateScale(152) },
      leftButtonTitle: 'lbo.popup.confirmButton',
      rightButtonTitle: 'lbo.popup.cancelButton',
      objectIdLeftButton: 'AktifLbo Roduz dan Vodazo',
      objectIdRightButton: 'LetterLbo Roduz dan Vodazo',
      onPressLeft: answers.onActivate,
      onPressRight: answers.onLater,
    }),
  );
}

export function showMockedLocation(dispatch: AppDispatch, onPressLeft: () => unknown) {
  dispatch(clearPopUp());
  dispatch(
    setPopUp({
      isShow: true,
      type: 'promo',
      title: 'lbo.mockedPopup.title',
      desc: 'lbo.mockedPopup.desc',
      leftButtonTitle: 'lbo.mockedPopup.confirmButton',
      onPressLeft,
    }),
  );
}
