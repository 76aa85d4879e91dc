/*
 * Tells Firebase who the user is, and keeps the running identification so that a login report can
 * wait for it.
 */
import { getUniqueId } from '@/libraries/device';
import { setUserId, setUserProperties, setUserProperty } from './firebaseAnalytics';
import { quietly } from './guards';
import { asText, type Fields } from './params';

type User = Fields<'id', 'source' | 'accountStatus'>;

let identifying: Promise<void> | undefined;

/** Nobody waits for `initFirebase`, yet the login's own "login_type" has to be set after the profile's. */
export const identification = () => identifying;

async function identify(profile: User) {
  // The device id is fetched before anything is sent; if that fails, no property is set at all.
  const properties = {
    user_id: asText(profile.id),
    device_id: await getUniqueId(),
    login_type: asText(profile.source),
    account_status: asText(profile.accountStatus),
  };
  void setUserId(properties.user_id);
  for (const [name, value] of Object.entries(properties)) void setUserProperty(name, value);
  void setUserProperties(properties);
}

export async function initFirebase(profile?: User | null) {
  // An id of 0 or an empty text still passes; a missing profile does not.
  if (profile?.id === undefined || profile.id === null) return undefined;
  // Stored before the first wait, so identification() returns this promise as soon as initFirebase
  // has been called. Since quietly catches failures, true is returned even after one.
  identifying = quietly(() => identify(profile));
  await identifying;
  return true;
}
