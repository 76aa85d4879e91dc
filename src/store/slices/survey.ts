import { createSlice } from '../createSlice';

const slice = createSlice({ url: '' }, { onLogout: 'reset' });
export default slice;

export const setSurveyUrl = slice.set('SET_SURVEY_RUL', 'url');
