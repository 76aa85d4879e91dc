import { setUriLiveChat } from '@/features/chat/liveChatActions';
import { AppRoutePushStack } from '@/navigation/reference';
import { homeRouteOf, opensByLink, ROUTE_DISABLE_DEEPLINK, runtimeRoute } from '@/navigation/routes';
import { store } from '@/store/store';
import type { LinkRun } from './types';

export async function openRoute({ params, profile }: LinkRun) {
  const name = (params.page ?? '').toUpperCase();
  const tab = params.tab?.toUpperCase();
  if (params.from === 'livechat') await store.dispatch(setUriLiveChat({ code: '16', payload: { page: 'FAQ' } }));
  if (!opensByLink(name) || (!profile.isActivated && ROUTE_DISABLE_DEEPLINK.includes(name))) return;
  // Alone this tab has no bar, and its shortcuts lead nowhere.
  if (name === 'THELATEST')
    return AppRoutePushStack([{ name: runtimeRoute(homeRouteOf(profile)), params: { screen: name } }]);
  AppRoutePushStack([
    { name: runtimeRoute(name), params: { ...params, ...(tab && { screen: tab }), isDeeplink: true } },
  ]);
}
