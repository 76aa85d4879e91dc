import { useLoad } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useLanguage } from '@/store/hooks';
import type { RewardItem } from '@/store/rewardRecords';
import type { Thunk } from '@/store/types';
import { REWARD_REDEEMED } from '@/utils/constants';
import { getRewardDetail } from '../actions';
import { RewardUnavailable } from '../rewards/RewardUnavailable';
import { rewardLinks } from '../rewards/routes';
import { useRelatedRewards } from '../rewards/useRelatedRewards';
import { RewardDetail } from '../views/RewardDetail';

declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILVOUCHERREWARD: { packageid?: string | number };
  }
}

const loadVoucher =
  (package_id: string | number): Thunk<RewardItem> =>
  async dispatch =>
    (await dispatch(getRewardDetail({ package_id }))).data;

export function DetailVoucherReward({ navigation, route: { params } }: ScreenProps<'DETAILVOUCHERREWARD'>) {
  const language = useLanguage();
  const packageId = params?.packageid ?? '';
  const goBack = () => navigation.goBack();

  const load = useLoad(loadVoucher(packageId), { key: packageId });
  const reward = load.data;
  const isFetching = load.isLoading || load.isRefreshing;
  const related = useRelatedRewards(reward, isFetching);
  const hasEnded = !!reward?.isVoucherUsageEnded;

  function refresh() {
    load.refresh();
    related.refresh();
  }

  if (load.isLost) return <RewardUnavailable onBack={goBack} onRetry={load.reload} />;

  return (
    <RewardDetail
      lang={language}
      reward={reward}
      variant={REWARD_REDEEMED}
      isLoading={isFetching}
      relatedReward={related.relatedReward}
      isLoadingRelated={related.isLoadingRelated}
      notesImage={hasEnded ? 'loyalty.title.expiredVoucherCode' : ''}
      isImageDisabled={hasEnded}
      goBack={goBack}
      onRefresh={refresh}
      {...rewardLinks(navigation)}
    />
  );
}
