import { createContext, useContext } from 'react';
import type { LoadState } from '@/components';
import { doNothing } from '@/store/shapes';
import type { KstampMerchandise } from '@/store/slices/kstamp';

interface KstampValues {
  merchandise: LoadState;
  missions: LoadState;
  balance: LoadState;
  dailyGoal: LoadState;
  refreshing: boolean;
  onRefresh: () => void;
  setModalConfirmation: (item: KstampMerchandise) => void;
  setPopUpInsufficient: () => void;
  navigateToKtainment: (category: string) => void;
  goBack: () => void;
}

const settled: LoadState = { isLoading: false, isLost: false, reload: doNothing };

export const KstampContext = createContext<KstampValues>({
  merchandise: settled,
  missions: settled,
  balance: settled,
  dailyGoal: settled,
  refreshing: false,
  onRefresh: doNothing,
  setModalConfirmation: doNothing,
  setPopUpInsufficient: doNothing,
  navigateToKtainment: doNothing,
  goBack: doNothing,
});

export const useKstamp = () => useContext(KstampContext);
