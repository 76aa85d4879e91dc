import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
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
      showPopup({
        variant: 2,
        type: 'youtubePremium',
        title: 'popup.title.youtubePremium',
        desc: 'popup.desc.youtubePremium',
        withIconClose: true,
        imageStyle: { width: 152, height: 152, marginTop: 24 },
      }),
    );
    return undefined;
  };
