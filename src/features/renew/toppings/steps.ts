import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { showPopup } from '@/components';
import { getPlanRemaining } from '@/features/quota/actions';
import type { RootState, Thunk } from '@/store/types';
import { NETFLIX, YOUTUBE_PREMIUM } from '@/utils/constants/orders';
import { categoryNamed } from './grouping';

export type ToppingGroupPress = { name: string; title: string; isRecommendation?: boolean };

export type ToppingSheet = 'toppingRegion' | 'toppingCategory' | 'netflix';

const ROAMING = 'roaming';
/** Bought once, also while the categories that say so are lost. */
const SUBSCRIPTIONS: string[] = [NETFLIX, YOUTUBE_PREMIUM];

const isHeld = ({ planRemaining }: RootState, name: string) =>
  !!planRemaining.detailQuota?.addon?.some(held => held.addonCategory?.toLowerCase() === name);

/** Nobody is to pay for a second one because the quota has not heard of the first. */
export const isSubscriptionBlocked =
  (name: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const category = categoryNamed(getState().products.toppingCategory, name);
    if (!(category?.isSinglePurchase ?? SUBSCRIPTIONS.includes(name))) return false;
    if (isHeld(getState(), name)) return true;
    await dispatch(underCover(getPlanRemaining()));
    return isHeld(getState(), name);
  };

/** Answers the sheet that the press opens, if any. */
export const pressCategory =
  ({ name, title, isRecommendation }: ToppingGroupPress): Thunk<ToppingSheet | undefined> =>
  async dispatch => {
    if (!name) return undefined;
    if (name === ROAMING) return 'toppingRegion';
    if (isRecommendation) Analytic.onSelectToppingRecVODAZO({ recommendation_type: title });
    else Analytic.onSelectToppingGroupVODAZO({ topping_type: title });

    const isBlocked = await dispatch(isSubscriptionBlocked(name));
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
