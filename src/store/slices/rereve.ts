import type { Language } from '@/languages/types';
import { createSlice } from '../createSlice';

type RereveState = {
  /** The language of the texts below. */
  language: Language | null;
  tnc: string | null;
  guide: { image: string; order: number; title: string }[] | null;
  reason: string[] | null;
};

const initial: RereveState = { language: null, tnc: null, guide: null, reason: null };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setRereveContent = slice.mergeAll('SET_REREVE_CONTENT');
