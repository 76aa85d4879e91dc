import { View } from 'react-native';
import { ButtonDeliveryOption, NavBar, sheet } from '@/components';
import { StatusPage, type StatusAction } from '@/features/activation/insight/StatusPage';
import type { TextParams } from '@/languages/types';
import { AppRouteNavigate } from '@/navigation/reference';
import { useLanguage } from '@/store/hooks';
import type { StatusRequestSIM } from '@/store/slices/simcard';
import {
  STATUS_ON_DELIVERY,
  STATUS_READY_TO_PICKUP,
  STATUS_TICKET_APPROVED,
  STATUS_TICKET_IN_REVIEW,
  STATUS_TICKET_NOT_CREATED,
  STATUS_TICKET_REJECTED,
  STATUS_WAITING_FOR_CODE,
} from '@/utils/constants';
import { MessageMarkup, MessagePage, MessageText } from '../views/MessagePage';
import { activateCard, chooseDelivery, choosePickup, startRequest, trackCard } from './exits';
import { RejectionNote } from './RejectionNote';

export const barTitle = 'requestSimCard.navbar.changeSim';

const toStart: StatusAction[] = [
  { title: 'requestSimCard.activeUser.btnContinue', name: 'btnContinueChangeSIM', onPress: startRequest },
  {
    title: 'requestSimCard.activeUser.btnNoKtp',
    name: 'btnDontHaveKTPChangeSIM',
    onPress: () => AppRouteNavigate('CHANGESIMNOKTP'),
  },
];

const toCode: StatusAction = {
  title: 'requestSimCard.activeUser.btnContinue',
  onPress: () => AppRouteNavigate('OTPREQUESTSIM'),
};

const withCourier: StatusAction[] = [
  { title: 'requestSimCard.button.trackSimCard', name: 'ConfrimOrderId', isOutlined: true, onPress: trackCard },
  { title: 'requestSimCard.button.confrimAndActivation', isOutlined: false, onPress: activateCard },
];

const atOutlet: StatusAction[] = [
  { title: 'requestSimCard.button.activateSimCard', name: 'ConfrimOrderId', onPress: activateCard },
  { title: 'requestSimCard.button.detailPickup', onPress: () => AppRouteNavigate('PAYMENTCONFIRMATION') },
];

type Props = {
  request: StatusRequestSIM;
  params: TextParams;
  isReach12H: boolean;
  onPressAskMiora: () => void;
  onBack: () => void;
};

export function StatusRequestView({ request: { status, data }, params, isReach12H, onPressAskMiora, onBack }: Props) {
  const language = useLanguage();
  const testID = `SimRequestStatus${status}`;
  const page = { testID, barTitle, params, onBack } as const;
  const waiting = { ...page, picture: 'img-waiting-validation', title: 'requestSimCard.status.waiting.title' } as const;

  switch (status) {
    case STATUS_TICKET_NOT_CREATED:
      return (
        <MessagePage
          {...page}
          isGrey
          isLeftAligned
          picture="sim-card"
          title="requestSimCard.activeUser.changeSIM"
          actions={toStart}
        >
          <MessageMarkup text="requestSimCard.activeUser.subTitleEntry" />
        </MessagePage>
      );
    case STATUS_WAITING_FOR_CODE:
      return (
        <MessagePage {...waiting} isGrey actions={[toCode]}>
          <MessageText text="requestSimCard.status.code.subtitle" />
        </MessagePage>
      );
    case STATUS_TICKET_IN_REVIEW:
      return (
        <MessagePage
          {...waiting}
          actions={isReach12H ? [{ title: 'requestSimCard.button.okay', onPress: onPressAskMiora }] : []}
        >
          <MessageMarkup
            center
            text={`requestSimCard.status.waiting.${isReach12H ? 'subtitle' : 'subtitleUnder12H'}`}
          />
        </MessagePage>
      );
    case STATUS_TICKET_APPROVED:
      return (
        <MessagePage
          {...page}
          isGrey
          hasPlainBar
          picture="imgHappyCheck"
          title="requestSimCard.status.success.title"
          actions={[{ title: 'requestSimCard.button.chatMiora', isOutlined: true, onPress: onPressAskMiora }]}
        >
          <MessageText text="requestSimCard.status.success.subtitle" />
          <ButtonDeliveryOption
            name="PickupId"
            imageSrc="kv-ambil-sim"
            title="button.checkOut.takeSim"
            desc="Indomaret"
            onPress={choosePickup}
          />
          <ButtonDeliveryOption
            name="DeliveryId"
            imageSrc="kv-courier"
            title="button.checkOut.deliverSim"
            desc={language === 'id' ? 'Instan, Same Day, atau Reguler' : 'Instant, Same Day, or Regular'}
            onPress={chooseDelivery}
          />
          <MessageText text="requestSimCard.status.success.found" />
        </MessagePage>
      );
    case STATUS_TICKET_REJECTED:
      return (
        <MessagePage
          {...page}
          picture="imgChangeSimRejected"
          title="requestSimCard.status.fail.title"
          actions={[{ title: 'requestSimCard.button.callCS', onPress: onPressAskMiora }]}
        >
          {!!data?.comment && <RejectionNote comment={data.comment} />}
          <MessageText text="requestSimCard.status.fail.subtitle" />
        </MessagePage>
      );
    case STATUS_ON_DELIVERY:
    case STATUS_READY_TO_PICKUP:
      return (
        <View style={styles.page}>
          <StatusPage
            testID={testID}
            isCentred
            title="requestSimCard.status.otw.title"
            params={params}
            picture="img-insight-payment-success"
            actions={status === STATUS_ON_DELIVERY ? withCourier : atOutlet}
          />
          <NavBar white absolute title={barTitle} onPressLeft={onBack} />
        </View>
      );
    default:
      return (
        <MessagePage
          {...waiting}
          isGrey
          actions={[{ title: 'requestSimCard.button.callCS', onPress: onPressAskMiora }]}
        >
          <MessageText text="requestSimCard.status.waiting.subtitle" />
        </MessagePage>
      );
  }
}

const styles = sheet({ page: { flex: 1 } });
