import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import type { BundleItem, ToppingItem } from '@/store/catalogueRecords';
import { clearOrderDetail, clearOrderDraft, orderAddOn, orderPackageRenew } from '@/store/slices/order';
import { setBundleData, setProductType, setTopping } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { wholeAmount } from './amounts';
import { openOrder, type OrderPage } from './openOrder';
import { placeOrder } from './placing/placeOrder';

export type OneTapProduct = { kind: 'package'; item: BundleItem } | { kind: 'topping'; item: ToppingItem };

/** For an order that does not come from the cart. An abandoned order would lend the same plan its flash-sale mark. */
export const beginDirectOrder = (): Thunk => async dispatch => {
  dispatch(clearOrderDraft());
  dispatch(clearOrderDetail());
};

export const directOrderPage = (): OrderPage =>
  getValueConfig('vodazo_checkout') === 'new_checkout' ? 'VODAZOCHECKOUT' : 'PAYMENTVODAZO';

/** Orders this product alone and opens the page on which it is paid. Run it with `send`. The cart stays as it is. */
export const orderInOneTap =
  ({ kind, item }: OneTapProduct): Thunk =>
  async (dispatch, _, visit) => {
    const choice = { data: { [item.id]: true }, price: wholeAmount(item.price) };
    await dispatch(beginDirectOrder());
    // Other screens empty the catalogue while the dashboard still shows the card.
    dispatch(kind === 'package' ? setBundleData({ [item.id]: item }) : setTopping({ [item.id]: item }));
    dispatch(setProductType({ [item.id]: kind }));
    dispatch(kind === 'package' ? orderPackageRenew(choice) : orderAddOn(choice));

    await dispatch(placeOrder('direct'));
    if (visit.isHere()) openOrder(directOrderPage());
  };
