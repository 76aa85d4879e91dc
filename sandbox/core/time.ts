const JAKARTA_OFFSET = 7 * 3_600_000;

/** "2024-03-07 14:05:09" on Jakarta's clock, as the operator's servers write a time. */
export const serverTime = (instant = Date.now()) =>
  new Date(instant + JAKARTA_OFFSET).toISOString().slice(0, 19).replace('T', ' ');
