import { tabNavigator } from '@/navigation/tabNavigator';
import { BrandList } from './screens/BrandList';
import { VoucherList } from './screens/VoucherList';
import { NavbarRewardList } from './views/NavbarRewardList';

export const RewardListTab = tabNavigator({
  tabs: { BRANDLIST: () => BrandList, VOUCHERLIST: () => VoucherList },
  bar: NavbarRewardList,
  barPosition: 'top',
});
