import { AppGoBack, AppRouteReset } from '@/navigation/reference';

/** Opened by a link, a page may ask to be left for the home page. */
export function leavePage(isToHome: boolean) {
  if (isToHome) AppRouteReset({ routes: [{ name: 'DASHBOARD' }] });
  else AppGoBack();
}
