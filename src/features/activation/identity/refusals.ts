import { dynatrace } from '@/analytics/dynatrace';
import { isRecord } from '@/api/answers';
import { showPopup } from '@/components';
import { toggleLiveChat } from '@/features/chat/liveChatActions';
import { doNothing } from '@/store/shapes';
import { type PopupRequest } from '@/store/slices/popup';
import { store } from '@/store/store';
import { identityRefusedPopup, SIM_PICTURE } from '../popups';
import type { FieldFaults } from './form';

/** What the form does about a failure: one of the three. */
export type Reaction = { popup?: ReturnType<typeof showPopup>; faults?: FieldFaults; needsReload?: boolean };

export type FormControls = { hasSerialField: boolean; showSerialField: () => void; tryAgain: () => void };

const START_OVER = new Set(
  '10001 20002 40000 300004 300005 300006 300014 301111 302222 303333 306666 307777 308888 309999'.split(' '),
);

// The form with the numbers lies beneath, and an iPhone has no back key.
const chat = {
  leftButtonTitle: 'popup.button.chatMiora',
  rightButtonTitle: 'button.okay',
  onPressLeft: () => store.dispatch(toggleLiveChat()),
  onPressRight: doNothing,
};

type Wording = '3002' | '300003' | '300008' | '300010' | '300029';

const popup = (type: string, wording: Wording, buttons: PopupRequest): Reaction => ({
  popup: showPopup({
    type,
    title: `popup.title.prepaidRegistration.${wording}`,
    desc: `popup.desc.prepaidRegistration.${wording}`,
    ...buttons,
  }),
});

export const unexplainedRefusal = () => popup('niknokk', '300010', chat);

// Takes the place of the popup that offers more time, which is about to close.
const generic = (failure: unknown): Reaction => ({ popup: showPopup({ cause: 'registering an identity', failure }) });

const otherSimPopup = (showSerialField: () => void) =>
  showPopup({
    type: 'ktp-hnr-failed',
    variant: 2,
    imageStyle: SIM_PICTURE,
    title: 'text.serialNumberAcquisitionInvalidPopupTitle',
    desc: 'text.serialNumberAcquisitionInvalidPopupDesc',
    leftButtonTitle: 'button.activation.manualInput',
    rightButtonTitle: 'button.activation.tryScanAgain2nd',
    onPressLeft: showSerialField,
    onPressRight: doNothing,
  });

/** The codes that a registration and an update share. */
function identityReaction(code: unknown): Reaction {
  if (code === '300001') return { faults: { nik: 'popup.desc.prepaidRegistration.300001' } };
  if (code === '300002') return { popup: identityRefusedPopup() };
  return code === '300003' ? popup('niknokk', '300003', chat) : unexplainedRefusal();
}

function registrationReaction(code: string, { hasSerialField, showSerialField, tryAgain }: FormControls): Reaction {
  if (START_OVER.has(code)) return { needsReload: true };
  switch (code) {
    case '30001':
    case '30002':
      return { faults: { nik: 'text.NIKNOKKInvalid', nokk: 'text.NIKNOKKInvalid' } };
    case '3002':
    case '300011':
      return popup('niknokk', '3002', chat);
    case '300022':
      return { popup: identityRefusedPopup() };
    case '300008':
      return popup('niknokk', '300008', { leftButtonTitle: 'button.okay' });
    case '300009':
    case '300010':
    case '300015':
    case '300018':
    case '300021':
    case '300023':
      return popup('niknokk3', '300010', chat);
    case '300029':
      return popup('niknokk3', '300029', { leftButtonTitle: 'popup.button.tryAgain', onPressLeft: tryAgain });
    case '0007':
      return hasSerialField ? { faults: { serialNumber: 'text.serialNumberInvalid' } } : generic({ code });
    case '043':
      return hasSerialField
        ? { faults: { serialNumber: 'text.serialNumberAcquisitionInvalid' } }
        : { popup: otherSimPopup(showSerialField) };
    default:
      return identityReaction(code);
  }
}

export function onRegistrationErrorHandler(failure: unknown, controls: FormControls): Reaction {
  if (!isRecord(failure)) return generic(failure);
  if (!failure.result_code) return failure.message ? unexplainedRefusal() : generic(failure);
  void dynatrace.userRegistrationFailed(failure);
  return registrationReaction(String(failure.result_code), controls);
}

export const onReregisterHandler = (failure: unknown) =>
  isRecord(failure) && failure.code ? identityReaction(failure.code) : generic(failure);
