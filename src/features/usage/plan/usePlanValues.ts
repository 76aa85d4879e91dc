/*
 * Gathers into one object the store values, page and feature switches that the plan tab is drawn
 * from. `UsagePlan` and `UsagePlanGuest` both call it and spread the result into the view.
 */
import { selectPage } from '@/features/hosts/content/pages';
import { useSwitch } from '@/features/settings/switches';
import { useAppSelector, useLanguage } from '@/store/hooks';

/** What the subscriber's and the guest's tab both draw from the store. */
export function usePlanValues() {
  // May be missing; the optional chains below then make each entry point false.
  const configs = useAppSelector(state => state.setting.globalConfigs);
  // Both switches are read before they are combined: `useSwitch(..) && useSwitch(..)` would skip
  // the second hook whenever the first is off.
  const hasGiftBanner = useSwitch('BANNER_GIFTING');
  const hasGifting = useSwitch('GIFTING');
  return {
    language: useLanguage(),
    credits: useAppSelector(state => state.planRemaining.credits),
    totalQuota: useAppSelector(state => state.planRemaining.totalQuota),
    page: useAppSelector(state => selectPage(state, 'k-plan')),
    loyaltyTieringStatus: useSwitch('LOYALTY_TIERING'),
    isGiftingShown: hasGiftBanner && hasGifting,
    isShowFlashsale: Boolean(configs?.flashsaleEntryPoints?.zAvez),
    isAutorenewalEntrypointEnabled: Boolean(configs?.autorenewalEntryPoints?.zAvez),
    isPhysicalVoucherEntrypointEnabled: Boolean(configs?.physicalVoucherEntryPoints?.zAvez),
  };
}

export type PlanValues = ReturnType<typeof usePlanValues>;
