import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Text } from '@/components';
import type { TicketStatus } from '../ticketStatus';

type Props = { data: { id?: string | number }; status: TicketStatus };

export function ProblemTicketItem({ data, status }: Props) {
  const ink = status.color === Color.sunnyYellow100 ? Color.grey100 : Color.white;
  return (
    <View style={styles.block}>
      <View style={styles.number}>
        <Text color={Color.grey75} text="label.ticketNumber" />
        <Text translate={false} bold>
          {data.id}
        </Text>
      </View>
      <View style={[styles.badge, { backgroundColor: status.color }]}>
        <Text caption lg bold color={ink} text={status.text} />
      </View>
    </View>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

const styles = sheet({
  block: { alignItems: 'flex-start', gap: xs },
  number: { flexDirection: 'row', gap: xs },
  badge: { paddingHorizontal: moderateScale(12), paddingVertical: xxxs, borderRadius: s },
});
