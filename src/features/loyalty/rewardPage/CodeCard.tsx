/*
 * Draws a held voucher code as a card: a label, the code to copy, a rule and the end date. One
 * flag, isVoucherUsageEnded, steers the whole card: it adds the expired chip, disables copying and
 * marks the validity line as expired.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, sheet, Text } from '@/components';
import type { RewardItem } from '@/store/rewardRecords';
import { VoucherCodeCopyItem } from '../views/VoucherCodeCopyItem';
import { VoucherCodeValidityItem } from '../views/VoucherCodeValidityItem';
import { Rule } from './parts';

/**
 * All fields are optional, so a card can be drawn before the full reward is known.
 */
export type HeldCode = Partial<Pick<RewardItem, 'voucherCode' | 'usageEndDate' | 'isVoucherUsageEnded'>>;

export function CodeCard({ voucher }: { voucher: HeldCode }) {
  // The defaults step in for undefined only. A missing flag counts as not ended, which leaves the
  // code open to copying.
  const { voucherCode = '', usageEndDate = '', isVoucherUsageEnded: hasEnded = false } = voucher;
  return (
    <Image imageBackground source="img-product-package-bg-small" imageStyle={styles.ground} style={styles.card}>
      <View style={styles.label}>
        <Text bold text="loyalty.text.voucherCode" />
        {hasEnded && (
          <Text caption sm bold color={Color.white} text="loyalty.text.voucherCodeIsExpired" style={styles.chip} />
        )}
      </View>
      <VoucherCodeCopyItem voucherCode={voucherCode} isDisabled={hasEnded} />
      <Rule />
      <VoucherCodeValidityItem expiredDate={usageEndDate} isExpired={hasEnded} />
    </Image>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

/**
 * overflow: 'hidden' clips the background picture, and on the chip its red ground, to the rounded
 * corners.
 */
const styles = sheet({
  card: { gap: xs + xxxs, padding: s, overflow: 'hidden', borderRadius: s, backgroundColor: Color.skyBlue25 },
  ground: { resizeMode: 'stretch' },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: xs },
  chip: {
    overflow: 'hidden',
    paddingHorizontal: xs,
    paddingVertical: xxxs,
    borderRadius: xs,
    backgroundColor: Color.red,
  },
});
