import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { getStepsGuestUpdates, useFocus } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { getBeyondTelcoShortcutsGuest, getDataUpdates } from '@/features/hosts/content/actions';
import { useDashboard } from '@/features/hosts/dashboard';
import { useTour } from '@/features/hosts/useTour';
import { getProfileLoyaltyGuest } from '@/features/loyalty/actions';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { Thunk } from '@/store/types';
import { ILP_GUEST_MODE } from '@/utils/constants';
import { getCoachMarkGuestUpdates, setCoachMarkGuestUpdates } from '@/utils/storage';
import { noPromotions } from '../promotions';
import { cardReport } from '../reports';
import { getFilteredInsightItems } from '../sections';
import { useFeed } from '../useFeed';
import { useSummary } from '../useSummary';
import { GUEST_TOUR, Latest } from '../views/Latest';

const initInsight: Thunk<unknown[]> = dispatch =>
  Promise.all([dispatch(getDataUpdates({ params: { type: ILP_GUEST_MODE } })), dispatch(getProfileLoyaltyGuest())]);

const reportTour = (typeButton: 'prev' | 'finish' | 'close') => () => {
  void insider.userClickCoachmarkUpdates({ screen: 'updates', typeButton });
  void Analytic.userClickCoachmarkUpdates({ screen: 'Updates', typeButton });
};

const tour = { onPressPrev: reportTour('prev'), onPressStop: reportTour('finish'), onPressClose: reportTour('close') };

function onPressStatusBox() {
  void insider.onClickStatusBoxUpdatesGM();
  void Analytic.onClickStatusBoxUpdatesGM();
  navigateToJoinKelvo();
}

function onPressCard(card: InsightLatestItem) {
  void insider.onClickCardingUpdatesGM(cardReport(card));
  void Analytic.onClickCardingUpdatesGM(cardReport(card));
  navigateToJoinKelvo();
}

export function TheLatestGuest() {
  const { navigateToTopupPage, navigateToReferral, setSwipeEnabled } = useDashboard();
  const language = useLanguage();
  const summary = useSummary();
  const isCompleteNikNokk = useAppSelector(state => state.profile.isCompleteNikNokk);
  const shortcuts = useAppSelector(state => state.dashboard.beyondTelcoShortcuts);
  const feed = useFeed(initInsight, getBeyondTelcoShortcutsGuest());
  const circumstances = { ...noPromotions, profile: { isCompleteNikNokk }, isLBPHide: true };
  const shownCards = getFilteredInsightItems(feed.cards, circumstances);

  const isTourOn = useTour({
    tourKey: GUEST_TOUR,
    steps: getStepsGuestUpdates(language, shownCards.length),
    isSeen: getCoachMarkGuestUpdates,
    markSeen: setCoachMarkGuestUpdates,
    setSwipeEnabled: isEnabled => setSwipeEnabled('THELATESTGUEST', isEnabled),
  });

  useFocus(() => {
    void insider.onLoadUpdatesGM();
    void Analytic.onLoadUpdatesGM();
  });

  return (
    <Latest
      testID="screen-TheLatestGuest"
      feed={feed}
      summary={{
        ...summary,
        isLoadingLevel: !summary.imagePerkora && !feed.isLost,
        kcoin: '-',
        dataRemaining: '0 GB',
        navigateToTopupPage,
        navigateToListReward: onPressStatusBox,
        navigateToLoyaltyMainMenu: onPressStatusBox,
      }}
      shownCards={shownCards}
      beyondTelcoShortcuts={shortcuts}
      scrollEnabled={!isTourOn}
      tour={tour}
      onRefresh={feed.refresh}
      onPressCard={onPressCard}
      onPressBeyondTelcoShortcut={navigateToJoinKelvo}
      onSeeMoreBeyondTelcoShortcuts={navigateToJoinKelvo}
      navigateToReferral={navigateToReferral}
    />
  );
}
