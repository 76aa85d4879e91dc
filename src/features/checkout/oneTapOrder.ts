import { underCover } from '@/api/underCover';
import { briefly, sideBySide } from '@/components';
import { renewOwnPrice } from '@/features/catalogue/ownPackage';
import { getPackages, getProductRecommendation } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import { wholeAmount } from '@/features/orders/amounts';
import { orderAnew } from '@/features/orders/placing/orderAnew';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { mindingPrices } from '@/features/orders/placing/todaysPrices';
import { refuseSubscription } from '@/features/quota/subscriptions';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import { unlessClosed } from '@/features/startSettings/lineStanding';
import type { BundleItem, ToppingItem } from '@/store/catalogueRecords';
import { clearOrderDraft, orderAddOn, orderPackageRenew } from '@/store/slices/order';
import { noteProducts, setProductType } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { isEmpty } from '@/utils/values';
import { openOrder, type OrderPage } from './openOrder';

export type OneTapProduct = { kind: 'package'; item: BundleItem } | { kind: 'topping'; item: ToppingItem };

export const directOrderPage = (): OrderPage =>
  getValueConfig('vodazo_checkout') === 'new_checkout' ? 'VODAZOCHECKOUT' : 'PAYMENTVODAZO';

const shop = { path: 'vodazo' };

const loadPrices: Thunk<unknown> = (dispatch, getState) => {
  const { bundle, addon } = getState().order.draft;
  const lists = [
    !isEmpty(bundle) && getPackages(shop),
    renewOwnPrice(bundle),
    !isEmpty(bundle) && briefly(getProductRecommendation()),
    !isEmpty(addon) && getTopping(shop),
  ];
  return dispatch(sideBySide(lists));
};

const placeAtTodaysPrice: Thunk<unknown> = mindingPrices(placeOrder('direct'), {
  load: inSilence(loadPrices),
  ifChanged: () => underCover(placeOrder('direct')),
});

/**
 * For a press where no shop shows today's price. The server refuses any other, so what `choose` puts into the draft is
 * then ordered once more at the new one, which the payment page shows.
 */
export const orderDirectly = (choose: Thunk<unknown>) =>
  unlessClosed(
    orderAnew(async dispatch => {
      await dispatch(choose);
      return dispatch(placeAtTodaysPrice);
    }),
  );

/** Orders this product alone and opens the page on which it is paid. Run it with `send`. The cart stays as it is. */
export const orderInOneTap =
  ({ kind, item }: OneTapProduct): Thunk =>
  async (dispatch, _, visit) => {
    if (kind === 'topping' && (await dispatch(refuseSubscription(item.category.name)))) return;
    dispatch(noteProducts(kind === 'package' ? { packages: { [item.id]: item } } : { toppings: { [item.id]: item } }));
    dispatch(setProductType({ [item.id]: kind }));

    const choice = { data: { [item.id]: true }, price: wholeAmount(item.price) };
    const choose: Thunk = async dispatch => {
      dispatch(clearOrderDraft());
      dispatch(kind === 'package' ? orderPackageRenew(choice) : orderAddOn(choice));
    };
    await dispatch(orderDirectly(choose));
    if (visit.isHere()) openOrder(directOrderPage());
  };
