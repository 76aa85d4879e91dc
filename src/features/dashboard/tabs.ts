import type { RouteName } from '@/navigation/routes';
import { tabNavigator, type Tabs } from '@/navigation/tabNavigator';
import { KTainment } from '@/features/entertainment/screens/KTainment';
import { KTainmentGuest } from '@/features/entertainment/screens/KTainmentGuest';
import { TheLatest } from '@/features/updates/screens/TheLatest';
import { TheLatestGuest } from '@/features/updates/screens/TheLatestGuest';
import { UsagePlan } from '@/features/usage/screens/UsagePlan';
import { UsagePlanGuest } from '@/features/usage/screens/UsagePlanGuest';
import { NavbarDashboard } from './views/NavbarDashboard';

const dashboard = (tabs: Tabs, home: RouteName) =>
  tabNavigator<{ swipeEnabled?: boolean }>({
    tabs,
    home,
    bar: NavbarDashboard,
    barPosition: 'bottom',
    swipe: ({ swipeEnabled = true }) => swipeEnabled,
    isSeeThrough: true,
  });

export const DashboardTabs = dashboard(
  { USAGEPLAN: () => UsagePlan, THELATEST: () => TheLatest, KTAINMENT: () => KTainment },
  'THELATEST',
);

export const DashboardGuestTabs = dashboard(
  { USAGEPLANGUEST: () => UsagePlanGuest, THELATESTGUEST: () => TheLatestGuest, KTAINMENTGUEST: () => KTainmentGuest },
  'THELATESTGUEST',
);
