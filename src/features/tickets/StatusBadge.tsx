import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Text } from '@/components';
import type { TicketStatus } from './status';

export function StatusBadge({ status }: { status: TicketStatus }) {
  const ink = status.color === Color.sunnyYellow100 ? Color.grey100 : Color.white;
  return (
    <View style={[styles.badge, { backgroundColor: status.color }]}>
      <Text caption lg bold color={ink} text={status.text} />
    </View>
  );
}

const styles = sheet({
  badge: {
    paddingHorizontal: moderateScale(12),
    paddingVertical: METRICS.gutter.xxxs,
    borderRadius: METRICS.gutter.s,
  },
});
