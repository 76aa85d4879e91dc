import { showPopup } from '@/components';
import { fetchRenewSale, fetchSale } from '@/features/catalogue/flashSale/actions';
import { isSaleOver } from '@/features/catalogue/flashSale/endedSale';
import { AppGoBack } from '@/navigation/reference';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import { clearOrderFS } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { getIsTrue, handleAsync } from '@/utils/values';
import { orderOnScreen } from './paymentRequest';
import { flashSaleOverPopup } from './popups';

/** Without the sale's items, which the shop would tell of once more. */
export const leaveSale =
  (leave: () => void = AppGoBack): Thunk =>
  async (dispatch, _, visit) => {
    dispatch(clearOrderFS());
    dispatch(clearDataFlashSale());
    if (visit.isHere()) leave();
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
      const [, failure] = await handleAsync(dispatch(shop === 'renew' ? fetchRenewSale() : fetchSale()));
      if (!isSaleOver(getState()) || failure !== undefined) return false;
    }
    dispatch(showPopup(flashSaleOverPopup(onChooseOther ?? (() => dispatch(leaveSale())))));
    return true;
  };
