import { Analytic } from '@/analytics/Analytic';
import { storeOwnPackage, type PricedChoice } from '@/features/catalogue/ownPackage';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import type { BundleItem } from '@/store/catalogueRecords';
import { forceCloseProductDetail, setProductDetail } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { packageLink, tellIfGone } from '../basket/links';
import { isChosen, togglePackage } from '../basket/selection';
import type { ShopLink } from '../VodazoContext';

export interface PackageSequel {
  submitOrder: () => void;
  navigateToCart: () => void;
  openSliders: () => void;
}

/** Only a toggle takes a package out. */
type Deed = 'toggle' | 'add' | 'buy';

const act =
  (item: BundleItem, deed: Deed, sequel: PackageSequel): Thunk =>
  async (dispatch, getState) => {
    const isHeld = isChosen(getState(), 'bundle', item.id);
    if (isHeld && deed === 'toggle') return dispatch(togglePackage(item));
    if (item.isBYOP) {
      Analytic.onSelectBYOPVODAZO();
      Analytic.onConfigureBYOPVODAZO();
      return sequel.openSliders();
    }
    if (!isHeld) await dispatch(togglePackage(item));
    if (deed === 'buy') sequel.submitOrder();
  };

/** A package with a notice goes in only once that is accepted. */
export const choosePackage =
  (item: BundleItem, deed: Deed, sequel: PackageSequel): Thunk =>
  async (dispatch, getState) => {
    function goOn() {
      if (getState().products.detail.show) dispatch(forceCloseProductDetail());
      return dispatch(act(item, deed, sequel));
    }
    if (!item.isPopup || isChosen(getState(), 'bundle', item.id)) return goOn();
    dispatch(showPackageNotice(item, goOn));
  };

export const showPackage =
  (item: BundleItem, sequel: PackageSequel): Thunk =>
  async dispatch => {
    dispatch(
      setProductDetail({
        data: item,
        type: PREDEFINED_PACKAGE,
        closeOnPress: !item.isPopup,
        onPressCart: sequel.navigateToCart,
        onPressSecondary: () => dispatch(choosePackage(item, 'toggle', sequel)),
        onPressPrimary: () => dispatch(choosePackage(item, 'buy', sequel)),
      }),
    );
  };

export const chooseOffer =
  (offer: BundleItem, deed: Deed, sequel: PackageSequel): Thunk =>
  async (dispatch, getState) => {
    await dispatch(choosePackage(offer, deed, sequel));
    const map = getState().lbo.currentLocation.city;
    Analytic.onLboVodazoPackageSelect({ map, package_id: offer.id, package_name: offer.planName });
  };

export const addOwnPackage =
  (priced: PricedChoice): Thunk =>
  async (dispatch, getState) => {
    const item = await dispatch(storeOwnPackage(priced));
    if (!isChosen(getState(), 'bundle', item.id)) await dispatch(togglePackage(item));
  };

/** `submitOrder` is what the link itself may do; the sequel is for the buttons that it shows. */
export const validateDeeplink =
  (link: ShopLink, sequel: PackageSequel, submitOrder = sequel.submitOrder): Thunk =>
  async (dispatch, getState) => {
    const found = packageLink(link, getState().products.bundleData);
    if (!found) return;
    if (!found.item) return dispatch(tellIfGone(link));
    if (found.deed === 'show') return dispatch(showPackage(found.item, sequel));
    const own = { ...sequel, submitOrder };
    if (found.deed === 'buyWithoutNotice') return dispatch(act(found.item, 'buy', own));
    return dispatch(choosePackage(found.item, found.deed, own));
  };
