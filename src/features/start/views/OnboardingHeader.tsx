import { Animated, View } from 'react-native';
import { FONTS, METRICS, moderateScale, sheet, Text, Theme, useInsets, width } from '@/components';
import { COLUMN_WIDTH, HEADER_TOP, TEXT_LINE, TITLE_LINE, USUAL_HEADER_HEIGHT } from '../welcome/measures';

interface Props {
  texts: { title: string; desc: string }[];
  page?: number;
  pagePosition?: Animated.Value;
  onHeight?: (height: number) => void;
}

// One text is all but gone before the next appears, or the two would be read through each other.
const FADING_DISTANCE = width * 0.55;
const DRIFT = METRICS.gutter.m;

function fading(pagePosition: Animated.Value, index: number) {
  const here = width * index;
  const follow = (outputRange: number[]) =>
    pagePosition.interpolate({
      inputRange: [here - FADING_DISTANCE, here, here + FADING_DISTANCE],
      outputRange,
      extrapolate: 'clamp',
    });
  return { opacity: follow([0, 1, 0]), transform: [{ translateX: follow([DRIFT, 0, -DRIFT]) }] };
}

export function OnboardingHeader({ texts, page = 0, pagePosition, onHeight }: Props) {
  const { top } = useInsets();
  const room = { minHeight: top + USUAL_HEADER_HEIGHT, paddingTop: top + HEADER_TOP };
  return (
    <View style={[styles.layer, room]} onLayout={event => onHeight?.(event.nativeEvent.layout.height)}>
      {texts.map(({ title, desc }, index) => (
        <Animated.View
          key={index}
          aria-hidden={index !== page}
          style={[styles.block, index > 0 && styles.overFirst, pagePosition && fading(pagePosition, index)]}
        >
          <Text h2 center translate={false} role="heading" color={Theme.light} style={styles.title}>
            {title}
          </Text>
          <Text sm center translate={false} color={Theme.light} style={styles.text}>
            {desc}
          </Text>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = sheet({
  layer: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: COLUMN_WIDTH,
    pointerEvents: 'none',
  },
  block: { width: COLUMN_WIDTH, gap: METRICS.gutter.xs },
  // Unlike absolute places, this leaves the layer as high as its tallest block.
  overFirst: { marginLeft: -COLUMN_WIDTH },
  title: { lineHeight: TITLE_LINE },
  text: { alignSelf: 'center', maxWidth: moderateScale(280), lineHeight: TEXT_LINE, fontFamily: FONTS.type.medium },
});
