import { View } from 'react-native';
import { Lost, METRICS, sheet } from '@/components';
import type { PodcastTrack } from '@/store/slices/podcast';
import type { Heard } from '../heard';
import type { Watched } from '../watched';
import {
  LiveProgressbar,
  PodcastControl,
  PodcastInfo,
  PodcastProgressbar,
  PodcastThumbnail,
  type ProgressbarProps,
} from './podcastParts';
import { PodcastPlaylist } from './PodcastPlaylist';

type Press = () => unknown;
type PressEpisode = (episode: PodcastTrack, position: number) => unknown;

type Props = {
  play?: boolean;
  buffering?: boolean;
  title?: string;
  authorName?: string;
  image?: string;
  isLoved?: boolean;
  playlist?: PodcastTrack[];
  /** The `songId` of the current episode. */
  selectedId?: string | number | null;
  withPlaylist?: boolean;
  /** Given while the episodes could not be loaded. */
  onRetryPlaylist?: Press;
  progressBarProps?: ProgressbarProps;
  /** The progress of an episode that plays, over that of `progressBarProps`. */
  heard?: Watched<Heard>;
  onPressPlay?: Press;
  onPressNext?: Press;
  onPressPrevious?: Press;
  onPressForward?: Press;
  onPressBackward?: Press;
  onPressLove?: Press;
  onPressShareCurrent?: Press;
  onPressPlaylistItemPlayButton?: PressEpisode;
  onPressPlaylistItemOptionButton?: PressEpisode;
};

export function PodcastPlayer({
  play = false,
  buffering = false,
  title,
  authorName,
  image,
  isLoved,
  playlist,
  selectedId = null,
  withPlaylist = true,
  onRetryPlaylist,
  progressBarProps,
  heard,
  onPressPlay,
  onPressNext,
  onPressPrevious,
  onPressForward,
  onPressBackward,
  onPressLove,
  onPressShareCurrent,
  onPressPlaylistItemPlayButton,
  onPressPlaylistItemOptionButton,
}: Props) {
  return (
    <View style={styles.page}>
      <View style={styles.player}>
        <PodcastThumbnail image={image} />
        <PodcastInfo
          title={title}
          authorName={authorName}
          isLoved={isLoved}
          onPressLove={onPressLove}
          onPressShare={onPressShareCurrent}
        />
        {heard ? <LiveProgressbar {...progressBarProps} heard={heard} /> : <PodcastProgressbar {...progressBarProps} />}
        <PodcastControl
          play={play}
          buffering={buffering}
          onPressBackward={onPressBackward}
          onPressPrevious={onPressPrevious}
          onPressPlay={onPressPlay}
          onPressNext={onPressNext}
          onPressForward={onPressForward}
        />
      </View>
      {onRetryPlaylist && <Lost onRetry={onRetryPlaylist} />}
      {withPlaylist && !onRetryPlaylist && (
        <PodcastPlaylist
          items={playlist}
          selectedId={selectedId}
          play={play}
          buffering={buffering}
          onPressPlayButton={onPressPlaylistItemPlayButton}
          onPressOptionButton={onPressPlaylistItemOptionButton}
        />
      )}
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flexGrow: 1 },
  player: { gap: gutter.s, padding: gutter.m },
});
