import { Analytic } from '@/analytics/Analytic';
import { isSubscriptionBlocked, refuseSubscription } from '@/features/quota/subscriptions';
import type { Thunk } from '@/store/types';
import { NETFLIX } from '@/utils/constants/orders';

export type ToppingGroupPress = { name: string; title: string; isRecommendation?: boolean };

export type ToppingSheet = 'toppingRegion' | 'toppingCategory' | 'netflix';

const ROAMING = 'roaming';

/** Answers the sheet that the press opens, if any. */
export const pressCategory =
  ({ name, title, isRecommendation }: ToppingGroupPress): Thunk<ToppingSheet | undefined> =>
  async dispatch => {
    if (!name) return undefined;
    if (name === ROAMING) return 'toppingRegion';
    if (isRecommendation) Analytic.onSelectToppingRecVODAZO({ recommendation_type: title });
    else Analytic.onSelectToppingGroupVODAZO({ topping_type: title });

    if (name === NETFLIX) return (await dispatch(isSubscriptionBlocked(name))) ? 'netflix' : 'toppingCategory';
    return (await dispatch(refuseSubscription(name))) ? undefined : 'toppingCategory';
  };
