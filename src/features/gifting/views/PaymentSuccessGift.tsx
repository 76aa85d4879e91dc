import { PageButton } from '@/features/receipts/buttons';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { SUCCESS_REQUEST_GIFT_PAID, SUCCESS_SEND_GIFT } from '@/utils/constants/gifting';
import { GiftResultPage } from './GiftResultPage';

type Props = Pick<OrderPageProps, 'profile' | 'orderDetail'> & {
  isRequestGift?: boolean;
  isCreditTransfer?: boolean;
  onPress?: Action;
  onPressShare?: Action;
  onPressBuyGift?: Action;
};

/** For the one who has paid. */
export function PaymentSuccessGift(props: Props) {
  const { orderDetail, isRequestGift = false, isCreditTransfer = false } = props;
  if (!orderDetail) return null;
  return (
    <GiftResultPage
      name="PaymentSuccessGift"
      type={isRequestGift ? SUCCESS_REQUEST_GIFT_PAID : SUCCESS_SEND_GIFT}
      profile={props.profile}
      orderDetail={orderDetail}
      totalAmount={orderDetail.payment_amount}
      showBox={!isRequestGift && !isCreditTransfer}
      onPressShare={props.onPressShare}
      footer={
        <>
          <PageButton title="button.sendGiftAgain" onPress={props.onPressBuyGift} />
          <PageButton look="outlined" title="button.backToDashboard2" onPress={props.onPress} />
        </>
      }
    />
  );
}
