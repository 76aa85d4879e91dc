/*
 * Draws a history card for one transaction: kind, date and status on top, the product in the
 * middle, the amount and buttons below. The delivery status is looked up first, because its badge
 * and button text influence what the rest of the card says.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, Number, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { kindOf, productOf } from '@/features/history/cardFacts';
import { amountPaid, dayOf, isRepeatable, titlesOf } from '@/features/history/rules';
import {
  CardButton,
  PlaceholderCard,
  StatusPill,
  TransactionPicture,
  type HistoryCardProps,
} from '@/features/history/views/cardParts';
import type { TransactionRecord } from '@/store/slices/transaction';
import { PAYMENT_FAILED } from '@/utils/constants';
import { deliveryBadge, newCardBadge } from './cardFacts';

type Props = HistoryCardProps<TransactionRecord & { nonTelcoDeliveryStatus?: string }>;

/**
 * Shared by the small grey texts of the product line, which show data as it comes, untranslated.
 */
const small = { translate: false, caption: true, lg: true, color: Color.grey75 } as const;

/** Has no outer margin. */
export const NewCardHistoryTransaction = memo(function NewCardHistoryTransaction(props: Props) {
  const { data, lang = 'id', statusButton = true, onPressCard, onPressButton } = props;
  // Must stay ahead of the lines below, which read `data` without checking it.
  if (!data) return <PlaceholderCard />;

  const delivery = deliveryBadge(data.nonTelcoDeliveryStatus);
  // A delivery badge outranks the payment status, which is used only when there is none.
  const { label, color } = delivery ?? newCardBadge(data.status);
  const kind = kindOf(data.orderType, delivery?.button);
  const { credit, quota, validity } = productOf(data, lang);

  // Credit takes the place of quota when both exist. The bar needs both quota and validity, so `12
  // GB` and `30 Hari` read `+ 12 GB | 30 Hari`, while validity alone has no bar before it. Setting
  // `statusButton` to false hides both buttons, even for a repeatable purchase.
  return (
    <Card onPress={onPressCard} contentStyle={styles.card}>
      <View style={styles.row}>
        <Text caption md bold color={Color.grey100} text={kind.label} />
        <Text translate={false} caption md color={Color.grey75} style={styles.grow}>
          {`•  ${dayOf(data)}`}
        </Text>
        <StatusPill label={label} color={color} />
      </View>
      <View style={styles.product}>
        <TransactionPicture image={data.image} isGrey={data.status === PAYMENT_FAILED} />
        <View style={styles.names}>
          <Text translate={false} md bold>
            {titlesOf(data.items)}
          </Text>
          <View style={styles.row}>
            <Text {...small} bold>
              {credit || (quota && `+ ${quota}`)}
            </Text>
            <Text {...small}>{quota && validity && '|'}</Text>
            <Text {...small}>{validity}</Text>
          </View>
        </View>
      </View>
      <View style={styles.row}>
        <Number currency bold value={amountPaid(data)} style={styles.grow} />
        {statusButton && <CardButton isOutlined title={kind.button} onPress={onPressButton} />}
        {statusButton && isRepeatable(data) && <CardButton title={kind.button} onPress={onPressButton} />}
      </View>
    </Card>
  );
});

/**
 * `grow` takes up the free width, which pushes the status pill and the buttons to the far edge;
 * `flexWrap` lets them drop to a new line when the row is too narrow.
 */
const styles = sheet({
  card: { gap: moderateScale(12), padding: moderateScale(12) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: METRICS.gutter.xxs },
  grow: { flexGrow: 1 },
  product: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  names: { flex: 1, gap: moderateScale(2) },
});
