import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';

export type AlbumCardProps = {
  id?: string | number;
  title?: string;
  artist?: string;
  coverImage?: string;
  kStamp?: number;
  isCompletedMission?: boolean;
  /** The stamps are on their way, and keep their place. */
  isLoadingStamps?: boolean;
  onPress?: () => unknown;
};

type Shape = {
  name: string;
  placeholderName?: string;
  cover: number;
  style: StyleProp<ViewStyle>;
  chipStyle?: StyleProp<ViewStyle>;
};

/** An upright card of a podcast album. Without an id it is a placeholder. */
export function AlbumCard({
  id = '',
  title,
  artist,
  coverImage = '',
  kStamp = 0,
  isCompletedMission = false,
  isLoadingStamps = false,
  onPress,
  name,
  placeholderName,
  cover,
  style,
}: AlbumCardProps & Shape) {
  if (id === '') {
    return (
      <Pressable name={placeholderName} onPress={() => onPress?.()} hitSlop={0} style={[styles.card, style]}>
        <Skeleton width={cover} height={cover} radius={10} style={styles.coverPlace} />
        <View style={styles.title}>
          <Skeleton width={100} height={24} radius={6} />
        </View>
        <Skeleton width={70} height={ARTIST_LINE} radius={6} />
        <Skeleton circle width={CHIP} style={styles.chip} />
      </Pressable>
    );
  }
  return (
    <Pressable
      name={`${name}${id}`}
      onPress={() => onPress?.()}
      hitSlop={0}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      <Image source={{ uri: coverImage }} style={[styles.cover, { width: cover, height: cover }]} />
      <Text translate={false} bold numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text translate={false} caption md numberOfLines={1} color={Color.grey75}>
        {artist}
      </Text>
      {(kStamp > 0 || isLoadingStamps) && (
        <View style={[styles.chip, kStamp === 0 && styles.coming]}>
          <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />
        </View>
      )}
    </Pressable>
  );
}

const { gutter } = METRICS;
const TITLE_LINE = moderateScale(19);
const ARTIST_LINE = moderateScale(17);
const CHIP = moderateScale(20);

const styles = sheet({
  card: {
    gap: gutter.xxxs,
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  pressed: { opacity: 0.8 },
  coverPlace: { marginBottom: gutter.xxxs },
  cover: { marginBottom: gutter.xxxs, borderRadius: moderateScale(12), backgroundColor: Color.grey25 },
  title: { height: 2 * TITLE_LINE, lineHeight: TITLE_LINE },
  chip: { flexDirection: 'row', marginTop: gutter.xxxs },
  coming: { opacity: 0 },
});
