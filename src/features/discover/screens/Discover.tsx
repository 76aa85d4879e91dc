import { useEffect, useEffectEvent } from 'react';
import { useHasFocus } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { store } from '@/store/store';
import { DL_DISCOVER } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import { memberPresses } from '../feed/presses';
import { TabDiscover } from '../feed/TabDiscover';

declare module '@/navigation/routes' {
  interface RouteParams {
    DISCOVER: { articleId?: string };
  }
}

function articleOf(link: string) {
  const params = getParamsFromLinking(link);
  return params?.type === DL_DISCOVER ? params.articleId : undefined;
}

/** A link that comes while the tab shows still lies in the store; any other has been handed over by its runner. */
function useLinkedArticle({ navigation, route: { params } }: ScreenProps<'DISCOVER'>) {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const pending = useAppSelector(state => articleOf(state.deeplink.url));
  const articleId = params?.articleId || pending;

  const open = useEffectEvent((id: string) => {
    if (params?.articleId) navigation.setParams({ articleId: undefined });
    if (pending) dispatch(clearDeeplinkUrl());
    const feed = store.getState().news.discoverSection.flatMap(({ listArticles }) => listArticles);
    const article = feed.find(listed => String(listed.id) === id);
    // The feed holds the newest ones only, and a message may lie in the inbox for weeks.
    if (article) memberPresses.onPressArticle(article);
    else AppRouteNavigate('DISCOVERDETAIL', { article_id: id });
  });
  const isReady = hasFocus && isActivated;
  useEffect(() => {
    if (articleId && isReady) open(articleId);
  }, [articleId, isReady]);
}

export function Discover(props: ScreenProps<'DISCOVER'>) {
  useLinkedArticle(props);
  return <TabDiscover testID="screen-Discover" presses={memberPresses} />;
}
