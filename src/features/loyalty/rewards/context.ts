import { createContext, useContext } from 'react';
import { doNothing } from '@/store/shapes';

type RewardList = {
  goBack: () => void;
  /** The height of the tab bar. */
  bottomLayout: number;
  setBottomLayout: (height: number) => void;
};

export const RewardContext = createContext<RewardList>({
  goBack: doNothing,
  bottomLayout: 0,
  setBottomLayout: doNothing,
});

export const useRewardList = () => useContext(RewardContext);
