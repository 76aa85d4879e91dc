import type { ReactNode } from 'react';
import { Color, Text, Theme } from '@/components';
import { Fact } from '@/features/receipts/facts';
import { Cheer, ReceiptCard } from '@/features/receipts/Receipt';
import { StatusPage } from '@/features/receipts/StatusPage';
import type { TextKey } from '@/languages/types';
import { phoneText } from '@/utils/phoneNumbers';

type Props = { testID: string; title: TextKey; name?: string; text?: TextKey; footer: ReactNode; children: ReactNode };

/** What the result pages of a SIM card's order share. */
export function SimOrderPage({ testID, title, name = '', text, footer, children }: Props) {
  return (
    <StatusPage name={testID} color={Color.skyBlue100} footer={footer}>
      <Cheer size={80}>
        <Text h3 center role="heading" color={Theme.light} text={title} params={{ name }} />
        {text && <Text md center color={Theme.light} text={text} />}
      </Cheer>
      <ReceiptCard>{children}</ReceiptCard>
    </StatusPage>
  );
}

export function SimOrderFacts({ orderId, msisdn }: { orderId: string; msisdn?: string | null }) {
  return (
    <>
      <Fact stacked label="paymentConfirmation.label.orderId" value={orderId} />
      {!!msisdn && <Fact stacked label="label.phoneNumber" value={phoneText(msisdn)} />}
    </>
  );
}
