import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { setLiveChatUri } from '@/store/slices/livechat';
import type { Thunk } from '@/store/types';
import { ChatBot, type LiveChatPayload } from './chatAddress';

export type LiveChatHandoff = { code?: string | number; payload?: LiveChatPayload | null };

export const setUriLiveChat =
  ({ code = '3', payload = null }: LiveChatHandoff = {}): Thunk =>
  async dispatch => {
    dispatch(setLiveChatUri(ChatBot(String(code), payload)));
  };

export const toggleLiveChat = (): Thunk => async () => AppRouteNavigate(RouteConstant.LIVECHAT);

export const openChat =
  (handoff?: LiveChatHandoff): Thunk =>
  async dispatch => {
    await dispatch(setUriLiveChat(handoff));
    await dispatch(toggleLiveChat());
  };
