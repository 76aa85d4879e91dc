export { API } from '@/api/API';
export { CONST } from '@/config/CONST';
export { key } from '@/config/key';
export {
  AppGetCurrentPage,
  AppGoBack,
  AppRouteNavigate,
  AppRoutePush,
  AppRoutePushStack,
  AppRouteReplace,
  AppRouteReset,
} from '@/navigation/reference';
export { ROUTE_DISABLE_DEEPLINK, RouteConstant, type RouteName, type ScreenProps } from '@/navigation/routes';
export { AutorenewalTabs } from '@/features/autorenewal/tabs';
export { DashboardTabs, DashboardGuestTabs } from '@/features/dashboard/tabs';
export { DiscoverAllTab } from '@/features/discover/tabs';
export { BeyondTelcoTabs, BeyondTelcoTabsGuest } from '@/features/entertainment/tabs';
export { GiftingTabs } from '@/features/gifting/tabs';
export { RewardListTab } from '@/features/loyalty/tabs';
export { NotificationTab } from '@/features/notifications/tabs';
export { TopUpTabs } from '@/features/renew/tabs';
export { KstampTab } from '@/features/stamps/tabs';
export { DetailUsageTabs, LastActivityTab } from '@/features/usage/tabs';
export * from './storeIndex';
