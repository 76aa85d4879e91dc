import { createSlice } from '../createSlice';

/** By the names of things that must happen only once. */
type DeedsState = {
  running: Partial<Record<string, boolean>>;
  /** What the server held before a try that got no answer yet. */
  marks: Partial<Record<string, { seen: unknown }>>;
};

const initial: DeedsState = { running: {}, marks: {} };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setDeedRunning = slice.setKeyed('SET_DEED_RUNNING', 'running');
export const setDeedMark = slice.setKeyed('SET_DEED_MARK', 'marks');
