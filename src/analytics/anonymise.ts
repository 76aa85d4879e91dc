import { clearAppsFlyerUser } from './attribution/appsFlyerTracker';
import { dynatrace } from './dynatrace';
import { clearUser } from './firebaseAnalytics';
import { inProduction } from './guards';
import { marketing } from './marketing/service';

const leaveMarketing = inProduction(() => marketing()?.logout());

/** Else the next person's taps are filed under the last user, whose offers and messages also keep coming. */
export function anonymiseReports() {
  void clearUser(['user_id', 'login_type', 'account_status']);
  clearAppsFlyerUser();
  leaveMarketing();
  dynatrace.setUser(null);
}
