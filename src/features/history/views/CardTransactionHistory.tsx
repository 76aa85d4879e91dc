import { memo } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, Number, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { PAYMENT_FAILED } from '@/utils/constants';
import { cardBadge, kindOf, productOf } from '../cardFacts';
import { amountPaid, dayOf, isRepeatable, titlesOf } from '../rules';
import { CardButton, PlaceholderCard, StatusPill, TransactionPicture, type HistoryCardProps } from './cardParts';

/** Has no outer margin. */
export const CardTransactionHistory = memo(function CardTransactionHistory(props: HistoryCardProps) {
  const { data, lang = 'id', statusButton = true, onPressCard, onPressButton } = props;
  if (!data) return <PlaceholderCard />;

  const badge = cardBadge(data.status);
  const kind = kindOf(data.orderType);
  const { credit, quota, validity } = productOf(data, lang);
  const others = data.items.length - 1;
  const repeat = statusButton && isRepeatable(data) && { spoken: kind.button, onPress: () => onPressButton?.() };

  return (
    <Card name={`Transaction${data.orderId}`} onPress={onPressCard} inner={repeat} contentStyle={styles.card}>
      <TransactionPicture image={data.image} isGrey={data.status === PAYMENT_FAILED} />
      <View style={styles.body}>
        <View style={styles.header}>
          <View style={[styles.dot, { backgroundColor: badge.color }]} />
          <Text caption md bold color={Color.grey100} text={kind.label} />
          <StatusPill {...badge} />
          <Text translate={false} caption sm color={Color.grey75} style={styles.date}>
            {dayOf(data)}
          </Text>
        </View>
        <Text translate={false} md bold numberOfLines={1}>
          {titlesOf(data.items)}
        </Text>
        <Text translate={false} caption lg color={Color.grey75}>
          {credit ? `Pulsa Rp ${credit}` : [quota, validity].filter(Boolean).join(' | ')}
        </Text>
        {others > 0 && (
          <Text caption lg color={Color.grey75} text="history.text.otherPackage" params={{ total: others }} />
        )}
        <View style={styles.footer}>
          <Number currency bold value={amountPaid(data)} />
          {repeat && <CardButton title={repeat.spoken} onPress={repeat.onPress} />}
        </View>
      </View>
    </Card>
  );
});

const { xxxs, xs } = METRICS.gutter;
const DOT = moderateScale(8);

const styles = sheet({
  card: { flexDirection: 'row', gap: moderateScale(10), padding: moderateScale(12) },
  body: { flex: 1, gap: moderateScale(2) },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: xxxs, marginBottom: xxxs },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  date: { marginLeft: 'auto' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: xs,
    minHeight: moderateScale(32),
    marginTop: xxxs,
  },
});
