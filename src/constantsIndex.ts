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
export {
  AutorenewalTabs,
  BeyondTelcoTabs,
  BeyondTelcoTabsGuest,
  DashboardGuestTabs,
  DashboardTabs,
  DetailUsageTabs,
  DiscoverAllTab,
  GiftingTabs,
  KstampTab,
  LastActivityTab,
  NotificationTab,
  RewardListTab,
  TopUpTabs,
} from '@/navigation/tabs';
export * from '@/store/storeIndex';
