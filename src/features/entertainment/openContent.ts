import { setSelectedVideo, type VideoItem } from '@/store/slices/video';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import { safeOpenBrowser } from '@/utils/webPages';

/** A page that plays a film turns with the phone. */
export const openPlayer =
  (address: string): Thunk =>
  async () => {
    if (!isWebAddress(address)) throw new Error('The film has no web address');
    await safeOpenBrowser(address, { isShouldEnableRotate: true });
  };

export const playVideo =
  (video: VideoItem): Thunk =>
  async dispatch => {
    dispatch(setSelectedVideo(video));
    await dispatch(openPlayer(video.url));
  };
