/*
 * Gets a profile photo from the camera or the gallery and cuts it to a small square. Both ways end
 * in cropPhoto, which also runs alone to cut an earlier original anew. A cancelled step resolves
 * with undefined.
 */
import { offeringSettings, showNotice, showPopup } from '@/components';
import type { Thunk } from '@/store/types';
import { openCamera, openImageCropper, openImageGallery } from '@/utils/picturePicking';

export type ProfilePhoto = {
  /** The picture as it was picked, to cut it anew. */
  original: string;
  /**
   * A data URI made from the cut picture.
   */
  preview: string;
  /**
   * The part that is uploaded, as the form's file.
   */
  file: { uri: string; name: string; type: string };
};

/**
 * Measured on the picked picture, before it is cut; exactly this size still passes.
 */
const MAX_BYTES = 10_000_000;
const SIDE = 300;

/**
 * The first pick needs no base64. cropPhoto spreads this first and then turns base64 on, since its
 * preview is built from the data.
 */
const look = {
  includeBase64: false,
  showCropFrame: false,
  showCropGuidelines: false,
  cropperCircleOverlay: true,
};

/** Resolves with nothing when the user cancels. */
export const cropPhoto =
  (original: string): Thunk<ProfilePhoto | undefined> =>
  async () => {
    const picture = await openImageCropper({
      ...look,
      path: original,
      cropping: true,
      width: SIDE,
      height: SIDE,
      includeBase64: true,
      compressImageMaxWidth: SIDE,
      compressImageMaxHeight: SIDE,
      compressImageQuality: 0.5,
    });
    if (!picture) return undefined;
    const { path: uri, mime: type, data, modificationDate, size } = picture;
    return {
      original,
      preview: `data:${type};base64,${data}`,
      file: { uri, type, name: `${modificationDate}_${size}` },
    };
  };

const showAccessRefused = () => showNotice('pictureAccess', offeringSettings);

export const takePhoto = (): Thunk<ProfilePhoto | undefined> => async dispatch => {
  const picture = await openCamera(look, () => dispatch(showAccessRefused()));
  return picture ? dispatch(cropPhoto(picture.path)) : undefined;
};

export const choosePhoto = (): Thunk<ProfilePhoto | undefined> => async dispatch => {
  const picture = await openImageGallery(look, () => dispatch(showAccessRefused()));
  if (!picture) return undefined;
  if (picture.size <= MAX_BYTES) return dispatch(cropPhoto(picture.path));
  // A picture that is too large resolves with undefined, as a cancelled one does.
  dispatch(
    showPopup({
      title: 'editProfile.imageLibrary.maxSizeLimit.title',
      desc: 'editProfile.imageLibrary.maxSizeLimit.desc',
    }),
  );
};
