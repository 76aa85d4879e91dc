import { isRecord } from '@/api/answers';
import { showPopup } from '@/components';
import { resetToDashboard } from '@/features/activation/insight/steps';
import type { PopupRequest } from '@/store/slices/popup';
import { ON_WIFI, SIM_NOT_DETECTED } from './steps';

export type WaysOut = { toForm: () => unknown; toChat: () => unknown };

const popup = (type: string, name: string, buttons: PopupRequest) =>
  showPopup({ type, title: `popup.title.${name}`, desc: `popup.desc.${name}`, ...buttons });

export const connectionPopup = () =>
  showPopup({
    type: 'shock',
    title: 'rereve.popup.connectionError.title',
    desc: 'rereve.popup.connectionError.desc',
    leftButtonTitle: 'popup.button.ok',
  });

/** The SIM may be off by now, so the next look sends nothing and gets through over Wi-Fi. */
export const lookingAgain = (look: () => unknown, { toChat }: WaysOut): PopupRequest => ({
  desc: 'popup.desc.unregistrationUnknown',
  leftButtonTitle: 'button.checkAgain',
  onPressLeft: look,
  rightButtonTitle: 'popup.button.chatMiora',
  onPressRight: toChat,
});

export const chatPopup = ({ toForm, toChat }: WaysOut) =>
  popup('niknokk3', 'generalErrorRereve', {
    leftButtonTitle: 'popup.button.chatMiora',
    rightButtonTitle: 'button.okay',
    onPressLeft: toChat,
    onPressRight: toForm,
    onPressClose: toForm,
  });

export function failurePopup(failure: unknown, ways: WaysOut) {
  const chat = { rightButtonTitle: 'popup.button.chatMiora', onPressRight: ways.toChat, onPressClose: ways.toForm };
  const retry = { ...chat, leftButtonTitle: 'popup.button.tryAgain', onPressLeft: ways.toForm };
  const giveUp = { ...chat, leftButtonTitle: 'popup.button.okay', onPressLeft: resetToDashboard };
  const code = isRecord(failure) ? String(failure.result_code ?? '') : '';

  if (failure === ON_WIFI) return popup('unknown', 'pleaseTurnOffWifi', retry);
  if (failure === SIM_NOT_DETECTED) return popup('unknown', 'simNotDetected', retry);
  if (code === '300001') return popup('unknown', 'prepaidUnRegistration.300001', giveUp);
  if (code === '300002') return popup('niknokk2', 'prepaidUnRegistration.300002', giveUp);
  return code ? chatPopup(ways) : popup('niknokk3', 'generalErrorRereve', retry);
}
