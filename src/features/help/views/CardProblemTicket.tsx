/*
 * Draws a ticket as a card with its number, status badge, category and time of creation, or a
 * skeleton while the list loads. The props are a union on isLoading: a loaded card must get its
 * data and status, while a loading one needs neither. A press hands the whole record back to the
 * parent.
 */
import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { TicketStatus } from '@/features/tickets/status';
import { StatusBadge } from '@/features/tickets/StatusBadge';
import { useLanguage } from '@/store/hooks';
import type { TicketRecord } from '@/store/slices/ticket';
import { formatTime } from '@/utils/time';

type Props =
  | { isLoading: true }
  | { isLoading?: false; data: TicketRecord; status: TicketStatus; onPress?: (ticket: TicketRecord) => unknown };

export function CardProblemTicket(props: Props) {
  // Has to stay above the early return: a card can go from loading to loaded, and React needs the
  // same hooks in the same order on each render.
  const language = useLanguage();
  if (props.isLoading) return <Skeleton width="100%" height={HEIGHT} />;

  const { data, status, onPress } = props;
  // 'Change IMSI' is the one category shown through a translated text; another category appears
  // just as the record holds it.
  return (
    <Pressable
      testID={`Ticket${data.id}`}
      onPress={() => onPress?.(data)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.words}>
        <View style={styles.line}>
          <Text caption lg color={Color.grey75} text="label.ticketNumber" />
          <Text caption lg translate={false} color={Color.grey75}>{`#${data.id}`}</Text>
          <StatusBadge status={status} />
        </View>
        {data.categoryType === 'Change IMSI' ? (
          <Text bold numberOfLines={1} text="ticket.status.changesim" />
        ) : (
          <Text bold numberOfLines={1} translate={false}>
            {data.categoryType}
          </Text>
        )}
        <Text caption lg translate={false} color={Color.grey75}>
          {formatTime(data.createdAt, 'D MMMM YYYY - HH:mm', language)}
        </Text>
      </View>
      <Icon name="kv-arrow-right" size={FONTS.size.XXL} color={Color.grey75} />
    </Pressable>
  );
}

/**
 * The skeleton's height is the card's least height, so a card grows only when its contents need
 * more, as when the first line wraps.
 */
const HEIGHT = moderateScale(75);

const styles = sheet({
  card: {
    ...METRICS.shadow,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    minHeight: HEIGHT,
    paddingVertical: moderateScale(12),
    paddingHorizontal: METRICS.gutter.s,
    borderRadius: moderateScale(12),
    backgroundColor: Color.white,
  },
  pressed: { backgroundColor: Color.skyBlue25 },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: METRICS.gutter.xxs },
});
