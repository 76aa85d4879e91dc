/*
 * Draws the head of a transaction's detail: a banner with the outcome, then the invoice number,
 * the order number and an alert box. The status is reduced to one of two outcomes, and that single
 * word selects the pictures, colours and texts throughout. Tickets go to the other component
 * unchanged.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Image, METRICS, moderateScale, scaledSize, sheet, Text } from '@/components';
import { TransactionDetailItem, type DetailItemProps } from '@/features/history/views/TransactionDetailItem';
import type { TextKey } from '@/languages/types';
import { PAYMENT_SUCCESS } from '@/utils/constants';

/**
 * The keys are also part of the translation keys built below, so renaming `failed` would break
 * `history.text.alert.failed.title`. `as const` keeps the names as literal types, which picture
 * and text props with fixed sets of names need.
 */
const outcomes = {
  success: {
    picture: 'img-payment-success',
    title: 'history.text.transactionSuccessful',
    ink: Color.limeGreen100,
    icon: 'kv-info-blue',
    box: { backgroundColor: '#E0EEFB', borderColor: Color.skyBlue100 },
  },
  failed: {
    picture: 'img-circle-fail-payment',
    title: 'history.text.transactionFailed',
    ink: Color.red,
    icon: 'kv-error-circle',
    box: { backgroundColor: '#FFE7E1', borderColor: Color.red },
  },
} as const;

/**
 * A missing value leaves the label standing with nothing beside it.
 */
function Reference({ label, value }: { label: TextKey; value?: string }) {
  return (
    <View style={styles.reference}>
      <Text color={Color.grey75} text={label} />
      <Text translate={false} bold>
        {value}
      </Text>
    </View>
  );
}

type Props = DetailItemProps & { invoice?: string; orderId?: string };

export const NewTransactionDetailItem = memo(function NewTransactionDetailItem(props: Props) {
  if (props.isTicket) return <TransactionDetailItem {...props} />;

  // Only `PAYMENT_SUCCESS` counts as success, so a pending or missing status takes the failed look
  // and the refund text.
  const outcome = props.status === PAYMENT_SUCCESS ? 'success' : 'failed';
  const { picture, title, ink, icon, box } = outcomes[outcome];
  // Order matters in the banner: later siblings are drawn over earlier ones, so the background
  // comes first, the veil dims it, and the picture and words lie on top. The date appears only on
  // success, and zeros replace it when it is null or undefined, though not when it is an empty
  // string.
  return (
    <View style={styles.header}>
      <View style={styles.banner}>
        <Image source="img-product-package-bg-large" style={StyleSheet.absoluteFill} />
        <View style={styles.veil} />
        <Image source={picture} resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <Text h3 color={ink} text={title} />
          {outcome === 'success' ? (
            <Text translate={false} color={Color.grey100}>
              {props.date ?? '00-00-0000'}
            </Text>
          ) : (
            <Text color={Color.grey100} text="history.text.paymentRefund" />
          )}
        </View>
      </View>
      <View style={styles.body}>
        <Reference label="history.label.invoiceNumber" value={props.invoice} />
        <Reference label="history.label.orderId" value={props.orderId} />
        <View style={[styles.alert, box]}>
          <Image contentIcon source={icon} style={styles.icon} />
          <View style={styles.words}>
            <Text bold text={`history.text.alert.${outcome}.title`} />
            <Text caption lg color={Color.grey75} text={`history.text.alert.${outcome}.desc`} />
          </View>
        </View>
      </View>
    </View>
  );
});

const { xs, s } = METRICS.gutter;

/**
 * `words` may shrink, so long texts wrap beside the picture or icon instead of running out of the
 * row.
 */
const styles = sheet({
  header: { borderBottomWidth: 4, borderBottomColor: Color.grey15 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: xs,
    height: moderateScale(80),
    paddingHorizontal: s,
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Color.transparentGrey5 },
  picture: scaledSize(42),
  words: { flexShrink: 1, gap: moderateScale(2) },
  body: { gap: moderateScale(12), padding: s },
  reference: { flexDirection: 'row', justifyContent: 'space-between', gap: s },
  alert: { flexDirection: 'row', gap: xs, padding: moderateScale(12), borderWidth: 1, borderRadius: moderateScale(12) },
  icon: scaledSize(20),
});
