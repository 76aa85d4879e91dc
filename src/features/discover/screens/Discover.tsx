import { useEffect, useEffectEvent } from 'react';
import { logFailure, useHasFocus, useScreenCalls } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { DL_DISCOVER } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import { findInFeed } from '../feed/loadFeed';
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
  const { ask } = useScreenCalls();
  const hasFeed = useAppSelector(state => state.news.discoverSection.length > 0);
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const pending = useAppSelector(state => articleOf(state.deeplink.url));
  const articleId = params?.articleId || pending;

  const open = useEffectEvent((id: string) => {
    if (params?.articleId) navigation.setParams({ articleId: undefined });
    if (pending) dispatch(clearDeeplinkUrl());
    ask(findInFeed(id), {
      onDone: article => article && memberPresses.onPressArticle(article),
      onFail: logFailure,
    });
  });
  const isReady = hasFocus && isActivated && hasFeed;
  useEffect(() => {
    if (articleId && isReady) open(articleId);
  }, [articleId, isReady]);
}

export function Discover(props: ScreenProps<'DISCOVER'>) {
  useLinkedArticle(props);
  return <TabDiscover testID="screen-Discover" presses={memberPresses} />;
}
