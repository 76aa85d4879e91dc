import { createContext, use } from 'react';
import type { LoadState } from '@/components';
import type { MiniGameRequest } from '@/features/web/gamesPortal';
import type { RouteName } from '@/navigation/routes';
import { doNothing } from '@/store/shapes';
import type { FlashSaleBanner } from '@/store/slices/flashsale';

/** What a dashboard hands its tab bar and tabs. The sale's seconds are not in it: `FlashSaleClock` ticks by itself. */
export interface DashboardValues {
  isSoldOut: boolean;
  benefitType: string;
  /** One campaign or none; a guest has none. */
  bannerFlashSale: FlashSaleBanner[];
  loadingGetFlashSale: boolean;
  /** Nobody knows yet whether a sale or an unpaid order will stand above the cards. */
  isTopAwaited: boolean;
  isWhiteNavbar: boolean;
  isRenderNavbar: boolean;
  isUnreadNotification: boolean;
  /** The load of credit and quota. A pull runs `initUsagePlan`. */
  quota: LoadState;
  /** Answers whether the quota has come. */
  initUsagePlan: () => Promise<boolean>;
  setNavbarTitle: (route: string) => void;
  /** While it is off for the tab in view, the tab bar ignores taps too. */
  setSwipeEnabled: (route: RouteName, isEnabled: boolean) => void;
  navigateToTopupPage: (kind?: string, page?: string) => void;
  navigationToPackageFlashsale: (tab?: string) => void;
  navigateToProfile: () => void;
  navigateToReferral: () => void;
  navigateToNotification: () => void;
  getUriMiniGame: (request: MiniGameRequest) => string;
}

export const withoutDashboard: DashboardValues = {
  isSoldOut: true,
  benefitType: '',
  bannerFlashSale: [],
  loadingGetFlashSale: false,
  isTopAwaited: false,
  isWhiteNavbar: true,
  isRenderNavbar: true,
  isUnreadNotification: false,
  quota: { isLoading: false, isLost: false, reload: doNothing },
  initUsagePlan: async () => false,
  setNavbarTitle: doNothing,
  setSwipeEnabled: doNothing,
  navigateToTopupPage: doNothing,
  navigationToPackageFlashsale: doNothing,
  navigateToProfile: doNothing,
  navigateToReferral: doNothing,
  navigateToNotification: doNothing,
  getUriMiniGame: () => '',
};

export const DashboardContext = createContext(withoutDashboard);

export const useDashboard = () => use(DashboardContext);
