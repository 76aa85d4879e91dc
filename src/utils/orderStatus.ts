export const getStatusGuestMode = (profile?: { accountStatus?: string | null } | null) =>
  profile?.accountStatus === 'guest';
