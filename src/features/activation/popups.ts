import { moderateScale } from '@/components';
import { setPopUp, type PopupRequest } from '@/store/slices/popup';

/** A popup is written over the one before it, so each names what any other of the activation may have changed. */
export const activationPopup = (own: PopupRequest) =>
  setPopUp({ isShow: true, variant: 1, titleTranslate: true, withIconClose: false, imageStyle: {}, ...own });

export const SIM_PICTURE = { width: moderateScale(145), height: moderateScale(152) };

export const identityRefusedPopup = () =>
  activationPopup({
    type: 'niknokk2',
    title: 'popup.title.prepaidRegistration.300002',
    desc: 'popup.desc.prepaidRegistration.300002',
    leftButtonTitle: 'button.okay',
  });
