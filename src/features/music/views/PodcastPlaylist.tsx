import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { PodcastTrack } from '@/store/slices/podcast';
import { Spinner } from './podcastParts';

type ItemProps = {
  title?: string;
  time?: string;
  play?: boolean;
  buffering?: boolean;
  onPressActionPlay?: () => unknown;
  onPressOption?: () => unknown;
};

function PodcastPlaylistItem(props: ItemProps) {
  const { title = '', time = '', play = false, buffering = false, onPressActionPlay, onPressOption } = props;
  return (
    <View testID="PodcastEpisode" style={styles.row}>
      {buffering ? (
        <Spinner size={ICON} />
      ) : (
        <Pressable
          spoken={play ? 'spoken.pause' : 'spoken.play'}
          onPress={() => onPressActionPlay?.()}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Image contentIcon source={play ? 'kv-podcast-onplay' : 'kv-podcast-play'} style={styles.icon} />
        </Pressable>
      )}
      <Pressable
        onPress={() => onPressActionPlay?.()}
        hitSlop={0}
        style={({ pressed }) => [styles.words, pressed && styles.pressed]}
      >
        <Text translate={false} bold numberOfLines={1} color={play ? Color.freshOrange100 : Color.grey100}>
          {title}
        </Text>
        <Text translate={false} caption md color={Color.grey75}>
          {time}
        </Text>
      </Pressable>
      <Pressable
        testID="PodcastOption"
        spoken="button.share"
        onPress={() => onPressOption?.()}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Icon name="kv-3-dots" size={24} color={Color.grey75} />
      </Pressable>
    </View>
  );
}

export type PlaylistProps = {
  items?: PodcastTrack[];
  selectedId?: string | number | null;
  play?: boolean;
  buffering?: boolean;
  onPressPlayButton?: (episode: PodcastTrack, position: number) => unknown;
  onPressOptionButton?: (episode: PodcastTrack, position: number) => unknown;
};

export function PodcastPlaylist({
  items = [],
  selectedId = null,
  play = false,
  buffering = false,
  onPressPlayButton,
  onPressOptionButton,
}: PlaylistProps) {
  return (
    <View style={styles.sheet}>
      <Text text="newPodcast.playlist.title" h3 bold style={styles.header} />
      {items.map((episode, position) => {
        const isCurrent = Boolean(selectedId) && selectedId === episode.songId;
        return (
          <PodcastPlaylistItem
            key={episode.songId}
            title={episode.title}
            time={episode.time}
            play={play && isCurrent}
            buffering={buffering && isCurrent}
            onPressActionPlay={() => onPressPlayButton?.(episode, position)}
            onPressOption={() => onPressOptionButton?.(episode, position)}
          />
        );
      })}
    </View>
  );
}

const ICON = moderateScale(24);
const { gutter } = METRICS;

const styles = sheet({
  sheet: {
    flexGrow: 1,
    paddingTop: gutter.m,
    paddingHorizontal: gutter.m,
    paddingBottom: gutter.l,
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(5),
  },
  header: { marginBottom: gutter.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: gutter.s, minHeight: moderateScale(56) },
  icon: { width: ICON, height: ICON },
  words: { flex: 1, justifyContent: 'center', minHeight: 44 },
  pressed: { opacity: 0.6 },
});
