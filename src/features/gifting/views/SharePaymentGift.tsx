import type { Ref } from 'react';
import { Color, type ShareCardHandle } from '@/components';
import type { PageProfile } from '@/features/receipts/pageProps';
import { useLanguage } from '@/store/hooks';
import type { OrderDetail } from '@/store/slices/order';
import { isRecipient } from '@/utils/orderStatus';
import { giftName } from '../requests/facts';
import { ShareFrame } from './ShareFrame';

type Props = {
  refViewShot?: Ref<ShareCardHandle>;
  orderDetail: OrderDetail;
  profile: PageProfile;
  /** Whether the message is shared too. */
  showBox?: boolean;
};

export function SharePaymentGift({ refViewShot, orderDetail, profile, showBox }: Props) {
  const language = useLanguage();
  return (
    <ShareFrame
      cardRef={refViewShot}
      ground={Color.skyBlue100}
      background="img-bg-share-gift-blue"
      picture="img-gift-success"
      title={
        isRecipient(orderDetail, profile)
          ? 'paymentConfirmation.success.receiveGift'
          : 'paymentConfirmation.success.gift'
      }
      item={giftName(orderDetail, language)}
      note={showBox ? (orderDetail.gift?.note ?? '') : undefined}
    />
  );
}
