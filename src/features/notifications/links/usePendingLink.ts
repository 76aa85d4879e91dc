import { useEffect } from 'react';
import { whenUncovered, whilePageStays } from '@/components';
import { isCiamCallback } from '@/features/auth/callback';
import { findAttempt } from '@/features/auth/keptAttempt';
import { isRouteOpen } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import type { RootState } from '@/store/types';
import { mayBeFromWallet } from '@/utils/links';
import { getBearerTokenFromLocalStorage } from '@/utils/storage';
import { opensOn, runDeeplink } from './deeplinkHelper';
import type { LinkPage } from './types';
import { openAwaitedPayment } from './walletReturn';

const pendingIn = ({ deeplink }: RootState) => (deeplink.isForHub ? '' : deeplink.url);

/** The account of a stored session may yet be found. The home page then runs the links that are not for newcomers alone. */
const isForLostUser = async (link: string, page: LinkPage) =>
  page === 'ONBOARDING' &&
  (!opensOn(page, link) || opensOn('DASHBOARD', link)) &&
  Boolean(await getBearerTokenFromLocalStorage());

async function runInTurn(link: string, page: LinkPage, prepare?: () => Promise<void>) {
  // A screen that has left the stack stays mounted while it slides out.
  const isDue = () => pendingIn(store.getState()) === link && isRouteOpen(page);
  await whenUncovered();
  if (isDue()) await prepare?.();
  if ((await isForLostUser(link, page)) || !isDue()) return;
  await runDeeplink(link, { page });
  if (mayBeFromWallet(link)) await whilePageStays(openAwaitedPayment());
}

/** A login waits for its callback, which therefore runs at once. The linking of an account needs its user first. */
async function runCallback(link: string, page: LinkPage, prepare?: () => Promise<void>) {
  const needsUser = page === 'ONBOARDING' && (await findAttempt())?.isLinking;
  await (needsUser ? runInTurn(link, page, prepare) : runDeeplink(link, { page }));
}

/** Runs the stored link for this page. One that the page has not got round to is left to the next page. */
export function usePendingLink(page: LinkPage, prepare?: () => Promise<void>) {
  const link = useAppSelector(pendingIn);

  useEffect(() => {
    if (isCiamCallback(link)) void runCallback(link, page, prepare);
    else if (link) void runInTurn(link, page, prepare);
  }, [link, page, prepare]);
}
