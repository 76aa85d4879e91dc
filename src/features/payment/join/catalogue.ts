import { getCredits } from '@/features/catalogue/creditActions';
import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { SERVER_ERROR } from '@/features/catalogue/loading';
import { loadPackages } from '@/features/catalogue/packageActions';
import { withRetries } from '@/features/catalogue/retries';
import { getTopping } from '@/features/catalogue/toppingActions';
import { draftLines } from '@/features/orders/placing/lines';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import type { Thunk } from '@/store/types';
import { FORCE_UPDATE, MAINTENANCE } from '@/utils/constants';

/** An order is made anew from the catalogue's records, which nobody has loaded on the way to a change of method. */
export const loadJoinCatalogue = () =>
  withRetries(async dispatch => {
    try {
      await Promise.all([dispatch(getTopping()), dispatch(getCredits()), dispatch(loadPackages())]);
    } catch (failure) {
      if (failure !== MAINTENANCE && failure !== FORCE_UPDATE) throw failure;
    }
  });

const loadSale: Thunk = async dispatch => {
  await dispatch(getCampaignFlashSale()).catch((failure: unknown) => {
    // Without a sale there is nothing more to load.
    if (failure !== SERVER_ERROR) throw failure;
  });
};

/** What was chosen in an earlier run of the app stands in lists that this one may have lost. */
const loadMissingProducts: Thunk = async (dispatch, getState) => {
  const missing = new Set(draftLines(getState()).map(({ item, group }) => (item ? undefined : group)));
  await Promise.all([
    missing.has('bundle') && dispatch(loadPackages()),
    missing.has('addon') && dispatch(getTopping()),
    missing.has('credits') && dispatch(getCredits()),
    (missing.has('bundleFS') || missing.has('addonFS')) && dispatch(loadSale),
  ]);
};

/** `placeOrder` for a first SIM card. */
export const placeJoinOrder =
  (...placing: Parameters<typeof placeOrder>): ReturnType<typeof placeOrder> =>
  async dispatch => {
    await dispatch(loadMissingProducts);
    return dispatch(placeOrder(...placing));
  };
