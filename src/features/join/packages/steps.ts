import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { showPopup } from '@/components';
import { splitBundleItems } from '@/features/catalogue/lists';
import { loadOwnPackage, ownLineOf, restoreOrderedPackage } from '@/features/catalogue/ownPackage';
import type { BundleItem } from '@/store/catalogueRecords';
import { orderPackage, setOrderPackageFS } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { ACC_ORDERED } from '@/utils/constants';
import { DL_FLASHSALE, DL_RODUZ_PACKAGE, DL_RODUZ_TOPPING, DL_SELECT_ADDON } from '@/utils/constants/links';
import { PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { ownEntry } from '@/utils/values';

const draftPackageId = ({ order }: RootState) => Object.keys(order.draft.bundle ?? {}).at(0);

export const reloadPopup = (reload: () => void) =>
  showPopup({
    type: 'unknown',
    title: 'roduzSelectProducts.popupProductError.title',
    desc: 'roduzSelectProducts.popupProductError.desc',
    leftButtonTitle: 'roduzSelectProducts.button.reload',
    onPressLeft: reload,
  });

const chosenPackage = (state: RootState) => ownEntry(state.products.known.packages, draftPackageId(state));

// The profile learns of a first order only at its next fetch.
const isOrdered = (state: RootState, isEdit: boolean) =>
  (isEdit || state.profile.accountStatus === ACC_ORDERED) && ownLineOf(state) !== undefined;

/** The package of one's own that the draft holds, or else the order. */
export function heldOwnPackage(state: RootState, isEdit: boolean) {
  const chosen = chosenPackage(state);
  if (chosen?.isBYOP) return chosen;
  return isOrdered(state, isEdit) ? state.products.stashBYOP : null;
}

export const restoreOwnPackage =
  (isEdit: boolean): Thunk =>
  async (dispatch, getState) => {
    if (isOrdered(getState(), isEdit)) await dispatch(restoreOrderedPackage());
  };

export const loadOwnAsOrdered =
  (isEdit: boolean): Thunk<true> =>
  async (dispatch, getState) => {
    await dispatch(loadOwnPackage());
    // The list's own record has neither size nor price yet.
    if (!chosenPackage(getState())?.chargeId) await dispatch(restoreOwnPackage(isEdit));
    return true;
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
