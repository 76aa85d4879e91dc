import type { RequestPayload } from '@/api/types';
import { defaultChoice, type OwnChoice } from '@/features/catalogue/ownPackage';
import {
  getByoPackages,
  getDataCreatePackage,
  getPredefinedPackages,
  getPromoPackages,
} from '@/features/catalogue/packageActions';
import { wholeAmount } from '@/features/orders/amounts';
import { getPackageSetting } from '@/features/settings/actions';
import type { OwnPackageItem } from '@/store/slices/order';
import { setBYOPData, setStashBYOP } from '@/store/slices/products';
import type { RootState, Thunk } from '@/store/types';
import { PACKAGE_BYO } from '@/utils/constants/orders';
import { handleAsync, ownEntry } from '@/utils/values';
import { settleGroup } from '../basket/selection';

const request = { path: 'vodazo' };

export const ownLineOf = ({ order }: RootState): OwnPackageItem | undefined =>
  order.detail?.items?.find(item => item.plan_type === PACKAGE_BYO);

/** Gives the package the making that the edited order holds, and stashes it for a user who leaves without ordering. */
export const initEditPackage = (): Thunk => async (dispatch, getState) => {
  const line = ownLineOf(getState());
  if (!line) return;
  const planId = String(line.plan_id);
  const known = ownEntry(getState().products.known.packages, planId);
  const data = {
    id: planId,
    isBYOP: true,
    title: known?.title ?? line.plan_name,
    price: wholeAmount(line.plan_price),
    data: wholeAmount(line.data ?? known?.data),
    validity: wholeAmount(line.validity ?? known?.validity),
    chargeId: line.charge_id ?? known?.chargeId,
  };
  dispatch(setBYOPData({ planId, data }));
  dispatch(setStashBYOP(getState().products.bundleData[planId]));
};

export const loadOwnPackage =
  (payload?: RequestPayload): Thunk =>
  async dispatch => {
    const sliders = dispatch(getDataCreatePackage());
    await dispatch(getByoPackages({ ...payload, after: sliders }));
  };

function slidersStart(state: RootState, isEdit: boolean): OwnChoice {
  const line = isEdit && ownLineOf(state);
  const ordered = line && state.products.stashBYOP;
  return ordered
    ? { dataQuota: ordered.data, validity: ordered.validity }
    : defaultChoice(state.products.customPackage);
}

/**
 * The lists are stored in turn, since a package in both is a promo. The package of one's own holds up neither:
 * `onSliders` is told where they start as soon as its card can show.
 */
export const loadPackages =
  (isEdit: boolean, onSliders: (start: OwnChoice) => void): Thunk<true> =>
  async (dispatch, getState) => {
    const predefined = dispatch(getPredefinedPackages(request));
    const offers = [
      dispatch(getPromoPackages({ ...request, after: predefined })),
      dispatch(getPackageSetting(request)),
    ];
    const own = handleAsync(dispatch(loadOwnPackage(request))).then(() => onSliders(slidersStart(getState(), isEdit)));
    await Promise.all([...offers, own]);
    await dispatch(settleGroup('bundle'));
    return true;
  };
