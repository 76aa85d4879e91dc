import { createSlice } from '../createSlice';

export type LastUsageRecord = {
  /** "call"; anything else is a text message. */
  type: string;
  /** Seconds since the epoch. */
  date: number;
  usage: number;
  charge: number;
  package: string;
  offerId: number | string;
  /** Seconds. */
  duration: number;
  destinationNumber: string;
};

type LastusageState = {
  listLastUsage: LastUsageRecord[];
  /** When the newest of them were asked for. */
  askedAt?: number;
  lastPage: number;
};

const initial: LastusageState = { listLastUsage: [], lastPage: 1 };

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setLastUsage = slice.set('SET_LAST_USAGE', 'listLastUsage');
export const setLastUsageTime = slice.set('SET_LAST_USAGE_TIME', 'askedAt');
export const setLastUsageLastPage = slice.set('SET_LAST_USAGE_LAST_PAGE', 'lastPage');
