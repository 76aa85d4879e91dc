import { isSubscriptionBlocked } from '@/features/quota/subscriptions';
import type { BundleMap } from '@/store/catalogueRecords';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import type { AppDispatch, Thunk } from '@/store/types';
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
import { isChosen, toggleCredit, toggleTopping, toppingGroupOf } from './selection';

/** Of several with one slug, the highest id. */
const byIdOrSlug = <Item extends { slug?: string }>(records: Record<string, Item>, value: string) =>
  value ? (ownEntry(records, value) ?? Object.values(records).findLast(({ slug }) => slug === value)) : undefined;

export function checkOut(dispatch: AppDispatch, submitOrder: () => void) {
  dispatch(clearDeeplinkUrl());
  submitOrder();
}

const packageDeeds = new Map([
  [DL_SLUG_PACKAGE_CART, 'add'],
  [DL_SLUG_PACKAGE_CHECKOUT, 'buy'],
  [DL_SLUG_PACKAGE_DETAIL, 'show'],
] as [string, 'add' | 'buy' | 'show'][]);

/** Nothing for a link that is not about a package; no `item` for one whose package is not sold. */
export function packageLink({ type, planId, slugType, slugValue }: ShopLink, packages: BundleMap) {
  const requested = type === DL_VODAZO_PACKAGE && ownEntry(packages, planId);
  if (requested) return { deed: 'buyWithoutNotice', item: requested } as const;
  const deed = packageDeeds.get(slugType);
  return deed && slugValue ? { deed, item: byIdOrSlug(packages, slugValue) } : undefined;
}

interface ToppingSequel {
  submitOrder: () => void;
  pressCategory: (group: { name: string; title: string; isRecommendation: boolean }) => unknown;
}

export const validateToppingCategoryPromo =
  ({ type, planId, promoCategory, slugType, slugValue }: ShopLink, sequel: ToppingSequel): Thunk =>
  async (dispatch, getState, { isHere }) => {
    const { addonData, toppingCategory } = getState().products;
    const categorySlug = slugType === DL_SLUG_TOPPING_CATEGORY && slugValue;
    if (promoCategory || categorySlug) {
      const name = Object.values(toppingCategory).find(({ slug }) => slug === categorySlug)?.name || promoCategory;
      return void sequel.pressCategory({ name, title: name, isRecommendation: false });
    }

    const requested = type === DL_VODAZO_TOPPING ? ownEntry(addonData, planId) : undefined;
    if (!requested && slugType !== DL_SLUG_TOPPING_CART && slugType !== DL_SLUG_TOPPING_CHECKOUT) return;
    const topping = requested ?? byIdOrSlug(addonData, slugValue);
    if (!topping) return void dispatch(clearDeeplinkUrl());

    const { name } = topping.category;
    if (await dispatch(isSubscriptionBlocked(name))) {
      return void sequel.pressCategory({ name, title: name, isRecommendation: false });
    }
    const group = toppingGroupOf(getState(), topping.id);
    if (!isChosen(getState(), group, topping.id)) await dispatch(toggleTopping(topping.id));
    if (isHere() && group === 'addon' && (requested || slugType === DL_SLUG_TOPPING_CHECKOUT)) {
      checkOut(dispatch, sequel.submitOrder);
    }
  };

export const validateDeeplinkCredit =
  ({ slugType, slugValue }: ShopLink, submitOrder: () => void): Thunk =>
  async (dispatch, getState) => {
    const isCreditLink = slugType === DL_SLUG_CREDIT_CART || slugType === DL_SLUG_CREDIT_CHECKOUT;
    const credit = isCreditLink && ownEntry(getState().products.creditData, slugValue);
    if (!credit) return void dispatch(clearDeeplinkUrl());
    if (!isChosen(getState(), 'credit', credit.value)) await dispatch(toggleCredit(credit));
    if (slugType === DL_SLUG_CREDIT_CHECKOUT) checkOut(dispatch, submitOrder);
  };
