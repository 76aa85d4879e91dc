/*
 * Asks the user to confirm a draft of the profile, sends it and tells how it went. askToSave picks
 * the question and leaves the sending to its onSave. saveProfile runs sendChanges, which settles
 * on saved, refused or unknown, loading the profile again when an answer was lost, and then shows
 * the matching popup. Drafts are compared with the profile in the store, so the moment at which
 * that is read matters. saveAddress takes the same path with an address alone.
 */
import { Analytic } from '@/analytics/Analytic';
import { mayHaveArrived } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { BRIEF_WAIT, showPopup } from '@/components';
import { getProfile, updateProfile } from '@/features/account/actions';
import { createAddress } from '@/features/account/records';
import { AppGetCurrentPage, AppGoBack } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import type { NonTelcoDelivery } from '@/store/slices/nontelco';
import { setProfile, type ProfileRecord, type ProfileState } from '@/store/slices/profile';
import type { Thunk } from '@/store/types';
import { FORM_DATA } from '@/utils/constants';
import { handleAsync } from '@/utils/values';
import { addressFields, addressOf } from './address';
import { isWholeDate } from './birthDate';
import type { ProfilePhoto } from './photo';

/** Without a name the profile's goes out, as it is by then. */
export type Draft = { name?: string; birthDate: string; photo?: ProfilePhoto; address?: NonTelcoDelivery };

/**
 * Only a missing name falls back on the profile's; an emptied one stays empty.
 */
const nameOf = (draft: Draft, profile: Pick<ProfileState, 'name'>) => draft.name?.trim() ?? profile.name;

/** A birthday is given once. */
const changesOf = (draft: Draft, profile: ProfileState) => ({
  hasBirthday: !isWholeDate(profile.birthdate) && isWholeDate(draft.birthDate),
  hasPhoto: !!draft.photo,
  hasName: profile.name !== nameOf(draft, profile),
});

/**
 * Parts that are not given are left out of the form altogether. A half date such as '1999-02-' is
 * left out too, so it cannot replace a stored one.
 */
const formOf = (draft: Draft, profile: ProfileState) => ({
  id: String(profile.id),
  name: nameOf(draft, profile),
  ...(isWholeDate(draft.birthDate) && { birthdate: draft.birthDate }),
  ...(draft.photo && { file: draft.photo.file }),
  ...(draft.address && addressFields(draft.address)),
});

type Answers = { onSave: () => unknown; onCropAgain: (photo: ProfilePhoto) => unknown };

