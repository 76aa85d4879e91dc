import { ifStillHere } from '@/components';
import { trackPlayer } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { setPodcastSelectedAlbum, type PodcastAlbum } from '@/store/slices/podcast';
import type { Thunk } from '@/store/types';

/** A podcast has the player to itself. */
export const openPodcast =
  (podcastData: PodcastAlbum, guest?: { isGuestMode: true }): Thunk =>
  async dispatch => {
    trackPlayer.reset();
    dispatch(setPodcastSelectedAlbum(podcastData));
    dispatch(ifStillHere(() => AppRouteNavigate('PODCAST', { podcastData, ...guest })));
  };
