import { createContext, useContext } from 'react';
import { doNothing } from '@/store/shapes';
import type { LoyaltyProfile } from '@/store/slices/loyalty';

type RewardList = {
  goBack: () => void;
  loyaltyProfile: LoyaltyProfile | null;
  /** The height of the tab bar. */
  bottomLayout: number;
  setBottomLayout: (height: number) => void;
};

export const RewardContext = createContext<RewardList>({
  goBack: doNothing,
  loyaltyProfile: null,
  bottomLayout: 0,
  setBottomLayout: doNothing,
});

export const useRewardList = () => useContext(RewardContext);
