import { useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  sheet,
  useBackKey,
  useBlur,
  useClosing,
  useErrand,
  useFocus,
  useForeground,
  useOneAtATime,
  useLinksFromResult,
  useTimeout,
} from '@/components';
import { SurveyAfterPayment } from '@/features/help/survey/SurveyAfterPayment';
import { isOrderOfGrantedSim } from '@/features/orders/simRequestStatus';
import type { ChannelParams } from '@/features/payment/routeParams';
import { PaymentFailed } from '@/features/receipts/PaymentFailed';
import { PaymentLoading } from '@/features/receipts/PaymentLoading';
import { SuccessRedeemVoucherCode } from '@/features/vouchers/views/SuccessRedeemVoucherCode';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import {
  leaveByBackKey,
  navigateOtpSetting,
  navigateToDashboard,
  navigateToDashboardVodazo,
  requestChangePayment,
} from '../result/exits';
import { firstView, followOrder } from '../result/followOrder';
import { choosePage, mayPayAgain } from '../result/pageChoice';
import { PendingResult } from '../result/PendingResult';
import { SuccessResult } from '../result/SuccessResult';
import { PaymentPendingDana } from '../views/PaymentPendingDana';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTCONFIRMATION: Omit<ChannelParams, 'paymentType'> & {
      isRequestNewSimFree?: boolean;
      isReportedPaid?: boolean;
      /** A free reward, which nothing is left to pay for, whatever its order says. */
      isRewardGranted?: boolean;
    };
  }
}

// At once, the second of two quick taps on the page before would lead home.
const WAY_OUT_AFTER = 3000;

const JENIUS_EXPIRED = 'paymentConfirmation.expired.jenius';

export function PaymentConfirmation({ route: { params } }: ScreenProps<'PAYMENTCONFIRMATION'>) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.profile);
  const bonusDetail = useAppSelector(state => state.order.bonusDetail);
  const catalogPackage = useAppSelector(state => state.products.catalogPackage);
  const reward = useAppSelector(state => state.voucher.selected);
  const language = useLanguage();
  const isRequestNewSimFree = Boolean(params?.isRequestNewSimFree);
  const isReportedPaid = Boolean(params?.isReportedPaid);

  const [{ order, isLoading, isJeniusOver, isOtpInvitationOpen, survey }, setView] = useState(firstView);
  const isSimRequest = useAppSelector(state => isOrderOfGrantedSim(state, order?.order_id));
  const [follower] = useState(() => followOrder(setView, params?.submitOrder));
  const leave = useOneAtATime();
  const [isSlow, setSlow] = useState(false);
  useTimeout(() => setSlow(true), WAY_OUT_AFTER);

  useErrand(params);
  useFocus(follower.focus);
  useBlur(follower.blur);
  useForeground(follower.foreground);
  useClosing(follower.close);
  const leaveByKey = () => leave(() => dispatch(leaveByBackKey(order)));
  useBackKey(leaveByKey);
  useLinksFromResult(leaveByKey);

  const goHome = () => leave(() => dispatch(navigateToDashboard(order)));

  const otp = {
    otpModalVisible: isOtpInvitationOpen,
    navigateOtpSetting() {
      follower.closeOtpInvitation({ asksForSurvey: false });
      navigateOtpSetting();
    },
    onPressCloseOtpSetting() {
      Analytic.onPressCancelPopUpActivationSMSOTP();
      follower.closeOtpInvitation({ asksForSurvey: true });
    },
  };

  function content() {
    if (isLoading) return <PaymentLoading onPress={isSlow ? goHome : undefined} />;
    const choice = order && choosePage(order, profile, { isSimRequest, isReportedPaid });
    if (params?.isRewardGranted && choice?.kind !== 'success') {
      return <SuccessRedeemVoucherCode voucher={{ title: reward?.[`name_${language}`] }} toDashboard={goHome} />;
    }
    if (!choice) return <PaymentLoading onPress={goHome} onRetry={follower.focus} />;

    // Only an order with a number replaces the stored bonus.
    const shared = { profile, orderDetail: order, bonusDetail: order.msisdn ? bonusDetail : null, catalogPackage };
    const changeMethod = () => leave(() => dispatch(requestChangePayment(order)));

    switch (choice.kind) {
      case 'loading':
        return <PaymentLoading onPress={goHome} />;
      case 'dana':
        return <PaymentPendingDana {...shared} {...otp} isRequestSimCard={isSimRequest} onPress={goHome} />;
      case 'failed':
        if (isJeniusOver) {
          const giveUp = () => leave(() => dispatch(navigateToDashboard(order, false)));
          return <PaymentFailed bodyTitle={JENIUS_EXPIRED} failedDesc={JENIUS_EXPIRED} onPress={giveUp} />;
        }
        if (!mayPayAgain(order)) return <PaymentFailed onPress={goHome} />;
        return (
          <PaymentFailed buttonTitle="button.payment.changePaymentMethod" onPress={changeMethod} onLeave={goHome} />
        );
      case 'pending':
        return (
          <PendingResult
            {...shared}
            page={choice.page}
            isReportedPaid={isReportedPaid}
            goHome={goHome}
            changeMethod={changeMethod}
          />
        );
      case 'success':
        return (
          <SuccessResult
            {...shared}
            page={choice.page}
            otp={otp}
            isRequestNewSimFree={isRequestNewSimFree}
            isFromNotif={params?.from === 'NOTIFICATION'}
            goHome={goHome}
            reload={() => follower.reload(isRequestNewSimFree)}
          />
        );
    }
  }

  return (
    <View testID="screen-PaymentConfirmation" style={styles.page}>
      {content()}
      {survey && <SurveyAfterPayment survey={survey} onLeave={navigateToDashboardVodazo} />}
    </View>
  );
}

const styles = sheet({ page: { flex: 1 } });
