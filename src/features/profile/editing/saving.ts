import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
import { AppGoBack } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { setLoading } from '@/store/slices/modal';
import type { NonTelcoDelivery } from '@/store/slices/nontelco';
import type { ProfileState } from '@/store/slices/profile';
import type { Thunk } from '@/store/types';
import { FORM_DATA } from '@/utils/constants';
import { getProfile, updateProfile } from '../actions';
import { addressFields } from './address';
import { isWholeDate } from './birthDate';
import type { ProfilePhoto } from './photo';

export type Draft = { name: string; birthDate: string; photo?: ProfilePhoto; address?: NonTelcoDelivery };

/** A birthday is given once. */
const changesOf = (draft: Draft, profile: ProfileState) => ({
  hasBirthday: !isWholeDate(profile.birthdate) && isWholeDate(draft.birthDate),
  hasPhoto: !!draft.photo,
  hasName: profile.name !== draft.name.trim(),
});

const formOf = ({ name, birthDate, photo, address }: Draft, { id }: ProfileState) => ({
  id: String(id),
  name: name.trim(),
  ...(isWholeDate(birthDate) && { birthdate: birthDate }),
  ...(photo && { file: photo.file }),
  ...(address && addressFields(address)),
});

type Answers = { onSave: () => unknown; onCropAgain: (photo: ProfilePhoto) => unknown };

export const askToSave =
  (draft: Draft, { onSave, onCropAgain }: Answers): Thunk =>
  async (dispatch, getState) => {
    const { hasBirthday } = changesOf(draft, getState().profile);
    const common = {
      variant: 2,
      type: 'updateProfile',
      withIconClose: true,
      onPressLeft: onSave,
      onPressRight: doNothing,
    };
    const { photo } = draft;
    if (hasBirthday) {
      dispatch(
        showPopup({
          ...common,
          title: 'popup.titleConfirmationChangeProfileDOB',
          desc: 'popup.descConfirmationChangeProfileDOB',
          leftButtonTitle: 'button.identityRegistration.popupConfirm',
          rightButtonTitle: 'button.identityRegistration.popupDeny',
        }),
      );
    } else if (photo) {
      dispatch(
        showPopup({
          ...common,
          title: 'popup.titleConfirmationChangeProfilePhoto',
          desc: 'popup.descConfirmationChangeProfilePhoto',
          leftButtonTitle: 'editProfile.photo.confirmation.yes',
          rightButtonTitle: 'editProfile.photo.confirmation.checkAgain',
          onPressRight: () => onCropAgain(photo),
        }),
      );
    } else {
      dispatch(
        showPopup({
          ...common,
          title: 'popup.titleConfirmationChangeProfile',
          desc: 'popup.descConfirmationChangeProfile',
          leftButtonTitle: 'button.yes',
          rightButtonTitle: 'popup.button.cancel',
        }),
      );
    }
  };

const goBack = () => AppGoBack();

/** Run it with `send`. Resolves with whether the changes are stored; the user has been told either way. */
export const saveProfile =
  (draft: Draft): Thunk<boolean> =>
  async (dispatch, getState, visit) => {
    const { profile } = getState();
    const { hasBirthday, hasPhoto, hasName } = changesOf(draft, profile);
    const hasSeveral = hasPhoto && (hasName || hasBirthday);
    dispatch(setLoading(true));
    try {
      await dispatch(updateProfile({ type: FORM_DATA, body: formOf(draft, profile) }));
      await dispatch(getProfile());
    } catch (failure) {
      dispatch(setLoading(false));
      dispatch(
        showPopup({
          cause: 'saving the profile',
          failure,
          variant: 2,
          title: 'popup.title.updateProfile.failed',
          desc: 'popup.desc.updateProfile.failed',
          onPressLeft: goBack,
        }),
      );
      return false;
    }
    dispatch(setLoading(false));

    const done = { variant: 2, type: 'successUpdate' };
    const photoDone = { title: 'editProfile.photo.success', desc: '', onPressLeft: Analytic.onClickEditPhotoConfirm };
    const birthdayDone = { title: 'popup.titleChangeProfileSuccessDOB', desc: '' };
    const allDone = {
      title: 'popup.titleChangeProfileSuccess',
      desc: 'popup.descChangeProfileSuccess',
      onPressLeft: goBack,
    };
    const words = hasSeveral ? allDone : hasPhoto ? photoDone : hasBirthday ? birthdayDone : allDone;
    dispatch(showPopup({ ...done, ...words }));
    return true;
  };
