import { usePlaybackState, type PlaybackState } from '@/libraries';
import { useAppSelector } from '@/store/hooks';

/** The player's state as far as the mixtape goes: while a podcast has the player, the mixtape is silent. */
export function useMixtapeState(): PlaybackState {
  const isPodcastOn = useAppSelector(({ podcast }) => podcast.podcastRunning);
  const state = usePlaybackState();
  return isPodcastOn ? 'none' : state;
}
