export const getStatusGuestMode = (profile?: { accountStatus?: string | null } | null) =>
  profile?.accountStatus === 'guest';

/** A join order carries the chosen number; the server sends null for an order on the active one. */
export const getStatusRoduz = (detail?: { msisdn?: unknown } | null) => Boolean(detail) && detail?.msisdn !== null;
