import { tabNavigator } from '@/navigation/tabNavigator';
import { NavbarRewardList } from '@/features/vouchers/views/NavbarRewardList';
import { BrandList } from './screens/BrandList';
import { VoucherList } from './screens/VoucherList';

export const RewardListTab = tabNavigator({
  tabs: { BRANDLIST: () => BrandList, VOUCHERLIST: () => VoucherList },
  bar: NavbarRewardList,
  barPosition: 'top',
});
