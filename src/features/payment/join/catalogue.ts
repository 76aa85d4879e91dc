import { briefly, withRetries } from '@/components';
import { getCredits } from '@/features/catalogue/creditActions';
import { fetchSale } from '@/features/catalogue/flashSale/actions';
import { renewOwnPrice } from '@/features/catalogue/ownPackage';
import { loadPackages } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import { activateGPSLocation } from '@/features/nearby/locationOffers';
import { draftLines, type Line } from '@/features/orders/placing/lines';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { mindingPrices, tellPrice } from '@/features/orders/placing/todaysPrices';
import { isSwitchOn } from '@/features/settings/switches';
import type { RootState, Thunk } from '@/store/types';
import { FORCE_UPDATE, MAINTENANCE } from '@/utils/constants';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';

/** An order is made anew from the catalogue's records, which nobody has loaded on the way to a change of method. */
export const loadJoinCatalogue = () =>
  withRetries(async dispatch => {
    try {
      await Promise.all([dispatch(getTopping()), dispatch(getCredits()), dispatch(loadPackages())]);
    } catch (failure) {
      if (failure !== MAINTENANCE && failure !== FORCE_UPDATE) throw failure;
    }
  });

/** A draft that was rebuilt from its order holds a sale's package among the others. */
export const isFromSale = ({ order }: RootState, { group, key }: Line) =>
  group === 'bundleFS' ||
  group === 'addonFS' ||
  order.detail?.items.some(item => String(item.plan_id) === key && item.is_flash_sale === 1) === true;

const loadProducts =
  (isWanted: (line: Line) => boolean): Thunk =>
  async (dispatch, getState) => {
    const lines = draftLines(getState()).filter(isWanted);
    const groups = new Set(lines.map(({ group }) => group));
    await Promise.all([
      groups.has('bundle') && dispatch(loadPackages()),
      groups.has('bundle') && dispatch(renewOwnPrice(getState().order.draft.bundle)),
      groups.has('addon') && dispatch(getTopping()),
      groups.has('credits') && dispatch(getCredits()),
      lines.some(line => isFromSale(getState(), line)) && dispatch(fetchSale()),
    ]);
  };

const findOffersHere: Thunk = async (_, getState) => {
  if (!isSwitchOn(getState().setting.featureStatus, 'LBO_CAMPAIGN', 'roduz')) return;
  if ((await Permission.checkPermission(PERMISSION_TYPE.location)) !== PERMISSION_RESULT_TYPE.GRANTED) return;
  await activateGPSLocation({ type: 'roduz', showLocationDialog: false });
};

/** `placeOrder` for a first SIM card. */
export const placeJoinOrder =
  (...placing: Parameters<typeof placeOrder>): ReturnType<typeof placeOrder> =>
  async (dispatch, getState) => {
    // What was chosen in an earlier run of the app stands in lists that this one may have lost.
    await dispatch(loadProducts(({ item }) => !item));
    if (draftLines(getState()).some(({ item }) => !item)) await dispatch(briefly(findOffersHere));
    const prices = { load: briefly(loadProducts(() => true)), ifChanged: tellPrice };
    return dispatch(mindingPrices(placeOrder(...placing), prices));
  };
