/*
 * Turns server records into maps keyed by id and puts them into the store, along with the product
 * kinds found in them. `replaceList` does so for one package list and `storeToppings` for
 * toppings, and both return the map so that the caller can go on with it.
 */
import type { BundleMap, PackageListType } from '@/store/catalogueRecords';
import { clearPackageList, setBundleData, setProductType, setTopping } from '@/store/slices/products';
import type { AppDispatch } from '@/store/types';
import { PACKAGE, TOPPING } from '@/utils/constants/orders';
import type { ServerPackage, ServerTopping } from './answers';
import { byId, kindsOf } from './loading';
import { transformNewBundleItem, transformToppingItem } from './records';

export const toPackages = (records: ServerPackage[], listType: PackageListType) =>
  records.map(record => transformNewBundleItem(record, listType));

export const noteKinds = (packages: BundleMap) => setProductType(kindsOf(packages, PACKAGE));

/** The user may be choosing from the list, so it stays until the new one is there. */
export const replaceList = (listType: PackageListType, records: ServerPackage[]) => (dispatch: AppDispatch) => {
  const packages = byId(toPackages(records, listType));
  // The new map is complete by now, so a record that makes the transform throw leaves the old list
  // in the store.
  dispatch(clearPackageList(listType));
  dispatch(setBundleData(packages));
  dispatch(noteKinds(packages));
  return packages;
};

export function storeToppings(dispatch: AppDispatch, records: ServerTopping[]) {
  const toppings = byId(records.map(transformToppingItem));
  dispatch(setTopping(toppings));
  dispatch(setProductType(kindsOf(toppings, TOPPING)));
  return toppings;
}
