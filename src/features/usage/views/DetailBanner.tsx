/*
 * Draws a banner that folds as the list beside it scrolls. It keeps its height and slides up
 * instead, while a large stacked header fades into a one-line row. Everything is derived from the
 * caller's animated offset, and the exported distances let the caller lay out its list to match.
 */
import { Animated, View } from 'react-native';
import { Color, Image, METRICS, sheet, Text, Theme, type PictureKey } from '@/components';
import type { TextKey } from '@/languages/types';

/**
 * The part left visible after folding. With a status bar of 40 it is 188: the banner is 308 high,
 * slides up by 120, and the list starts at 168.
 */
const COLLAPSED = 180 + 0.2 * METRICS.paddingStatusBar();
const OVERLAP = 20;

export const COLLAPSE_DISTANCE = 120;
/** The list's first card lies over the banner's lower edge. */
export const LIST_TOP = COLLAPSED - OVERLAP;

type Props = { scrollOffset: Animated.Value; title: TextKey; value: string; picture: PictureKey };

export function DetailBanner({ scrollOffset, title, value, picture }: Props) {
  // Takes shares of the folding distance, so 1/4 and 1/2 stand for offsets 30 and 60. Clamping
  // holds the end values; without it the banner would go on sliding past 120.
  const follow = (shares: number[], outputRange: number[]) =>
    scrollOffset.interpolate({
      inputRange: shares.map(share => share * COLLAPSE_DISTANCE),
      outputRange,
      extrapolate: 'clamp',
    });

  // The headers swap between offsets 30 and 60, each at half opacity at 45. The picture fades from
  // the very start and is gone at 60. Title and value are drawn twice, so the row is hidden from
  // screen readers.
  return (
    <Animated.View style={[styles.banner, { transform: [{ translateY: follow([0, 1], [0, -COLLAPSE_DISTANCE]) }] }]}>
      <Animated.View style={[styles.pictureSpot, { opacity: follow([0, 1 / 8, 1 / 4, 1 / 2], [1, 0.75, 0.5, 0]) }]}>
        <Image source={picture} resizeMode="contain" contentPosition="bottom right" style={styles.picture} />
      </Animated.View>
      <Animated.View
        testID="QuotaHeader"
        style={[styles.header, styles.stacked, { opacity: follow([0, 1 / 4, 1 / 2], [1, 1, 0]) }]}
      >
        <Text bold color={Color.white} text={title} />
        <Text h1 translate={false} color={Color.white}>
          {value}
        </Text>
      </Animated.View>
      <Animated.View
        aria-hidden
        testID="QuotaHeaderRow"
        style={[styles.header, { opacity: follow([0, 1 / 4, 1 / 2], [0, 0, 1]) }]}
      >
        <View style={styles.row}>
          <Text bold color={Color.white} text={title} />
          <Text h3 translate={false} color={Color.white}>
            {value}
          </Text>
        </View>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Read by `sheet` as the module loads, so they must be declared before it.
 */
const { xxxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: COLLAPSED + COLLAPSE_DISTANCE,
    backgroundColor: Theme.primary(),
  },
  pictureSpot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  picture: { width: '100%', height: 190 },
  header: { position: 'absolute', left: m, right: m, bottom: OVERLAP + xs },
  stacked: { gap: xxxs, paddingBottom: s },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: xs },
});
