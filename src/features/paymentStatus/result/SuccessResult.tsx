import { underCover } from '@/api/underCover';
import { useScreenCalls } from '@/components';
import type { Action, OrderPageProps, OtpInvitationProps, PageProfile } from '@/features/receipts/pageProps';
import { getStatusReqSimCard } from '@/features/simRequest/actions';
import { ReqSimActiveSuccessDelivery } from '@/features/simRequest/views/ReqSimActiveSuccessDelivery';
import { ReqSimPreActiveSuccessDelivery } from '@/features/simRequest/views/ReqSimPreActiveSuccessDelivery';
import { ReqSimPreActiveSuccessPayAtLocation } from '@/features/simRequest/views/ReqSimPreActiveSuccessPayAtLocation';
import { PaymentSuccessRedeemMonthversary } from '@/features/vouchers/views/PaymentSuccessRedeemMonthversary';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import type { OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { PaymentSuccessJoin } from '../views/PaymentSuccessJoin';
import { PaymentSuccessPayAtLocation } from '../views/PaymentSuccessPayAtLocation';
import { PaymentSuccessPickUpAlfamart } from '../views/PaymentSuccessPickUpAlfamart';
import { PaymentSuccessPickUpIndomaret } from '../views/PaymentSuccessPickUpIndomaret';
import { PaymentSuccessRenew } from '../views/PaymentSuccessRenew';
import { BonusResult } from './BonusResult';
import {
  navigateToActiveSubscriptions,
  navigateToFormGift,
  navigateToMyReward,
  navigateToPlanRemaining,
} from './exits';
import { GiftResult } from './GiftResult';
import type { SuccessPageName } from './pageChoice';
import { showPickupPlace } from './pickupPlace';

type Props = OrderPageProps & {
  page: SuccessPageName;
  profile: PageProfile;
  orderDetail: OrderDetail;
  otp: OtpInvitationProps;
  isRequestNewSimFree: boolean;
  isFromNotif: boolean;
  goHome: Action;
  reload: Thunk<unknown>;
};

export function SuccessResult({ page, otp, isRequestNewSimFree, isFromNotif, goHome, reload, ...order }: Props) {
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const { ask } = useScreenCalls();
  const { orderDetail, profile } = order;

  const plain = { ...order, onPress: goHome };
  const pickup = {
    ...order,
    onPressTop: () => AppRouteNavigate('PICKUP', { isPaymentConfirmation: true }),
    onPressBottom: goHome,
    onPressLocationPin: () => ask(showPickupPlace(orderDetail)),
  };
  const atStore = (guide: 'PICKUPINSTRUCTIONINDOMARET' | 'PICKUPINSTRUCTIONALFAMART') => ({
    ...pickup,
    language,
    reload: () => ask(underCover(reload)),
    onPressPickupInstruction: () => AppRouteNavigate(guide),
  });
  const newSim = { catalogPackage: null, isRequestNewSimFree };

  switch (page) {
    case 'renew':
      return (
        <PaymentSuccessRenew
          {...plain}
          {...otp}
          navigateToActiveSubscriptions={navigateToActiveSubscriptions}
          navigateToPlanRemaining={navigateToPlanRemaining}
        />
      );
    case 'join':
      return <PaymentSuccessJoin {...plain} />;
    case 'pickUpBooth':
      return <PaymentSuccessPayAtLocation {...pickup} />;
    case 'pickUpIndomaret':
      return <PaymentSuccessPickUpIndomaret {...atStore('PICKUPINSTRUCTIONINDOMARET')} />;
    case 'pickUpAlfamart':
      return <PaymentSuccessPickUpAlfamart {...atStore('PICKUPINSTRUCTIONALFAMART')} />;
    case 'simBooth':
      return (
        <PaymentSuccessPayAtLocation
          {...pickup}
          {...newSim}
          isHaveNavBar
          isRequestNewSim
          // The stored status is from before the order, and would offer to order the card again.
          onGoBack={() => ask(getStatusReqSimCard(), { onDone: () => AppRouteNavigate('STATUSREQUEST') })}
        />
      );
    case 'simIndomaret':
      return <PaymentSuccessPickUpIndomaret {...atStore('PICKUPINSTRUCTIONINDOMARET')} {...newSim} isValidatePin />;
    case 'simAlfamart':
      return <PaymentSuccessPickUpAlfamart {...atStore('PICKUPINSTRUCTIONALFAMART')} {...newSim} />;
    case 'simDelivery':
      return <ReqSimActiveSuccessDelivery {...plain} />;
    case 'simPreActiveBooth':
      return <ReqSimPreActiveSuccessPayAtLocation {...pickup} />;
    case 'simPreActiveDelivery':
      return <ReqSimPreActiveSuccessDelivery {...plain} {...newSim} />;
    case 'monthversary':
      return <PaymentSuccessRedeemMonthversary {...plain} navigateToMyReward={navigateToMyReward} />;
    case 'reward':
      return <BonusResult profile={profile} onPress={goHome} />;
    case 'giftReceived':
    case 'giftSent':
      return (
        <GiftResult
          isReceived={page === 'giftReceived'}
          profile={profile}
          orderDetail={orderDetail}
          goHome={goHome}
          onPressBuyGift={() => void dispatch(navigateToFormGift(isFromNotif))}
        />
      );
  }
}
