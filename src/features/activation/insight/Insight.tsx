import { useState } from 'react';
import { useScreenCalls, useTimeLeft } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { INSIGHT } from '@/store/slices/insight';
import type { PartialMaintenanceContent } from '@/store/slices/setting';
import { APPS_NAME } from '@/utils/constants';
import { formatTimes } from '@/utils/durations';
import {
  ActivateSIMCard,
  DefaultInsight,
  ExpiredAccount,
  ExpiredPickupAlfamart,
  ExpiredPickupIndomaret,
  FeedbackForm,
  IdentityRegistrationInsight,
  MaxRequestNewSIM,
  PaidEcommerce,
  PaidPickup,
  PendingActivation,
  PendingActivationLegacy,
  PendingPayment,
  PendingRegistration,
  PendingSelfPickup,
  ShareReferral,
  SuccessActivation,
} from './cards';
import { FailedActivation } from './FailedActivation';
import { ModalDukcapil } from './ModalDukcapil';
import { refusalOf, RefusedActivation } from './RefusedActivation';
import {
  navigateToActivateSIM,
  navigateToRegistration,
  navigateToRoduz,
  navigationToFaqDetail,
  openInsightChat,
  resetToDashboard,
  startHomeAnew,
  type GuardedStep,
} from './steps';
import type { Notice } from './wait';

type Props = {
  /** When the wait for the activation runs out; absent until its count has begun. */
  waitEndsAt?: number;
  waitEndedWith?: Notice;
  canRegisterAgain?: boolean;
  isLate?: boolean;
};

type WaitingProps = { waitEndsAt?: number; name?: string; isLegacy?: boolean; onTryAgain?: () => void };

function WaitingCard({ waitEndsAt, name, isLegacy, onTryAgain }: WaitingProps) {
  const { min, sec } = formatTimes(useTimeLeft(waitEndsAt) * 1000);
  const timer = waitEndsAt === undefined ? '' : `${min}:${sec}`;
  if (isLegacy) return <PendingActivationLegacy timer={timer} />;
  return <PendingActivation name={name} timer={timer} onTryAgain={onTryAgain} />;
}

const showOrder = () => AppRouteNavigate('PAYMENTCONFIRMATION');

function Card({
  waitEndsAt,
  waitEndedWith,
  canRegisterAgain,
  isLate,
  onNotice,
}: Props & { onNotice: (notice: PartialMaintenanceContent) => void }) {
  const type = useAppSelector(state => state.insight.type);
  const profile = useAppSelector(state => state.profile);
  const orderDetail = useAppSelector(state => state.order.detail);
  const referralContent = useAppSelector(state => state.referral.cmsContent);
  const { ask } = useScreenCalls();
  const refusal = refusalOf(waitEndedWith);

  const guarded = (step: () => GuardedStep) => () => ask(step(), { onDone: notice => notice && onNotice(notice) });
  const register = guarded(navigateToRegistration);
  const chat = () => ask(openInsightChat('3'));
  const names = { name: profile.name, applicationName: APPS_NAME };
  const paid = { ...names, profile, orderDetail, onPressTop: guarded(navigateToActivateSIM) };

  switch (type) {
    case INSIGHT.MAX_REQUEST_NEW_SIM:
      return <MaxRequestNewSIM {...names} onPress={chat} />;
    case INSIGHT.EXPIRED_PICKUP_INDOMARET:
      return <ExpiredPickupIndomaret {...names} onPress={chat} />;
    case INSIGHT.EXPIRED_PICKUP_ALFAMART:
      return <ExpiredPickupAlfamart {...names} onPress={chat} />;
    case INSIGHT.PENDING_FEEDBACK:
      return <FeedbackForm onPressNavigateToFeedback={() => AppRouteNavigate('FEEDBACK')} />;
    case INSIGHT.PENDING_REGISTRATION:
    case INSIGHT.EXPIRED_ORDER:
      return <PendingRegistration {...names} onPress={guarded(navigateToRoduz)} />;
    case INSIGHT.PENDING_SELF_PICKUP:
      return <PendingSelfPickup {...names} onPress={showOrder} />;
    case INSIGHT.PAID_PICKUP:
      return <PaidPickup {...paid} onPressBottom={showOrder} />;
    case INSIGHT.PENDING_PAYMENT:
      return <PendingPayment profile={profile} onPress={showOrder} />;
    case INSIGHT.PAID_ECOMMERCE:
      return <PaidEcommerce {...paid} />;
    case INSIGHT.ACTIVATE_SIM:
      return <ActivateSIMCard {...paid} onPressBottom={() => AppRouteNavigate('TRACKSIMCARD')} />;
    case INSIGHT.IDENTITY_REGISTRATION:
      return <IdentityRegistrationInsight onPress={register} />;
    case INSIGHT.PENDING_ACTIVATION:
      return (
        <WaitingCard name={profile.name} waitEndsAt={waitEndsAt} onTryAgain={canRegisterAgain ? register : undefined} />
      );
    case INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY:
    case INSIGHT.FAILED_SIM_RODUZ_LEGACY:
    case INSIGHT.CHECK_TICKET_DETAIL_RODUZ_LEGACY:
      return refusal ? <RefusedActivation {...refusal} /> : <WaitingCard isLegacy waitEndsAt={waitEndsAt} />;
    case INSIGHT.FAILED_ACTIVATION:
      return (
        <FailedActivation isLate={isLate} applicationName={APPS_NAME} onTryAgain={startHomeAnew} onPressChat={chat} />
      );
    case INSIGHT.SUCCESS_ACTIVATION_RODUZ_LEGACY:
      return <SuccessActivation onPress={resetToDashboard} />;
    case INSIGHT.EXPIRED_ACCOUNT_NO_NETWORK:
    case INSIGHT.EXPIRED_ACCOUNT_NOT_ACTIVATED:
    case INSIGHT.UNSUBSCRIBE:
      return <ExpiredAccount {...names} accountStatus={profile.accountStatus} onPress={guarded(navigateToRoduz)} />;
    default:
      return profile.isActivated && referralContent && referralContent.is_expired !== '1' ? (
        <ShareReferral
          profile={profile}
          referralContent={referralContent}
          onPress={() => AppRouteNavigate('REFERRALENTRY')}
        />
      ) : (
        <DefaultInsight name={profile.name} />
      );
  }
}

/** The one status card that the insight type calls for. */
export function Insight(wait: Props) {
  const language = useLanguage();
  const [notice, setNotice] = useState<{ data?: PartialMaintenanceContent; visible?: boolean }>({});
  const close = () => setNotice({ data: notice.data });

  function openFaq() {
    close();
    navigationToFaqDetail(notice.data?.faq_id);
  }

  return (
    <>
      <Card {...wait} onNotice={data => setNotice({ data, visible: true })} />
      <ModalDukcapil {...notice} lang={language} onClose={close} onPressLink={openFaq} />
    </>
  );
}
