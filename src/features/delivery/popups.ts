import type { TextKey } from '@/languages/types';
import { setPopUp, type PopupRequest } from '@/store/slices/popup';

type Topic<Key = TextKey> = Key extends `popup.title.${infer Name}`
  ? `popup.desc.${Name}` extends TextKey
    ? Name
    : never
  : never;

/** A popup whose title and description share their last name. */
export const showNotice = (topic: Topic, besides?: PopupRequest) =>
  setPopUp({
    isShow: true,
    type: 'unknown',
    title: `popup.title.${topic}`,
    desc: `popup.desc.${topic}`,
    leftButtonTitle: 'button.ok',
    ...besides,
  });
