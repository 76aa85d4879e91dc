import { createSlice } from '../createSlice';

export type FeedbackCategory = { nid: string | number; title: string };

type FeedbackState = {
  category: FeedbackCategory[];
  /** The server's whole answer. */
  feedbackSaveResult: { status?: unknown };
};

const initial: FeedbackState = { category: [], feedbackSaveResult: {} };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setFeedbackCategory = slice.set('FEEDBACK_CATEGORY', 'category');
export const setFeedbackSaveResult = slice.set('FEEDBACK_SAVE', 'feedbackSaveResult');
