import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Button, Image, METRICS, moderateScale, Pressable, sheet, Text, Theme, useNotice } from '@/components';
import { CONST } from '@/config/CONST';
import type { TextKey } from '@/languages/types';
import { openLink } from '@/libraries';
import type { OrderDetail } from '@/store/slices/order';
import type { ProfileRecord } from '@/store/slices/profile';
import type { ReferralContent } from '@/store/slices/referral';
import { ACC_EXPIRED_ACCOUNT_NO_NETWORK } from '@/utils/constants';
import { phoneText } from '@/utils/phoneNumbers';
import { handleAsync } from '@/utils/values';
import { StatusClock, StatusPage, StatusText, type StatusAction } from './StatusPage';

type Press = () => unknown;
type Names = { name?: string; applicationName?: string };
type OneButton = Names & { onPress?: Press };
type PaidOrder = Names & {
  profile?: Pick<ProfileRecord, 'phone'> | null;
  orderDetail?: Pick<OrderDetail, 'msisdn'> | null;
  onPressTop?: Press;
  onPressBottom?: Press;
};

const namesOf = ({ name = '', applicationName = '' }: Names) => ({ name, applicationName });

function openActivationGuide() {
  void Analytic.WatchActvTutor();
  void handleAsync(openLink(`${CONST.url.website}/id/aktivasi`));
}

function PaidOrderCard({ testID, second, ...props }: PaidOrder & { testID: string; second?: TextKey }) {
  const phoneNumber = phoneText(props.orderDetail?.msisdn || props.profile?.phone);
  const activate: StatusAction = { title: 'button.insight.activateSIM', onPress: props.onPressTop };
  return (
    <StatusPage
      isLarge
      testID={testID}
      picture="img-insight-payment-success"
      title="title.insight.firstWelcome"
      params={{ ...namesOf(props), phoneNumber }}
      actions={second ? [activate, { title: second, onPress: props.onPressBottom }] : [activate]}
    >
      <Pressable role="link" onPress={openActivationGuide}>
        <Text md bold underline color={Theme.light} text="text.seeTutorialActivation" />
      </Pressable>
    </StatusPage>
  );
}

export const ActivateSIMCard = (props: PaidOrder) => (
  <PaidOrderCard {...props} testID="ActivateSIMCard" second="button.trackSimCard" />
);

export const PaidPickup = (props: PaidOrder) => (
  <PaidOrderCard {...props} testID="PaidPickup" second="button.insight.seeOrderDetail" />
);

export const PaidEcommerce = (props: PaidOrder) => <PaidOrderCard {...props} testID="PaidEcommerce" />;

/** In place of a card, where nobody knows which. */
export function LostCard({ onRetry }: { onRetry: Press }) {
  useNotice();
  return (
    <StatusPage
      testID="LoadLost"
      picture="img-insight-churn"
      title="load.lost"
      actions={[{ title: 'button.tryAgain', onPress: onRetry }]}
    >
      <StatusText text="load.lostDesc" />
    </StatusPage>
  );
}

export const PendingSelfPickup = (props: OneButton) => (
  <StatusPage
    testID="PendingSelfPickup"
    picture="img-insight-payment-success"
    title="title.insight.pendingSelfPickup"
    params={namesOf(props)}
    actions={[{ title: 'button.insight.seeOrderDetail', onPress: props.onPress }]}
  />
);

type PendingPaymentProps = { profile?: Pick<ProfileRecord, 'name' | 'phone'> | null; onPress?: Press };

export const PendingPayment = ({ profile, onPress }: PendingPaymentProps) => (
  <StatusPage
    testID="PendingPayment"
    picture="img-insight-payment-pending"
    title="title.insight.paymentPendingTitle"
    actions={[{ title: 'button.payment.continuePayment', onPress }]}
  >
    <StatusText
      text={profile?.phone ? 'text.insight.paymentPendingTopup' : 'text.insight.paymentPending'}
      params={{ name: profile?.name ?? '' }}
    />
  </StatusPage>
);

export const PendingRegistration = (props: OneButton) => (
  <StatusPage
    testID="PendingRegistration"
    picture="img-insight-roduz"
    title="title.insight.pendingRegistration"
    params={namesOf(props)}
    actions={[{ title: 'button.insight.pendingRegistration', onPress: props.onPress }]}
  />
);

export const ExpiredAccount = (props: OneButton & { accountStatus?: string }) => (
  <StatusPage
    testID="ExpiredAccount"
    picture="img-insight-churn"
    title={
      props.accountStatus === ACC_EXPIRED_ACCOUNT_NO_NETWORK
        ? 'title.insight.churn_no_network'
        : 'title.insight.churn_not_activated'
    }
    params={namesOf(props)}
    actions={[{ title: 'button.insight.pendingRegistration', onPress: props.onPress }]}
  />
);

