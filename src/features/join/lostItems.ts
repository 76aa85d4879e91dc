import { showNotice } from '@/components';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import { dropEndedSale, showSaleEnd } from '@/features/catalogue/flashSale/endedSale';
import { draftLines } from '@/features/orders/placing/lines';
import { isFromSale } from '@/features/payment/join/catalogue';
import { orderAddOn } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { returnToPackages } from './onward';

/** A resumed order may hold what is no longer on offer. Trying again would never help, so the user gets a way on. */
export const letGoOfLostItems = (): Thunk => async (dispatch, getState) => {
  const lost = draftLines(getState()).filter(line => !line.item);
  if (lost.some(line => isFromSale(getState(), line))) {
    dispatch(dropEndedSale());
    void dispatch(showSaleEnd());
  }
  const isPackageLost = lost.some(({ group }) => group === 'bundle' || group === 'bundleFS');
  const toppings = lost.filter(({ group }) => group === 'addon').map(({ key }) => key);
  if (toppings.length > 0) {
    const { order, products } = getState();
    const kept = Object.entries(order.draft.addon ?? {}).filter(([key]) => !toppings.includes(key));
    dispatch(orderAddOn(pricedGroup(Object.fromEntries(kept), products.known.toppings)));
    // What has been said about the package stays on show.
    if (!isPackageLost) dispatch(showNotice('toppingElsewhere', { type: 'reminder' }));
  }
  if (isPackageLost) returnToPackages();
};
