import { useAtOpening, useLoad } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { withoutDashboard, type DashboardValues } from '@/features/hosts/dashboard';
import { getPlanRemainingGuest } from '@/features/quota/actions';
import { useLanguage } from '@/store/hooks';
import { inviteGuestToBuy, inviteGuestToRefer, navigateToGuestProfile } from '../shortcuts';
import { initGuestDashboard } from '../start/chain';
import { DashboardGuestTabs } from '../tabs';
import { useHostValues } from '../useHostValues';
import { DashboardFrame } from '../views/DashboardFrame';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARDGUEST: TabParams<'USAGEPLANGUEST' | 'THELATESTGUEST' | 'KTAINMENTGUEST'>;
  }
}

export function DashboardGuest() {
  const host = useHostValues('THELATESTGUEST', getPlanRemainingGuest);
  useAtOpening(initGuestDashboard());
  useLoad(getPlanRemainingGuest(), { key: useLanguage() });

  const values: DashboardValues = {
    ...withoutDashboard,
    ...host.values,
    navigateToTopupPage: () => inviteGuestToBuy(host.currentRoute),
    navigateToProfile: navigateToGuestProfile,
    navigateToReferral: inviteGuestToRefer,
    navigateToNotification: navigateToJoinKelvo,
  };

  return (
    <DashboardFrame name="DashboardGuest" values={values} picture="img-bg-dashboard-lv0">
      <DashboardGuestTabs swipeEnabled={host.swipeEnabled} />
    </DashboardFrame>
  );
}
