/*
 * Fills a `HeaderPayment` for a paid order from the profile and the order.
 */
import type { ComponentProps } from 'react';
import { PAYMENT_SUCCESS } from '@/utils/constants/payment';
import { HeaderPayment } from './HeaderPayment';
import type { OrderPageProps } from './pageProps';

type Props = Pick<OrderPageProps, 'profile' | 'orderDetail'> & ComponentProps<typeof HeaderPayment>;

/**
 * `facts` is spread last, so a caller's own status, name or amount wins, and a null `totalAmount`
 * hides the amount line.
 */
export function PaidHeader({ profile, orderDetail, ...facts }: Props) {
  return (
    <HeaderPayment
      status={PAYMENT_SUCCESS}
      name={profile?.name}
      lang={profile?.languagePreference}
      totalAmount={orderDetail?.payment_amount}
      {...facts}
    />
  );
}
