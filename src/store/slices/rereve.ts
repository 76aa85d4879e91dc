import { createSlice } from '../createSlice';

type RereveState = {
  tnc: string | null;
  guide: { image: string; order: number; title: string }[] | null;
  reason: string[] | null;
};

const initial: RereveState = { tnc: null, guide: null, reason: null };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setRereveContent = slice.mergeAll('SET_REREVE_CONTENT');
