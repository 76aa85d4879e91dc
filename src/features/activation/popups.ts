import { moderateScale, showPopup } from '@/components';

export const SIM_PICTURE = { width: moderateScale(145), height: moderateScale(152) };

export const identityRefusedPopup = () =>
  showPopup({
    type: 'niknokk2',
    title: 'popup.title.prepaidRegistration.300002',
    desc: 'popup.desc.prepaidRegistration.300002',
    leftButtonTitle: 'button.okay',
  });
