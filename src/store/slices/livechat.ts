/*
 * Holds the chat's address and visibility; a toggle that hides the chat also empties uri, so
 * reopening by toggle alone has none.
 */
import { createSlice } from '../createSlice';

const slice = createSlice({ uri: '', isVisible: false }, { onLogout: 'reset' });
export default slice;

export const setLiveChatUri = slice.set('SET_URI', 'uri');
export const setLiveChatVisible = slice.set('SET_CHAT_VISIBLE', 'isVisible');
export const toggleChat = slice.onSignal('TOGGLE_CHAT', ({ uri, isVisible }) => ({
  uri: isVisible ? '' : uri,
  isVisible: !isVisible,
}));
