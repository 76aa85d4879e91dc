import { useEffect, useState } from 'react';
import { useBlur, useLoad, useUpToDate } from '@/components';
import { getProductRecommendation } from '@/features/catalogue/packageActions';
import { getLastThreeTransaction } from '@/features/history/actions';
import { sectionOf } from '@/features/hosts/content/pages';
import { useQuotaRefresh } from '@/features/hosts/useQuotaRefresh';
import { useSwitch } from '@/features/settings/switches';
import { useBuyingCheck } from '@/features/startSettings/lineStanding';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { SettingPage } from '@/store/slices/dashboard';
import { clearPackageRecommendation } from '@/store/slices/products';
import { setIsShowPopupSuspendReqSim } from '@/store/slices/setting';
import { HISTORY_SECTION } from './rules';
import { announceObstacle } from './steps';

/** Nothing is asked for before the tab's first visit. */
export function usePlanLoads(page?: SettingPage) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const refreshQuota = useQuotaRefresh();
  const isRecommending = useSwitch('PRODUCT_RECOMMENDATION');
  const [refreshing, setRefreshing] = useState(false);
  const [isVisited, setVisited] = useState(false);

  const recommendations = useLoad(getProductRecommendation(), {
    key: language,
    enabled: isVisited && isRecommending,
  });
  const lastPurchases = useUpToDate('lastPurchases', getLastThreeTransaction(), {
    // Names and dates are stored in the language that they were asked for in.
    key: language,
    enabled: isVisited && Boolean(sectionOf(page, HISTORY_SECTION)?.isShowSection),
    hasContent: useAppSelector(state => state.transaction.lastThree.length > 0),
    asksAtOpening: true,
  });

  useEffect(() => void dispatch(clearPackageRecommendation()), [dispatch]);
  useBuyingCheck(() => {
    if (dispatch(announceObstacle())) return;
    setVisited(true);
    if (!recommendations.data?.length && !recommendations.isLoading) recommendations.reload();
  });
  useBlur(() => dispatch(setIsShowPopupSuspendReqSim(false)));

  async function onRefresh() {
    if (refreshing) return;
    setRefreshing(true);
    recommendations.reload();
    lastPurchases.reload();
    await refreshQuota();
    setRefreshing(false);
  }

  return { recommendations, lastPurchases, refreshing, onRefresh };
}
