/*
 * Reports the start of Streamora as an event and as a conversion.
 */
import { reportConversion } from '../attribution/conversions';
import { inProduction } from '../guards';
import { send } from './rows';

export const analyticStreaming = {
  PlayStreamora: inProduction(() => {
    // This is not waited for, so the conversion starts without delay.
    send('PlayStreamora');
    return reportConversion('PlayStreamora');
  }),
};
