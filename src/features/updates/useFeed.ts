import { useState } from 'react';
import { useLoad } from '@/components';
import { getStatus } from '@/features/settings/actions';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { Thunk } from '@/store/types';

const getUpdateStatus: Thunk<true> = (dispatch, getState) =>
  dispatch(getStatus({ skipVersion: getState().setting.skipVersion }));

const withSecondAttempt =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  dispatch =>
    dispatch(step).catch(() => dispatch(step));

/** Status, cards and shortcuts come side by side. Maintenance ends them all, and after it they start again. */
export function useFeed<Cards>(loadCards: Thunk<Cards>, loadShortcuts: Thunk<unknown>) {
  const language = useLanguage();
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const enabled = !isMaintenance;
  const status = useLoad(getUpdateStatus, { enabled });
  const hasStatus = status.data === true && !status.isRunning;
  const insight = useLoad(withSecondAttempt(loadCards), { enabled, key: language });
  const shortcuts = useLoad(loadShortcuts, { enabled, key: language });

  const hasCards = insight.data !== undefined && !insight.isRunning && !insight.hasFailed;
  const stored = useAppSelector(state => state.dashboard.insightLatest);
  // Until the page's own have come, the store may hold a guest's.
  const [cards, setCards] = useState<InsightLatestItem[]>([]);
  if (hasCards && stored !== cards) setCards(stored);

  return {
    hasStatus,
    hasCards,
    answer: insight.data,
    cards,
    isLoadingCards: cards.length === 0 && insight.isLoading,
    isLost: cards.length === 0 && insight.hasFailed,
    isLoadingShortcuts: shortcuts.isLoading,
    refreshing: insight.isRefreshing,
    reloadStatus: status.reload,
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
