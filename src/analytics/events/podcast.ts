/*
 * Reports podcast loads, plays, shares and likes. Handlers from eventWith send the caller's record
 * as it is, while those from albumPlayed take an album and turn it into the episode fields through
 * albumParams.
 */
import type { Fields } from '../params';
import { dateFirstStamp } from '../stamps';
import { event, eventsBuilding, eventWith } from './rows';

type Episode = 'podcast_id' | 'podcast_title' | 'timestamp';

/**
 * Either field of the album may be absent and then goes out as undefined. The stamp is taken at
 * each call.
 */
export const albumParams = (album: Fields<never, 'id' | 'albumTitle'>) => ({
  podcast_id: album.id,
  podcast_title: album.albumTitle,
  timestamp: dateFirstStamp(),
});

/**
 * albumParams runs inside the guarded report, so a missing album makes it throw there: the failure
 * is logged and no event is sent.
 */
const albumPlayed = eventsBuilding(albumParams);

export const analyticPodcast = {
  onLoadPodcast: event('Podcast_load', 'Podcast'),
  onPressPodcastShare: eventWith<Episode | 'podcast_artist'>('Podcast_share', 'Podcast'),
  onPodcastFinish: eventWith<Episode | 'podcast_artist'>('Podcast_finish', 'Podcast'),
  onPressPodcastPlay: eventWith<Episode, 'podcast_artist'>('Podcast_play', 'Podcast'),
  onPressPodcastPause: eventWith<Episode | 'podcast_artist'>('Podcast_pause', 'Podcast'),
  onPressKTPodcastSeeAll: event('KT_Podcast_seeAll', 'DS_TabKtainment'),
  onPressSharePodcast: event('KT_Podcast_share', 'DS_TabKtainment'),
  onPressPlayTopPodcast: albumPlayed('KT_PodcastTop_click', 'kTainment'),
  onPressKTPodcastSelectionAll: event('KTPlay_PodcastSelection_all', 'KT_TabPlay'),
  onPressSharePlay: event('KTPlay_Podcast_share', 'KT_TabPlay'),
  onPressPlayTopKtainment: albumPlayed('KTPlay_PodcastTop_click', 'KT_TabPlay'),
  onPressPlayFromSelection: albumPlayed('KTPlay_PodcastSelection_click', 'KT_TabPlay'),
  onPressLovePodcast: eventWith<Episode>('Podcast_like', 'Podcast'),
};
