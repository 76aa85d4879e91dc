import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type FeedbackState = {
  category: OpenRecord[];
  feedbackSaveResult: OpenRecord;
};

const initial: FeedbackState = { category: [], feedbackSaveResult: {} };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setFeedbackCategory = slice.set('FEEDBACK_CATEGORY', 'category');
export const setFeedbackSaveResult = slice.set('FEEDBACK_SAVE', 'feedbackSaveResult');
