import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text, Theme } from '@/components';
import type { TrackingStep } from '../tracking/records';

type Props = TrackingStep & { isSelected?: boolean; isLastItem?: boolean };

const { gutter } = METRICS;

export const RAISED_CARD = { ...METRICS.dynamicShadow(3), borderRadius: gutter.s, backgroundColor: Theme.light };

export function TrackStatusItem({ date, message, isSelected = false, isLastItem }: Props) {
  if (!date || !message) {
    return (
      <View style={styles.skeleton}>
        <Image source="loading" style={styles.spinner} />
      </View>
    );
  }
  return (
    <View testID="TrackingStep" style={[styles.row, isSelected && RAISED_CARD]}>
      <View style={styles.rail}>
        <View style={[styles.above, !isSelected && styles.line]} />
        <View style={[styles.dot, isSelected && styles.filled]} />
        <View style={[styles.below, !isLastItem && styles.line]} />
      </View>
      <View style={styles.words}>
        <Text sm bold={isSelected} translate={false} color={isSelected ? Theme.dark : Color.grey75} style={styles.text}>
          {message}
        </Text>
        <Text caption lg translate={false} color={Color.grey75}>
          {date}
        </Text>
      </View>
    </View>
  );
}

const DOT = moderateScale(16);

const styles = sheet({
  row: { flexDirection: 'row', gap: gutter.s, paddingHorizontal: gutter.s },
  rail: { alignItems: 'center' },
  above: { width: 2, height: gutter.s + 2 },
  below: { flex: 1, width: 2 },
  line: { backgroundColor: Color.grey25 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Color.grey25 },
  filled: { borderWidth: 3, borderColor: Color.skyBlue25, backgroundColor: Theme.primary() },
  words: { flex: 1, gap: gutter.xxxs, paddingTop: gutter.s, paddingBottom: moderateScale(12) },
  text: { lineHeight: moderateScale(20) },
  skeleton: { ...RAISED_CARD, alignItems: 'center', marginVertical: gutter.xxxs, padding: gutter.xs },
  spinner: { width: gutter.xxl, height: gutter.xxl },
});
