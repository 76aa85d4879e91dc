import { setUriLiveChat, toggleLiveChat, type LiveChatHandoff } from '@/features/help/liveChatActions';
import { AppRouteReset } from '@/navigation/reference';
import type { Thunk } from '@/store/types';

export const openOverProfile = (name: 'STATUSREQUEST' | 'SUCCESSVALIDATIONOTP') =>
  AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'PROFILE' }, { name }] });

export const startAtDashboard = () => AppRouteReset({ routes: [{ name: 'DASHBOARD' }] });

export const openChat =
  (handoff: LiveChatHandoff): Thunk =>
  async dispatch => {
    await dispatch(setUriLiveChat(handoff));
    await dispatch(toggleLiveChat());
  };
