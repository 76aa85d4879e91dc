import { tabNavigator } from '@/navigation/tabNavigator';
import { VodazoCredit } from './screens/VodazoCredit';
import { VodazoPackage } from './screens/VodazoPackage';
import { VodazoTopping } from './screens/VodazoTopping';
import { NavbarVodazo, type ShopBarProps } from './views/NavbarVodazo';

export const TopUpTabs = tabNavigator<ShopBarProps>({
  tabs: { VODAZOPACKAGE: () => VodazoPackage, VODAZOTOPPING: () => VodazoTopping, VODAZOCREDIT: () => VodazoCredit },
  bar: NavbarVodazo,
  barPosition: 'bottom',
});
