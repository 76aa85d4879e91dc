import type { Ref } from 'react';
import { Color, type ShareCardHandle } from '@/components';
import { useLanguage } from '@/store/hooks';
import type { OrderDetail } from '@/store/slices/order';
import { giftName } from '../requests/facts';
import { ShareFrame } from './ShareFrame';

type Props = {
  refViewShot?: Ref<ShareCardHandle>;
  orderDetail?: OrderDetail | null;
  /** The viewer has made the request. */
  isUserB?: boolean;
  showBox?: boolean;
};

export function ShareRequestGift({ refViewShot, orderDetail, isUserB = false, showBox = true }: Props) {
  const language = useLanguage();
  if (!orderDetail?.gift) return null;
  return (
    <ShareFrame
      cardRef={refViewShot}
      ground={Color.limeGreen100}
      background="img-bg-share-gift-green"
      picture="img-person-request-gift"
      title={isUserB ? 'gift.successRequest.title' : 'gift.statusPage.gotRequestGift.title'}
      item={giftName(orderDetail, language)}
      note={showBox ? (orderDetail.gift.note ?? '') : undefined}
    />
  );
}
