import { useEffect, useState } from 'react';
import { tellNotRefreshed, useFocus, useLoad, useWhileInFront } from '@/components';
import { getProductRecommendation } from '@/features/catalogue/packageActions';
import { getLastThreeTransaction } from '@/features/history/actions';
import { sectionOf } from '@/features/hosts/content/pages';
import { useDashboard } from '@/features/hosts/dashboard';
import { useSwitch } from '@/features/settings/switches';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import type { SettingPage } from '@/store/slices/dashboard';
import { clearPackageRecommendation } from '@/store/slices/products';
import { store } from '@/store/store';
import { HISTORY_SECTION } from './rules';
import { announceObstacle } from './steps';

const next = (round: number) => round + 1;

/** Nothing is asked for before the tab's first visit, and after that only what is missing or pulled for. */
export function usePlanLoads(page?: SettingPage) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { initUsagePlan } = useDashboard();
  const isRecommending = useSwitch('PRODUCT_RECOMMENDATION');
  const whileInFront = useWhileInFront();
  const [refreshing, setRefreshing] = useState(false);
  const [isVisited, setVisited] = useState(false);
  // Rounds rather than calls: the page's sections may arrive after the visit.
  const [historyRound, setHistoryRound] = useState(0);
  // The stored history may be older than this tab, and its names and dates are in the language of that time.
  const [historyLanguage, setHistoryLanguage] = useState(language);
  if (historyLanguage !== language) {
    setHistoryLanguage(language);
    setHistoryRound(next);
  }

  const recommendations = useLoad(getProductRecommendation(), {
    key: language,
    enabled: isVisited && isRecommending,
  });
  useLoad(getLastThreeTransaction(), {
    key: historyRound,
    enabled: historyRound > 0 && Boolean(sectionOf(page, HISTORY_SECTION)?.isShowSection),
  });

  useEffect(() => void dispatch(clearPackageRecommendation()), [dispatch]);
  useFocus(() => {
    if (dispatch(announceObstacle())) return;
    setVisited(true);
    if (!recommendations.data?.length && !recommendations.isLoading) recommendations.reload();
    if (store.getState().transaction.lastThree.length === 0) setHistoryRound(next);
  });

  async function onRefresh() {
    if (refreshing) return;
    setRefreshing(true);
    if (!(await initUsagePlan())) whileInFront(() => dispatch(tellNotRefreshed()))();
    recommendations.reload();
    setHistoryRound(next);
    setRefreshing(false);
  }

  return { recommendations, refreshing, onRefresh };
}
