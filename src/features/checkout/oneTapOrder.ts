import { wholeAmount } from '@/features/orders/amounts';
import { orderAnew } from '@/features/orders/placing/orderAnew';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import type { BundleItem, ToppingItem } from '@/store/catalogueRecords';
import { clearOrderDraft, orderAddOn, orderPackageRenew } from '@/store/slices/order';
import { noteProducts, setProductType } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { openOrder, type OrderPage } from './openOrder';

export type OneTapProduct = { kind: 'package'; item: BundleItem } | { kind: 'topping'; item: ToppingItem };

export const directOrderPage = (): OrderPage =>
  getValueConfig('vodazo_checkout') === 'new_checkout' ? 'VODAZOCHECKOUT' : 'PAYMENTVODAZO';

/** Orders this product alone and opens the page on which it is paid. Run it with `send`. The cart stays as it is. */
export const orderInOneTap =
  ({ kind, item }: OneTapProduct): Thunk =>
  async (dispatch, _, visit) => {
    dispatch(noteProducts(kind === 'package' ? { packages: { [item.id]: item } } : { toppings: { [item.id]: item } }));
    dispatch(setProductType({ [item.id]: kind }));

    const choice = { data: { [item.id]: true }, price: wholeAmount(item.price) };
    const order: Thunk<unknown> = async run => {
      run(clearOrderDraft());
      run(kind === 'package' ? orderPackageRenew(choice) : orderAddOn(choice));
      return run(placeOrder('direct'));
    };
    await dispatch(orderAnew(order));
    if (visit.isHere()) openOrder(directOrderPage());
  };
