import { useEffect } from 'react';
import { whenUncovered, whilePageStays } from '@/components';
import { isCiamCallback } from '@/features/auth/callback';
import { isRouteOpen } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { mayBeFromWallet } from '@/utils/links';
import { runDeeplink } from './deeplinkHelper';
import type { LinkPage } from './types';
import { openAwaitedPayment } from './walletReturn';

const pendingIn = ({ deeplink }: RootState) => (deeplink.isForHub ? '' : deeplink.url);

async function runInTurn(link: string, page: LinkPage, prepare?: () => Promise<void>) {
  // A screen that has left the stack stays mounted while it slides out.
  const isDue = () => pendingIn(store.getState()) === link && isRouteOpen(page);
  await whenUncovered();
  if (isDue()) await prepare?.();
  if (!isDue()) return;
  await runDeeplink(link, { page });
  if (mayBeFromWallet(link)) await whilePageStays(openAwaitedPayment());
}

/** Runs the stored link for this page. One that the page has not got round to is left to the next page. */
export function usePendingLink(page: LinkPage, prepare?: () => Promise<void>) {
  const link = useAppSelector(pendingIn);

  useEffect(() => {
    // A login's callback is what the login itself waits for.
    if (isCiamCallback(link)) void runDeeplink(link, { page });
    else if (link) void runInTurn(link, page, prepare);
  }, [link, page, prepare]);
}
