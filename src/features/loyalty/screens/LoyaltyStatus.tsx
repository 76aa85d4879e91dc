import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, Loaded, METRICS, sheet, useInsets, useLoad } from '@/components';
import { CONST } from '@/config/CONST';
import { nameOfLevel } from '@/features/account/levels';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { RewardItem } from '@/store/rewardRecords';
import { setSelectedReward } from '@/store/slices/loyalty';
import { DL_LOYALTY } from '@/utils/constants';
import { getRewardList } from '../actions';
import { useCoins } from '../coins';
import { rewardFields } from '../rewards/reports';
import { pushFrom } from '../rewards/routes';
import { Highlights } from '../status/Highlights';
import { highlightsOf } from '../status/rules';
import { BadgeLoyaltyStatus } from '../views/BadgeLoyaltyStatus';
import { HEADER_OVERLAP, HeaderLoyaltyStatus } from '../views/HeaderLoyaltyStatus';
import { HeaderSectionLoyalty } from '../views/HeaderSectionLoyalty';
import { LevelPage } from '../views/LevelPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    LOYALTYSTATUS: { deeplinkType?: string | null };
  }
}

function openCatalogue() {
  Analytic.onPressStatusKPageSeeAllRewards();
  AppRouteNavigate('LOYALTYREWARDLIST');
}

function openHistory() {
  Analytic.onPressHistorykCoin();
  AppRouteNavigate('KCOINHISTORY');
}

export function LoyaltyStatus({ navigation, route: { params } }: ScreenProps<'LOYALTYSTATUS'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const { coins, onRetry } = useCoins();
  const catalogue = useAppSelector(state => state.loyalty.reward);
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;

  const level = loyalty?.title[language] ?? '';
  const kCoin = loyalty?.kcoin ?? 0;
  const highlights = highlightsOf(catalogue);
  const load = useLoad(getRewardList(), { hasContent: catalogue.length > 0 });

  function openTiers() {
    Analytic.onPressStatusKTiering({ tiering_level: level, kCoin: String(kCoin) });
    AppRouteNavigate('MEMBERSHIPSTATUS');
  }

  function openInformation() {
    Analytic.onClickMoreInfoPerkora({ level, kCoin });
    AppRouteNavigate('WEBVIEWPAGE', { uri: CONST.url.perkora, isWhite: true });
  }

  function openReward(reward: RewardItem) {
    dispatch(setSelectedReward(reward));
    Analytic.onPressStatusKPageRewards(rewardFields(reward, language));
    pushFrom(navigation)('DETAILLOYALTYREWARD', { packageId: String(reward.packageId) });
  }

  const open = useEffectEvent(() => {
    Analytic.onLoadStatusKScreen({ level, kCoin: String(kCoin) });
    if (params?.deeplinkType === DL_LOYALTY) openTiers();
  });
  useEffect(() => open(), []);

  return (
    <LevelPage
      title="perkora.navbar"
      barColor={loyalty?.progressBarColor}
      groundColor={Color.grey15}
      fadeDistance={100}
      onBack={() => navigation.goBack()}
    >
      <HeaderLoyaltyStatus
        loyalty={loyalty}
        language={language}
        titleNextLv={loyalty ? nameOfLevel(loyalty.level + 1, language) : ''}
        onPressMoreInfo={openInformation}
        onPressButtonCheck={openTiers}
      />
      <View style={styles.balance}>
        <BadgeLoyaltyStatus
          loyalty={loyalty}
          coins={coins}
          onRetryCoins={onRetry}
          language={language}
          navigateToPointHistory={openHistory}
        />
      </View>
      <View style={{ paddingBottom }}>
        <HeaderSectionLoyalty title="loyalty.title.letsExchange" onPress={openCatalogue} />
        <Loaded load={{ ...load, isEmpty: false }}>
          <Highlights
            rewards={highlights}
            language={language}
            onPressReward={openReward}
            onPressCatalogue={openCatalogue}
          />
        </Loaded>
      </View>
    </LevelPage>
  );
}

const styles = sheet({
  balance: { margin: METRICS.gutter.s, marginTop: -HEADER_OVERLAP },
});
