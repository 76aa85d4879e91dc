import type { PictureSource } from '@/components';
import { CONST } from '@/config/CONST';

/** The content server writes the paths of its own files without its address. */
export const pictureAddress = (src: string) =>
  src.includes('/sites/default/') && !/^https?:/i.test(src) ? `${CONST.url.cms}/${src}` : src;

export const addressOrKey = (picture = ''): PictureSource =>
  /^(https?:|\/)/.test(picture) ? { uri: picture } : { key: picture };
