/*
 * Draws a comic as an upright tile: the cover fills it, with tags and stamps over the top and
 * title and likes over the bottom. Two gradients lie between picture and words, dark at the outer
 * edge and fading inwards, so that white text stands out on a light cover. The skeleton shares the
 * card style, so a tile keeps its size when its comic arrives.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import { ComicTags, LikeRow, type ComicCardProps } from './parts';

const { gutter, window } = METRICS;
// Two of them fill the screen's width.
const WIDTH = window.width / 2 - moderateScale(28);
/**
 * Keeps the proportion of 160 to 214: a tile 176 wide is about 235 high.
 */
const HEIGHT = (WIDTH * 214) / 160;

/**
 * With the default `kStamp` of 0 the stamps are left out and all tags are passed on. The
 * comparison `kStamp > 0` matters in the markup: a plain `kStamp && …` would hand a bare 0 to the
 * view, and React Native accepts text only inside a `Text`.
 */
export function ComicTile({ data, lang, kStamp = 0, isCompletedMission, isDiscover, testId, onPress }: ComicCardProps) {
  return (
    <Pressable
      name={testId}
      hitSlop={0}
      onPress={() => onPress?.(data)}
      style={({ pressed }) => [styles.card, isDiscover && styles.apart, pressed && styles.pressed]}
    >
      <Image source={{ uri: data.image }} style={styles.picture} />
      <LinearGradient colors={[Color.darkTransparent75, Color.darkTransparent]} style={styles.top}>
        <View style={styles.tags}>
          {/* Beside the stamps there is room for one. */}
          <ComicTags tags={kStamp > 0 ? data.tags?.slice(0, 1) : data.tags} />
        </View>
        {kStamp > 0 && <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />}
      </LinearGradient>
      <LinearGradient colors={[Color.darkTransparent, Color.darkTransparent75]} style={styles.bottom}>
        <Text md bold translate={false} numberOfLines={1} color={Color.white}>
          {data.title}
        </Text>
        <LikeRow hasDate data={data} lang={lang} color={Color.white} />
      </LinearGradient>
    </Pressable>
  );
}

/**
 * Takes `isDiscover` for the same left margin as the real tile, so that a row does not shift when
 * loading ends.
 */
export const ComicTileSkeleton = ({ isDiscover }: Pick<ComicCardProps, 'isDiscover'>) => (
  <View testID="ComicPlaceholder" style={[styles.card, isDiscover && styles.apart]}>
    <View style={styles.bars}>
      <Skeleton width={WIDTH * 0.3} height={moderateScale(16)} radius={4} />
      <Skeleton width={WIDTH * 0.3} height={moderateScale(16)} radius={4} />
    </View>
    <View style={styles.lines}>
      <Skeleton width={WIDTH * 0.75} height={moderateScale(18)} radius={4} />
      <Skeleton width={WIDTH * 0.5} height={moderateScale(14)} radius={4} />
    </View>
  </View>
);

/**
 * The picture is positioned absolutely and takes no room, so `space-between` parts just the two
 * gradients. It must stay first in the markup to be drawn beneath them, and `overflow` clips it to
 * the rounded corners.
 */
const styles = sheet({
  card: {
    justifyContent: 'space-between',
    overflow: 'hidden',
    width: WIDTH,
    height: HEIGHT,
    borderRadius: moderateScale(12),
    backgroundColor: Color.white,
  },
  apart: { marginLeft: gutter.s },
  pressed: { opacity: 0.8 },
  picture: { position: 'absolute', width: WIDTH, height: HEIGHT },
  top: { flexDirection: 'row', gap: gutter.xxxs, padding: gutter.xs, paddingBottom: gutter.m },
  tags: { flex: 1 },
  bottom: {
    justifyContent: 'flex-end',
    gap: moderateScale(2),
    minHeight: HEIGHT / 4,
    padding: gutter.xs,
    paddingTop: gutter.m,
  },
  bars: { flexDirection: 'row', gap: gutter.xxxs, padding: gutter.xs },
  lines: { gap: gutter.xxs, padding: gutter.xs },
});
