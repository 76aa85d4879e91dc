import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import { connectAdjust } from '@/libraries/adjust';
import type { AdjustEvent } from '@/libraries/adjust/types';
import { exchange } from '@/libraries/http';
import { isIos } from '@/libraries/platform';
import { store } from '@/store/store';
import { parseTime, type Time } from '@/utils/time';
import { inEveryBuild, onFirstUse } from '../guards';
import { asNumber, asText, CURRENCY, type Fields } from '../params';

const adjust = onFirstUse(() => connectAdjust(build.ADJUST_APP_TOKEN));

const ADVERTISING_ID_KEY = isIos ? 'idfa' : 'gps_adid';

export const startAdjust = inEveryBuild(() => adjust()?.start());

export const stopAdjust = inEveryBuild(() => adjust()?.stop());

export const setAdjustPushToken = inEveryBuild((token: string) => token && adjust()?.setPushToken(token));

export const trackAdjustEvent = inEveryBuild((event: AdjustEvent | false) => event && adjust()?.trackEvent(event));

export const trackAdjustAppOpen = () =>
  trackAdjustEvent({ token: build.ADJUST_EVENT_OPEN_APP, callbackParameters: { keenStriker: 'openApplication' } });

export async function getGoogleAdId(): Promise<string | false> {
  try {
    return (await adjust()?.getAdvertisingId()) || false;
  } catch {
    return false;
  }
}

/** Builds an event without sending it; false while Adjust has not attributed the install. */
export async function setAdjustTracker(
  name: string,
  token: string,
  { order_id, payment_method, revenue }: Fields<never, 'order_id' | 'payment_method' | 'revenue'> = {},
): Promise<AdjustEvent | false> {
  try {
    const { profile, notification } = store.getState();
    const advertisingId = await getGoogleAdId();
    const attribution = await adjust()?.getAttribution();
    if (!attribution) return false;

    const { adid, trackerToken, trackerName } = attribution;
    const isOrder = Boolean(order_id && payment_method);
    const amount = asNumber(revenue);
    return {
      token,
      callbackParameters: {
        ...(adid && { adid }),
        ...(trackerToken && { tracker_token: trackerToken }),
        ...(trackerName && { tracker_name: trackerName }),
        app_name: CONST.applicationName,
        created_at: Date.now(),
        event_name: name,
        event_token: token,
        [ADVERTISING_ID_KEY]: advertisingId,
        userId: asText(profile.id),
        appVersion: CONST.appVersion,
        firebaseToken: notification.token,
        ...(isOrder && { orderId: asText(order_id), paymentMethod: asText(payment_method) }),
      },
      ...(isOrder && { transactionId: `{${order_id}}` }),
      ...(amount !== 0 && { revenue: { amount, currency: CURRENCY } }),
    };
  } catch {
    return false;
  }
}

interface Sale {
  token: string;
  advertisingId: string | false;
  paidAt: Time;
  revenue: number;
}

export const postSaleToAdjust = inEveryBuild(({ token, advertisingId, paidAt, revenue }: Sale) => {
  if (!build.URL_ADJUST_S2S || !build.ADJUST_APP_TOKEN || !token) return;
  const query = Object.entries({
    s2s: 1,
    event_token: token,
    app_token: build.ADJUST_APP_TOKEN,
    [ADVERTISING_ID_KEY]: advertisingId,
    created_at_unix: parseTime(paidAt).unix() || Math.floor(Date.now() / 1000),
    revenue,
    currency: CURRENCY,
  }).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return exchange({ method: 'POST', url: `${build.URL_ADJUST_S2S}/event?${query.join('&')}` });
});
