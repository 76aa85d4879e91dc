import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { orPlaceholders, toCard } from '../podcast/albums';
import { CardTopPodcast } from './CardTopPodcast';

type Props = {
  playlists?: PodcastAlbum[];
  cardingTitle?: string;
  kStamp?: number;
  isCompletedMission?: boolean;
  /** The stamps are on their way, and their line keeps its place. */
  isLoadingStamps?: boolean;
  onPress?: (album: PodcastAlbum) => unknown;
  onPressShare?: () => unknown;
};

const MOST = 4;

export function TopPodcastList({
  playlists,
  cardingTitle = '',
  kStamp = 0,
  isCompletedMission = false,
  isLoadingStamps = false,
  onPress,
  onPressShare,
}: Props) {
  return (
    <View style={styles.box}>
      {cardingTitle !== '' && (
        <View style={styles.header}>
          <Text translate={false} caption md color={Color.grey75} style={styles.title}>
            {cardingTitle}
          </Text>
          <Pressable name="ShareTopPodcast" spoken="button.share" onPress={() => onPressShare?.()}>
            <Icon name="kv-3-dots" size={24} color={Color.grey75} />
          </Pressable>
        </View>
      )}
      <View style={!playlists?.length && styles.waiting}>
        {orPlaceholders(playlists, 3)
          .slice(0, MOST)
          .map((album, index) => (
            <CardTopPodcast
              key={album?.id ?? index}
              {...(album && toCard(album))}
              onPress={() => album && onPress?.(album)}
            />
          ))}
      </View>
      {(kStamp > 0 || isLoadingStamps) && (
        <View style={[styles.pill, kStamp === 0 && styles.coming]}>
          <Text translate={false} caption md numberOfLines={1} style={styles.pillText}>
            Dengerin tiap Podcast paling top
          </Text>
          <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />
        </View>
      )}
    </View>
  );
}

const { gutter } = METRICS;
const ROW = 44 + gutter.s;

const styles = sheet({
  box: {
    marginHorizontal: gutter.m,
    paddingTop: gutter.s,
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter.xs,
    marginHorizontal: gutter.s,
    marginBottom: gutter.s,
  },
  title: { flex: 1 },
  // As high as the albums that are to come.
  waiting: { height: MOST * ROW, justifyContent: 'space-around' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: gutter.xs,
    maxWidth: '92%',
    marginBottom: gutter.s,
    paddingVertical: gutter.xxxs,
    paddingLeft: moderateScale(12),
    paddingRight: gutter.xxxs,
    borderRadius: moderateScale(20),
    backgroundColor: Color.grey15,
  },
  pillText: { flexShrink: 1 },
  coming: { opacity: 0 },
});
