import { useScreenCalls } from '@/components';
import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { useFlashSaleCountdown } from '@/features/catalogue/flashSale/countdown';
import { useSaleInBasket } from '@/features/catalogue/flashSale/endedSale';
import { isSwitchOn } from '@/features/settings/switches';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

/** Never fails: without an answer there is no sale. */
export const loadFlashSale = (): Thunk => async (dispatch, getState) => {
  if (!isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'roduz')) return;
  await handleAsync(dispatch(getCampaignFlashSale()));
};

/** For a page with the sale's card: fetches the campaign at both its ends, and lets go of items that it no longer has. */
export function useJoinSale(isLoading: boolean) {
  const { ask } = useScreenCalls();
  const refetch = () => ask(loadFlashSale());
  const sale = useFlashSaleCountdown({ refetch, onEnd: refetch });
  useSaleInBasket(isLoading);
  return sale;
}
