import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import type { ToppingItem } from '@/store/catalogueRecords';
import type { FlashSaleItem } from '@/store/slices/flashsale';
import { setOrderAddonFSToCart, setOrderAddonToCart } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { ownEntry } from '@/utils/values';
import { toppingOnSale } from '../flashSale/endedSale';
import { quotaText } from '../displayTexts';
import { pricedGroup } from './steps';

const inBoth = (text: string) => ({ id: text, en: text });

/** A sale's record has one language, no category and no terms. */
function asTopping(item: FlashSaleItem): ToppingItem {
  const description = inBoth(item.popup.htmlDesc || item.popup.desc || '');
  return {
    id: item.id,
    type: 'package',
    title: inBoth(item.title),
    description,
    price: item.price,
    unit: inBoth(quotaText(item)),
    validity: item.validity,
    category: { name: '' },
    toppingDetail: { description, tnc: inBoth('') },
  };
}

function onSale(state: RootState, id: string) {
  const item = state.profile.isActivated ? toppingOnSale(state, id) : undefined;
  return item && asTopping(item);
}

export const findTopping = (state: RootState, id: string) =>
  ownEntry(state.products.addonData, id) ?? onSale(state, id);

export const addToppingToCart =
  (shown: ToppingItem): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    const { profile, flashsale } = state;
    const { toppings } = state.products.known;
    const { cart } = state.order;
    const id = String(shown.id);
    const product = { id, image: 'image', taxonomy: ['topping'] };

    if (!profile.isActivated) {
      const name = shown.title.id;
      const record = { ...product, name, price: shown.price, pulsa: 0, topping: name };
      const group = pricedGroup({ ...cart.addon, [id]: true }, toppings);
      insider.chooseToppingRoduz(record);
      insider.itemAddToCart(record, 'roduz');
      dynatrace.userSelectTopping({ topping: group.data, price: group.price });
      dispatch(setOrderAddonToCart(group));
      return;
    }

    const sale = onSale(state, id);
    const topping = sale ?? ownEntry(toppings, id) ?? shown;
    const { name } = topping.category;
    Analytic.onSelectToppingVODAZO({
      topping_name: name,
      topping_ID: topping.id,
      topping_variant: topping.title[profile.languagePreference],
      topping_promo: 'No',
    });
    insider.itemAddToCart({ ...product, name, price: topping.price }, 'vodazo');
    dynatrace.userSelectToppingVodazo(topping);

    if (sale) dispatch(setOrderAddonFSToCart(pricedGroup({ ...cart.addonFS, [id]: true }, flashsale.toppingDataFS)));
    else dispatch(setOrderAddonToCart(pricedGroup({ ...cart.addon, [id]: true }, toppings)));
  };
