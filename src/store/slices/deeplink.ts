import { createSlice } from '../createSlice';

const slice = createSlice({ url: '' }, { onLogout: 'reset' });
export default slice;

export const setDeeplinkUrl = slice.set('SET_DEEPLINK_URL', 'url');
export const clearDeeplinkUrl = slice.reset('CLEAR_DEEPLINK_URL');
