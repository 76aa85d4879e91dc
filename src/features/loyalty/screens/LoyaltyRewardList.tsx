import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { timeAndDate } from '@/analytics/stamps';
import { logFailure, useLoad, useReturnTime, useScreenCalls } from '@/components';
import { activateLocation, loadLocationOffers } from '@/features/nearby/locationAccess';
import { warningIfMocked } from '@/features/nearby/popups';
import { isSwitchOn, useSwitch } from '@/features/settings/switches';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { RewardItem } from '@/store/rewardRecords';
import { setSelectedReward, setSelectedRewardLBO } from '@/store/slices/loyalty';
import type { Thunk } from '@/store/types';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';
import { getRewardList, getSelectedBrandList } from '../actions';
import { useCoins } from '../coins';
import { LoyaltyRewardListView } from '../rewards/LoyaltyRewardListView';
import { rewardEventParams } from '../rewards/reports';
import { pushFrom } from '../rewards/routes';

const { GRANTED } = PERMISSION_RESULT_TYPE;

const loadRewards =
  (isOpening: boolean): Thunk =>
  async (dispatch, getState) => {
    await dispatch(getRewardList());
    if (!isSwitchOn(getState().setting.featureStatus, 'LBO_REWARD', 'vodazo')) return;
    // To look for the position is to ask for it, and whoever only comes back has pressed nothing.
    if (!isOpening && (await Permission.checkPermission(PERMISSION_TYPE.location)) !== GRANTED) return;
    const nearby = loadLocationOffers({ showLocationDialog: false });
    dispatch<Promise<unknown>>(isOpening ? warningIfMocked(nearby) : nearby).catch(logFailure);
  };

export function LoyaltyRewardList({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const balance = useCoins();
  const groups = useAppSelector(state => state.loyalty.reward);
  const brands = useAppSelector(state => state.loyalty.selectedBrandList);
  const { rewardsList: nearby, isLoading, isLost, currentLocation, permission } = useAppSelector(state => state.lbo);
  const { ask } = useScreenCalls();
  const push = pushFrom(navigation);

  const isOpening = useReturnTime() === 0;
  const rewardLoad = useLoad(loadRewards(isOpening), { hasContent: groups.length > 0 });
  const brandLoad = useLoad(getSelectedBrandList({ params: { is_selected: true } }), {
    enabled: useSwitch('REWARD_MERCHANT'),
  });

  const report = useEffectEvent(() => Analytic.onLoadRewardLoyaltyPage({ loyalty_points: loyalty?.kcoin ?? 0 }));
  useEffect(() => void report(), []);

  function refresh() {
    balance.reload();
    rewardLoad.refresh();
    brandLoad.refresh();
  }

  function openReward(reward: RewardItem, isLBO?: boolean) {
    dispatch(isLBO ? setSelectedRewardLBO(reward) : setSelectedReward(reward));
    const params = rewardEventParams(reward, language);
    if (reward.isHighlight) Analytic.onClickPromoReward(params);
    else Analytic.onClickRewardAtRewardList(params);
    push('DETAILLOYALTYREWARD', { packageId: String(reward.packageId), isLBO });
  }

  function openCategory(categoryId: RewardItem['categoryId'], categoryName: string) {
    Analytic.onClickSeeAllRewardByCategory({ category: categoryName, ...timeAndDate() });
    push('LISTREWARDBYCATEGORY', { categoryId, categoryName });
  }

  return (
    <LoyaltyRewardListView
      language={language}
      loyalty={loyalty}
      coins={balance.coins}
      onRetryCoins={balance.onRetry}
      groups={groups}
      brands={brands}
      nearby={nearby ?? []}
      nearbyLoad={{
        isLoading: !nearby && isLoading,
        isLost: !nearby && isLost === true && !isLoading,
        reload: () => ask(warningIfMocked(loadLocationOffers())),
      }}
      city={currentLocation.city ?? ''}
      isLocationGranted={permission.location}
      load={rewardLoad}
      isLoading={rewardLoad.isLoading}
      isLoadingBrand={brandLoad.isLoading || brandLoad.isRefreshing}
      refreshing={rewardLoad.isRefreshing || brandLoad.isRefreshing}
      onRefresh={refresh}
      onBack={() => navigation.goBack()}
      onPressHistory={() => push('KCOINHISTORY')}
      onPressLevel={() => push('MEMBERSHIPSTATUS')}
      onPressReward={openReward}
      onPressCategory={openCategory}
      onPressBrand={({ slug }) => push('DETAILBRAND', { slug })}
      onPressAllBrands={() => push('REWARDLIST', { screen: 'BRANDLIST' })}
      onPressAllNearby={() => push('LISTREWARDBYCATEGORY', { categoryType: 'lbo' })}
      onActivateLocation={() => ask(warningIfMocked(activateLocation()))}
    />
  );
}
