/*
 * Draws a comic as a round picture with title, tags and likes centred beneath it, and a skeleton
 * for the time before the comic is there. Both use one diameter, worked out when the module loads,
 * and one card style, so they are equally wide.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { ComicTags, LikeRow, StampChip, type ComicCardProps } from './parts';

const { gutter, window } = METRICS;
// Three of them fill the screen's width.
const DIAMETER = window.width / 3 - moderateScale((2 * gutter.m + 3 * gutter.s + 2 * gutter.xs) / 3);

export function ComicCircle({ data, isDiscover, testId, onPress, ...props }: ComicCardProps) {
  // On the discover page a missing or empty thumbnail falls back to the image; elsewhere the image
  // is used even if there is a thumbnail.
  const picture = (isDiscover && data.thumbnail) || data.image;
  return (
    <Pressable
      name={testId}
      hitSlop={0}
      onPress={() => onPress?.(data)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Image source={{ uri: picture }} style={styles.picture} />
      <StampChip {...props} />
      <Text sm bold center translate={false} numberOfLines={1}>
        {data.title}
      </Text>
      <ComicTags isCentred tags={data.tags} />
      <LikeRow data={data} />
    </Pressable>
  );
}

/**
 * The bars are shares of the diameter: at 100, the title is 80 wide, each of the two tags 35 and
 * the likes 60.
 */
export const ComicCircleSkeleton = () => (
  <View testID="ComicPlaceholder" style={styles.card}>
    <Skeleton circle width={DIAMETER} />
    <Skeleton width={DIAMETER * 0.8} height={moderateScale(16)} radius={4} />
    <View style={styles.row}>
      <Skeleton width={DIAMETER * 0.35} height={moderateScale(14)} radius={4} />
      <Skeleton width={DIAMETER * 0.35} height={moderateScale(14)} radius={4} />
    </View>
    <Skeleton width={DIAMETER * 0.6} height={moderateScale(14)} radius={4} />
  </View>
);

/**
 * The card is `gutter.m` wider than the circle, which gives the words slightly more room than the
 * picture.
 */
const styles = sheet({
  card: { alignItems: 'center', gap: gutter.xxs, width: DIAMETER + gutter.m },
  pressed: { opacity: 0.8 },
  picture: { width: DIAMETER, height: DIAMETER, borderRadius: DIAMETER / 2, backgroundColor: Color.grey15 },
  row: { flexDirection: 'row', gap: gutter.xxxs },
});
