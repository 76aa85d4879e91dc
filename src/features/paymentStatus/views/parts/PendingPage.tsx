import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, moderateScale, sheet, Text } from '@/components';
import { PageButton, PageLink } from '@/features/receipts/buttons';
import { Fact } from '@/features/receipts/facts';
import { HeaderPayment } from '@/features/receipts/HeaderPayment';
import type { OrderPageProps, PendingPageProps } from '@/features/receipts/pageProps';
import { Receipt } from '@/features/receipts/Receipt';
import type { ReceiptKind } from '@/features/receipts/receiptLines';
import { orderNumberOf, transferPhone } from '@/features/receipts/shownNumbers';
import { isShortScreen, StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import type { TextKey } from '@/languages/types';
import type { OrderDetail } from '@/store/slices/order';
import { PAYMENT_PENDING } from '@/utils/constants/payment';
import { numberWithSeparator } from '@/utils/numbers';
import { phoneText } from '@/utils/phoneNumbers';
import { mayChangeMethod } from '../../pageRules';

type Props = OrderPageProps & {
  name: string;
  kind: ReceiptKind;
  feeNote?: TextKey;
  footer: ReactNode;
  /** The channel's own section. */
  children: ReactNode;
};

export function PendingPage({ name, kind, feeNote, footer, children, ...order }: Props) {
  const { profile, orderDetail } = order;
  const fee = Number(orderDetail?.display?.admin_fee);
  return (
    <StatusPage name={name} footer={footer}>
      <HeaderPayment
        status={PAYMENT_PENDING}
        isCompact={isShortScreen}
        lang={profile?.languagePreference}
        totalAmount={orderDetail?.payment_amount}
        expiredTime={orderDetail?.expiration_time}
      />
      <Receipt>
        {children}
        <Total {...order} kind={kind} />
        {!!feeNote && !!fee && (
          <View style={styles.note}>
            <Icon name="kv-info" size={FONTS.size.M} color={Color.freshOrange125} />
            <Text caption md color={Color.grey100} text={feeNote} params={{ fee: numberWithSeparator(fee) }} />
          </View>
        )}
      </Receipt>
    </StatusPage>
  );
}

export function TransferFacts({ profile, orderDetail }: OrderPageProps & { orderDetail: OrderDetail }) {
  const phone = transferPhone(profile, orderDetail);
  return (
    <>
      <Fact label="paymentConfirmation.label.paymentId" value={orderNumberOf(orderDetail)} />
      {!!phone && <Fact label="label.phoneNumber" value={phone} />}
      <RecipientFact orderDetail={orderDetail} />
    </>
  );
}

/** Who gets the gift, beneath the payer's own number. Once it is paid, a mistyped number cannot be mended. */
export function RecipientFact({ orderDetail, stacked }: { orderDetail: OrderDetail; stacked?: boolean }) {
  const phone = phoneText(orderDetail.gift?.b_party_msisdn);
  return phone ? <Fact stacked={stacked} label="gift.text.recipientNumber" value={phone} /> : null;
}

type FooterProps = PendingPageProps & {
  /** Outlined where a filled button stands above it. */
  homeLook?: 'outlined';
};

export function HomeOrChange({ homeLook, ...props }: FooterProps) {
  return (
    <>
      <PageButton look={homeLook} title="button.backToDashboard" onPress={props.onPressTop} />
      {mayChangeMethod(props) && (
        <PageButton look="outlined" title="changePaymentMethod.button" onPress={props.onPressBottom} />
      )}
    </>
  );
}

export function TransferFooter(props: FooterProps) {
  return (
    <>
      <HomeOrChange {...props} />
      <PageLink title="button.payment.transferInstruction" onPress={props.onPressPaymentInstruction} />
    </>
  );
}

const styles = sheet({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    padding: moderateScale(10),
    borderRadius: moderateScale(12),
    backgroundColor: Color.sunnyYellow25,
  },
});
