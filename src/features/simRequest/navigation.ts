import { AppRouteReset } from '@/navigation/reference';

export const openOverProfile = (name: 'STATUSREQUEST' | 'SUCCESSVALIDATIONOTP') =>
  AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'PROFILE' }, { name }] });

export const startAtDashboard = () => AppRouteReset({ routes: [{ name: 'DASHBOARD' }] });
