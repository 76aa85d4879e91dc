/*
 * Builds the two tab groups of the usage area, each from a map of route names to screens plus its
 * own bar.
 */
import { TransactionList } from '@/features/history/screens/TransactionList';
import { tabNavigator } from '@/navigation/tabNavigator';
import { DetailUsagePlan } from './screens/DetailUsagePlan';
import { LastUsageActivity } from './screens/LastUsageActivity';
import { NavbarActivity } from './views/NavbarActivity';
import { NavbarDetailUsage } from './views/NavbarDetailUsage';

/**
 * Three routes share one screen, which reads `route.name` to tell them apart. The same three names
 * are keys in `NavbarDetailUsage`.
 */
export const DetailUsageTabs = tabNavigator({
  tabs: { DETAILDATA: () => DetailUsagePlan, DETAILTOPPING: () => DetailUsagePlan, DETAILVOICE: () => DetailUsagePlan },
  bar: NavbarDetailUsage,
  barPosition: 'bottom',
});

/**
 * These route names are also the keys of the labels in `NavbarActivity`.
 */
export const LastActivityTab = tabNavigator({
  tabs: { TRANSACTIONLIST: () => TransactionList, LASTUSAGEACTIVITY: () => LastUsageActivity },
  bar: NavbarActivity,
  barPosition: 'top',
});
