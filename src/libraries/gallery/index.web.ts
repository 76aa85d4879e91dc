import { requestAndroidPermission } from '../permissions';
import { standInSetting } from '../standIn';
import type * as Phone from './index';

/**
 * A picture goes into the browser's downloads. `permissions: { gallery: 'blocked' }` refuses it, and
 * `gallery: { failure: '…' }` is a phone that cannot tell.
 */
const { failure } = standInSetting<{ failure?: string }>('gallery') ?? {};

export const requestGalleryAccess: typeof Phone.requestGalleryAccess = async () => {
  if (failure) throw new Error(failure);
  return requestAndroidPermission('READ_MEDIA_IMAGES');
};

export const savePicture: typeof Phone.savePicture = async address => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`HTTP status ${answer.status}`);
  const href = URL.createObjectURL(await answer.blob());
  Object.assign(document.createElement('a'), { href, download: address.split('/').pop() }).click();
  URL.revokeObjectURL(href);
};
