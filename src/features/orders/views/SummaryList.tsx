/*
 * Lists a drafted order as panels of packages, bonus, add-ons, credits, voucher, SIM card and
 * delivery, and closes with the payment amounts. Items come from `orderDetail`, while voucher,
 * phone and courier choice come from the draft `order`, and a panel drops out when its part is
 * missing. `ItemCard` serves the three item sections from the `itemCards` table, and
 * `PaymentBlock` shows the sums. Nothing is held here: edits and removals go to the callbacks, and
 * the list changes when new props arrive.
 */
import { Color, METRICS, ScrollView, sheet, Text } from '@/components';
import { useLanguage } from '@/store/hooks';
import type { BonusDetail, OrderDetail, OrderDraft } from '@/store/slices/order';
import { ADDON, CREDIT, PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { getStatusAutoRenewal } from '@/utils/orderStatus';
import { amountDue, VOUCHER_BELOW_MINIMUM, voucherDiscount, wholeAmount } from '../amounts';
import { itemsOfType } from '../basket/orderLines';
import { AmountRow, basketStyles, Panel, Rule } from './basketParts';
import { SummaryItem } from './SummaryItem';

export type SummarySection = 'bundle' | 'addon' | 'credit' | 'delivery';

type Removal = (key: string | number) => unknown;

export interface SummaryListProps {
  order: Partial<OrderDraft>;
  orderDetail?: OrderDetail | null;
  bonus?: BonusDetail | null;
  logisticData?: Record<string, { title?: string }> | null;
  /** A renewal: items are added and removed, not exchanged. */
  isVodazo?: boolean;
  isGift?: boolean;
  isRequestGift?: boolean;
  isOrderRequestSim?: boolean;
  isChangePaymentMethod?: boolean;
  onPressEdit?: (section: SummarySection) => unknown;
  onPressRemovePackage?: Removal;
  onPressRemoveTopping?: Removal;
  /** Gets the credit's price. */
  onPressRemoveCredits?: Removal;
}

/**
 * `remove` names the prop to call, and `as const` keeps that name a literal so that
 * `props[remove]` type-checks. Delivery has no entry because its data comes from the courier, not
 * from order items.
 */
const itemCards = {
  bundle: { icon: 'kv-data', text: 'title.package', types: [PACKAGE, PACKAGE_BYO], remove: 'onPressRemovePackage' },
  addon: { icon: 'kv-topping', text: 'title.addon', types: [ADDON], remove: 'onPressRemoveTopping' },
  credit: { icon: 'kv-topup', text: 'title.credits', types: [CREDIT], remove: 'onPressRemoveCredits' },
} as const;

/**
 * A gift or a requested gift does not count as a renewal even with `isVodazo` set, so its rows get
 * no remove button and its delivery header speaks of editing, not adding.
 */
const isRenewal = ({ isVodazo, isGift, isRequestGift }: SummaryListProps) => isVodazo && !isGift && !isRequestGift;

/**
 * Undefined without `logisticData` or an entry for the chosen type, which drops both the delivery
 * panel and the delivery amount.
 */
const courierOf = ({ order, logisticData }: SummaryListProps) => logisticData?.[order.delivery?.logistic?.type ?? ''];

export function SummaryList(props: SummaryListProps) {
  const { order, orderDetail, bonus } = props;
  const language = useLanguage();
  // A voucher whose code is `VOUCHER_BELOW_MINIMUM` gets no panel. One with a `discount_value` is
  // kept out of the panel further down, as `PaymentBlock` shows it as an amount.
  const voucher = order.voucher?.code === VOUCHER_BELOW_MINIMUM ? null : order.voucher?.data;
  const courier = courierOf(props);

  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={basketStyles.cards}>
      <ItemCard section="bundle" {...props} />
      {bonus && (
        <Panel>
          <SummaryItem header bold underline icon="kv-bonus" text="title.bonus" />
          <SummaryItem text={bonus[`desc_${language}`] || 'Bonus'} price={wholeAmount(bonus.price)} />
        </Panel>
      )}
      <ItemCard section="addon" {...props} />
      <ItemCard section="credit" {...props} />
      {voucher && !voucher.discount_value && (
        <Panel>
          <SummaryItem header bold underline icon="kv-promo-voucher" text="title.voucher" />
          <SummaryItem text={voucher.title} />
        </Panel>
      )}
      {orderDetail && !!order.phone?.msisdn && (
        <Panel>
          <SummaryItem header bold underline icon="kv-sim-card" text="title.simCard" />
          <SummaryItem
            translate
            text="title.phoneNumber"
            phone={order.phone.msisdn}
            price={wholeAmount(orderDetail.simcard_price) > 0 ? orderDetail.simcard_price : undefined}
          />
        </Panel>
      )}
      {courier && (
        <Panel>
          <SummaryItem
            header
            bold
            underline
            icon="kv-courier"
            text="title.sendSimCard"
            isVodazo={isRenewal(props)}
            editable={!props.isChangePaymentMethod && !props.isOrderRequestSim && !!props.onPressEdit}
            onPress={() => props.onPressEdit?.('delivery')}
          />
          <SummaryItem text={courier.title} price={order.price?.logistic ?? 0} />
        </Panel>
      )}
      <PaymentBlock {...props} />
    </ScrollView>
  );
}

