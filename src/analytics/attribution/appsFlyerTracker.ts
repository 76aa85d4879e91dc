/*
 * Reports to AppsFlyer by two routes: the SDK on the device, and a direct POST to AppsFlyer's
 * server for payments. Events, user ids, links and uninstall tokens take the SDK route, which is
 * open only when the production check passes. A payment asks the SDK just for the device id and
 * then posts the event itself. At startup the link listener comes first, then the SDK start, then
 * the opening event.
 */
import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import { connectAppsFlyer } from '@/libraries/appsFlyer';
import { exchange } from '@/libraries/http';
import { isIos } from '@/libraries/platform';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import { store } from '@/store/store';
import { formatTime, type Time } from '@/utils/time';
import { inEveryBuild, isProduction, onFirstUse } from '../guards';
import { asText, CURRENCY, type Params, type Value } from '../params';

const connected = onFirstUse(() =>
  connectAppsFlyer({ devKey: CONST.appsflyerKey, appId: build.APP_STORE_ID, isDebug: !CONST.isDisableLog }),
);

const isEnabled = isProduction();

/**
 * Outside production this yields undefined, so the `?.` calls chained on it do nothing and do not
 * trigger the connection.
 */
const appsFlyer = () => (isEnabled ? connected() : undefined);

/**
 * Keeps the caller's fields and adds AppsFlyer's own: { revenue: 15000 } also gains af_currency
 * 'IDR' and af_revenue 15000.
 */
const withRevenue = (values: Params) => ({ ...values, af_currency: CURRENCY, af_revenue: values.revenue });

/**
 * A missing or zero revenue is falsy, so such values go out as a plain copy with no currency
 * attached.
 */
const trackEvent = inEveryBuild(
  (name: string, values: Params = {}) =>
    name && appsFlyer()?.logEvent(name, values.revenue ? withRevenue(values) : { ...values }),
);

const deeplinkListener = inEveryBuild(() => appsFlyer()?.onLink(url => store.dispatch(setDeeplinkUrl(url))));

const init = inEveryBuild(async () => {
  // The SDK resolves the link that opened the app while it starts; a listener added afterwards misses it.
  deeplinkListener();
  // Awaited so that the opening event is logged only once the SDK has started; if the start
  // rejects, the event is not logged.
  await appsFlyer()?.start();
  trackEvent('open_application');
});

const setUserId = inEveryBuild((id: Value) => id && appsFlyer()?.setUserId(asText(id)));

export const clearAppsFlyerUser = inEveryBuild(() => appsFlyer()?.setUserId(''));

const updateUninstallToken = inEveryBuild((token?: string | null) => token && appsFlyer()?.setUninstallToken(token));

const trackPaymentUsingS2S = inEveryBuild(
  async (profile: { id: Value } | null, order: { updated_at?: Time } | null, name: string, values: Params = {}) => {
    // Checked before anything else, so an incomplete payment or configuration costs neither an SDK
    // call nor a request.
    if (!profile || !order || !name || !build.URL_APPSFLYER_S2S || !build.APPSFLYER_S2S_KEY) return;
    const event = { ...withRevenue(values), eventTime: formatTime(order.updated_at, 'YYYY-MM-DD hh:mm:ss.sss', 'en') };
    const deviceId = await connected()?.getDeviceId();
    if (!deviceId) return;

    const bundleIdentifier = isIos ? build.IOS_BUNDLE_ID : build.ANDROID_PACKAGE;
    // The event's values travel twice: spread into the body and as JSON text in eventValue. The
    // fields after the spread win over values of the same name.
    await exchange({
      method: 'POST',
      url: `${build.URL_APPSFLYER_S2S}/inappevent/${bundleIdentifier}`,
      headers: { authentication: build.APPSFLYER_S2S_KEY, 'content-type': 'application/json' },
      data: {
        ...event,
        appsflyer_id: deviceId,
        customer_user_id: profile.id,
        eventName: name,
        eventValue: JSON.stringify(event),
        eventCurrency: CURRENCY,
        bundleIdentifier,
      },
    });
  },
);

export const appsFlyerTracker = {
  init,
  setUserId,
  trackEvent,
  deeplinkListener,
  updateUninstallToken,
  trackPaymentUsingS2S,
};
