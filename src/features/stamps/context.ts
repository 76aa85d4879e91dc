import { createContext, useContext } from 'react';
import { doNothing } from '@/store/shapes';
import type { KstampMerchandise } from '@/store/slices/kstamp';

interface KstampValues {
  loadingMerchandise: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  setModalConfirmation: (item: KstampMerchandise) => void;
  setPopUpInsufficient: () => void;
  navigateToKtainment: (category: string) => void;
  goBack: () => void;
}

export const KstampContext = createContext<KstampValues>({
  loadingMerchandise: false,
  refreshing: false,
  onRefresh: doNothing,
  setModalConfirmation: doNothing,
  setPopUpInsufficient: doNothing,
  navigateToKtainment: doNothing,
  goBack: doNothing,
});

export const useKstamp = () => useContext(KstampContext);
