import { moderateScale, type TitledPopup } from '@/components';
import type { TextKey } from '@/languages/types';
import { isIos } from '@/libraries';
import type { PopupRequest } from '@/store/slices/popup';
import { openSMSApp } from '@/utils/links';

const REGISTRATION_NUMBER = '4444';
const REGISTRATION_SMS = 'REG Nomor Induk Kependudukan#Nomor Kartu Keluarga#';

const registerBySms = () =>
  openSMSApp(
    REGISTRATION_NUMBER,
    isIos ? encodeURIComponent(REGISTRATION_SMS) : REGISTRATION_SMS.replaceAll('#', '%23'),
  );

type CallersPart = Pick<PopupRequest, 'onPressLeft' | 'onPressClose' | 'withIconClose'>;

type Texts<Key = TextKey> = Key extends `roduz.legacy.${infer Name}.title` ? Name : never;

const popup = (type: string, texts: Texts, leftButtonTitle: TextKey, own: CallersPart = {}): TitledPopup => ({
  variant: 2,
  imageStyle: { width: moderateScale(140), height: moderateScale(140), marginTop: moderateScale(20) },
  type,
  title: `roduz.legacy.${texts}.title`,
  desc: `roduz.legacy.${texts}.desc`,
  leftButtonTitle,
  withIconClose: true,
  ...own,
});

const popupsFor = ({ onPressLeft, onPressClose, withIconClose = true }: CallersPart) => ({
  'check-ticket-status': popup('timeout', 'checkTicketStatus', 'button.checkStatus', { onPressLeft }),
  'expired-sim': popup('expired-sim-roduz-legacy', 'expiredSim', 'button.ok'),
  'expired-token': popup('failed-activation-roduz-legacy', 'expiredToken', 'button.ok', { onPressLeft, onPressClose }),
  'failed-activation': popup('failed-activation-roduz-legacy', 'failedActivation', 'button.ok'),
  'failed-sim': popup('failed-sim-roduz-legacy', 'failedSim', 'button.askMiora2', { onPressLeft, withIconClose }),
  'failed-system-try-via-sms': popup('failed-system-roduz-legacy', 'failedSystem', 'button.tryViaSms', {
    onPressLeft: registerBySms,
  }),
  'ktp-error': popup('ktp-error', 'ktpError', 'button.checkAgain', { onPressLeft, onPressClose }),
  'refresh-activation': popup('maintenance-ciam', 'refreshActivation', 'button.ok', { onPressLeft, onPressClose }),
});

export type LegacyErrorType = keyof ReturnType<typeof popupsFor>;

interface Request<Result> extends CallersPart {
  type?: LegacyErrorType;
  reqSetPopUp: (popup: TitledPopup) => Result;
}

/** What goes wrong when a SIM that was bought at a counter is registered and activated. */
export function showRoduzLegacyErrorPopup<Result>({ type, reqSetPopUp, ...callersPart }: Request<Result>) {
  const chosen = type && popupsFor(callersPart)[type];
  return chosen && reqSetPopUp(chosen);
}