export const askToSave =
  (draft: Draft, { onSave, onCropAgain }: Answers): Thunk =>
  async (dispatch, getState) => {
    // Read when the question is asked; saveProfile works it out again for itself.
    const { hasBirthday } = changesOf(draft, getState().profile);
    const common = {
      variant: 2,
      type: 'updateProfile',
      withIconClose: true,
      onPressLeft: onSave,
      onPressRight: doNothing,
    };
    const { photo } = draft;
    // A new birthday outranks a photo: with both, the question is about the birthday, and the
    // right button does nothing.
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
          // Stands after the spread, so it replaces the doNothing of the common part.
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

/** A link may have opened another page under the popup. */
const goBack = () => AppGetCurrentPage() === 'EDITPROFILE' && AppGoBack();

/**
 * Differences in the other address fields, such as the district or the map position, do not count
 * against a save.
 */
const TOLD_FIELDS = ['name', 'phone', 'address', 'zipCode'] as const;

/**
 * What the draft lacks counts as stored: without a name, nameOf gives the loaded profile's own,
 * which equals itself.
 */
function isStored(draft: Draft, profile: ProfileRecord) {
  const { birthDate, address } = draft;
  const held = addressOf(profile.addressInformation);
  const hasAddress = !address || TOLD_FIELDS.every(field => held[field] === address[field]);
  const hasBirthDate = !isWholeDate(birthDate) || profile.birthdate === birthDate;
  return hasAddress && hasBirthDate && profile.name === nameOf(draft, profile);
}

/** After a lost answer the loaded profile tells. Not of a photo, though: its address stays the same. */
const sendChanges =
  (draft: Draft): Thunk<'saved' | 'refused' | 'unknown'> =>
  async (dispatch, getState) => {
    // The failure comes back as the second value instead of being thrown, so the steps below can
    // weigh it.
    const [isSaved, failure] = await handleAsync(
      dispatch(updateProfile({ type: FORM_DATA, body: formOf(draft, getState().profile) })),
    );
    // A request that cannot have arrived changed nothing, so there is no need to load the profile.
    if (!isSaved && !mayHaveArrived(failure)) return 'refused';

    // After a confirmed save this is a mere refresh and gets a brief wait. After a lost answer it
    // is the evidence, and no such limit is passed.
    const [loaded] = await handleAsync(dispatch(getProfile(isSaved && { timeout: BRIEF_WAIT })));
    if (isSaved) {
      const { birthDate, address } = draft;
      const saved = {
        name: nameOf(draft, getState().profile),
        ...(isWholeDate(birthDate) && { birthdate: birthDate }),
        ...(address && { addressInformation: createAddress(addressFields(address)) }),
      };
      // If the refresh fails, the sent values go into the store by hand, so the screens do not
      // fall back on the old ones.
      if (!loaded) dispatch(setProfile(saved));
      return 'saved';
    }
    // Example: the answer is lost and the loaded name is still the old one, so the outcome is
    // 'refused'. If everything matches, it is 'saved', or 'unknown' when a photo was sent. A
    // failed load is 'unknown' as well.
    if (loaded && !isStored(draft, loaded)) return 'refused';
    return loaded && !draft.photo ? 'saved' : 'unknown';
  };

const failurePopups = {
  refused: { title: 'popup.title.updateProfile.failed', desc: 'popup.desc.updateProfile.failed' },
  unknown: { type: 'timeout', title: 'popup.title.mayHaveArrived', desc: 'popup.desc.mayHaveArrived' },
} as const;

/** Run it with `send`. Resolves with whether the changes are stored; the user has been told either way. */
export const saveProfile =
  (draft: Draft): Thunk<boolean> =>
  async (dispatch, getState) => {
    // Must be read before sending. Afterwards the store may hold the new values, and the name and
    // the birthday would no longer count as changes.
    const { hasBirthday, hasPhoto, hasName } = changesOf(draft, getState().profile);
    const hasSeveral = hasPhoto && (hasName || hasBirthday);
    const outcome = await dispatch(underCover(sendChanges(draft)));
    if (outcome !== 'saved') {
      dispatch(showPopup({ cause: `profile: ${outcome}`, variant: 2, ...failurePopups[outcome] }));
      return false;
    }

    const done = { variant: 2, type: 'successUpdate' };
    const photoDone = { title: 'editProfile.photo.success', desc: '', onPressLeft: Analytic.onClickEditPhotoConfirm };
    const birthdayDone = { title: 'popup.titleChangeProfileSuccessDOB', desc: '' };
    const allDone = {
      title: 'popup.titleChangeProfileSuccess',
      desc: 'popup.descChangeProfileSuccess',
      // The address is saved by itself, and other changes may still wait on the editor.
      onPressLeft: draft.address ? doNothing : goBack,
    };
    // A photo together with a name or a birthday gets the general words. A name and a birthday
    // without a photo get the birthday's, since hasSeveral needs a photo.
    const words = hasSeveral ? allDone : hasPhoto ? photoDone : hasBirthday ? birthdayDone : allDone;
    dispatch(showPopup({ ...done, ...words }));
    return true;
  };

/**
 * Passes the stored birthday along, which therefore does not count as new, and no name, so one
 * that is still being typed is not sent.
 */
export const saveAddress =
  (address: NonTelcoDelivery): Thunk<boolean> =>
  (dispatch, getState) => {
    const { birthdate } = getState().profile;
    return dispatch(saveProfile({ birthDate: birthdate, address }));
  };
