import { HttpStatusError } from '@/libraries/http';
import { withoutQuery } from '@/utils/addresses';
import { NETWORK_ERROR, NETWORK_ERROR_UPPER } from '@/utils/constants';
import { isRecord } from './answers';
import { connections } from './connections';

const messageOf = (error: unknown) => (isRecord(error) && typeof error.message === 'string' ? error.message : '');

export const rejectionFor = (error: unknown) =>
  messageOf(error).toUpperCase().includes(NETWORK_ERROR_UPPER) ? NETWORK_ERROR : error;

export const hasTimedOut = (failure: unknown) => messageOf(failure) === 'timeout';

const NOT_SENT = 'request_not_sent';

/** The server's own answer, be it a refusal. A gateway answers too, but without a `status`, or with the HTTP one (5xx). */
export const isServersOwn = (body: unknown) =>
  isRecord(body) && body.status !== undefined && !/^5\d\d$/.test(String(body.status));

/** Refusals included. What a gateway has sent in its place is thrown. */
export function ownAnswer<Answer>(answer: Answer) {
  if (!isServersOwn(answer)) throw answer;
  return answer;
}

/** What a failed call was answered, also where that came with an HTTP error. */
export const answerOf = (failure: unknown) => (failure instanceof HttpStatusError ? failure.response.data : failure);

/**
 * Whether the server may have done what a failed call asked for: the line broke, time ran out, or something in between
 * answered. No for the server's own refusal and for a call that never went out.
 */
export const mayHaveArrived = (failure: unknown) => failure !== NOT_SENT && !isServersOwn(answerOf(failure));

/** A server that broke or is overrun tells nothing of its data, whatever body it sends: for a call's `failsOn`. */
export const isServerFault = (httpStatus: number) => httpStatus >= 500 || httpStatus === 429;

/** As on an iPhone: for a `failsOn` where any `status` in the body would pass for the server's word. */
export const isHttpError = (httpStatus: number) => httpStatus > 299;

/** For the `failsOn` of a press whose refusals are read, whatever HTTP status they come with. */
export const noStatus = () => false;

export function responseOf(failure: unknown) {
  if (failure instanceof HttpStatusError) return failure.response;
  throw failure;
}

/** For a failure of what comes before the call itself. */
export function rejectAsUnsent(failure: unknown): never {
  throw mayHaveArrived(failure) ? NOT_SENT : failure;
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
