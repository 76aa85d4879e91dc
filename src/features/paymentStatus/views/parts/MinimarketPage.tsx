/*
 * Draws the pending page shared by the minimarket chains, where the customer pays at the counter
 * with a barcode or by reading out the code. A Chain holds all that differs between them, and the
 * order supplies the rest. Without an order nothing is drawn.
 */
import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import { Fact } from '@/features/receipts/facts';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { inFours, minimarketPhone, paymentCodeOf } from '@/features/receipts/shownNumbers';
import type { TextKey } from '@/languages/types';
import { Barcode } from '@/libraries';
import { PendingPage, RecipientFact, TransferFooter } from './PendingPage';

/**
 * name becomes the name of the page, so it should differ from chain to chain.
 */
export type Chain = {
  name: string;
  barWidth: number;
  feeNote: TextKey;
  phoneLabel: TextKey;
  /** What the chain sends in the place of a code that it keeps to itself. */
  maskedCode?: string;
};

export function MinimarketPage({ chain, ...props }: PendingPageProps & { chain: Chain }) {
  const { profile, orderDetail } = props;
  if (!orderDetail) return null;
  const code = paymentCodeOf(orderDetail);
  const phone = minimarketPhone(profile, orderDetail);

  // The barcode needs a code that is neither empty nor the chain's mask, since bars made from
  // asterisks would be no use at the counter. The payment code row asks only that the code is
  // defined, so a masked code still appears there as text. bonusDetail comes after the spread, so
  // null replaces whatever the caller passed.
  return (
    <PendingPage
      {...props}
      name={chain.name}
      kind="counter"
      bonusDetail={null}
      feeNote={chain.feeNote}
      footer={<TransferFooter {...props} />}
    >
      {!!code && code !== chain.maskedCode && (
        <View style={styles.barcode}>
          <Barcode value={code} barWidth={chain.barWidth} height={70} />
        </View>
      )}
      {!!phone && <Fact label={chain.phoneLabel} value={phone} />}
      <RecipientFact orderDetail={orderDetail} />
      {code !== undefined && <Fact label="paymentConfirmation.label.paymentCode" value={inFours(code, '-')} />}
    </PendingPage>
  );
}

// The code brings its own light margin, so it may reach into the page's.
const styles = sheet({ barcode: { marginHorizontal: -METRICS.gutter.s, paddingVertical: METRICS.gutter.xxs } });
