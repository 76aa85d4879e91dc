import { CONST } from '@/config/CONST';
import { platformName } from '@/libraries/platform';
import type { ProfileState } from '@/store/slices/profile';
import { FORM_DATA } from '@/utils/constants';
import { getStatusGuestMode } from '@/utils/orderStatus';
import type { RequestPayload } from './types';

export type Headers = Record<string, string>;

const credentials = [
  'authorization',
  'access_token',
  'token',
  'user_id',
  'device_id',
  'x-header-secret',
  'x-special-login',
  'x-api-key',
];

/** A later layer wins, however it spells the name: the platform would join "lang" and "Lang" into one value. */
export function layered(...layers: RequestPayload['headers'][]): Headers {
  const byName = new Map<string, [string, string]>();
  for (const [name, value] of layers.flatMap(layer => Object.entries(layer ?? {}))) {
    if (value !== undefined && value !== null) byName.set(name.toLowerCase(), [name, String(value)]);
  }
  return Object.fromEntries(byName.values());
}

function loginLayer(route: string, { bearerToken, id }: ProfileState) {
  if (!bearerToken) return {};
  const isContentRoute = [CONST.strapiCMS.url, CONST.strapiCMS.urlZDK].some(base => base && route.includes(base));
  return isContentRoute ? { access_token: bearerToken, user_id: id } : { Authorization: `Bearer ${bearerToken}` };
}

interface Sources {
  route: string;
  profile: ProfileState;
  payload: RequestPayload;
  notificationToken: string;
}

export const setupHeader = ({ route, profile, payload, notificationToken }: Sources) =>
  layered(
    {
      lang: profile.languagePreference,
      device_id: notificationToken,
      Version: CONST.appVersion,
      Platform: platformName,
      Timestamp: Date.now(),
      'Content-Type': payload.type === FORM_DATA ? 'multipart/form-data' : 'application/json',
    },
    getStatusGuestMode(profile) ? {} : loginLayer(route, profile),
    payload.headers,
    getStatusGuestMode(profile) ? { access_token: CONST.guestModeSecret } : {},
    CONST.xHeaderSecret ? { 'X-Header-Secret': CONST.xHeaderSecret } : {},
  );

export const withoutCredentials = (headers: Headers): Headers =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !credentials.includes(name.toLowerCase())));

export const hasAuthorization = (headers: RequestPayload['headers'] = {}) =>
  Object.keys(headers).some(name => /^authorization$/i.test(name));
