/*
 * Draws the pending page for a virtual account transfer: the transfer facts, then a card with the
 * account number that copies it when pressed. The code is read once from the order and serves both
 * the card and the copy. The logo follows the payment type of the order.
 */
import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, moderateScale, Pressable, sheet, Text, useDebouncedPress } from '@/components';
import { channelOf } from '@/features/payment/channels';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { accountNumber, paymentCodeOf } from '@/features/receipts/shownNumbers';
import { copyText, showSystemMessage } from '@/libraries';
import { getOrderPaymentType } from '@/utils/orderStatus';
import { AccountCard } from './parts/AccountCard';
import { PendingPage, TransferFacts, TransferFooter } from './parts/PendingPage';

/**
 * A type that channelOf does not know, or a channel without a logo, falls back to the general
 * virtual account picture.
 */
const getVALogo = (type: string) => channelOf(type)?.logo ?? { key: 'img-section-va' };

/**
 * The message waits for the result of copyText, so it is not shown when the copy reports failure.
 */
async function onPressCopyVA(code: string) {
  if (await copyText(code)) showSystemMessage('Copied to Clipboard');
}

export function PaymentPendingVirtualAccount(props: PendingPageProps) {
  const { profile, orderDetail } = props;
  // The debounce hook below must run on every render, so it stands before the early return, and
  // the code has to be worked out while the order may still be missing.
  const code = orderDetail ? paymentCodeOf(orderDetail) : undefined;
  // The empty string only satisfies the type: the card that calls copy is drawn only when there is
  // a code. What is copied is the code itself, not the form that accountNumber gives it for
  // display.
  const copy = useDebouncedPress(() => onPressCopyVA(code ?? ''));
  if (!orderDetail) return null;

  return (
    <PendingPage {...props} name="PaymentPendingVirtualAccount" kind="transfer" footer={<TransferFooter {...props} />}>
      <TransferFacts profile={profile} orderDetail={orderDetail} />
      {code !== undefined && (
        <Pressable testID="CopyAccountNumber" onPress={copy} style={({ pressed }) => pressed && styles.pressed}>
          <AccountCard logo={getVALogo(getOrderPaymentType(orderDetail))} number={accountNumber(code)}>
            <View style={styles.copy}>
              <Icon name="kv-copy" size={FONTS.size.M} color={Color.skyBlue125} />
              <Text bold color={Color.skyBlue125} text="text.copy" />
            </View>
          </AccountCard>
        </Pressable>
      )}
    </PendingPage>
  );
}

const styles = sheet({
  pressed: { opacity: 0.7 },
  copy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xxxs,
    paddingHorizontal: moderateScale(12),
    paddingVertical: METRICS.gutter.xxs,
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
  },
});
