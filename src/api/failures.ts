import { withoutQuery } from '@/utils/addresses';
import { NETWORK_ERROR, NETWORK_ERROR_UPPER } from '@/utils/constants';
import { isRecord } from './answers';
import { connections } from './connections';

const messageOf = (error: unknown) => (isRecord(error) && typeof error.message === 'string' ? error.message : '');

export const rejectionFor = (error: unknown) =>
  messageOf(error).toUpperCase().includes(NETWORK_ERROR_UPPER) ? NETWORK_ERROR : error;

/** Callers take `NETWORK_ERROR` for a request that may have arrived, so one that never went out must not say it. */
export function rejectAsUnsent(failure: unknown): never {
  throw failure === NETWORK_ERROR ? 'request_not_sent' : failure;
}

/** An HTTP error names its status in its message; a refusal has a status of its own. */
function shortText(error: unknown) {
  if (typeof error === 'string') return error;
  const status = isRecord(error) && error.status !== undefined ? `status ${error.status}` : '';
  return [status, messageOf(error)].filter(Boolean).join(': ');
}

export function resolveError({ err, url }: { err: unknown; url: string }) {
  connections.reportFailure?.({ url: withoutQuery(url), error: shortText(err) });
}
