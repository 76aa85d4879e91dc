import { useRef } from 'react';
import { useHasPassed, useScreenCalls } from '@/components';
import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { useFlashSaleCountdown } from '@/features/catalogue/flashSale/countdown';
import { useSaleInBasket, type dropEndedSale } from '@/features/catalogue/flashSale/endedSale';
import { isSwitchOn } from '@/features/settings/switches';
import { useAppDispatch } from '@/store/hooks';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

/** Never fails: without an answer the sale stays as it is known. */
export const loadFlashSale = (): Thunk => async (dispatch, getState) => {
  if (!isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'roduz')) return;
  await handleAsync(dispatch(getCampaignFlashSale()));
};

/** For a page with the sale's card: fetches the campaign at both its ends, and lets go of items that it no longer has. */
export function useJoinSale(isLoading: boolean, drop: typeof dropEndedSale) {
  const dispatch = useAppDispatch();
  const { ask } = useScreenCalls();
  const refetch = () => ask(loadFlashSale());
  const lastEnd = useRef<string | number>(undefined);
  const sale = useFlashSaleCountdown({
    refetch,
    onEnd() {
      dispatch(clearDataFlashSale());
      // The server may go on listing a campaign that is over by the phone's clock.
      if (lastEnd.current !== sale?.endFSTime) refetch();
      lastEnd.current = sale?.endFSTime;
    },
  });
  useSaleInBasket(isLoading, drop);
  return useHasPassed(sale?.endFSTime) ? undefined : sale;
}
