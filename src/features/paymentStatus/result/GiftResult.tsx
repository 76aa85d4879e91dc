import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, sheet } from '@/components';
import { useGiftCard } from '@/features/gifting/useGiftCard';
import { PaymentReceiveGift } from '@/features/gifting/views/PaymentReceiveGift';
import { PaymentSuccessGift } from '@/features/gifting/views/PaymentSuccessGift';
import { SharePaymentGift } from '@/features/gifting/views/SharePaymentGift';
import type { Action, PageProfile } from '@/features/receipts/pageProps';
import { isIos } from '@/libraries';
import type { OrderDetail } from '@/store/slices/order';
import { getStatusRequestGift } from '@/utils/orderStatus';
import { isCreditTransfer } from './pageChoice';

type Props = {
  isReceived: boolean;
  profile: PageProfile;
  orderDetail: OrderDetail;
  goHome: Action;
  onPressBuyGift: Action;
};

const shared = {
  filename: 'kelvo-gift',
  backgroundTopColor: Color.skyBlue100,
  backgroundBottomColor: Color.skyBlue100,
  ...(!isIos && { message: 'Cek di app Kelvo kamu, yaaa:)' }),
};

export function GiftResult({ isReceived, profile, orderDetail, goHome, onPressBuyGift }: Props) {
  const { card, shareCard } = useGiftCard();
  const isRequest = getStatusRequestGift(orderDetail);
  const isTransfer = isCreditTransfer(orderDetail);
  const page = {
    profile,
    orderDetail,
    onPress: goHome,
    onPressShare: () =>
      shareCard(shared, 0.9, () => Analytic[isReceived ? 'onClickShareReceiveGift' : 'onClickShareSendGift']()),
  };

  return (
    <View style={styles.page}>
      <SharePaymentGift
        refViewShot={card}
        profile={profile}
        orderDetail={orderDetail}
        showBox={!isReceived && !isRequest && !isTransfer}
      />
      {isReceived ? (
        <PaymentReceiveGift {...page} />
      ) : (
        <PaymentSuccessGift
          {...page}
          isRequestGift={isRequest}
          isCreditTransfer={isTransfer}
          onPressBuyGift={onPressBuyGift}
        />
      )}
    </View>
  );
}

const styles = sheet({ page: { flex: 1, overflow: 'hidden' } });