const CallUsCard = (props: OneButton & { testID: string; title: TextKey }) => (
  <StatusPage
    testID={props.testID}
    picture="img-insight-roduz-pickup-expired"
    title={props.title}
    params={namesOf(props)}
    actions={[{ title: 'button.insight.callCS', onPress: props.onPress }]}
  />
);

export const MaxRequestNewSIM = (props: OneButton) => (
  <CallUsCard {...props} testID="MaxRequestNewSIM" title="requestSimCard.maxRequestNewSIM.label" />
);

export const ExpiredPickupAlfamart = (props: OneButton) => (
  <CallUsCard {...props} testID="ExpiredPickupAlfamart" title="title.insight.expiredPickupAlfamart" />
);

export const ExpiredPickupIndomaret = (props: OneButton) => (
  <CallUsCard {...props} testID="ExpiredPickupIndomaret" title="title.insight.expiredPickupIndomaret" />
);

export const IdentityRegistrationInsight = ({ onPress }: { onPress?: Press }) => (
  <StatusPage
    isLarge
    testID="IdentityRegistrationInsight"
    picture="img-insight-activation-sim"
    title="title.insight.identityRegistration"
    actions={[{ title: 'button.insight.registerNative', onPress }]}
  />
);

type WaitProps = { name?: string; timer?: string; onTryAgain?: Press };

export const PendingActivation = ({ name = '', timer = '', onTryAgain }: WaitProps) => (
  <StatusPage
    isCentred
    testID="PendingActivation"
    picture="img-insight-activation-pending"
    title="title.insight.pendingActivation"
    params={{ name }}
    actions={onTryAgain && [{ title: 'button.tryAgain', onPress: onTryAgain }]}
  >
    <StatusClock time={timer} />
  </StatusPage>
);

export const PendingActivationLegacy = ({ timer = '' }: { timer?: string }) => (
  <StatusPage
    isCentred
    testID="PendingActivationLegacy"
    picture="img-insight-activation-pending"
    title="title.insight.pendingActivationLegacy"
  >
    <StatusClock time={timer} />
  </StatusPage>
);

export const SuccessActivation = ({ onPress }: { onPress?: Press }) => (
  <StatusPage
    isCentred
    testID="SuccessActivation"
    title="title.insight.roduzLegacy.successActivation.title"
    scene={
      <>
        <Image source="img-roduz-legacy-success-activation" imgWidth={METRICS.window.width} />
        <View style={styles.ground} />
      </>
    }
    footer={<Button white small title="button.backToDashboard" onPress={() => onPress?.()} />}
  >
    <StatusText center text="title.insight.roduzLegacy.successActivation.desc" />
  </StatusPage>
);

export const FeedbackForm = ({ onPressNavigateToFeedback }: { onPressNavigateToFeedback: Press }) => (
  <StatusPage
    testID="FeedbackForm"
    title="title.insight.feedbackForm"
    actions={[{ title: 'button.sendOpinion', onPress: onPressNavigateToFeedback }]}
    scene={
      <>
        <Image source="people" imgWidth={0.8 * METRICS.window.width} style={styles.people} />
        <Image source="waveyel" imgWidth={METRICS.window.width} />
      </>
    }
  />
);

type ShareReferralProps = {
  profile?: Pick<ProfileRecord, 'name' | 'languagePreference'> | null;
  referralContent?: ReferralContent | null;
  onPress?: Press;
};

export function ShareReferral({ profile, referralContent, onPress }: ShareReferralProps) {
  if (!profile || !referralContent) return null;
  const uri = referralContent.insight_image_mobile;
  return (
    <StatusPage
      isLarge
      testID="ShareReferral"
      picture={uri ? { uri } : 'img-insight-referral'}
      title="title.greeting"
      params={{ name: profile.name }}
      actions={[{ title: 'button.inviteFriends', onPress }]}
    >
      <Text h2 color={Theme.light} translate={false}>
        {referralContent[`insight_headline_${profile.languagePreference}`]}
      </Text>
    </StatusPage>
  );
}

export const DefaultInsight = ({ name = '' }: Names) => (
  <StatusPage testID="DefaultInsight" picture="img-insight-default" title="title.insight.default" params={{ name }} />
);

const styles = sheet({
  ground: { height: moderateScale(64), marginTop: -1, backgroundColor: '#02a0d3' },
  people: { alignSelf: 'center', marginTop: METRICS.gutter.m },
});
