import { tabNavigator } from '@/navigation/tabNavigator';
import { DailyMission } from './screens/DailyMission';
import { RedeemKStamp } from './screens/RedeemKStamp';
import { NavbarKStamp } from './views/NavbarKStamp';

export const KstampTab = tabNavigator({
  tabs: { REDEEMKSTAMP: () => RedeemKStamp, DAILYMISSION: () => DailyMission },
  bar: NavbarKStamp,
  barPosition: 'top',
});
