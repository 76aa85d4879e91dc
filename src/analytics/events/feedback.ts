/*
 * Exposes a single handler that reports SuccessFeedback with no screen name.
 */
import { event } from './rows';

export const analyticFeedback = {
  SuccessFeedback: event('SuccessFeedback'),
};
