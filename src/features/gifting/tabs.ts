import { tabNavigator } from '@/navigation/tabNavigator';
import { ListCreditsGift } from './screens/ListCreditsGift';
import { ListPackagesGift } from './screens/ListPackagesGift';
import { ListToppingsGift } from './screens/ListToppingsGift';
import { NavbarPackageGift } from './views/NavbarPackageGift';

export const GiftingTabs = tabNavigator<{ giftType?: string }>({
  tabs: {
    LISTPACKAGESGIFT: () => ListPackagesGift,
    LISTTOPPINGSGIFT: () => ListToppingsGift,
    LISTCREDITSGIFT: () => ListCreditsGift,
  },
  bar: NavbarPackageGift,
  barPosition: 'top',
});
