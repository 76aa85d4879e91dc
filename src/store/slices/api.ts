import { createSlice } from '../createSlice';

type ApiState = {
  endpoint: string;
  /** By the names of things that must happen only once, as `once` of the kit keeps them. */
  runningDeeds: Partial<Record<string, boolean>>;
  /** What the server held before a try that got no answer yet. */
  deedMarks: Partial<Record<string, { seen: unknown }>>;
};

const initial: ApiState = { endpoint: '', runningDeeds: {}, deedMarks: {} };

const slice = createSlice(initial, { onLogout: 'keep', personal: ['runningDeeds', 'deedMarks'] });
export default slice;

export const setApiEndpoint = slice.set('SET_API_ENDPOINT', 'endpoint');
export const setDeedRunning = slice.setKeyed('SET_DEED_RUNNING', 'runningDeeds');
export const setDeedMark = slice.setKeyed('SET_DEED_MARK', 'deedMarks');
