/*
 * Lays out a transaction's detail as purchased item, shipping and payment sections, with a help
 * link at the end. Tickets are handed to the older form with the same props. For the rest,
 * `status` picks the wording of the shipping pill and whether help is shown, `chatMiora` handles
 * the help link, and the other values come from the constant `sample`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, Number, sheet, Text } from '@/components';
import { CONST } from '@/config/CONST';
import { StatusPill } from '@/features/history/views/cardParts';
import { Coins, HelpLink, Line, Logo } from '@/features/history/views/detailRows';
import { TransactionDetailForm, type DetailFormProps } from '@/features/history/views/TransactionDetailForm';
import type { TextKey } from '@/languages/types';
import { PAYMENT_FAILED, PAYMENT_PENDING } from '@/utils/constants';

// This layout is a draft that no screen shows: its sections are not bound to a transaction yet.
const sample = {
  picture: `${CONST.url.cms}/media/goods-shirt.png`,
  title: 'Kaos Kelvo',
  quota: '+ 12 GB',
  validity: '30 Hari',
  variant: 'Purple',
  price: 'Rp150.000',
  booth: 'Kelvo Booth Gambir',
  courier: 'JNE (Rp20.000)',
  arrival: '13-16 Okt 2023',
  trackingNumber: '91376464875941',
  receiver: 'Sari Wulandari',
  phone: '08123456789',
  address: 'Jl. Kenanga No. 12, Jakarta Pusat, DKI Jakarta',
  pickupDate: '15 Jul 2023 - 13:56',
  coins: 30,
  total: 160_000,
};

/**
 * For values shown as they are, such as names and numbers. Translation is off so that the text
 * isn't looked up as a key.
 */
const Plain = ({ bold, children }: { bold?: boolean; children: string }) => (
  <Text translate={false} bold={bold} color={Color.grey100}>
    {children}
  </Text>
);

/**
 * Sets a translated label beside its value in a 2 to 3 split: in a row 300 wide the label gets 120
 * and the value 180. Several children stack under each other in the value column.
 */
function Columns({ label, children }: { label: TextKey; children: ReactNode }) {
  return (
    <View style={styles.columns}>
      <Text color={Color.grey75} text={label} style={styles.label} />
      <View style={styles.value}>{children}</View>
    </View>
  );
}

/**
 * Returns a translation key, not finished text. Whatever is neither pending nor failed, a missing
 * status included, gets the success key.
 */
function statusText(status?: string) {
  if (status === PAYMENT_PENDING) return 'history.text.pending';
  return status === PAYMENT_FAILED ? 'history.text.failed' : 'history.text.success';
}

/**
 * The last two digits of each colour are its opacity: `33` is 51 of 255, or 20%, and `00` is fully
 * clear. As `start` is at the bottom and `end` at the top, the tint is strongest along the lower
 * edge and has faded out 80% of the way up.
 */
function PurchasedItem() {
  return (
    <>
      <LinearGradient
        colors={['#D4F1FF33', '#B8E4F900']}
        locations={[0, 0.8]}
        start={{ x: 0, y: 1 }}
        end={{ x: 0, y: 0 }}
        style={styles.band}
      >
        <Text md bold text="history.label.purchasedItem" />
      </LinearGradient>
      <View style={styles.section}>
        <Line>
          <Image contentIcon source="kv-shop-bag" style={styles.bag} />
          <Text bold text="history.label.goods" />
        </Line>
        <View style={styles.item}>
          <Image source={{ uri: sample.picture }} resizeMode="contain" style={styles.picture} />
          <View style={styles.names}>
            <Plain bold>{sample.title}</Plain>
            <Line>
              <Plain bold>{sample.quota}</Plain>
              <View style={styles.bar} />
              <Plain>{sample.validity}</Plain>
            </Line>
            <View style={styles.ends}>
              <Plain>{sample.variant}</Plain>
              <Plain bold>{sample.price}</Plain>
            </View>
          </View>
        </View>
      </View>
    </>
  );
}

/**
 * `status` reaches only the pill's text; the pill's colour is the same for each outcome. The
 * courier's arrival date goes in as a parameter, so the translated sentence decides where it
 * stands.
 */
