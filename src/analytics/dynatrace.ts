/*
 * Joins the monitoring calls of the separate journeys with user naming and agent start into one
 * object for callers. Ending the session is exported on its own and is not part of that object.
 */
import { inEveryBuild, quietly } from './guards';
import { agent, isDynatraceEnable } from './monitoring/agent';
import { dynatracePaymentRoduz, dynatracePaymentVodazo } from './monitoring/payment';
import { dynatraceRoduz } from './monitoring/roduz';
import { dynatraceVodazo } from './monitoring/vodazo';
import { asText, type Fields } from './params';

export { isDynatraceEnable };

export const startDynatrace = () => quietly(() => agent()?.start(), 'error startDynatrace');

export const endDynatraceSession = () => quietly(() => agent()?.endSession(), 'Err_EndSession_Dynatrace');

const setUser = inEveryBuild((profile?: Fields<never, 'name' | 'email' | 'phone'> | null) =>
  agent()?.identifyUser(
    profile
      ? `${asText(profile.name)} - (${asText(profile.email)}, ${profile.phone || 'no msisdn'} )`
      : 'Unregistered User',
  ),
);

/**
 * Spread order matters: if two groups shared a name, the later one would replace the earlier.
 */
export const dynatrace = {
  ...dynatraceVodazo,
  ...dynatraceRoduz,
  ...dynatracePaymentVodazo,
  ...dynatracePaymentRoduz,
  setUser,
  startDynatrace,
  isDynatraceEnable,
};
