import { usePaging } from '@/components';
import { useCoins } from '@/features/loyalty/coins';
import { useSwitch } from '@/features/settings/switches';
import { useLostSettings } from '@/features/startSettings/useShelf';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { mergeMonths } from '../rules';
import { loadHistoryPage } from '../steps';
import { useStampBalance } from '../useStampBalance';
import { HistoryKStamp } from '../views/HistoryKStamp';

export function KStampHistory({ navigation }: ScreenProps) {
  const lang = useLanguage();
  const profileKstamp = useAppSelector(state => state.kstamp.profile);
  const { coins } = useCoins();
  const isOn = useSwitch('KSTAMP_MISSION');
  const lostSwitches = useLostSettings(isOn ? [] : ['switches']);
  const balance = useStampBalance(isOn);
  const paging = usePaging(loadHistoryPage, {
    enabled: isOn,
    rowsOf: page => page.data,
    isLast: page => page.currentPage >= page.to,
  });

  return (
    <HistoryKStamp
      lang={lang}
      balance={{ ...balance, ...lostSwitches }}
      profileKstamp={profileKstamp}
      kCoinBalance={coins}
      dataTransaction={mergeMonths(paging.rows)}
      paging={{ ...paging, ...lostSwitches }}
      onPressBack={() => navigation.goBack()}
      navigateToMission={() => AppRouteNavigate('KSTAMP', { screen: 'DAILYMISSION' })}
      navigateToTrade={() => AppRouteNavigate('KSTAMP', { screen: 'REDEEMKSTAMP' })}
    />
  );
}
