import { createSlice } from '../createSlice';

/** What the server held before a try without an answer, and whether later looks have found it undone. */
type DeedMark = { seen: unknown; isUndone?: boolean };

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
/** What was found undone is forgotten too: its look may take the trace of this deed for its own. */
export const settleDeed = slice.on<string>('SETTLE_DEED', (state, deed) => {
  const open = Object.entries(state.deedMarks).filter(([key, mark]) => key !== deed && !mark?.isUndone);
  return { ...state, deedMarks: Object.fromEntries(open) };
});
