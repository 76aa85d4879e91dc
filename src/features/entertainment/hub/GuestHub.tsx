import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { getStepsGuestKtainment, useFocus } from '@/components';
import { useDashboard } from '@/features/hosts/dashboard';
import { useTour } from '@/features/hosts/useTour';
import { sitePicture } from '@/features/settings/sitePicture';
import { useLanguage } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { getCoachMarkGuestKtainment, setCoachMarkGuestKtainment } from '@/utils/storage';
import { useVisitLoads } from '../useVisitLoads';
import { GUEST_HUB_TOUR } from '../views/CardNavigationKtainment';
import { guestPresses } from './guestPresses';
import { KTainmentView } from './KTainmentView';
import { guestHubLoads } from './loading';

const reportTour = (typeButton: 'finish' | 'close') => () => {
  insider.userClickCoachmarkKtainment({ screen: 'ktainment', typeButton });
  Analytic.userClickCoachmarkKtainment({ screen: 'Ktainment', typeButton });
};

const tour = { onPressStopCoachmark: reportTour('finish'), onPressCloseCoachmark: reportTour('close') };

export function GuestHub() {
  const lang = useLanguage();
  const { setSwipeEnabled } = useDashboard();

  const isTourOn = useTour({
    tourKey: GUEST_HUB_TOUR,
    steps: getStepsGuestKtainment(lang),
    isSeen: getCoachMarkGuestKtainment,
    markSeen: setCoachMarkGuestKtainment,
    setSwipeEnabled: isEnabled => setSwipeEnabled('KTAINMENTGUEST', isEnabled),
  });

  useFocus(() => {
    insider.onLoadKtainmentGM();
    Analytic.onLoadKtainmentGM();
  });
  const load = useVisitLoads(guestHubLoads);

  return (
    <KTainmentView
      isGuestMode
      testID="screen-KTainmentGuest"
      presses={guestPresses}
      load={load}
      isTourOn={isTourOn}
      banners={['mixtape', 'minigame'].map(name => ({ fullImage: sitePicture(`hub-${name}-${lang}`) }))}
      tour={tour}
      onRefresh={doNothing}
    />
  );
}
