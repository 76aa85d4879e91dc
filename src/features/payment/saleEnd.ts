import { showPopup } from '@/components';
import { fetchRenewSale, getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { isSaleOver } from '@/features/catalogue/flashSale/endedSale';
import { SERVER_ERROR } from '@/features/catalogue/loading';
import { AppGoBack } from '@/navigation/reference';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import { setLoading } from '@/store/slices/modal';
import { clearOrderFS } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { getIsTrue } from '@/utils/values';
import { orderOnScreen } from './paymentRequest';
import { flashSaleOverPopup } from './popups';

const backToShop: Thunk = async (dispatch, _, visit) => {
  dispatch(clearOrderFS());
  dispatch(clearDataFlashSale());
  if (visit.isHere()) AppGoBack();
};

/**
 * True when the order holds an offer whose sale is over, and the user has been told. A sale that was never loaded is
 * asked for first; while it cannot be had, the server decides.
 */
export const stopIfSaleEnded =
  (shop: 'renew' | 'join', onChooseOther?: () => unknown): Thunk<boolean> =>
  async (dispatch, getState) => {
    if (!getIsTrue(orderOnScreen(getState()).is_flash_sale) || !isSaleOver(getState())) return false;
    if (getState().flashsale.banner.length === 0) {
      const request = shop === 'renew' ? fetchRenewSale() : getCampaignFlashSale();
      const failure = await dispatch(request).then(
        () => undefined,
        (reason: unknown) => reason,
      );
      if (!isSaleOver(getState()) || (failure !== undefined && failure !== SERVER_ERROR)) return false;
    }
    dispatch(setLoading(false));
    dispatch(showPopup(flashSaleOverPopup(onChooseOther ?? (() => dispatch(backToShop)))));
    return true;
  };
