import { showPopup } from '@/components';
import { isSubscriptionBlocked } from '@/features/quota/subscriptions';
import { isSwitchOn } from '@/features/settings/switches';
import type { BundleMap, ToppingMap } from '@/store/catalogueRecords';
import type { RootState, Thunk } from '@/store/types';
import {
  DL_SLUG_CREDIT_CART,
  DL_SLUG_CREDIT_CHECKOUT,
  DL_SLUG_PACKAGE_CART,
  DL_SLUG_PACKAGE_CHECKOUT,
  DL_SLUG_PACKAGE_DETAIL,
  DL_SLUG_TOPPING_CART,
  DL_SLUG_TOPPING_CATEGORY,
  DL_SLUG_TOPPING_CHECKOUT,
  DL_VODAZO_PACKAGE,
  DL_VODAZO_TOPPING,
} from '@/utils/constants/links';
import { ownEntry } from '@/utils/values';
import type { ShopLink } from '../VodazoContext';
import { isChosen, toggleCredit, toggleTopping, toppingGroupOf, toppingsHere } from './selection';

/** Where several have the same slug, the highest id counts. */
const byIdOrSlug = <Item extends { slug?: string }>(records: Record<string, Item>, value: string) =>
  value ? (ownEntry(records, value) ?? Object.values(records).findLast(({ slug }) => slug === value)) : undefined;

export const tellNotSold = () =>
  showPopup({
    type: 'unknown',
    title: 'catalogue.gone.title',
    desc: 'catalogue.gone.desc',
    leftButtonTitle: 'button.okay',
  });

/** The sale's items are chosen on its own page, to which the shop leads. */
const isInSale = ({ flashsale }: RootState, { planId, slugValue }: ShopLink) =>
  [planId, slugValue].some(id => ownEntry<object>({ ...flashsale.packageDataFS, ...flashsale.toppingDataFS }, id));

/** Without the user's position nobody knows what their city offers. */
const knowsCity = ({ lbo, setting }: RootState) =>
  lbo.packageList !== undefined || !isSwitchOn(setting.featureStatus, 'LBO_CAMPAIGN', 'vodazo');

/** For a link to a package or a topping that none of the shop's lists has. */
export const tellIfGone =
  (link: ShopLink): Thunk =>
  async (dispatch, getState) => {
    if (!isInSale(getState(), link) && knowsCity(getState())) dispatch(tellNotSold());
  };

const packageDeeds = new Map([
  [DL_SLUG_PACKAGE_CART, 'add'],
  [DL_SLUG_PACKAGE_CHECKOUT, 'buy'],
  [DL_SLUG_PACKAGE_DETAIL, 'show'],
] as [string, 'add' | 'buy' | 'show'][]);

/** Nothing for a link that is not about a package; no `item` for one whose package is not sold. */
export function packageLink({ type, planId, slugType, slugValue }: ShopLink, packages: BundleMap) {
  if (type === DL_VODAZO_PACKAGE && planId) {
    return { deed: 'buyWithoutNotice', item: ownEntry(packages, planId) } as const;
  }
  const deed = packageDeeds.get(slugType);
  return deed && slugValue ? { deed, item: byIdOrSlug(packages, slugValue) } : undefined;
}

/** The same for a topping. */
export function toppingLink({ type, planId, slugType, slugValue }: ShopLink, toppings: ToppingMap) {
  if (type === DL_VODAZO_TOPPING && planId) return { isBought: true, item: ownEntry(toppings, planId) };
  if (slugType !== DL_SLUG_TOPPING_CART && slugType !== DL_SLUG_TOPPING_CHECKOUT) return undefined;
  return { isBought: slugType === DL_SLUG_TOPPING_CHECKOUT, item: byIdOrSlug(toppings, slugValue) };
}

interface ToppingSequel {
  submitOrder: () => void;
  pressCategory: (group: { name: string; title: string; isRecommendation: boolean }) => unknown;
}

export const validateToppingCategoryPromo =
  (link: ShopLink, sequel: ToppingSequel): Thunk =>
  async (dispatch, getState, { isHere }) => {
    const { promoCategory, slugType, slugValue } = link;
    const { toppingCategory } = getState().products;
    const categorySlug = slugType === DL_SLUG_TOPPING_CATEGORY && slugValue;
    if (promoCategory || categorySlug) {
      const name = Object.values(toppingCategory).find(({ slug }) => slug === categorySlug)?.name || promoCategory;
      if (!name) return dispatch(tellNotSold());
      return void sequel.pressCategory({ name, title: name, isRecommendation: false });
    }

    const found = toppingLink(link, toppingsHere(getState()));
    if (!found) return;
    const { item: topping, isBought } = found;
    if (!topping) return dispatch(tellIfGone(link));

    const { name } = topping.category;
    if (await dispatch(isSubscriptionBlocked(name))) {
      return void sequel.pressCategory({ name, title: name, isRecommendation: false });
    }
    const group = toppingGroupOf(getState(), topping.id);
    if (!isChosen(getState(), group, topping.id)) await dispatch(toggleTopping(topping.id));
    if (isHere() && group === 'addon' && isBought) sequel.submitOrder();
  };

export const validateDeeplinkCredit =
  ({ slugType, slugValue }: ShopLink, submitOrder: () => void): Thunk =>
  async (dispatch, getState) => {
    if (slugType !== DL_SLUG_CREDIT_CART && slugType !== DL_SLUG_CREDIT_CHECKOUT) return;
    const credit = ownEntry(getState().products.creditData, slugValue);
    if (!credit) return dispatch(tellNotSold());
    if (!isChosen(getState(), 'credit', credit.value)) await dispatch(toggleCredit(credit));
    if (slugType === DL_SLUG_CREDIT_CHECKOUT) submitOrder();
  };
