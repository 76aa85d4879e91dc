import { useState } from 'react';
import type { ScreenProps, TabParams } from '@/navigation/routes';
import { RewardContext } from '../rewards/context';
import { RewardListTab } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    REWARDLIST: TabParams<'BRANDLIST' | 'VOUCHERLIST'>;
  }
}

export function RewardList({ navigation }: ScreenProps<'REWARDLIST'>) {
  const [bottomLayout, setBottomLayout] = useState(0);
  return (
    <RewardContext value={{ goBack: () => navigation.goBack(), bottomLayout, setBottomLayout }}>
      <RewardListTab />
    </RewardContext>
  );
}
