import { showPopup, type TitledPopup } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import { openAppSettings } from '@/libraries';
import { AppRoutePush } from '@/navigation/reference';
import { handleAsync } from '@/utils/values';
import { doNothing } from '@/store/shapes';
import { SIM_PICTURE } from '../popups';

type Action = () => unknown;

const askAboutArea = () => AppRoutePush('FAQDETAIL', { alias: 'luar-cakupan-area-aktivasi' });

const locationPopup = (own: TitledPopup) =>
  showPopup({ variant: 2, withIconClose: true, isHideLeftButton: true, ...own });

export const unknownSimPopup = (onRegister: Action, onTryAgain: Action) =>
  showPopup({
    type: 'ktp-enrichment-failed',
    variant: 2,
    imageStyle: SIM_PICTURE,
    title: 'popup.title.failedEnrichment',
    desc: 'popup.desc.failedEnrichment',
    leftButtonTitle: 'button.activation.tryScanAgain',
    rightButtonTitle: 'button.activation.tryScanAgain2nd',
    onPressLeft: onRegister,
    onPressRight: onTryAgain,
  });

export const wifiPopup = (onRegister: Action) =>
  showPopup({
    type: 'shock',
    title: 'popup.title.pleaseTurnOffWifi',
    desc: 'popup.desc.pleaseTurnOffWifi',
    leftButtonTitle: 'button.activation.tryScanAgainWifi',
    rightButtonTitle: 'button.activation.tryScanAgain',
    onPressRight: onRegister,
  });

export const activateLocationPopup = (onActivate: Action) =>
  locationPopup({
    type: 'activate-sim-outside-coverage-area',
    title: 'lbo.popup.pleaseActivateLocation.title',
    desc: 'lbo.popup.pleaseActivateLocation.desc',
    rightButtonTitle: 'button.activateLocation',
    onPressRight: onActivate,
  });

export const coverageAreaPopup = (area: string | undefined, language: Language) =>
  locationPopup({
    type: 'activate-sim-outside-coverage-area',
    titleTranslate: false,
    title: [
      transformText('lbo.popup.coverageAreaBoundary.title', language),
      area || transformText('text.activation.packageArea', language),
    ].join(' '),
    desc: 'lbo.popup.coverageAreaBoundary.desc',
    rightButtonTitle: 'button.askMiora3',
    onPressRight: askAboutArea,
  });

export const fakePositionPopup = () =>
  locationPopup({
    type: 'promo',
    withIconClose: false,
    title: 'lbo.mockedPopup.title',
    desc: 'lbo.mockedPopup.desc',
    rightButtonTitle: 'lbo.mockedPopup.confirmButton',
    onPressRight: doNothing,
  });

const permission = {
  type: 'open-location-setting',
  title: 'lbo.popup.openLocationSetting.title',
  desc: 'lbo.popup.openLocationSetting.desc',
};

export const openSettingsPopup = () =>
  locationPopup({
    ...permission,
    isHideLeftButton: false,
    leftButtonTitle: 'otp.welcomeModal.btnSetting',
    rightButtonTitle: 'button.askMiora3',
    onPressLeft: () => handleAsync(openAppSettings()),
    onPressRight: askAboutArea,
  });

export const requestPermissionPopup = (onRequest: Action) =>
  locationPopup({ ...permission, rightButtonTitle: 'button.activateLocation', onPressRight: onRequest });
