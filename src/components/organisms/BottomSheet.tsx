import { View, type ViewProps } from 'react-native';
import { useInsets } from '@/components/controls/useInsets';
import { METRICS, moderateScale, sheet, Theme } from '@/components/theme';

/**
 * The white ground of a sheet, for an `Overlay` at the bottom. It leaves the room under its last child itself.
 * A `ScrollView` in it scrolls once the window is full.
 */
export function BottomSheet({ style, ...props }: ViewProps) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  return <View {...props} style={[styles.sheet, { paddingBottom }, style]} />;
}

const styles = sheet({
  sheet: {
    flexShrink: 1,
    marginTop: METRICS.gutter.m,
    overflow: 'hidden',
    borderTopLeftRadius: moderateScale(16),
    borderTopRightRadius: moderateScale(16),
    backgroundColor: Theme.light,
  },
});
