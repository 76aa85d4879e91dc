import { share } from '@/libraries';
import type { PodcastTrack } from '@/store/slices/podcast';
import type { Thunk } from '@/store/types';
import { sharedPage } from '@/utils/links';
import { handleAsync } from '@/utils/values';

/** Until the card shows the episode, picture and all. */
const DRAWING_TIME = 1000;

export const shareEpisode =
  ({ songId, songName, artistName }: PodcastTrack, capture: () => Promise<string>): Thunk =>
  async (dispatch, _, visit) => {
    await new Promise(resolve => setTimeout(resolve, DRAWING_TIME));
    const url = await capture();
    const shared = {
      url,
      title: songName,
      subject: artistName,
      message: `${songName} - ${artistName}. Yuk, dengerin Kelvo Podcast di sini ${sharedPage('/podcast')}`,
      filename: `kelvo-podcast-${songId}`,
      backgroundTopColor: '#906df4',
      backgroundBottomColor: '#fefefe',
    };
    if (visit.isHere()) await handleAsync(share(shared));
  };
