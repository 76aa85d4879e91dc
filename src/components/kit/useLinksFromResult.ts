import { useEffect, useEffectEvent, useRef } from 'react';
import { AppGetCurrentPage, AppGoBack, isRouteOpen } from '@/navigation/reference';
import { homeRouteOf } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { store } from '@/store/store';
import { mayBeFromWallet, opensPage } from '@/utils/links';
import { useWhileInFront } from './presence';
import { whenUncovered } from './whenUncovered';

/**
 * For a result, which has taken the place of the home page too: a link that is tapped there, or in the chat above it, leads
 * home and opens there. One that came during the deed itself waits until the user has seen the result.
 */
export function useLinksFromResult(goHome: () => unknown) {
  const pending = useAppSelector(state => state.deeplink);
  const known = useRef(pending);
  const whileInFront = useWhileInFront();

  const follow = useEffectEvent(async () => {
    // The result is all that a wallet's link has come for. At home it would lead to another open payment.
    if (mayBeFromWallet(pending.url)) return void store.dispatch(clearDeeplinkUrl());
    if (pending === known.current) return;
    known.current = pending;
    if (!opensPage(pending.url)) return;
    await whenUncovered();
    const { deeplink, profile } = store.getState();
    if (deeplink !== pending || isRouteOpen(homeRouteOf(profile))) return;
    if (AppGetCurrentPage() === 'LIVECHAT') AppGoBack();
    whileInFront(goHome)();
  });
  useEffect(() => void follow(), [pending]);
}
