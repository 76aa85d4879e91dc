/*
 * Connects the app to the native Adjust SDK, or gives undefined when there is no app token. The
 * service it returns passes commands straight on, turns the app's event shape into the SDK's own
 * event object, and wraps the SDK's callback questions in promises. Those promises settle with
 * null after a time limit, so a caller that awaits one is not held up for good.
 */
import { isIos } from '../platform';
import type { ConnectAdjust } from './types';

const PATIENCE_MS = 3000;

// The SDK holds a question back until it knows the answer, which may be never, and sign-in waits for one of them.
const answerTo = <Answer>(ask: (answer: (value: Answer) => void) => void) =>
  new Promise<Answer | null>(resolve => {
    // Whichever comes first settles the promise. An answer at 4 seconds finds it already resolved
    // with null and changes nothing.
    const timer = setTimeout(() => resolve(null), PATIENCE_MS);
    ask(value => {
      clearTimeout(timer);
      resolve(value);
    });
  });

export const connectAdjust: ConnectAdjust = appToken => {
  if (!appToken) return undefined;
  // Required only after the token check, so without a token the native package is not loaded from
  // here.
  const sdk: typeof import('react-native-adjust') = require('react-native-adjust');
  const { Adjust } = sdk;

  return {
    start() {
      const config = new sdk.AdjustConfig(appToken, sdk.AdjustConfig.EnvironmentProduction);
      config.enablePreinstallTracking();
      Adjust.initSdk(config);
    },
    stop: () => Adjust.componentWillUnmount(),
    setPushToken: token => Adjust.setPushToken(token),
    trackEvent({ token, callbackParameters, transactionId, revenue }) {
      // An event with an empty token is dropped without an error.
      if (!token) return;
      const event = new sdk.AdjustEvent(token);
      // The SDK drops a parameter that is not a text.
      for (const [key, value] of Object.entries(callbackParameters)) event.addCallbackParameter(key, String(value));
      // The same id serves as the deduplication id, so a purchase reported twice can be recognised
      // as one.
      if (transactionId) {
        event.setTransactionId(transactionId);
        event.setDeduplicationId(transactionId);
      }
      if (revenue) event.setRevenue(revenue.amount, revenue.currency);
      Adjust.trackEvent(event);
    },
    async getAttribution() {
      // Both questions run at once, so the wait is at most about 3 seconds rather than 6.
      const [attribution, adid] = await Promise.all([answerTo(Adjust.getAttribution), answerTo(Adjust.getAdid)]);
      // Without an attribution the answer is null even if the adid arrived; a missing adid alone
      // merely leaves that field undefined.
      if (!attribution) return null;
      return { adid: adid ?? undefined, trackerToken: attribution.trackerToken, trackerName: attribution.trackerName };
    },
    // The identifier differs by platform: IDFA on iOS, the Google advertising id elsewhere.
    getAdvertisingId: () => answerTo(isIos ? Adjust.getIdfa : Adjust.getGoogleAdId),
  };
};
