import type { ReactNode } from 'react';
import { ButtonShare, METRICS, sheet } from '@/components';
import { View } from 'react-native';
import { HeaderPayment } from '@/features/receipts/HeaderPayment';
import type { Action, PageProfile } from '@/features/receipts/pageProps';
import { StatusPage } from '@/features/receipts/StatusPage';
import type { OrderDetail } from '@/store/slices/order';
import type { GiftCardType } from '../requests/facts';
import { CardDetailItem } from './CardDetailItem';

type Props = {
  name: string;
  type: GiftCardType;
  profile?: PageProfile | null;
  orderDetail: OrderDetail;
  totalAmount: number;
  isUserB?: boolean;
  showBox: boolean;
  footer: ReactNode;
  onPressShare?: Action;
};

export function GiftResultPage({ name, type, profile, orderDetail, totalAmount, footer, ...props }: Props) {
  return (
    <StatusPage name={name} footer={footer}>
      <HeaderPayment
        status={type}
        name={profile?.name}
        lang={profile?.languagePreference}
        totalAmount={totalAmount}
        expiredTime={orderDetail.expiration_time}
      />
      <CardDetailItem
        type={type}
        isUserB={props.isUserB}
        showBox={props.showBox}
        giftDetail={orderDetail.gift}
        orderDetail={orderDetail}
      />
      <View style={styles.share}>
        <ButtonShare color="blue" picture="img-share-gift" onPress={() => props.onPressShare?.()} />
      </View>
    </StatusPage>
  );
}

const styles = sheet({ share: { paddingVertical: METRICS.gutter.s } });
