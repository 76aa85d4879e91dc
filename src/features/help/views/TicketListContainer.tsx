import { View } from 'react-native';
import { Color, DoubleTabScreen, Image, METRICS, sheet, Text } from '@/components';
import { filterStatus } from '@/features/tickets/status';
import type { TicketLists, TicketRecord } from '@/store/slices/ticket';
import { CardProblemTicket } from './CardProblemTicket';

type Props = {
  data?: TicketLists | null;
  isRefresh?: boolean;
  isLoading?: boolean;
  onRefresh?: () => unknown;
  onPressTicket?: (ticket: TicketRecord) => unknown;
};

function TicketPage({
  tickets,
  isLoading,
  onPressTicket,
}: Pick<Props, 'isLoading' | 'onPressTicket'> & { tickets: TicketRecord[] }) {
  if (isLoading) {
    return (
      <View testID="TicketsLoading" style={styles.list}>
        {[1, 2, 3].map(place => (
          <CardProblemTicket key={place} isLoading />
        ))}
      </View>
    );
  }
  if (tickets.length === 0) {
    return (
      <View testID="NoTickets" style={styles.empty}>
        <Image source="noTransactionBg" imgWidth={METRICS.window.width / 2} />
        <Text lg bold center text="text.noTicketTitle" />
        <Text center color={Color.grey75} text="text.noTicketDesc" />
      </View>
    );
  }
  return (
    <View style={styles.list}>
      {tickets.map(ticket => (
        <CardProblemTicket
          key={ticket.id}
          data={ticket}
          status={filterStatus(ticket.displayStatus)}
          onPress={onPressTicket}
        />
      ))}
    </View>
  );
}

export function TicketListContainer({ data, isRefresh = false, isLoading = false, onRefresh, onPressTicket }: Props) {
  const { open = [], closed = [] } = data ?? {};
  const pullOf = (tickets: TicketRecord[]) => ({
    scrollProps: { refreshing: isRefresh, onRefresh: tickets.length > 0 ? onRefresh : undefined },
  });
  return (
    <DoubleTabScreen
      isTitleTranslate
      firstTabTitle="label.inProgress"
      secondTabTitle="label.completed"
      firstContent={<TicketPage tickets={open} isLoading={isLoading} onPressTicket={onPressTicket} />}
      secondContent={<TicketPage tickets={closed} isLoading={isLoading} onPressTicket={onPressTicket} />}
      firstContentScrollProps={pullOf(open)}
      secondContentScrollProps={pullOf(closed)}
      containerTabStyle={styles.tabs}
    />
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  tabs: { marginTop: 0, marginBottom: 0 },
  list: { gap: s, padding: m },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: xs, padding: m },
});
