import { doNothing } from '@/store/shapes';

let endedSessions = 0;

/** What is still on its way for the user who has just left must reach neither its caller nor the next user. */
export function disownPendingRequests() {
  endedSessions++;
}

/** Answers a test of whether the present session has ended since. */
export function markSession() {
  const endedBefore = endedSessions;
  return () => endedSessions !== endedBefore;
}

const renewals = new Set<Promise<unknown>>();

let isStartingRenewal = false;

/**
 * For a call that others may go beside, and whose answer may replace the session's token. It has to end with the new one
 * adopted: until then the server refuses the others, which then go out once more.
 */
export function renewingToken<Answer>(send: () => Promise<Answer>) {
  isStartingRenewal = true;
  const call = send();
  isStartingRenewal = false;
  const renewal = call.catch(doNothing).finally(() => renewals.delete(renewal));
  renewals.add(renewal);
  return call;
}

/** Whether the request that starts now is such a call, which would wait for itself. */
export const isRenewalStarting = () => isStartingRenewal;

export const tokenRenewal = () => (renewals.size > 0 ? Promise.all(renewals) : undefined);
