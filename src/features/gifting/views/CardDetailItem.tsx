import { memo } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import { Fact } from '@/features/receipts/facts';
import { Receipt } from '@/features/receipts/Receipt';
import { Total } from '@/features/receipts/Total';
import { useLanguage } from '@/store/hooks';
import type { OrderDetail, OrderGift } from '@/store/slices/order';
import { REJECTED_ORDER_REQUEST_GIFT, SUCCESS_REQUEST_GIFT_PAID, SUCCESS_SEND_GIFT } from '@/utils/constants/gifting';
import { isEmpty } from '@/utils/values';
import { giftFacts, itemsAmount, type GiftCardType } from '../requests/facts';

type Props = {
  type: GiftCardType;
  /** Without it the card waits. */
  giftDetail?: OrderGift | null;
  /** The viewer receives the gift. */
  isUserB?: boolean;
  orderDetail?: OrderDetail | null;
  /** Whether the message is shown, where the type has one. */
  showBox?: boolean;
};

const WITHOUT_NOTE: GiftCardType[] = [REJECTED_ORDER_REQUEST_GIFT, SUCCESS_REQUEST_GIFT_PAID];
const FOR_PAYER: GiftCardType[] = [SUCCESS_SEND_GIFT, SUCCESS_REQUEST_GIFT_PAID];

function Waiting() {
  return (
    <View testID="GiftDetailWaiting">
      <Receipt>
        {[0, 1].map(row => (
          <View key={row} style={styles.waiting}>
            <Skeleton width={100} height={15} />
            <Skeleton width="100%" height={30} />
          </View>
        ))}
        <View style={styles.total}>
          <Skeleton width={100} height={30} />
          <Skeleton width={100} height={30} />
        </View>
      </Receipt>
    </View>
  );
}

export const CardDetailItem = memo(function CardDetailItem(props: Props) {
  const { type, giftDetail, isUserB = false, orderDetail, showBox = false } = props;
  const language = useLanguage();
  if (!giftDetail || isEmpty(giftDetail) || !orderDetail) return <Waiting />;
  const isPayer = FOR_PAYER.includes(type);

  return (
    <View testID="GiftDetail">
      <Receipt>
        {giftFacts({ type, gift: giftDetail, order: orderDetail, isUserB, language }).map(fact => (
          <Fact key={fact.label} {...fact} />
        ))}
        {showBox && !WITHOUT_NOTE.includes(type) && (
          <View style={styles.note}>
            <Text caption lg color={Color.grey75} text="gift.text.note" />
            <View style={styles.box}>
              <Text bold translate={false} testID="GiftNote">
                {giftDetail.note || '-'}
              </Text>
            </View>
          </View>
        )}
        <Total
          kind={isPayer ? 'gift' : 'receivedGift'}
          label="gift.text.priceItem"
          amount={isPayer ? undefined : itemsAmount(orderDetail)}
          orderDetail={orderDetail}
        />
      </Receipt>
    </View>
  );
});

const { xxs, xs } = METRICS.gutter;

const styles = sheet({
  waiting: { gap: xxs },
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: xs,
    borderTopWidth: 1,
    borderColor: Color.grey25,
  },
  note: { gap: xxs },
  box: { padding: moderateScale(12), borderWidth: 1, borderRadius: moderateScale(12), borderColor: Color.grey25 },
});
