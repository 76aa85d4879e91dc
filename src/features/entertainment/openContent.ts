import { setSelectedVideo, type VideoItem } from '@/store/slices/video';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import { YOUTUBE_EMBED_URL } from '@/utils/constants';
import { getYoutubeVideoId } from '@/utils/videoLinks';
import { safeOpenBrowser } from '@/utils/webPages';

/** YouTube's embeddable player refuses to play unless a page around it names itself, which a browser has none of. */
function pageOf(address: string) {
  const youtubeId = address.startsWith(`${YOUTUBE_EMBED_URL}/`) && getYoutubeVideoId(address);
  return youtubeId ? `https://www.youtube.com/watch?v=${youtubeId}` : address;
}

/** A page that plays a film turns with the phone. */
export const openPlayer =
  (address: string): Thunk =>
  async () => {
    if (!isWebAddress(address)) throw new Error('The film has no web address');
    await safeOpenBrowser(pageOf(address), { isShouldEnableRotate: true });
  };

export const playVideo =
  (video: VideoItem): Thunk =>
  async dispatch => {
    dispatch(setSelectedVideo(video));
    await dispatch(openPlayer(video.url));
  };
