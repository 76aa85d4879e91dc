import { createSlice } from '../createSlice';

/** What the server held before a try without an answer. */
export interface DeedMark {
  seen: unknown;
  history?: string;
  isDone?: (now: unknown) => boolean;
  /** For how long the phone remembers it when the app is closed, in milliseconds since 1970. */
  keptUntil?: number;
}

type ApiState = {
  endpoint: string;
  /** By the names of things that must happen only once, as `once` of the kit keeps them. */
  runningDeeds: Partial<Record<string, boolean>>;
  deedMarks: Partial<Record<string, DeedMark>>;
  /** An answer was lost that may have replaced the session token. */
  isTokenUncertain: boolean;
};

const initial: ApiState = { endpoint: '', runningDeeds: {}, deedMarks: {}, isTokenUncertain: false };

const slice = createSlice(initial, { onLogout: 'keep', personal: ['runningDeeds', 'deedMarks', 'isTokenUncertain'] });
export default slice;

export const setApiEndpoint = slice.set('SET_API_ENDPOINT', 'endpoint');
export const setTokenUncertain = slice.set('SET_TOKEN_UNCERTAIN', 'isTokenUncertain');
export const setDeedRunning = slice.setKeyed('SET_DEED_RUNNING', 'runningDeeds');
export const setDeedMark = slice.setKeyed('SET_DEED_MARK', 'deedMarks');
export const restoreDeedMarks = slice.set('RESTORE_DEED_MARKS', 'deedMarks');
