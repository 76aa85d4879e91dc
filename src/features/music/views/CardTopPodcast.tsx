import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { AlbumCardProps } from './albumCard';

type Props = Pick<AlbumCardProps, 'id' | 'title' | 'artist' | 'coverImage' | 'onPress'> & {
  /** Laid over the row's own layout. */
  style?: StyleProp<ViewStyle>;
};

export const CardTopPodcast = memo(function CardTopPodcast({
  id = '',
  title,
  artist,
  coverImage = '',
  onPress,
  style,
}: Props) {
  if (id === '') {
    return (
      <Pressable onPress={() => onPress?.()} hitSlop={0} style={[styles.row, style]}>
        <Skeleton width={COVER} height={COVER} />
        <Skeleton width={moderateScale(180)} height={24} radius={6} />
      </Pressable>
    );
  }
  return (
    <Pressable
      name={`ContentPodcastKTainment${id}`}
      onPress={() => onPress?.()}
      hitSlop={0}
      style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    >
      <Image source={{ uri: coverImage }} style={styles.cover} />
      <View style={styles.words}>
        <Text translate={false} bold numberOfLines={1}>
          {title}
        </Text>
        <Text translate={false} caption md numberOfLines={1} color={Color.grey75}>
          {artist}
        </Text>
      </View>
      <Image contentIcon source="kv-podcast-play" style={styles.play} />
    </Pressable>
  );
});

const COVER = moderateScale(40);
const { gutter } = METRICS;

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: 44,
    marginHorizontal: gutter.s,
    marginBottom: gutter.s,
  },
  pressed: { opacity: 0.7 },
  cover: { width: COVER, height: COVER, borderRadius: moderateScale(10), backgroundColor: Color.grey25 },
  words: { flex: 1 },
  play: { width: moderateScale(24), height: moderateScale(24) },
});
