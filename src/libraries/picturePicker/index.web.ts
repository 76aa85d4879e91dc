import { requestPermission } from '../permissions';
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

export { isAccessRefused } from './refusal';

type Setting = { cancelsCropping?: boolean };

const setting = { ...standInSetting<Setting>('picturePicker') };

offerControls('picturePicker', { set: (change: Setting) => Object.assign(setting, change) });

const chooseFile = (fromCamera: boolean) =>
  new Promise<Blob>((resolve, reject) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    if (fromCamera) input.setAttribute('capture', 'environment');
    input.onchange = input.oncancel = () => {
      const file = input.files?.[0];
      if (file) resolve(file);
      else reject(new Error('Cancelled'));
    };
    input.click();
  });

const base64Of = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1]);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

// There is no cropping screen here: the cut is the middle of the picture.
async function cutMiddle(file: Blob, options: Phone.PictureOptions) {
  if (setting.cancelsCropping) throw new Error('Cancelled');
  const source = await createImageBitmap(file);
  const { width = source.width, height = source.height } = options;
  const { compressImageMaxWidth = width, compressImageMaxHeight = height } = options;
  const shrink = Math.min(1, compressImageMaxWidth / width, compressImageMaxHeight / height);
  const canvas = new OffscreenCanvas(Math.round(width * shrink), Math.round(height * shrink));
  const cover = Math.max(canvas.width / source.width, canvas.height / source.height);
  const [drawnWidth, drawnHeight] = [source.width * cover, source.height * cover];
  canvas
    .getContext('2d')
    ?.drawImage(source, (canvas.width - drawnWidth) / 2, (canvas.height - drawnHeight) / 2, drawnWidth, drawnHeight);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: options.compressImageQuality });
}

async function toPicture(chosen: Blob, options: Phone.PictureOptions): Promise<Phone.Picture> {
  const file = options.cropping ? await cutMiddle(chosen, options) : chosen;
  const { width, height } = await createImageBitmap(file);
  return {
    path: URL.createObjectURL(file),
    mime: file.type,
    size: file.size,
    width,
    height,
    modificationDate: String(Date.now()),
    data: options.includeBase64 ? await base64Of(file) : undefined,
  };
}

export const takePicture: typeof Phone.takePicture = async options => {
  if ((await requestPermission('camera')) !== 'granted') {
    throw Object.assign(new Error('The camera is not permitted'), { code: 'E_NO_CAMERA_PERMISSION' });
  }
  return toPicture(await chooseFile(true), options);
};

export const pickPicture: typeof Phone.pickPicture = async options => toPicture(await chooseFile(false), options);

export const cropPicture: typeof Phone.cropPicture = async options => {
  const response = await fetch(options.path);
  return toPicture(await response.blob(), { ...options, cropping: true });
};