function Shipping({ status }: { status?: string }) {
  return (
    <View style={[styles.section, styles.divided]}>
      <Text md bold text="history.label.shippingInformation" />
      <Columns label="text.status">
        <StatusPill isLarge label={statusText(status)} color={Color.sunnyYellow125} />
      </Columns>
      <Columns label="history.label.pickupInfo">
        <Line>
          <Logo source="kv-booth" />
          <Plain>{sample.booth}</Plain>
        </Line>
      </Columns>
      <Columns label="history.label.courierInfo">
        <Line>
          <Logo source="kv-jne" />
          <Plain>{sample.courier}</Plain>
        </Line>
        <Text caption md color={Color.grey75} text="history.label.ETA" params={{ ETADate: sample.arrival }} />
      </Columns>
      <Columns label="history.label.trackingId">
        <Line>
          <Plain>{sample.trackingNumber}</Plain>
          <Text bold underline color={Color.skyBlue100} text="text.copy" />
        </Line>
      </Columns>
      <Columns label="text.address">
        <Plain bold>{sample.receiver}</Plain>
        <Plain>{sample.phone}</Plain>
        <Plain>{sample.address}</Plain>
        <Button small transparent title="history.button.trackShipping" />
      </Columns>
      <Columns label="history.label.pickupDate">
        <Plain>{sample.pickupDate}</Plain>
      </Columns>
    </View>
  );
}

/**
 * The total is a plain number that `Number` formats as currency, unlike the item's price above,
 * which is already a formatted string and goes through `Plain`.
 */
function Payment() {
  return (
    <View style={[styles.section, styles.divided]}>
      <Text md bold text="title.paymentDetail" />
      <View style={styles.ends}>
        <Text color={Color.grey75} text="text.paymentMethod" />
        <Text text="title.credits" />
      </View>
      <View style={styles.ends}>
        <Text color={Color.grey75} text="history.label.kCoinEarned" />
        <Coins amount={sample.coins} bold={false} />
      </View>
      <View style={styles.ends}>
        <Text bold text="title.totalPrice" />
        <Number currency bold value={sample.total} />
      </View>
      <Button small title="history.button.buyAgain" />
    </View>
  );
}

/**
 * A failed payment leaves out the help section, while a pending or missing status keeps it.
 */
export const NewTransactionDetailForm = memo(function NewTransactionDetailForm(props: DetailFormProps) {
  if (props.isTicket) return <TransactionDetailForm {...props} />;
  return (
    <View>
      <PurchasedItem />
      <Shipping status={props.status} />
      <Payment />
      {props.status !== PAYMENT_FAILED && (
        <View style={[styles.section, styles.centred]}>
          <Text center color={Color.grey75} text="history.label.needHelpWithThisTrx" />
          <HelpLink onPress={props.chatMiora} />
        </View>
      )}
    </View>
  );
});

/**
 * These constants and `styles` may stand below the components because they are read only at render
 * time, after the module has finished loading. `GAP` has to come before `styles`, which uses it at
 * once.
 */
const { xxxs, xs, s } = METRICS.gutter;
const GAP = moderateScale(12);

/**
 * `divided` draws the thick line above a section, so the first section goes without it and relies
 * on the band's thin lower border. `bar` is as tall as `GAP`, so changing that spacing also
 * changes the height of the divider between quota and validity.
 */
const styles = sheet({
  band: { padding: s, borderBottomWidth: 1, borderBottomColor: Color.grey15 },
  section: { gap: GAP, padding: s },
  divided: { borderTopWidth: 4, borderTopColor: Color.grey15 },
  centred: { alignItems: 'center' },
  bag: { width: moderateScale(20), height: moderateScale(20) },
  item: { flexDirection: 'row', gap: GAP, paddingTop: GAP, borderTopWidth: 1, borderTopColor: Color.grey25 },
  picture: { width: moderateScale(44), height: moderateScale(44), borderRadius: xs },
  names: { flex: 1, gap: xxxs },
  bar: { width: 1, height: GAP, backgroundColor: Color.grey100 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: s },
  columns: { flexDirection: 'row' },
  label: { flex: 2 },
  value: { flex: 3, gap: xxxs },
});
