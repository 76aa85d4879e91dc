/*
 * Builds the dashboard header's analytics handlers from the shared event factories; the voucher
 * and carding handlers declare their payload keys as type arguments.
 */
import { event, eventWith } from './rows';

export const analyticDashboardHeader = {
  onDidMountDashboard: event('dashboard_screenView'),
  onPressNavigateToProfile: event('profile_icon_click'),
  onPressNavigateToNotification: event('notification_icon_click'),
  onPhysicalVoucherClickZAVEZ: eventWith<'user_id'>('dashboard_exchangeVoucher', 'Dashboard'),
  onBTLCardingClick: eventWith<'user_id' | 'plan_id'>('BTL_updates_click', 'Updates'),
};
