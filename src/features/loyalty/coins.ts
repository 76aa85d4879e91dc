import { useUpToDate } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { isUpToDate } from '@/store/upToDate';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { loadBalance } from './actions';

/** Nothing until the membership is known, and after a payment until it has come anew. The server decides meanwhile. */
export const knownCoins = (state: RootState) =>
  state.loyalty.profile && isUpToDate(state, 'coins') ? Number(state.loyalty.profile.kcoin) || 0 : null;

/** For a page that shows or spends coins. They also come without a payment. */
export function useCoins({ enabled = true } = {}) {
  const isGuest = useAppSelector(({ profile }) => getStatusGuestMode(profile));
  const hasContent = useAppSelector(state => state.loyalty.profile !== null);
  const load = useUpToDate('coins', loadBalance(), {
    enabled: enabled && !isGuest,
    hasContent,
    changesByItself: true,
  });
  return {
    coins: useAppSelector(knownCoins),
    reload: load.reload,
    /** For a view of the balance: given once that has got no answer. */
    onRetry: load.isLost ? load.reload : undefined,
  };
}
