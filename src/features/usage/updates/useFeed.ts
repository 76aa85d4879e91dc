/*
 * Runs the loads behind the updates feed in order and keeps the last good cards on show. The
 * status load gates the other two, and cards reach the screen through the store, with a local copy
 * bridging each reload.
 */
import { useState } from 'react';
import { useLoad } from '@/components';
import { getStatus } from '@/features/settings/actions';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { Thunk } from '@/store/types';

const getUpdateStatus: Thunk<true> = (dispatch, getState) =>
  dispatch(getStatus({ skipVersion: getState().setting.skipVersion }));

/**
 * Dispatches the step once more after a failure; a second failure reaches the caller.
 */
const withSecondAttempt =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  dispatch =>
    dispatch(step).catch(() => dispatch(step));

/** The status first, then cards and shortcuts side by side. After maintenance it all starts again. */
export function useFeed<Cards>(loadCards: Thunk<Cards>, loadShortcuts: Thunk<unknown>) {
  const language = useLanguage();
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  // Disabled during maintenance and enabled again when it ends, which is what sets the chain off
  // anew.
  const status = useLoad(getUpdateStatus, { enabled: !isMaintenance });
  const hasStatus = status.data === true;
  const insight = useLoad(withSecondAttempt(loadCards), { enabled: hasStatus, key: language });
  const shortcuts = useLoad(loadShortcuts, { enabled: hasStatus, key: language });

  // Data left from before does not count while a refresh runs or after it has failed.
  const hasCards = insight.data !== undefined && !insight.isRefreshing && !insight.hasFailed;
  const stored = useAppSelector(state => state.dashboard.insightLatest);
  const isEmptied = useAppSelector(state => state.dashboard.loading.insightLatest);
  // Every load empties the stored list first. The last good one stays on show meanwhile.
  const [cards, setCards] = useState<InsightLatestItem[]>([]);
  // Setting state during render makes React render again at once, before children show the old
  // list. The comparison by reference ends the loop: after the update `stored === cards`.
  if (hasCards && !isEmptied && stored !== cards) setCards(stored);

  // Loading and loss are reported only while there are no cards; a failed refresh leaves the old
  // ones in place.
  return {
    hasStatus,
    hasCards,
    answer: insight.data,
    cards,
    isLoadingCards: cards.length === 0 && (status.isLoading || insight.isLoading),
    isLost: cards.length === 0 && (status.isLost || insight.hasFailed),
    isLoadingShortcuts: status.isLoading || shortcuts.isLoading,
    refreshing: insight.isRefreshing,
    reloadStatus: status.reload,
    // Without a status the other loads are still disabled, so the status has to be asked for again
    // as well.
    refresh() {
      if (!hasStatus) status.reload();
      shortcuts.reload();
      insight.refresh();
    },
  };
}

export type Feed = Pick<
  ReturnType<typeof useFeed>,
  'isLoadingCards' | 'isLost' | 'isLoadingShortcuts' | 'refreshing' | 'cards'
>;
