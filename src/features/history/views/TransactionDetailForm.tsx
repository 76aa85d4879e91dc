import { memo } from 'react';
import { View } from 'react-native';
import { Button, Color, Icon, METRICS, moderateScale, Number, sheet, Text } from '@/components';
import type { TransactionItem, TransactionRecord } from '@/store/slices/transaction';
import { PAYMENT_FAILED } from '@/utils/constants';
import { formatToRupiah } from '@/utils/numbers';
import { isEmpty } from '@/utils/values';
import { detailBadge } from '../cardFacts';
import { amountPaid, findValidItem } from '../rules';
import { StatusPill } from './cardParts';
import { Coins, HelpLink, Line, Logo, Row, TextRow, Value } from './detailRows';

export type DetailActions = {
  chatMiora?: () => unknown;
  copyShipmentAWB?: (airwayBill: string) => unknown;
  navigateToTracking?: (orderId: string) => unknown;
  navigateToNonTelcoShop?: () => unknown;
};

export type DetailFormProps = DetailActions &
  Partial<Omit<TransactionRecord, 'orderType' | 'date' | 'image' | 'items' | 'giftingMessage'>> & {
    subscriptions?: TransactionItem[];
    /** Hides the note that the purchase cannot be repeated. */
    isHide?: boolean;
    isTicket?: boolean;
    ticket?: { desc?: string | null } | null;
  };

function ItemList({ subscriptions = [] }: DetailFormProps) {
  if (subscriptions.length < 2) return null;
  return (
    <Row label="history.label.item">
      {subscriptions.map(({ title, price }, index) => (
        <View key={index} style={styles.item}>
          <Value>{title}</Value>
          <Number currency value={price || 0} textProps={{ color: Color.grey75 }} style={styles.price} />
        </View>
      ))}
    </Row>
  );
}

function Amounts({ loyaltyPoint, voucher, totalPrice, isTicket }: DetailFormProps) {
  const paid = amountPaid({ voucher, totalPrice });
  const discount = (totalPrice || 0) - paid;
  return (
    <>
      {!!loyaltyPoint && (
        <Row label="text.kCoinEarned">
          <Coins amount={loyaltyPoint} bold={!isTicket} />
        </Row>
      )}
      {!!voucher && (
        <Row label="title.voucher">
          <View style={styles.item}>
            <Value>{voucher.title}</Value>
            {discount > 0 && (
              <Text translate={false} color={Color.grey75} style={styles.price}>
                -{formatToRupiah(discount)}
              </Text>
            )}
          </View>
        </Row>
      )}
      <Row label="history.label.totalPrice">
        <Number
          currency
          bold={!isTicket}
          value={paid}
          textProps={{ color: Color.grey100, testID: 'TransactionTotal' }}
        />
      </Row>
    </>
  );
}

function ShippingRows({ goods, onCopy }: { goods?: TransactionItem; onCopy: DetailActions['copyShipmentAWB'] }) {
  const { courier, courierPrice, airwayBill = '', icon } = goods?.shippingCourier ?? {};
  const to = goods?.shipping;
  const fee = isEmpty(courier) && isEmpty(courierPrice) ? '' : `(${formatToRupiah(courierPrice)})`;
  const address = [
    to?.receiverAddress,
    to?.receiverSubdistrict,
    to?.receiverDistrict,
    to?.receiverCity,
    to?.receiverZipcode,
  ];
  return (
    <>
      <Row label="history.label.courierInfo">
        <Line>
          {!!icon && <Logo source={{ uri: icon }} />}
          <Value>{`${isEmpty(courier) ? '-' : courier} ${fee}`}</Value>
        </Line>
      </Row>
      <Row label="history.label.trackingId">
        <Line>
          {!isEmpty(airwayBill) && (
            <Icon
              name="kv-copy"
              size={moderateScale(18)}
              objectId="CopyAirwayBill"
              onPress={() => onCopy?.(airwayBill)}
            />
          )}
          <Value>{isEmpty(airwayBill) ? '-' : airwayBill}</Value>
        </Line>
      </Row>
      <Row label="text.address">
        <Value>{to ? to.receiverName : '-'}</Value>
        <Text translate={false} color={Color.grey100} style={styles.prose}>
          {address.join(', ')}
        </Text>
      </Row>
    </>
  );
}

