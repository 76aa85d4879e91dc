import { usePaging } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { mergeMonths } from '../rules';
import { selectCoins } from '../selectors';
import { loadHistoryPage } from '../steps';
import { HistoryKStamp } from '../views/HistoryKStamp';

export function KStampHistory({ navigation }: ScreenProps) {
  const lang = useLanguage();
  const profileKstamp = useAppSelector(state => state.kstamp.profile);
  const kCoinBalance = useAppSelector(selectCoins);
  const paging = usePaging(loadHistoryPage, {
    enabled: useSwitch('KSTAMP_MISSION'),
    rowsOf: page => page.data,
    isLast: page => page.currentPage >= page.to,
  });

  return (
    <HistoryKStamp
      lang={lang}
      profileKstamp={profileKstamp}
      kCoinBalance={kCoinBalance}
      dataTransaction={mergeMonths(paging.rows)}
      isLoadingTransaction={paging.isLoading}
      isLoadingMore={paging.isLoadingMore}
      hasFailed={paging.hasFailed}
      onPressRetry={paging.reload}
      noLoadMore={paging.hasEnded}
      onLoadData={paging.loadMore}
      onPressBack={() => navigation.goBack()}
      navigateToMission={() => AppRouteNavigate('KSTAMP', { screen: 'DAILYMISSION' })}
      navigateToTrade={() => AppRouteNavigate('KSTAMP', { screen: 'REDEEMKSTAMP' })}
    />
  );
}
