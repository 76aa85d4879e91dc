import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import type { AppDispatch, RootState } from '@/store/types';
import { placeOfTopping, toggleTopping } from './steps';

type ToppingLink = {
  type?: string | false;
  planId?: string | number | false;
  promoCategory?: string;
  slugType?: string;
  slugValue?: string;
};

/** What is left for the page to do. */
type Sequel = { category?: string; submits?: boolean };

/** A link only ever adds, a subscription too. */
export const followToppingLink =
  ({ type, planId, promoCategory, slugType, slugValue }: ToppingLink) =>
  (dispatch: AppDispatch, getState: () => RootState): Sequel => {
    const { addonData, toppingCategory } = getState().products;
    const hasCategorySlug = slugType === 'topping?category=' && !!slugValue;
    if (promoCategory || hasCategorySlug) {
      const bySlug = hasCategorySlug ? Object.values(toppingCategory).find(item => item.slug === slugValue) : undefined;
      return { category: bySlug?.name || promoCategory };
    }

    const toppings = Object.values(addonData);
    const withId = (id: unknown) => toppings.find(item => String(item.id) === String(id));
    const requested = type === 'request_vodazo_topping' ? withId(planId) : undefined;
    if (!requested && slugType !== 'topping?cart=' && slugType !== 'topping?checkout=') return {};

    const topping = requested ?? withId(slugValue) ?? toppings.find(item => !!slugValue && item.slug === slugValue);
    if (!topping) {
      dispatch(clearDeeplinkUrl());
      return {};
    }
    const { isHeld, isSale } = placeOfTopping(getState(), topping.id, true);
    if (!isHeld) dispatch(toggleTopping(topping.id));
    const submits = !isSale && (!!requested || slugType === 'topping?checkout=');
    if (submits) dispatch(clearDeeplinkUrl());
    return { submits };
  };
