import type { BundleItem, BundleMap } from '@/store/catalogueRecords';
import type { SelectionMap } from '@/store/slices/order';
import {
  setBundleData,
  setCredits,
  setLboDataToBundleData,
  setReplaceTopping,
  setTopping,
} from '@/store/slices/products';
import type { AppDispatch, RootState, Thunk } from '@/store/types';

type Products = RootState['products'];

/** A newcomer's package goes straight into the draft. */
type Holder = 'cart' | 'draft';

const chosen = <Item>(records: Record<string, Item>, selection: SelectionMap | null) =>
  Object.fromEntries(Object.entries(records).filter(([key]) => selection?.[key]));

/** It shows in no list until a load lists it again. */
const unlisted = (item: BundleItem) => ({ ...item, isPromo: false, isPredefined: false, isRecommendation: false });

/** Gives the basket's packages back what they had in `earlier`: a lost record, or the making of one's own. */
export const restorePackages =
  (earlier: BundleMap, holder: Holder = 'cart') =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { order, products } = getState();
    for (const [id, held] of Object.entries(chosen(earlier, order[holder].bundle))) {
      const current = products.bundleData[id];
      const { data, validity, price, chargeId } = held;
      if (!current) dispatch(setBundleData({ [id]: unlisted(held) }));
      else if (held.isBYOP && !current.chargeId) {
        dispatch(setBundleData({ [id]: { ...current, data, validity, price, chargeId } }));
      }
    }
  };

/** A draft is ordered from its products' records, and the gift pages drop them all. */
export const restoreDraftRecords = (earlier: Products) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { order, products } = getState();
  dispatch(restorePackages(earlier.bundleData, 'draft'));
  dispatch(setTopping(chosen(earlier.addonData, order.draft.addon)));
  dispatch(setCredits({ ...products.creditData, ...chosen(earlier.creditData, order.draft.credits) }));
};

/** A list's load drops its records at once and replaces them when the answer comes. The user may choose in between. */
export const keepingBasket =
  <Result>(load: Thunk<Result>, holder?: Holder): Thunk<Result> =>
  (dispatch, getState, visit) => {
    const keeping = (action: Parameters<AppDispatch>[0]) => {
      const earlier = getState().products.bundleData;
      const result = dispatch(action);
      dispatch(restorePackages(earlier, holder));
      return result;
    };
    return load(keeping as AppDispatch, getState, visit);
  };

/** The gift pages empty the catalogue, or fill it with their own. */
export const restoreAfterGifting =
  (earlier: Products): Thunk =>
  async (dispatch, getState) => {
    const { order, products, lbo } = getState();
    // Toppings are only ever added, and the shop would go on listing those that are sold as gifts alone.
    dispatch(setReplaceTopping({}));
    dispatch(setLboDataToBundleData({ packageList: lbo.packageList, toppingList: lbo.toppingList }));
    dispatch(setBundleData(chosen(earlier.bundleData, order.cart.bundle)));
    dispatch(setTopping(chosen(earlier.addonData, order.cart.addon)));
    dispatch(setCredits({ ...products.creditData, ...chosen(earlier.creditData, order.cart.credit) }));
  };
