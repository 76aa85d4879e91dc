import type { RouteName } from '@/navigation/routes';
import { tabNavigator, type Tabs } from '@/navigation/tabNavigator';
import { KelvoSpace } from '@/features/community/screens/KelvoSpace';
import { KelvoSpaceGuest } from '@/features/community/screens/KelvoSpaceGuest';
import { Discover } from '@/features/discover/screens/Discover';
import { DiscoverGuest } from '@/features/discover/screens/DiscoverGuest';
import { Entertainment } from './screens/Entertainment';
import { EntertainmentGuest } from './screens/EntertainmentGuest';
import { NavbarBeyondTelco } from './views/NavbarBeyondTelco';

const beyondTelco = (tabs: Tabs, home: RouteName, community: Tabs) =>
  tabNavigator<{ featureKelvoSpace?: boolean; isVOdazoMaintenance?: boolean }>({
    tabs: ({ featureKelvoSpace }) => (featureKelvoSpace ? { ...tabs, ...community } : tabs),
    home,
    bar: NavbarBeyondTelco,
    barPosition: 'top',
    swipe: false,
  });

export const BeyondTelcoTabs = beyondTelco(
  { ENTERTAINMENT: () => Entertainment, DISCOVER: () => Discover },
  'ENTERTAINMENT',
  { KELVOSPACE: () => KelvoSpace },
);

export const BeyondTelcoTabsGuest = beyondTelco(
  { ENTERTAINMENTGUEST: () => EntertainmentGuest, DISCOVERGUEST: () => DiscoverGuest },
  'ENTERTAINMENTGUEST',
  { KELVOSPACEGUEST: () => KelvoSpaceGuest },
);
