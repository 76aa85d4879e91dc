/*
 * Wires the guest's plan tab to the same view as the subscriber's, but with nearly every action
 * leading to the join screen. Presses are reported first and then redirected. Recommendations are
 * the one thing loaded here, and the coachmark tour locks scrolling and swiping while it runs.
 */
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { getStepsGuestZAvez, useFocus, useLoad } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { getProductRecommendationGuest } from '@/features/catalogue/packageActions';
import { useDashboard } from '@/features/hosts/dashboard';
import { useTour } from '@/features/hosts/useTour';
import { getCoachMarkGuestZAvez, setCoachMarkGuestZAvez } from '@/utils/storage';
import { UsagePlanView, type TourButton } from '../plan/UsagePlanView';
import { usePlanValues } from '../plan/usePlanValues';

/**
 * The event name indexes both `insider` and `Analytic`, so a name added to the union must exist as
 * a method on each. The reports are not awaited, so they do not hold up the navigation.
 */
function invite(event: 'onClickUsageInfoZavezGM' | 'onClickStatusBoxZavezGM' | 'onClickGiftingZavezGM') {
  insider[event]();
  Analytic[event]();
  navigateToJoinKelvo();
}

function navigateToPhysicalVoucher() {
  Analytic.onClickStatusBoxZavezGM();
  navigateToJoinKelvo();
}

/**
 * The two services get the screen name in different case, so the argument cannot be shared between
 * them.
 */
function reportTourButton(typeButton: TourButton) {
  insider.userClickCoachmarkZavez({ screen: 'zavez', typeButton });
  Analytic.userClickCoachmarkZavez({ screen: 'Zavez', typeButton });
}

export function UsagePlanGuest() {
  const values = usePlanValues();
  const { setSwipeEnabled } = useDashboard();
  // Keyed by language, the same value the tour's steps are built from.
  const recommendations = useLoad(getProductRecommendationGuest(), { key: values.language });
  const isTourOn = useTour({
    tourKey: 'coachmark_guest_zavez',
    steps: getStepsGuestZAvez(values.language),
    isSeen: getCoachMarkGuestZAvez,
    markSeen: setCoachMarkGuestZAvez,
    // The dashboard keeps swiping per tab, so the tour's plain on/off call is bound to this tab's
    // name here.
    setSwipeEnabled: isEnabled => setSwipeEnabled('USAGEPLANGUEST', isEnabled),
  });

  useFocus(() => {
    insider.onLoadZavezGM();
    Analytic.onLoadZavezGM();
  });

  return (
    <UsagePlanView
      {...values}
      isGuestMode
      scrollEnabled={!isTourOn}
      recommendations={recommendations}
      onRefresh={navigateToJoinKelvo}
      navigateToDetailUsagePlan={() => invite('onClickUsageInfoZavezGM')}
      navigateToRenewalSubscription={() => invite('onClickStatusBoxZavezGM')}
      navigateToGifting={() => invite('onClickGiftingZavezGM')}
      navigateToPhysicalVoucher={navigateToPhysicalVoucher}
      navigateToTransactionList={navigateToJoinKelvo}
      onPressPackageRecommendation={navigateToJoinKelvo}
      onPressTourButton={reportTourButton}
    />
  );
}
