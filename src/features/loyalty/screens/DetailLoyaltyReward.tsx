import { useEffect, useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { logFailure, useForeground, useLoad, useOneAtATime, useScreenCalls } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { openAppSettings } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import type { RewardItem } from '@/store/rewardRecords';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { REWARD_DEFAULT } from '@/utils/constants';
import { useCoins } from '../coins';
import { getOfferData } from '../offerwall';
import { exitToOtherRewards, findReward, type WantedReward } from '../rewards/finding';
import { redeemOrTellWhy } from '../rewards/redeeming';
import { RewardUnavailable } from '../rewards/RewardUnavailable';
import { rewardEventParams } from '../rewards/reports';
import { rewardLinks } from '../rewards/routes';
import { getValueButton } from '../rewards/rules';
import { rewardPath, shareRewards } from '../rewards/sharing';
import { useRelatedRewards } from '../rewards/useRelatedRewards';
import { ModalConfirmationRedeem } from '../views/ModalConfirmationRedeem';
import { RewardDetail } from '../views/RewardDetail';

declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILLOYALTYREWARD: WantedReward;
  }
}

export function DetailLoyaltyReward({ navigation, route: { params } }: ScreenProps<'DETAILLOYALTYREWARD'>) {
  const language = useLanguage();
  const balance = useCoins();
  const isCovered = useAppSelector(state => state.popup.isShow || state.modal.isShow);
  const { ask, commit } = useScreenCalls();
  const oneAtATime = useOneAtATime();
  const [modalVisible, setModalVisible] = useState(false);
  const [isInSettings, setInSettings] = useState(false);
  const isAsking = useRef(false);

  const isLBO = params?.isLBO ?? false;
  const isDeeplinkLBO = params?.isDeeplinkLBO ?? false;
  const wanted = { ...params, isLBO, isDeeplinkLBO };

  function onOpenSettings() {
    setInSettings(true);
    openAppSettings().catch(logFailure);
  }

  const load = useLoad(findReward(wanted, { onOpenSettings, onExit: () => ask(exitToOtherRewards()) }), {
    key: wanted,
    // Another load would ask for the position again.
    renews: !isDeeplinkLBO,
  });
  // Holds until the reward is loaded again.
  const [refused, setRefused] = useState<{ of?: RewardItem; now: RewardItem }>();
  const reward = refused && refused.of === load.data ? refused.now : load.data;
  const isFetching = load.isLoading || load.isRefreshing;
  const related = useRelatedRewards(isLBO && !isDeeplinkLBO ? undefined : reward, isFetching);
  const obstacle = getValueButton(reward, balance.coins);
  const isGone = !!reward && !reward.isAvailable;

  useEffect(() => void Analytic.onLoadDetailLoyaltyReward(), []);
  useLoad(getOfferData, { enabled: useSwitch('ZOZE_MISSION') });
  useForeground(() => {
    if (isInSettings) load.reload();
    setInSettings(false);
  });

  function refresh() {
    balance.reload();
    if (isLBO || isDeeplinkLBO) return;
    load.refresh();
    related.refresh();
  }

  function askToConfirm() {
    if (!reward || !navigation.isFocused()) return;
    Analytic.onClickRedeemLoyaltyReward(rewardEventParams(reward, language));
    isAsking.current = true;
    setModalVisible(true);
  }

  // The sheet's buttons can still be hit while it slides out.
  function answer(isConfirmed: boolean) {
    if (!reward || !isAsking.current) return;
    isAsking.current = false;
    setModalVisible(false);
    if (isConfirmed) commit(redeemOrTellWhy(reward), { onDone: now => now && setRefused({ of: load.data, now }) });
    else Analytic.onClickCancelRedeemLoyaltyReward(rewardEventParams(reward, language));
  }

  const goBack = () => navigation.goBack();
  if (!reward && !isFetching && !isCovered) return <RewardUnavailable onBack={goBack} onRetry={load.reload} />;

  return (
    <>
      <RewardDetail
        lang={language}
        reward={reward}
        variant={REWARD_DEFAULT}
        isLoading={isFetching || !reward}
        relatedReward={related.relatedReward}
        isLoadingRelated={related.isLoadingRelated}
        notesImage={isGone ? 'title.empty' : ''}
        isImageDisabled={isGone}
        notesButton={obstacle}
        isButtonDisabled={obstacle !== ''}
        goBack={goBack}
        onRefresh={refresh}
        onPressShare={() => reward && oneAtATime(() => shareRewards(rewardPath(reward)))}
        onPressButton={askToConfirm}
        {...rewardLinks(navigation)}
      />
      <ModalConfirmationRedeem
        lang={language}
        modalVisible={modalVisible}
        kCoinAmount={reward?.kcoin || 0}
        onCancelPress={() => answer(false)}
        onConfirmPress={() => answer(true)}
      />
    </>
  );
}
