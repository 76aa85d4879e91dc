import Picker, { type Image } from 'react-native-image-crop-picker';

export { isAccessRefused } from './refusal';

export type Picture = Pick<Image, 'path' | 'mime' | 'size' | 'width' | 'height' | 'modificationDate' | 'data'>;
export type CropOptions = Omit<Parameters<typeof Picker.openCropper>[0], 'mediaType' | 'multiple'>;
export type PictureOptions = Omit<CropOptions, 'path'>;

// All three reject when the user cancels.

export const takePicture = (options: PictureOptions): Promise<Picture> =>
  Picker.openCamera({ ...options, mediaType: 'photo' });

export const pickPicture = (options: PictureOptions): Promise<Picture> =>
  Picker.openPicker({ ...options, mediaType: 'photo' });

export const cropPicture = (options: CropOptions): Promise<Picture> =>
  Picker.openCropper({ ...options, mediaType: 'photo' });
