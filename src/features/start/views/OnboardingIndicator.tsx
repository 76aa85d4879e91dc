import { Animated, View } from 'react-native';
import { isTablet } from '@/libraries';
import { moderateScale, sheet, Theme, width } from '@/components';

export type IndicatorProps = { count: number; pagePosition: Animated.Value };

const DOT = moderateScale(10);
const [NARROW, WIDE] = isTablet ? [20, 35] : [DOT, 2 * DOT];

export function OnboardingIndicator({ count, pagePosition }: IndicatorProps) {
  const around = (index: number, away: number, here: number) =>
    pagePosition.interpolate({
      inputRange: [width * (index - 1), width * index, width * (index + 1)],
      outputRange: [away, here, away],
      extrapolate: 'clamp',
    });

  return (
    <View testID="welcome-dots" style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <Animated.View
          key={index}
          style={[styles.dot, { width: around(index, NARROW, WIDE), opacity: around(index, 0.5, 1) }]}
        />
      ))}
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', gap: moderateScale(5) },
  dot: { height: DOT, borderRadius: DOT / 2, backgroundColor: Theme.light },
});