function ItemCard({ section, ...props }: SummaryListProps & { section: keyof typeof itemCards }) {
  const { icon, text, types, remove } = itemCards[section];
  const items = itemsOfType(props.orderDetail, ...types);
  if (items.length === 0) return null;

  // Auto-renewal locks packages and add-ons but not credits; the gift and payment-method flags in
  // the next line lock all three.
  const isSubscribed = section !== 'credit' && getStatusAutoRenewal(props.orderDetail);
  const isOpen = !isSubscribed && !props.isGift && !props.isRequestGift && !props.isChangePaymentMethod;
  const isVodazo = isRenewal(props);

  return (
    <Panel>
      <SummaryItem
        header
        bold
        underline
        icon={icon}
        text={text}
        isVodazo={isVodazo}
        editable={isOpen && !!props.onPressEdit}
        onPress={() => props.onPressEdit?.(section)}
      />
      {items.map((item, index) => {
        // A remove button needs `isVodazo` as well as `removeable`. Credits are given no `id`
        // below, so `SummaryItem` hands back their price; a plan with `plan_id` 42 hands back `42`
        // as text.
        const row = { price: item.plan_price, isVodazo, removeable: isOpen, onPressRemove: props[remove] };
        return section === 'credit' ? (
          <SummaryItem key={index} {...row} translate text="title.credits" />
        ) : (
          <SummaryItem key={index} {...row} id={String(item.plan_id)} text={item.plan_name} />
        );
      })}
    </Panel>
  );
}

/**
 * Shows how the sum is made up, with rows for discount, delivery and SIM fee where they apply. The
 * discount is written as `0 - x`, so a discount of 0 stays 0 where a bare minus sign would give
 * -0, and it is reckoned on `item_amount` without the bonus. The final amount comes from
 * `amountDue`, not from adding the rows here.
 */
function PaymentBlock(props: SummaryListProps) {
  const { order, orderDetail, bonus } = props;
  // Items of 50,000 and a bonus of 5,000 give 55,000; without an order the subtotal is 0 even if a
  // bonus is passed.
  const subtotal = orderDetail ? wholeAmount(orderDetail.item_amount) + wholeAmount(bonus?.price) : 0;
  const simFee = wholeAmount(orderDetail?.simcard_price);

  return (
    <Panel>
      <AmountRow label="title.payment.totalPayment" amount={subtotal} />
      {orderDetail && !!order.voucher?.data?.discount_value && (
        <>
          <AmountRow
            label="title.payment.discount"
            amount={0 - voucherDiscount(order.voucher, orderDetail.item_amount)}
            color={Color.freshOrange125}
          />
          <Text translate={false} caption md bold style={styles.note}>
            {order.voucher.data.title}
          </Text>
        </>
      )}
      {courierOf(props) && <AmountRow label="title.payment.delivery" amount={order.price?.logistic ?? 0} />}
      {simFee > 0 && <AmountRow label="title.payment.simcardFee" amount={simFee} />}
      <Rule />
      <AmountRow bold label="title.payment.totalAmount" amount={amountDue(order, orderDetail)} />
      <Text caption sm color={Color.grey75} text="title.payment.ppnInfo" style={styles.note} />
    </Panel>
  );
}

const styles = sheet({ note: { marginTop: -2, marginBottom: METRICS.gutter.xxs } });
