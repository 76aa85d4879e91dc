/*
 * Sends an event under the caller's name; an empty or missing name sends nothing.
 */
import { inProduction } from '../guards';
import { send } from './rows';

export const analyticCampaign = {
  Campaign: inProduction((name?: string | null) => name && send(name)),
};
