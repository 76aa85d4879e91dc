import type { TextKey } from '@/languages/types';
import { showPopup, type TitledPopup } from './popups';

type Topic<Key = TextKey> = Key extends `popup.title.${infer Name}`
  ? `popup.desc.${Name}` extends TextKey
    ? Name
    : never
  : never;

/** A popup whose title and description share their last name. */
export const noticeOf = (topic: Topic, besides?: Partial<TitledPopup>): TitledPopup => ({
  type: 'unknown',
  title: `popup.title.${topic}`,
  desc: `popup.desc.${topic}`,
  ...besides,
});

export const showNotice = (topic: Topic, besides?: Partial<TitledPopup>) => showPopup(noticeOf(topic, besides));
