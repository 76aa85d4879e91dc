import { useEffect, useEffectEvent, useRef } from 'react';
import { AppGetCurrentPage, AppGoBack, isRouteOpen } from '@/navigation/reference';
import { homeRouteOf } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { isWebAddress, withoutQuery } from '@/utils/addresses';
import { DL_SLUG } from '@/utils/constants/links';
import { getParamsFromLinking } from '@/utils/links';
import { useWhileInFront } from './presence';
import { whenUncovered } from './whenUncovered';

/** A wallet's app comes back by a link as well, which has nothing to open. */
const opensPage = (link: string) =>
  isWebAddress(link) || withoutQuery(link).includes(DL_SLUG) || Boolean(getParamsFromLinking(link)?.type);

/**
 * For a result, which has taken the place of the home page too: a link that is tapped there, or in the chat above it, leads
 * home and opens there. One that came during the deed itself waits until the user has seen the result.
 */
export function useLinksFromResult(goHome: () => unknown) {
  const pending = useAppSelector(state => state.deeplink);
  const known = useRef(pending);
  const whileInFront = useWhileInFront();

  const follow = useEffectEvent(async () => {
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