function GoodsButtons({ goods, ...props }: DetailFormProps & { goods?: TransactionItem }) {
  const isShipped = !isEmpty(goods?.shippingCourier.airwayBill);
  const ink = isShipped ? Color.black : Color.grey75;
  return (
    <View style={styles.buttons}>
      <Button
        transparent
        name="TransactionTrack"
        title="nontelco.button.trackOrderButton"
        disabled={!isShipped}
        onPress={() => props.navigateToTracking?.(props.orderId ?? '')}
        style={{ borderColor: ink, backgroundColor: Color.white }}
        textStyle={{ color: ink }}
      />
      {props.isRepurchase && (
        <Button
          name="TransactionShop"
          title="history.button.buyAgain"
          onPress={() => props.navigateToNonTelcoShop?.()}
        />
      )}
    </View>
  );
}

function TicketForm(props: DetailFormProps) {
  return (
    <View style={styles.form}>
      <TextRow bold={false} label="history.label.status" value={props.ticket?.desc} />
      <TextRow bold={false} label="history.label.invoiceNumber" value={props.invoice} />
      <TextRow bold={false} label="history.label.paymentMethod" value={props.paymentMethod} />
      <TextRow bold={false} label="history.label.orderId" value={props.orderId} />
      <ItemList {...props} />
      <TextRow bold={false} label="history.label.destination" value={props.giftingRecipientNumber} />
      <Amounts {...props} />
    </View>
  );
}

export const TransactionDetailForm = memo(function TransactionDetailForm(props: DetailFormProps) {
  const { status = '', subscriptions = [], isNonTelco, isRepurchase, isHide } = props;
  if (props.isTicket) return <TicketForm {...props} />;

  const goods = findValidItem(subscriptions);
  return (
    <View style={styles.form}>
      <Row label="history.label.status">
        <StatusPill isLarge {...detailBadge(status)} />
      </Row>
      <TextRow label="history.label.invoiceNumber" value={props.invoice} />
      <TextRow label="history.label.orderId" value={props.orderId} />
      {isNonTelco && <ShippingRows goods={goods} onCopy={props.copyShipmentAWB} />}
      <ItemList {...props} />
      <TextRow label="history.label.destination" value={props.giftingRecipientNumber} />
      <TextRow label="history.label.paymentMethod" value={props.paymentMethod} />
      <Amounts {...props} />
      {status !== PAYMENT_FAILED && (
        <View style={styles.help}>
          <Row label="history.label.needHelpWithThisTrx">
            <HelpLink onPress={props.chatMiora} />
          </Row>
        </View>
      )}
      {!isRepurchase && !isHide && (
        <View style={styles.note}>
          <Icon name="kv-info" size={moderateScale(20)} color={Color.skyBlue125} />
          <Text color={Color.grey100} text="history.text.notAvailable" style={styles.prose} />
        </View>
      )}
      {isNonTelco && <GoodsButtons {...props} goods={goods} />}
    </View>
  );
});

const { xs, s } = METRICS.gutter;

const styles = sheet({
  form: { gap: s },
  item: { flexDirection: 'row', justifyContent: 'space-between', gap: s },
  price: { flexShrink: 0 },
  prose: { lineHeight: moderateScale(20) },
  help: { paddingTop: s, borderTopWidth: 1, borderTopColor: Color.grey25 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
    padding: moderateScale(12),
    borderWidth: 1,
    borderRadius: moderateScale(12),
    borderColor: Color.skyBlue100,
    backgroundColor: Color.skyBlue50Transparent,
  },
  buttons: { gap: xs },
});
