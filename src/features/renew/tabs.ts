import type { RouteName } from '@/navigation/routes';
import { tabNavigator } from '@/navigation/tabNavigator';
import { VodazoCredit } from './screens/VodazoCredit';
import { VodazoPackage } from './screens/VodazoPackage';
import { VodazoTopping } from './screens/VodazoTopping';
import { NavbarVodazo } from './views/NavbarVodazo';

export const TopUpTabs = tabNavigator<{
  onTabChanged?: (tab: RouteName) => void;
  navBarTransparent?: boolean;
  validity?: unknown;
  stickyFilter?: boolean;
  onPressFilter?: (...choice: never[]) => void;
  listFilterPackages?: unknown[];
}>({
  tabs: { VODAZOPACKAGE: () => VodazoPackage, VODAZOTOPPING: () => VodazoTopping, VODAZOCREDIT: () => VodazoCredit },
  bar: NavbarVodazo,
  barPosition: 'bottom',
});
