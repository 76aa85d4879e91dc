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

/**
 * For a call that others may go beside, and whose answer may replace the session's token. It has to end with the new one
 * adopted: until then the server refuses the others, which does not end the session.
 */
export function renewingToken<Answer>(call: Promise<Answer>) {
  const renewal = call.catch(doNothing).finally(() => renewals.delete(renewal));
  renewals.add(renewal);
  return call;
}

export const tokenRenewal = () => (renewals.size > 0 ? Promise.all(renewals) : undefined);
