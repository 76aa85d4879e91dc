import { createSlice } from '../createSlice';

/** The dashboards leave a link alone that waits for the hub's detail page. */
type DeeplinkState = { url: string; isForHub: boolean };

const initial: DeeplinkState = { url: '', isForHub: false };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setDeeplinkUrl = slice.on<string>('SET_DEEPLINK_URL', (_, url) => ({ url, isForHub: false }));
export const keepDeeplinkForHub = slice.on<string>('KEEP_DEEPLINK_FOR_HUB', (_, url) => ({ url, isForHub: true }));
export const clearDeeplinkUrl = slice.reset('CLEAR_DEEPLINK_URL');
