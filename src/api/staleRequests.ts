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
