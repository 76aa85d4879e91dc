import {
  cropPicture,
  isAccessRefused,
  pickPicture,
  takePicture,
  type CropOptions,
  type Picture,
  type PictureOptions,
} from '@/libraries/picturePicker';
import { isIos } from '@/libraries/platform';

const DEFAULTS = { includeExif: true, writeTempFile: true, enableRotationGesture: true };

async function openPicker<Options>(
  open: (options: Options) => Promise<Picture>,
  options: Options,
  onRefused?: () => unknown,
) {
  // A popup or sheet that is still closing would take the picker down with it.
  await new Promise(resolve => setTimeout(resolve, isIos ? 1000 : 200));
  return open({ ...DEFAULTS, ...options }).catch((failure: unknown) => {
    if (isAccessRefused(failure)) onRefused?.();
    return null;
  });
}

/** `onRefused` runs when the phone doesn't let the app. All three resolve with null then, as for who cancels. */
export const openCamera = (options: PictureOptions = {}, onRefused?: () => unknown) =>
  openPicker(takePicture, options, onRefused);

export const openImageGallery = (options: PictureOptions = {}, onRefused?: () => unknown) =>
  openPicker(pickPicture, options, onRefused);

export const openImageCropper = (options: CropOptions) => openPicker(cropPicture, options);
