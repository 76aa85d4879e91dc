import { View } from 'react-native';
import { Color, METRICS, sheet, Text } from '@/components';
import type { OrderDetail } from '@/store/slices/order';
import { wholeAmount } from '../amounts';
import { deliveryCostOf, isPickedUp } from '../basket/orderLines';
import { AmountRow, Panel, Rule } from './basketParts';

/** The voucher's `discount` is still part of `total`. Given the `order`, its SIM card and its delivery are listed too. */
type Props = { total: number; discount: number; order?: OrderDetail | null };

export function BasketPriceSummary({ total, discount, order }: Props) {
  const simPrice = wholeAmount(order?.user_simcard_price);
  return (
    <Panel>
      <AmountRow label="roduz.basket.purchase" amount={Math.max(0, total - simPrice - deliveryCostOf(order))} />
      {!!order?.msisdn && (
        <AmountRow label="roduz.basket.simCard" params={{ msisdn: order.msisdn }} amount={simPrice} />
      )}
      {!!order?.shipping_type && !isPickedUp(order) && <Delivery order={order} />}
      {discount > 0 && <AmountRow label="title.payment.discount" amount={-discount} color={Color.freshOrange125} />}
      <Rule />
      <AmountRow bold label="roduz.basket.payment" amount={Math.max(0, total - discount)} />
    </Panel>
  );
}

function Delivery({ order }: { order: OrderDetail }) {
  const address = [
    order.shipping_receiver_address,
    order.shipping_receiver_district,
    order.shipping_receiver_subdistrict,
    order.shipping_receiver_city,
    order.shipping_receiver_zipcode,
  ];
  const receiver = [order.shipping_receiver_name, order.shipping_receiver_number, address.filter(Boolean).join(', ')];

  return (
    <>
      <AmountRow
        label="roduz.basket.delivery"
        params={{ type: order.shipping_type ?? '' }}
        amount={deliveryCostOf(order)}
      />
      <View style={styles.destination}>
        <Text caption md bold color={Color.grey100} text="roduz.basket.destination" />
        {receiver.map((line, index) => (
          <Text key={index} translate={false} caption md color={Color.grey100}>
            {line}
          </Text>
        ))}
      </View>
    </>
  );
}

const styles = sheet({
  destination: {
    gap: 3,
    marginVertical: METRICS.gutter.xxs,
    padding: METRICS.gutter.xs + 2,
    borderRadius: METRICS.gutter.xs,
    backgroundColor: Color.grey15,
  },
});
