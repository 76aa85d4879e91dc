/*
 * Gives the browser an Adjust service that records each command instead of sending it, and answers
 * questions from the report setup.
 */
import { recorderOf, reportSetup } from '../reportRecorder';
import type { ConnectAdjust } from './types';

const record = recorderOf('adjust');

const ORGANIC = { adid: 'browser-adid', trackerToken: 'organic', trackerName: 'Organic' };

/**
 * The app token is ignored, so unlike on the phone a service comes back even for an empty one.
 */
export const connectAdjust: ConnectAdjust = () => ({
  start: () => record('start'),
  stop: () => record('stop'),
  setPushToken: token => record('pushToken', token),
  trackEvent: event => record('event', String(event.callbackParameters.event_name ?? event.token), event),
  async getAttribution() {
    // The default applies only to undefined; a null in the setup is passed on as "no attribution".
    const { attribution = ORGANIC } = reportSetup();
    return attribution;
  },
  getAdvertisingId: async () => reportSetup().advertisingId ?? null,
});
