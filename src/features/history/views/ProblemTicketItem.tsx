import { View } from 'react-native';
import { Color, METRICS, sheet, Text } from '@/components';
import type { TicketStatus } from '@/features/tickets/status';
import { StatusBadge } from '@/features/tickets/StatusBadge';

type Props = { data: { id?: string | number }; status: TicketStatus };

export function ProblemTicketItem({ data, status }: Props) {
  return (
    <View style={styles.block}>
      <View style={styles.number}>
        <Text color={Color.grey75} text="label.ticketNumber" />
        <Text translate={false} bold>
          {data.id}
        </Text>
      </View>
      <StatusBadge status={status} />
    </View>
  );
}

const { xs } = METRICS.gutter;

const styles = sheet({
  block: { alignItems: 'flex-start', gap: xs },
  number: { flexDirection: 'row', gap: xs },
});
