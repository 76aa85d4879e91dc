/*
 * Draws a comic as a row with its cover beside the words, and a skeleton laid out the same way.
 * The row is pressable and holds a second pressable, the publisher; both hand over the whole
 * comic, each to its own handler. `isFlat` leaves out the raised look and adds the publishing day
 * at the foot, while `hasLikes` adds a line of likes with the date. Style props come after the
 * defaults and so win over them.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text, type Style } from '@/components';
import { ComicTags, LikeRow, publishedDay, Publisher, publisherLink, StampChip, type ComicCardProps } from './parts';

type Props = ComicCardProps & { isFlat?: boolean; hasLikes?: boolean; descLines?: number };

/** The cover beside the words, on a raised card or flat on the page. */
export function ComicRow({ data, lang, isFlat, hasLikes, descLines = 4, testId, onPress, ...props }: Props) {
  // One object serves both `publisherLink` and `Publisher`, so the card's inner link and the
  // visible button act on the same comic with the same handler.
  const publisher = { data, onPress: props.onPressCompany };
  return (
    <Pressable
      name={testId}
      inner={publisherLink(publisher)}
      hitSlop={0}
      onPress={() => onPress?.(data)}
      style={({ pressed }) => [styles.card, !isFlat && styles.raised, props.style, pressed && styles.pressed]}
    >
      <View>
        <Image source={{ uri: data.image }} style={[styles.cover, props.styleImage]} />
        <StampChip {...props} />
      </View>
      <View style={[styles.words, isFlat && styles.spread, props.styleDesc]}>
        <Text md bold translate={false} numberOfLines={isFlat ? 2 : 1}>
          {data.title}
        </Text>
        <ComicTags tags={data.tags} />
        <Text caption md translate={false} numberOfLines={descLines} color={Color.grey75} style={styles.desc}>
          {data.desc}
        </Text>
        {hasLikes && <LikeRow hasDate data={data} lang={lang} />}
        <View style={styles.foot}>
          <Publisher {...publisher} />
          {isFlat && (
            <Text caption md translate={false} color={Color.grey75} style={styles.day}>
              {publishedDay(data, lang)}
            </Text>
          )}
        </View>
      </View>
    </Pressable>
  );
}

type SkeletonProps = Pick<Props, 'isFlat' | 'style' | 'styleImage'>;

/**
 * Turns a cover style into props for `Skeleton`. Whatever the style lacks gets its default, so no
 * style at all gives 130 by 163 with a radius of 8, all scaled. A radius that is not a number,
 * such as a percentage, also becomes the scaled 8.
 */
const sizeOf = ({ width = moderateScale(130), height = moderateScale(163), borderRadius }: Style = {}) => ({
  width,
  height,
  radius: typeof borderRadius === 'number' ? borderRadius : moderateScale(8),
});

/**
 * The words are spread over the height here whether or not the row is flat.
 */
export function ComicRowSkeleton({ isFlat, style, styleImage }: SkeletonProps) {
  // The cast holds only while `styleImage` gives its width and height as numbers; the `Style` type
  // alone does not ensure that.
  const cover = sizeOf(styleImage) as { width: number; height: number; radius: number };
  return (
    <View testID="ComicPlaceholder" style={[styles.card, !isFlat && styles.raised, style]}>
      <Skeleton {...cover} />
      <View style={[styles.words, styles.spread]}>
        <Skeleton width="80%" height={moderateScale(18)} radius={4} />
        <Skeleton width="50%" height={moderateScale(16)} radius={4} />
        <Skeleton width="100%" height={moderateScale(56)} radius={4} />
        <Skeleton width="60%" height={moderateScale(16)} radius={4} />
      </View>
    </View>
  );
}

const { gutter } = METRICS;

/**
 * The card leaves `gutter.m` free on both sides of the screen: a window 390 wide with a gutter of
 * 16 would give 358.
 */
const styles = sheet({
  card: { flexDirection: 'row', alignSelf: 'center', width: METRICS.window.width - 2 * gutter.m },
  raised: {
    padding: moderateScale(10),
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  pressed: { opacity: 0.8 },
  cover: {
    width: moderateScale(118),
    height: moderateScale(158),
    borderRadius: moderateScale(8),
    backgroundColor: Color.grey15,
  },
  words: { flex: 1, gap: gutter.xxs, marginLeft: moderateScale(12) },
  spread: { justifyContent: 'space-between' },
  desc: { lineHeight: moderateScale(16) },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gutter.xs },
  day: { flexShrink: 0 },
});
