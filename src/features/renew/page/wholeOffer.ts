import { isServersOwn } from '@/api/failures';
import { useLoad } from '@/components';
import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { getProductRecommendation } from '@/features/catalogue/packageActions';
import { isSwitchOn } from '@/features/settings/switches';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';

const loadOtherOffers: Thunk<true> = async (dispatch, getState) => {
  const hasSale = isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'vodazo');
  const recommendations = dispatch(getProductRecommendation()).catch((failure: unknown) => {
    // A refusal says that there are none.
    if (!isServersOwn(failure)) throw failure;
  });
  await Promise.all([hasSale && dispatch(fetchRenewSale()), recommendations]);
  return true;
};

/**
 * What a link asks for may be missing in the shop's own lists, and still be on sale: at the flash sale, as a
 * recommendation or in the user's city. False until these have come as well.
 */
export function useWholeOffer(isMissing: boolean) {
  const hasSearchedCity = useAppSelector(({ lbo }) => !lbo.isLoading && !lbo.isLost);
  const { data } = useLoad(loadOtherOffers, { enabled: isMissing });
  return !isMissing || (data === true && hasSearchedCity);
}
