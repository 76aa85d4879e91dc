import { endpoints, type OperationName } from '../../src/api/endpoints';
import { json, Refusal, refuse } from './replies';
import { settings } from './settings';
import type { Call, Received } from './types';

export type Access = 'signedIn' | 'guests' | 'open';

export function checkHeaders({ headers }: Received) {
  const missing = ['lang', 'version', 'platform', 'timestamp'].filter(name => !headers[name]);
  if (missing.length > 0) throw new Refusal(json(refuse(`missing headers: ${missing.join(', ')}`), 400));
  if (headers['x-header-secret'] !== settings.X_HEADER_SECRET) {
    throw new Refusal(json(refuse('wrong X-Header-Secret'), 403));
  }
}

const isGuest = ({ headers }: Received) => headers.access_token === settings.GUEST_MODE_SECRET;

/** The content servers read the token from a header of their own. */
export function tokenOf(operation: OperationName, request: Received) {
  const { base } = endpoints[operation];
  if (base === 'cms' || base === 'cmsZDK') return isGuest(request) ? undefined : request.headers.access_token;
  return /^Bearer (.+)/.exec(request.headers.authorization ?? '')?.[1];
}

export function checkAccess(access: Access, call: Call) {
  if (access === 'open' || call.account) return;
  if (access === 'guests' && !call.token && isGuest(call)) return;
  throw new Refusal({ status: 1003, message: 'session expired' });
}
