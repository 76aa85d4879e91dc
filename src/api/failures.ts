import { withoutQuery } from '@/utils/addresses';
import { NETWORK_ERROR, NETWORK_ERROR_UPPER } from '@/utils/constants';
import { isRecord } from './answers';
import { connections } from './connections';

const messageOf = (error: unknown) => (isRecord(error) && typeof error.message === 'string' ? error.message : '');

export const rejectionFor = (error: unknown) =>
  messageOf(error).toUpperCase().includes(NETWORK_ERROR_UPPER) ? NETWORK_ERROR : error;

/** An HTTP error names its status in its message; a refusal has a status of its own. */
function shortText(error: unknown) {
  if (typeof error === 'string') return error;
  const status = isRecord(error) && error.status !== undefined ? `status ${error.status}` : '';
  return [status, messageOf(error)].filter(Boolean).join(': ');
}

export function resolveError({ err, url }: { err: unknown; url: string }) {
  connections.reportFailure?.({ url: withoutQuery(url), error: shortText(err) });
}
