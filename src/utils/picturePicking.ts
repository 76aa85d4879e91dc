import {
  cropPicture,
  pickPicture,
  takePicture,
  type CropOptions,
  type Picture,
  type PictureOptions,
} from '@/libraries/picturePicker';
import { isIos } from '@/libraries/platform';

const DEFAULTS = { includeExif: true, writeTempFile: true, enableRotationGesture: true };

async function openPicker<Options>(open: (options: Options) => Promise<Picture>, options: Options) {
  // A popup or sheet that is still closing would take the picker down with it.
  await new Promise(resolve => setTimeout(resolve, isIos ? 1000 : 200));
  return open({ ...DEFAULTS, ...options }).catch(() => null);
}

export const openCamera = (options: PictureOptions = {}) => openPicker(takePicture, options);

export const openImageGallery = (options: PictureOptions = {}) => openPicker(pickPicture, options);

export const openImageCropper = (options: CropOptions) => openPicker(cropPicture, options);
