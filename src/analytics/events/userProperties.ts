/*
 * Reports app opening, login, signup and purchases through Firebase's standard events. Login and
 * signup share one path, which waits for the user's identification before it sets anything;
 * purchases go out at once.
 */
import type { FirebasePurchase } from '@/libraries/firebaseAnalytics/types';
import {
  setCurrentScreen,
  setLogLogin,
  setLogOpen,
  setLogSignup,
  setPurchase,
  setUserProperty,
} from '../firebaseAnalytics';
import { identification } from '../firebaseUser';
import { inProduction } from '../guards';
import type { Value } from '../params';

const signedIn = (screen: string, logStandardEvent: (method: string) => Promise<void>) =>
  inProduction(async (userId: Value, loginType: string) => {
    // The profile's own login_type must be set first, or it would overwrite the one below. The
    // promise comes from quietly and does not reject, so a failed identification does not stop the
    // login report; before any identification it is undefined and the wait ends at once.
    await identification();
    void setCurrentScreen(screen);
    void setUserProperty('userID', userId);
    void setUserProperty('login_type', loginType);
    void logStandardEvent(loginType);
  });

const purchased = (screen: string) =>
  inProduction((purchase: FirebasePurchase) => {
    void setCurrentScreen(screen);
    void setPurchase(purchase);
  });

export const analyticUserProperties = {
  onLogAppOpen: inProduction(() => setLogOpen()),
  onLoginSuccess: signedIn('Dashboard', setLogLogin),
  onSignupSuccess: signedIn('Choose Number', setLogSignup),
  onPurchaseSuccessVodazo: purchased('Payment Success vOdazo'),
  onPurchaseSuccessRoduz: purchased('Payment Success rOduz'),
};
