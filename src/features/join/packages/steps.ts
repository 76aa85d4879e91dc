import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { showPopup } from '@/components';
import { splitBundleItems } from '@/features/catalogue/lists';
import {
  defaultChoice,
  getPricePackageBYOP,
  initEditPackage,
  loadOwnPackage,
  ownLineOf,
  storeOwnPackage,
  type OwnChoice,
} from '@/features/catalogue/ownPackage';
import { getPredefinedPackages, getPromoPackages } from '@/features/catalogue/packageActions';
import type { BundleItem } from '@/store/catalogueRecords';
import { orderPackage, setOrderPackageFS } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { ACC_ORDERED } from '@/utils/constants';
import { DL_FLASHSALE, DL_RODUZ_PACKAGE, DL_RODUZ_TOPPING, DL_SELECT_ADDON } from '@/utils/constants/links';
import { PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { handleAsync, ownEntry } from '@/utils/values';

const draftPackageId = ({ order }: RootState) => Object.keys(order.draft.bundle ?? {}).at(0);

export const loadLists = (): Thunk<true> => async dispatch => {
  const predefined = dispatch(getPredefinedPackages());
  await dispatch(getPromoPackages({ after: predefined }));
  return true;
};

export const reloadPopup = (reload: () => void) =>
  showPopup({
    type: 'unknown',
    title: 'roduzSelectProducts.popupProductError.title',
    desc: 'roduzSelectProducts.popupProductError.desc',
    leftButtonTitle: 'roduzSelectProducts.button.reload',
    onPressLeft: reload,
  });

const makingOf = ({ data, validity }: BundleItem): OwnChoice => ({ dataQuota: data, validity });

/** Answers where the sliders start: at what the order holds, if it holds a package of one's own. */
export const setupBYOP =
  (isEdit: boolean): Thunk<OwnChoice> =>
  async (dispatch, getState) => {
    const state = getState();
    // The profile learns of a first order only at its next fetch.
    const line = (isEdit || state.profile.accountStatus === ACC_ORDERED) && ownLineOf(state);
    if (!line) return defaultChoice(state.products.customPackage);
    await dispatch(initEditPackage());
    const choice = makingOf(getState().products.bundleData[line.plan_id]);
    const [priced] = await handleAsync(dispatch(getPricePackageBYOP(choice)));
    if (priced) await dispatch(storeOwnPackage(priced));
    return choice;
  };

export const initBYOP =
  (isEdit: boolean): Thunk<OwnChoice> =>
  async (dispatch, getState) => {
    await dispatch(loadOwnPackage());
    const chosen = ownEntry(getState().products.known.packages, draftPackageId(getState()));
    return chosen?.isBYOP ? makingOf(chosen) : dispatch(setupBYOP(isEdit));
  };

export const selectPackage =
  (item: BundleItem): Thunk =>
  async dispatch => {
    const { id, title: name, price } = item;
    const product = { id: String(id), name, image: 'image', price, taxonomy: [item.isBYOP ? PACKAGE_BYO : PACKAGE] };
    Analytic.onSelectPackageRODUZ({ package_id: id });
    dynatrace.userSelectDataQuota(item);
    dispatch(orderPackage({ data: { [id]: true }, price }));
    dispatch(setOrderPackageFS({ data: {}, price: 0 }));
    insider.choosePackageRoduz(product);
    insider.itemAddToCart(product, 'roduz');
  };

function getSelectedBundle({ products, lbo }: RootState, planId?: string) {
  const { predefinedBundle, promoBundle } = splitBundleItems(products.bundleData);
  const offered = [...predefinedBundle, ...promoBundle, ...(lbo.packageList ?? [])];
  return offered.find(item => String(item.id) === String(planId) && item.isActive);
}

/** The package that a link chooses for the user, once the lists hold it. */
export function linkedPackage(state: RootState, type = '', planId?: string) {
  if (type === DL_RODUZ_PACKAGE) return getSelectedBundle(state, planId);
  const leadsToAddOns = [DL_RODUZ_TOPPING, DL_SELECT_ADDON, DL_FLASHSALE].includes(type);
  if (leadsToAddOns && state.profile.accountStatus === ACC_ORDERED)
    return getSelectedBundle(state, draftPackageId(state));
}
