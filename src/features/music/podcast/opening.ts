import { pausePlayer, resetPlayer } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { setPodcastSelectedAlbum, type PodcastAlbum } from '@/store/slices/podcast';
import type { Thunk } from '@/store/types';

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
