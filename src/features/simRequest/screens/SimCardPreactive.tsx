import { Loaded, showPopup, useLoad } from '@/components';
import { findSimOrder } from '@/features/activation/insight/joinOrder';
import type { StatusAction } from '@/features/activation/insight/StatusPage';
import { openChat } from '@/features/chat/liveChatActions';
import { useSwitch } from '@/features/settings/switches';
import type { TextKey } from '@/languages/types';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getStatusPendingCourier,
  getStatusPendingPickupAlfamart,
  getStatusPendingPickupIndomaret,
  getStatusPickupBooth,
} from '@/utils/orderStatus';
import { MessagePage, MessageText, PageFrame } from '../views/MessagePage';

const atMinimarket: StatusAction[] = [
  { title: 'button.insight.seeOrderDetail', onPress: () => AppRouteNavigate('PAYMENTCONFIRMATION') },
  { title: 'button.backToProfile', onPress: () => AppRouteNavigate('PROFILE') },
];

const askForNewCard = () =>
  showPopup({
    type: 'requestSimCard',
    title: 'popup.title.reqSimCard',
    desc: 'popup.desc.reqSimCard',
    onPressLeft: () => AppRouteNavigate('DELIVERYOPTION', { requestNewSIM: true }),
  });

export function SimCardPreactive({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const name = useAppSelector(state => state.profile.name);
  const isRequested = useAppSelector(state => state.profile.isRequestSIMSuccess);
  const order = useAppSelector(state => state.order.detail);
  const load = useLoad(findSimOrder(), { enabled: !isRequested, isGiven: !!order, hasContent: !!order });
  const mayRequest = useSwitch('REQUEST_NEW_SIMCARD');

  const chat = () => dispatch(openChat({ code: '4', payload: { page: 'SIMCARDPREACTIVE' } }));
  const page = { testID: 'screen-SimCardPreactive', params: { name }, onBack: () => navigation.goBack() };

  function whereTheCardIs(): { title: TextKey; text?: TextKey; actions: StatusAction[] } {
    if (getStatusPendingPickupIndomaret(order))
      return {
        title: 'requestSimCard.preActiveIndomaret',
        text: 'requestSimCard.descPreActiveIndomaret',
        actions: atMinimarket,
      };
    if (getStatusPendingPickupAlfamart(order))
      return {
        title: 'requestSimCard.preActiveAlfamart',
        text: 'requestSimCard.descPreActiveAlfamart',
        actions: atMinimarket,
      };
    if (getStatusPendingCourier(order)) {
      return {
        title: 'requestSimCard.preActiveDelivery',
        actions: [
          { title: 'requestSimCard.button.trackSimCard', onPress: () => AppRouteNavigate('TRACKSIMCARD') },
          { title: 'requestSimCard.button.callCS', onPress: chat },
        ],
      };
    }
    const activate = {
      title: 'requestSimCard.button.activeSimCard',
      onPress: () => AppRouteNavigate('DASHBOARDIJOIN'),
    } as const;
    const request = {
      title: 'requestSimCard.button.requestNewSIMCard',
      onPress: () => dispatch(askForNewCard()),
    } as const;
    return {
      title: getStatusPickupBooth(order) ? 'requestSimCard.preActivePickUp' : 'requestSimCard.preActive',
      actions: mayRequest ? [activate, request] : [activate],
    };
  }

  if (isRequested) {
    return (
      <MessagePage
        {...page}
        barTitle="navbar.simCard"
        picture="img-requestsim-onprogress"
        title="requestSimCard.preActiveOnProgress"
        actions={[{ title: 'button.askMiora', onPress: chat }]}
      />
    );
  }

  const barTitle = 'requestSimCard.navbar.simCard';
  // A card that is on its way would be offered once more.
  if (load.isLoading || load.isLost) {
    return (
      <PageFrame {...page} barTitle={barTitle}>
        <Loaded load={load} form="page" />
      </PageFrame>
    );
  }

  const { text, ...words } = whereTheCardIs();
  return (
    <MessagePage {...page} {...words} barTitle={barTitle} picture="img-requestsim-intro">
      {text && <MessageText text={text} />}
    </MessagePage>
  );
}
