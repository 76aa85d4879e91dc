import { PageButton } from '@/features/receipts/buttons';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { SUCCESS_RECEIVE_GIFT } from '@/utils/constants/gifting';
import { itemsAmount } from '../requests/facts';
import { GiftResultPage } from './GiftResultPage';

type Props = Pick<OrderPageProps, 'profile' | 'orderDetail'> & { onPress?: Action; onPressShare?: Action };

export function PaymentReceiveGift({ profile, orderDetail, onPress, onPressShare }: Props) {
  if (!orderDetail) return null;
  return (
    <GiftResultPage
      showBox
      isUserB
      name="PaymentReceiveGift"
      type={SUCCESS_RECEIVE_GIFT}
      profile={profile}
      orderDetail={orderDetail}
      totalAmount={itemsAmount(orderDetail)}
      onPressShare={onPressShare}
      footer={<PageButton title="button.backToDashboard2" onPress={onPress} />}
    />
  );
}
