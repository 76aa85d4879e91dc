import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import type { ProductId } from '@/store/catalogueRecords';
import { setOrderAddonFSToCart, setOrderAddonToCart } from '@/store/slices/order';
import { setPopUp } from '@/store/slices/popup';
import { doNothing } from '@/store/shapes';
import type { AppDispatch, RootState } from '@/store/types';
import { NETFLIX, YOUTUBE_PREMIUM } from '@/utils/constants/orders';
import { categoryNamed, mapToppingCategoryHandler } from './grouping';

export type ToppingGroupPress = { name: string; title: string; isRecommendation?: boolean };

export type ToppingSheet = 'toppingRegion' | 'toppingCategory' | 'netflix';

const ROAMING = 'roaming';

function isSubscriptionBlocked({ products, planRemaining }: RootState, name: string) {
  if (!categoryNamed(products.toppingCategory, name)?.isSinglePurchase) return false;
  const { toppingList } = mapToppingCategoryHandler(products.addonData, products.toppingCategory);
  const isOnSale = toppingList.some(topping => topping.category.name === name);
  return !isOnSale || !!planRemaining.detailQuota?.addon?.some(held => held.addonCategory?.toLowerCase() === name);
}

/** Answers the sheet that the press opens, if any. */
export const pressCategory =
  ({ name, title, isRecommendation }: ToppingGroupPress) =>
  (dispatch: AppDispatch, getState: () => RootState): ToppingSheet | undefined => {
    if (!name) return undefined;
    if (name === ROAMING) return 'toppingRegion';
    if (isRecommendation) Analytic.onSelectToppingRecVODAZO({ recommendation_type: title });
    else Analytic.onSelectToppingGroupVODAZO({ topping_type: title });

    const isBlocked = isSubscriptionBlocked(getState(), name);
    if (isBlocked && name === NETFLIX) return 'netflix';
    if (!isBlocked || name !== YOUTUBE_PREMIUM) return 'toppingCategory';
    dispatch(
      setPopUp({
        variant: 2,
        isShow: true,
        type: 'youtubePremium',
        title: 'popup.title.youtubePremium',
        desc: 'popup.desc.youtubePremium',
        leftButtonTitle: 'button.ok',
        withIconClose: true,
        imageStyle: { width: 152, height: 152, marginTop: 24 },
        onPressLeft: doNothing,
        onPressClose: doNothing,
      }),
    );
    return undefined;
  };

/** Where a topping lies in the cart, or would go. One that is in at its usual price stays in that group. */
export function placeOfTopping({ order: { cart }, flashsale }: RootState, id: ProductId, takesSale: boolean) {
  const isSale = takesSale && Object.hasOwn(flashsale.toppingDataFS, id) && !cart.addon?.[id];
  const selection = (isSale ? cart.addonFS : cart.addon) ?? {};
  return { isSale, selection, isHeld: Object.hasOwn(selection, id) };
}

function describe({ products, flashsale, profile }: RootState, id: ProductId, isSale: boolean) {
  if (isSale) {
    const record = flashsale.toppingDataFS[id];
    return { record, name: record.title, variant: record.title };
  }
  if (!Object.hasOwn(products.addonData, id)) return undefined;
  const record = products.addonData[id];
  return { record, name: record.category.name, variant: record.title[profile.languagePreference] };
}

export const toggleTopping =
  (id: ProductId, { takesSale = true } = {}) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const { isSale, selection, isHeld } = placeOfTopping(state, id, takesSale);
    const topping = describe(state, id, isSale);
    if (!topping) return;

    const { record, name, variant } = topping;
    const report = { topping_name: name, topping_ID: record.id, topping_variant: variant, topping_promo: 'No' };
    const product = { id: String(record.id), name, image: 'image', price: record.price, taxonomy: ['topping'] };
    const data = { ...selection };
    if (isHeld) {
      delete data[id];
      insider.itemRemoveFromCart(product);
      Analytic.onRemoveToppingVODAZO(report);
    } else {
      data[id] = true;
      insider.itemAddToCart(product, 'vodazo');
      Analytic.onSelectToppingVODAZO(report);
      dynatrace.userSelectToppingVodazo(record);
    }
    if (isSale) dispatch(setOrderAddonFSToCart(pricedGroup(data, state.flashsale.toppingDataFS)));
    else dispatch(setOrderAddonToCart(pricedGroup(data, state.products.addonData)));
  };
