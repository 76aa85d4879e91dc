import { showPopup } from '@/components';
import { CONST } from '@/config/CONST';
import { wholeAmount } from '@/features/orders/amounts';
import type { TextKey } from '@/languages/types';
import type { ProductId } from '@/store/catalogueRecords';
import type { NonTelcoItem, NonTelcoMap, NonTelcoSelectedVariant } from '@/store/nonTelcoRecords';
import { doNothing } from '@/store/shapes';
import { orderNonTelco, setOrderNonTelcoToCart, type NonTelcoCartLine } from '@/store/slices/order';
import type { AppDispatch, RootState } from '@/store/types';

type Lines = Record<string, NonTelcoCartLine>;

const priced = (data: Lines, list: NonTelcoMap) => ({
  data,
  price: Object.keys(data).reduce((sum, id) => sum + wholeAmount(list[id]?.price), 0),
});

const without = (lines: Lines | null, ids: string[]) =>
  Object.fromEntries(Object.entries(lines ?? {}).filter(([id]) => !ids.includes(id)));

export const isListed = ({ nontelco }: RootState, id: ProductId) => Object.hasOwn(nontelco.listNonTelcoItem, id);

export function cartLineOf(
  { id = '', merchandiseData: goods }: Partial<NonTelcoItem>,
  { sku = '', stock = 0, variant_id = '', attribute = [] }: Partial<NonTelcoSelectedVariant>,
  weight: string | number,
): NonTelcoCartLine {
  return { id, selected: { sku, stock, variant_id, attribute, weight, merchandise_id: goods?.merchandiseId ?? '' } };
}

export const tellGoodsAreGone = (desc: TextKey = 'nontelco.gone.desc') =>
  showPopup({ type: 'unknown', title: 'nontelco.gone.title', desc, leftButtonTitle: 'button.okay' });

/** False, after a popup, for goods that the full list does not hold: they have no price. */
export const putGoodsInCart = (line: NonTelcoCartLine) => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  if (!isListed(state, line.id)) {
    dispatch(tellGoodsAreGone());
    return false;
  }
  const others = CONST.NONTELCO.IS_SINGLE_PURCHASE ? {} : state.order.cart.nontelco;
  dispatch(setOrderNonTelcoToCart(priced({ ...others, [line.id]: line }, state.nontelco.listNonTelcoItem)));
  return true;
};

/** An order takes one line of goods, so the user is asked before another one gives way to this item's. */
export const replacingOtherGoods =
  (id: ProductId, write: () => unknown) => (dispatch: AppDispatch, getState: () => RootState) => {
    const others = Object.keys(without(getState().order.cart.nontelco, [String(id)]));
    if (!CONST.NONTELCO.IS_SINGLE_PURCHASE || others.length === 0) return void write();
    dispatch(
      showPopup({
        variant: 2,
        isHideImage: true,
        title: 'nontelco.popup.confirmation.title',
        desc: 'nontelco.popup.confirmation.desc',
        leftButtonTitle: 'nontelco.popup.confirmation.buttonPrimary',
        onPressLeft: doNothing,
        rightButtonTitle: 'nontelco.popup.confirmation.buttonSecondary',
        onPressRight: write,
      }),
    );
  };

export const takeGoodsFromCart = (id: ProductId) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { order, nontelco } = getState();
  dispatch(setOrderNonTelcoToCart(priced(without(order.cart.nontelco, [String(id)]), nontelco.listNonTelcoItem)));
};

/** Such goods would count in the total, have no line to be removed by, and stop every order. */
export const dropUnlistedGoods = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const { cart, draft } = state.order;
  const gone = Object.keys(cart.nontelco ?? {}).filter(id => !isListed(state, id));
  if (gone.length === 0) return;
  const rest = (lines: Lines | null) => priced(without(lines, gone), state.nontelco.listNonTelcoItem);
  dispatch(setOrderNonTelcoToCart(rest(cart.nontelco)));
  if (draft.nontelco) dispatch(orderNonTelco(rest(draft.nontelco)));
  dispatch(tellGoodsAreGone('nontelco.gone.fromCart'));
};
