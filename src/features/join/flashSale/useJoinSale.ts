import { useEffect } from 'react';
import { useHasFocus, useScreenCalls } from '@/components';
import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { useFlashSaleCountdown } from '@/features/catalogue/flashSale/countdown';
import { hasEndedOffer } from '@/features/catalogue/flashSale/endedSale';
import { isSwitchOn } from '@/features/settings/switches';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearOrderFS } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

/** Never fails: without an answer there is no sale. */
export const loadFlashSale = (): Thunk => async (dispatch, getState) => {
  if (!isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'roduz')) return;
  await handleAsync(dispatch(getCampaignFlashSale()));
};

/** For a page with the sale's card: fetches the campaign at both its ends, and lets go of items that it no longer has. */
export function useJoinSale(isLoading: boolean) {
  const dispatch = useAppDispatch();
  const { ask } = useScreenCalls();
  const refetch = () => ask(loadFlashSale());
  const sale = useFlashSaleCountdown({ refetch, onEnd: refetch });

  const isInFront = useHasFocus();
  const holdsEndedOffer = useAppSelector(hasEndedOffer);
  useEffect(() => {
    if (isInFront && holdsEndedOffer && !isLoading) dispatch(clearOrderFS());
  }, [dispatch, isInFront, holdsEndedOffer, isLoading]);

  return sale;
}
