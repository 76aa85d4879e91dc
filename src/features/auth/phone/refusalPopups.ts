import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
import { toggleLiveChat } from '@/features/chat/liveChatActions';
import type { Language, TextKey } from '@/languages/types';
import type { Thunk } from '@/store/types';
import { formatTimes, getPluralString } from '@/utils/durations';
import type { CodePopupTexts } from '../code/codePopups';
import { showRoduzLegacyErrorPopup } from '../legacyErrorPopup';
import type { Refusal } from './refusals';

const popups = {
  social_linked: ['otpMsisdnAlreadyLinked', 'button.tryAgain'],
  validation: ['otpAttemptWrongMisdn', 'button.okay'],
  total: ['otpAttemptMaxReqMisdn', 'button.okay'],
  attempt: ['otpAttemptReqMisdn', 'button.okay'],
  kelvo_number: ['otpKelvoMisdn', 'button.tryAgain'],
  number_not_exist: ['otpInvalidPhone', 'button.okay'],
  timeout: ['otpTimeoutMisdn', 'button.tryAgain'],
  answer_lost: ['otpAnswerLost', 'button.okay'],
  wrong_otp: ['otpWrongMisdn', 'button.tryAgain'],
  default: ['otpMsisdnDefaultError', 'button.tryAgain'],
} as const;

function textsOf(kind: keyof typeof popups): CodePopupTexts {
  const [name, leftButtonTitle] = popups[kind];
  return { title: `popup.title.${name}`, desc: `popup.desc.${name}`, leftButtonTitle };
}

/** The wait in its largest unit: "1 menit" for 90 seconds. */
function waitText(wait: number | undefined, language: Language) {
  if (wait === undefined) return `1x24 ${getPluralString(true).hours[language]}`;
  const { hour, min, sec } = formatTimes(wait, true);
  const units = [
    [hour, 'hours'],
    [min, 'minutes'],
  ] as const;
  const [count, unit] = units.find(([amount]) => amount !== '0') ?? ([sec, 'seconds'] as const);
  return `${count} ${getPluralString(Number(count) > 1)[unit][language]}`;
}

export const handlingError =
  ({ kind, wait, maxRetry }: Refusal, isLogin: boolean): Thunk =>
  async (dispatch, getState) => {
    if (kind === 'paid_inactive') return;
    if (kind === 'failed_HE_roduz_legacy') {
      showRoduzLegacyErrorPopup({
        type: 'failed-system-try-via-sms',
        reqSetPopUp: popup => dispatch(showPopup(popup)),
      });
      return;
    }
    if (kind === 'validation' || kind === 'total' || kind === 'wrong_otp') Analytic.onErrorOtp({ isLogin, type: kind });
    dispatch(
      showPopup({
        type: 'unknown',
        ...textsOf(kind),
        titleParams: { max_retry: maxRetry },
        descParams: { time: waitText(wait, getState().profile.languagePreference) },
        // Whose phone and SIM are gone has no other way in.
        ...(kind === 'total' && {
          rightButtonTitle: 'popup.button.chatMiora' satisfies TextKey,
          onPressRight: () => dispatch(toggleLiveChat()),
        }),
      }),
    );
  };
