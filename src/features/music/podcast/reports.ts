import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { slashedStamp } from '@/analytics/stamps';
import type { PodcastTrack } from '@/store/slices/podcast';

const colonStamp = () => slashedStamp().replaceAll('/', ':');

const named = ({ songId, songName }: PodcastTrack) => ({ podcast_id: songId, podcast_title: songName });
const full = (episode: PodcastTrack) => ({ ...named(episode), podcast_artist: episode.artistName });
const atOnce = (episode: PodcastTrack) => ({ ...full(episode), timestamp: slashedStamp() });

export const podcastReports = {
  onPlay(episode: PodcastTrack, userId: string | number) {
    insider.onClickPlayPodcast({ podcastId: episode.songId, userId });
    Analytic.onPressPodcastPlay(atOnce(episode));
  },
  onPause: (episode: PodcastTrack) => Analytic.onPressPodcastPause(atOnce(episode)),
  onSkip: (episode: PodcastTrack) => Analytic.onPressPodcastPlay(atOnce(episode)),
  onPick(episode: PodcastTrack, userId: string | number) {
    insider.onClickPlayPodcast({ podcastId: episode.songId, userId });
    Analytic.onPressPodcastPlay({ ...named(episode), timestamp: colonStamp() });
  },
  onFinish: (episode: PodcastTrack) => Analytic.onPodcastFinish(atOnce(episode)),
  onShareButton: (episode: PodcastTrack) => Analytic.onPressPodcastShare({ ...full(episode), timestamp: colonStamp() }),
  onShare: (episode: PodcastTrack) => Analytic.onPressPodcastShare(atOnce(episode)),
  onLove: (episode: PodcastTrack) => Analytic.onPressLovePodcast({ ...named(episode), timestamp: colonStamp() }),
};
