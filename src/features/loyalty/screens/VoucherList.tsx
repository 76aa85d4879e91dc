import { Analytic } from '@/analytics/Analytic';
import { useClosing } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import type { RewardItem } from '@/store/rewardRecords';
import { clearAllVoucherList, setSelectedReward } from '@/store/slices/loyalty';
import { useRewardList } from '../rewards/context';
import { RewardGrid, useGridPages } from '../rewards/grids';
import { voucherPage } from '../rewards/pages';
import { rewardFields } from '../rewards/reports';
import { pushFrom } from '../rewards/routes';

export function VoucherList({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { bottomLayout } = useRewardList();
  const paging = useGridPages(voucherPage);
  useClosing(() => dispatch(clearAllVoucherList()));

  function open(reward: RewardItem) {
    dispatch(setSelectedReward(reward));
    Analytic.onClickRewardAtRewardCategory(rewardFields(reward, language));
    pushFrom(navigation)('DETAILLOYALTYREWARD', { packageId: String(reward.packageId) });
  }

  return (
    <RewardGrid rows={paging.rows} paging={paging} language={language} bottomRoom={bottomLayout / 2} onPress={open} />
  );
}
