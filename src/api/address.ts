import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import { isIos } from '@/libraries/platform';
import { bases, endpoints, type OperationName } from './endpoints';
import type { RequestPayload } from './types';

export function routeOf(operation: OperationName) {
  const { base, key, query = '' } = endpoints[operation];
  return build[bases[base]] + (key ? `/${build[key]}` : '') + query;
}

// Only what would cut the value short: callers may have encoded already, and servers expect "Order:ASC" as it is.
const escaped = (value: unknown) => String(value).replace(/[&#]|%(?![0-9a-f]{2})/gi, encodeURIComponent);

function setupParams(params: string | object) {
  if (typeof params === 'string') return `?${params}`;
  const pairs = Object.entries(params).map(([name, value]) => `${name}=${escaped(value)}`);
  return `?${pairs.join('&')}`;
}

const pathPart = ({ path = '' }: RequestPayload) => (path === '' || path === null ? '' : `/${path}`);

/** Address parsers drop tabs and line breaks, and read "%2e" as a dot. */
export const climbsOutOfRoute = (payload: RequestPayload) =>
  /(\.|%2e){2}/i.test(pathPart(payload).replace(/[\t\r\n]/g, ''));

export const setupUrl = (route: string, payload: RequestPayload) =>
  (payload.url || route) + pathPart(payload) + (payload.params ? setupParams(payload.params) : '');

/** The address as it goes out. `override` stands in for the API base in a development build. */
export function finalUrl(address: string, override: string) {
  if (CONST.activeConfig === 'dev' && override) {
    const apiBase = new RegExp(CONST.url.api.replace(/[^\w]/g, '\\$&'), 'gi');
    return address.replace(apiBase, () => override);
  }
  return isIos ? address.replace(/\s+/g, '%20') : address;
}
