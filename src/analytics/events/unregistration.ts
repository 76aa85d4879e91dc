/*
 * Reports the two events of unregistration, without screen or parameters.
 */
import { event } from './rows';

export const analyticUnregistration = {
  SuccessReasonRereve: event('SuccessReasonRereve'),
  Unsubscribe: event('Unsubscribe'),
};
