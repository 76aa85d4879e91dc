import { dynatrace } from '@/analytics/dynatrace';
import { underCover } from '@/api/underCover';
import { showPopup } from '@/components';
import { getNonTelcoListItem } from '@/features/catalogue/goods/actions';
import {
  cartLineOf,
  isListed,
  putGoodsInCart,
  replacingOtherGoods,
  takeGoodsFromCart,
  tellGoodsAreGone,
} from '@/features/catalogue/goods/goodsCart';
import { splitBundleItems } from '@/features/catalogue/lists';
import { getPredefinedPackages } from '@/features/catalogue/packageActions';
import { submitCart } from '@/features/checkout/submitCart';
import { countCartItems } from '@/features/catalogue/detail/steps';
import type { NonTelcoItem, NonTelcoMap } from '@/store/nonTelcoRecords';
import { setPopUpVariant, setSelectedVariant } from '@/store/slices/nontelco';
import { forceCloseProductDetail } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { ownEntry } from '@/utils/values';
import { isChoiceInStock, isSoldOut } from '@/features/catalogue/goods/variants';

const soldOutPopup = {
  type: 'unknown',
  title: 'nontelco.soldOut.linkTitle',
  desc: 'nontelco.soldOut.linkDesc',
  leftButtonTitle: 'button.okay',
} as const;

/** With `buy` the item is bought as soon as its line is written. Run it with `ask`. */
export const addItemToCart =
  (item: NonTelcoItem, buy?: () => unknown): Thunk =>
  async (dispatch, getState, visit) => {
    const { isNoVariant, selectedVariant: preset, variantStock, weight } = item.merchandiseData;
    // The page of a link may have come without the list, which names the price.
    if (!isListed(getState(), item.id)) {
      await dispatch(underCover(getNonTelcoListItem()));
      if (!visit.isHere()) return;
    }
    if (!isListed(getState(), item.id)) return void dispatch(tellGoodsAreGone());
    if (isSoldOut(item.merchandiseData)) return void dispatch(showPopup(soldOutPopup));

    function goOn() {
      dispatch(forceCloseProductDetail());
      buy?.();
    }

    if (isNoVariant) {
      const put = () => dispatch(putGoodsInCart(cartLineOf(item, preset, weight))) && goOn();
      return dispatch(replacingOtherGoods(item.id, put));
    }
    const { order, nontelco } = getState();
    const isHeld = Object.hasOwn(order.cart.nontelco ?? {}, item.id);
    if (!isHeld && !isChoiceInStock(variantStock, nontelco.selectedVariant[item.id]))
      dispatch(setSelectedVariant({ [item.id]: {} }));
    dispatch(setPopUpVariant({ isVisible: true, data: item, type: buy ? 'buy' : 'cart', onPressButton: goOn }));
  };

export const toggleGoods =
  (item: NonTelcoItem): Thunk =>
  async (dispatch, getState) => {
    if (getState().order.cart.nontelco?.[item.id]) dispatch(takeGoodsFromCart(item.id));
    else await dispatch(addItemToCart(item));
  };

/** False when there was nothing to order. */
export const orderFromShop =
  (isEdit: boolean): Thunk<boolean> =>
  async (dispatch, getState) => {
    if (countCartItems(getState().order.cart) === 0) return false;
    dynatrace.userSubmitOrderVodazo();
    await dispatch(submitCart({ isEdit }));
    return true;
  };

/** The product sheet suggests these packages beside an item. */
export const fetchDataPredefined = (): Thunk => async (dispatch, getState) => {
  if (splitBundleItems(getState().products.bundleData).predefinedBundle.length > 0) return;
  await dispatch(getPredefinedPackages({ path: 'vodazo' }));
};

export const findGoods = (list: NonTelcoMap, idOrSlug: string) =>
  ownEntry(list, idOrSlug) ?? Object.values(list).find(({ slug }) => slug === idOrSlug);
