import { openWebsite } from '@/features/discover/outsideLinks';
import { pausePlayer, resetPlayer } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { setPodcastSelectedAlbum, type PodcastAlbum } from '@/store/slices/podcast';
import { setSelectedVideo, type VideoItem } from '@/store/slices/video';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import { safeOpenBrowser } from '@/utils/webPages';

/** Outside the app. Content editors type these addresses, and only a web site may open. */
export const openSite =
  (address?: string): Thunk<unknown> =>
  () =>
    openWebsite(address);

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

/** Ends the music. An album that is open already goes on, unless the page is asked for another episode. */
export const openPodcast =
  (podcastData: PodcastAlbum, guest?: { isGuestMode: true }): Thunk =>
  async (dispatch, getState, visit) => {
    if (!getState().podcast.podcastRunning) {
      await pausePlayer();
      await resetPlayer();
    }
    dispatch(setPodcastSelectedAlbum(podcastData));
    if (visit.isHere()) AppRouteNavigate('PODCAST', { podcastData, ...guest });
  };
